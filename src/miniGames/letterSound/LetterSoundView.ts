/*
 * Runs a listening game in which one letter is called and the player taps it among all the
 * singers. The lesson game hands each stage to begin, which builds the run of letters; ask opens a
 * letter, choose judges a tap, and praise leads through goOn to the next letter or the star.
 * playIndex marks the place in the run, and isBusy shuts out taps and repeated calls between a
 * right answer and the next ask.
 */
import { keepCovered } from '../../app/fit';
import type { CourseGame } from '../../core/courseRecords';
import { assign } from '../../engine/assign';
import { shuffle } from '../../engine/random';
import { sequence } from '../../engine/time/sequence';
import { tween } from '../../engine/time/tween';
import { EffectUtil } from '../../figures/EffectUtil';
import { SoundUtil } from '../../sound/SoundUtil';
import { burst } from '../../widgets/playing/burst';
import { gameScreen } from '../../widgets/playing/gameScreen';
import { LessonGame, type Stage } from '../frame/LessonGame';
import { letterRun } from '../record/lists';
import { LetterSoundViewUI } from './LetterSoundViewUI';
import { PLACES } from './places';
import { Refrain } from './Refrain';
import { Singer } from './Singer';

/** After so many wrong letters the right one waves. */
const PATIENCE = 2;

/** A choir of all letters: a parrot calls one of them, by its name or its sound, until the player has found it. */
export class LetterSoundView extends gameScreen(LetterSoundViewUI) {
  private readonly game: LessonGame;
  /**
   * The keys of PLACES are capitals, so each singer holds a capital and the target has to be
   * raised to upper case before the two are compared.
   */
  private readonly singers = Object.entries(PLACES).map(([letter, place]) =>
    assign(this.choir.addChild(new Singer(letter)), place),
  );
  private readonly refrain = new Refrain(this, () => this.showCall());
  private letters: string[] = [];
  private playIndex = 0;
  private missed = 0;
  /** A letter is praised, or the star flies. */
  private isBusy = false;

  /**
   * The game is started last, because begin needs the singers and the refrain.
   */
  constructor(lesson: CourseGame) {
    super();
    this.name = 'LetterSoundView';
    this.game = new LessonGame(this, lesson, { begin: (stage) => this.begin(stage), help: '字母发音' });
    keepCovered(this.bg);
    for (const singer of this.singers) singer.on('click', () => this.choose(singer), this);
    this.parrotImg.on('click', this.call, this);
    this.sweep();
    this.game.start();
  }

  /** The lamps wander over the choir. */
  private sweep() {
    // The way back is read from the beam while the list is built, so it is the resting angle of
    // the layout: the left beam swings from 18 to -24 and back to 18.
    const { leftBeam, rightBeam } = this;
    const turn = { ms: 4500, ease: 'sineInOut' } as const;
    for (const [beam, far] of [
      [leftBeam, -24],
      [rightBeam, 24],
    ] as const)
      sequence(
        [
          { target: beam, to: { rotation: far }, ...turn },
          { target: beam, to: { rotation: beam.rotation }, ...turn },
        ],
        { times: 0, owner: this },
      );
  }

  /**
   * Only the first entry of Details is used. The third level mixes the run; the others keep the
   * order that letterRun gives. Crowns of the stage before are taken off here.
   */
  private begin({ Details: [{ Answer }] }: Stage) {
    const run = letterRun(Answer);
    this.letters = this.game.level === 3 ? shuffle(run) : run;
    this.playIndex = 0;
    for (const singer of this.singers) singer.isFound = false;
    this.ask();
  }

  /**
   * Past the end of the run this is undefined, and goOn takes that as the sign that the stage is
   * done.
   */
  private get target() {
    return this.letters[this.playIndex];
  }

  /**
   * isBusy must be cleared before the call, which would otherwise return without a sound.
   */
  private ask() {
    this.isBusy = false;
    this.missed = 0;
    this.call();
  }

  private call() {
    if (this.isBusy) return;
    // The first level calls letters by name, later ones by sound. The file name takes the letter
    // in the case in which the run holds it.
    const folder = this.game.level === 1 ? 'Names' : 'Sounds';
    this.refrain.start(`sound/smallgame/lettersound/${folder}/${this.target}.wav`);
  }

  /** The parrot bows, and a note rises out of its beak. */
  private showCall() {
    const { parrotImg, noteImg } = this;
    // Parrot and note are set back to their starting state first, since the last call left the
    // note at alpha 0. With the parrot at x 220 the note starts at 276 and fades out at 346.
    assign(parrotImg, { scaleX: 1.12, scaleY: 0.88 });
    tween(parrotImg, { scaleX: 1, scaleY: 1 }, 700, { ease: 'elasticOut' });
    assign(noteImg, { x: parrotImg.x + 56, y: 570, scale: 0.4, alpha: 1, visible: true });
    tween(noteImg, { x: noteImg.x + 70, y: 500, scaleX: 1, scaleY: 1, alpha: 0 }, 1000, { ease: 'quadOut' });
  }

  private choose(singer: Singer) {
    if (this.isBusy) return;
    singer.act();
    if (singer.letter === this.target.toUpperCase()) return this.praise(singer);
    SoundUtil.playLocalSound('sound/smallgame/egggame/incorrect.wav');
    EffectUtil.shake(singer, true);
    // The count is raised before it is compared, so the second wrong tap already makes the right
    // singer jump, and so does each further one until ask sets the count back.
    if (++this.missed >= PATIENCE)
      this.singers.find(({ letter }) => letter === this.target.toUpperCase())?.act();
  }

  /**
   * The refrain is stopped so that it doesn't talk over the praise. isBusy stays set while the
   * star flies too, as only ask clears it.
   */
  private praise(singer: Singer) {
    this.isBusy = true;
    this.refrain.stop();
    singer.isFound = true;
    burst(this, singer);
    SoundUtil.playLocalSound('sound/smallgame/riskgame/AM_goodjob.wav', undefined, () => this.goOn());
  }

  private goOn() {
    // The praise may end after the view was closed, and then nothing more may be asked.
    if (this.isClose) return;
    this.playIndex++;
    // In a run of three letters the third success makes playIndex 3, where there is no target, and
    // the star flies.
    if (this.target) this.ask();
    else this.game.flyStar({ x: 650, y: 500 });
  }
}

/*
 * Runs the lesson in which a called letter has to be found among the singers. Each stage fills a
 * list, and the letter at playIndex is the one that is called and judged. A right choice leads
 * through the praise to goOn(), which asks for the next letter or lets the star fly; a wrong one
 * leads back to the same call. isBusy bars choices and calls from the praise until the next ask().
 */
import type { CourseGame } from '../../../core/courseRecords';
import { letterRun } from '../../../core/rules/courseQuestions/lists';
import { areTwins } from '../../../core/rules/courseQuestions/pools';
import { assign } from '../../../engine/assign';
import { shuffle } from '../../../engine/random';
import { tween } from '../../../engine/time/tween';
import { EffectUtil } from '../../../figures/EffectUtil';
import { SoundUtil } from '../../../sound/SoundUtil';
import { burst } from '../../../widgets/playing/burst';
import { LessonGame, type Stage } from '../frame/LessonGame';
import type { LetterSoundView } from './LetterSoundView';
import { Refrain } from './Refrain';
import type { Singer } from './Singer';

/** After so many calls and wrong letters the right one shows itself. */
const PATIENCE = 4;

const PRAISE = [
  'sound/smallgame/riskgame/AM_goodjob.wav',
  'sound/smallgame/riskgame/AM_yes.wav',
  'sound/smallgame/riskgame/DD_yeah.wav',
  'sound/WellDone.wav',
  ...['Great', 'Super', 'ThatsIt', 'YouDidIt'].map((line) => `sound/smallgame/lettersound/${line}.wav`),
];

/** A parrot calls a letter, by its name or its sound, until the player has found it. */
export class Calls {
  private readonly game: LessonGame;
  private readonly refrain: Refrain;
  private letters: string[] = [];
  private playIndex = 0;
  /** Praises that are still to be said before any of them comes again. */
  private praises: string[] = [];
  private waited = 0;
  /** A letter is praised, or the star flies. */
  private isBusy = false;

  constructor(
    private readonly view: LetterSoundView,
    lesson: CourseGame,
  ) {
    this.game = new LessonGame(view, lesson, {
      begin: (stage) => this.begin(stage),
      isWon: () => !this.target,
      help: '字母发音',
    });
    this.refrain = new Refrain(view, () => this.showCall());
    for (const singer of view.singers) singer.on('click', () => this.choose(singer), view);
    view.parrotImg.on('click', () => this.call(), view);
  }

  start() {
    this.game.start();
  }

  private begin({ Details: [{ Answer }] }: Stage) {
    const run = letterRun(Answer);
    this.letters = this.game.level === 3 ? shuffle(run) : run;
    this.playIndex = 0;
    for (const singer of this.view.singers) singer.isFound = false;
    this.ask();
  }

  private get target() {
    return this.letters[this.playIndex];
  }

  /** By their sounds, c and k are both right. */
  private isRight({ letter }: Singer) {
    // Needs a target. After the last letter there is none, but choose() is then held back by
    // isBusy, which stays true until the next stage asks.
    const [chosen, called] = [letter, this.target].map((each) => each.toLowerCase());
    return chosen === called || (this.game.level > 1 && areTwins(chosen, called));
  }

  private get rightOnes() {
    return this.view.singers.filter((singer) => this.isRight(singer));
  }

  private ask() {
    this.isBusy = false;
    this.waited = 0;
    this.call();
  }

  private call() {
    // The sound of a wrong choice may end after the right letter was found or the view was closed,
    // and its callback still comes here.
    if (this.isBusy || this.view.isClose) return;
    const folder = this.game.level === 1 ? 'Names' : 'Sounds';
    this.refrain.start(`sound/smallgame/lettersound/${folder}/${this.target}.wav`);
  }

  /** The parrot bows, and a note rises out of its beak. */
  private showCall() {
    const { parrotImg, noteImg } = this.view;
    // Repeats by the refrain count too, so a player who does nothing also gets help.
    this.wait();
    assign(parrotImg, { scaleX: 1.12, scaleY: 0.88 });
    tween(parrotImg, { scaleX: 1, scaleY: 1 }, 700, { ease: 'elasticOut' });
    assign(noteImg, { x: parrotImg.x + 56, y: 570, scale: 0.4, alpha: 1, visible: true });
    // The goal is reckoned from the x just assigned: with the parrot at 220 the note goes from 276
    // to 346.
    tween(noteImg, { x: noteImg.x + 70, y: 500, scaleX: 1, scaleY: 1, alpha: 0 }, 1000, { ease: 'quadOut' });
  }

  private choose(singer: Singer) {
    if (this.isBusy) return;
    this.refrain.stop();
    if (this.isRight(singer)) return this.praise();
    singer.act();
    EffectUtil.shake(singer, true);
    this.wait();
    SoundUtil.playLocalSound('sound/smallgame/egggame/incorrect.wav', undefined, () => this.call());
  }

  private wait() {
    // The fifth count is the first to help: a call makes 1, a wrong letter 2, the next call 3,
    // another wrong letter 4, and the call after it 5. From then on each count shows the letter
    // again.
    if (++this.waited > PATIENCE) for (const singer of this.rightOnes) singer.act();
  }

  private praise() {
    this.isBusy = true;
    // The right ones are found by the current target, so they must be crowned before playIndex
    // moves on.
    for (const singer of this.rightOnes) {
      singer.act();
      singer.isFound = true;
      burst(this.view, singer);
    }
    this.playIndex++;
    if (!this.praises.length) this.praises = shuffle(PRAISE);
    SoundUtil.playLocalSound(this.praises.pop(), undefined, () => this.goOn());
  }

  private goOn() {
    if (this.view.isClose) return;
    if (this.target) this.ask();
    else this.game.flyStar({ x: 650, y: 500 });
  }
}

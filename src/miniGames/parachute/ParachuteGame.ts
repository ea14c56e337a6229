/*
 * Runs a quiz in which the player hangs over three columns and picks the bubble with the right
 * word. begin starts a stage and ask sends up the bubbles; select moves the player, and confirm
 * leads to catch or tumble, which both come back to ask after a pause while the stage goes on. The
 * visible sure button doubles as the sign that an answer is open. Clouds drift past all the while,
 * apart from the rounds.
 */
import type { CourseGame } from '../../core/courseRecords';
import { GameData } from '../../core/GameData';
import { parachutistClips } from '../../core/tables/playerFigures';
import { assign } from '../../engine/assign';
import { randomInt } from '../../engine/random';
import { stage } from '../../engine/stage';
import { clock } from '../../engine/time/clock';
import { tween } from '../../engine/time/tween';
import { SoundUtil } from '../../sound/SoundUtil';
import { burst } from '../../widgets/playing/burst';
import type { Stage } from '../frame/LessonGame';
import { miniGame } from '../frame/miniGame';
import { PartRound } from '../frame/PartRound';
import { playersFigure } from '../frame/playersFigure';
import { ParachuteGameUI } from './ParachuteGameUI';
import { WaterView } from './WaterView';

/**
 * The index into these x positions is also the index into drops and the value of selected, so the
 * three must stay in step.
 */
const COLUMNS = [530, 780, 1030];
/**
 * The player's height while hanging, 190 above the line where the bubbles wait.
 */
const HANGS = 330;
/** Bubbles come up from below and wait under the player. */
const [BELOW, WAITS] = [800, 520];
/** Clouds pass by in design units a step; faster while the player tumbles. */
const SPEED = { calm: 2.4, tumbling: 14 };

/** Down from the sky: the player steers over one of three bubbles, and the right one gives a star of water. */
export class ParachuteGame extends miniGame(ParachuteGameUI) {
  private readonly clips = parachutistClips(GameData.accountInfoModule.roleId);
  private readonly role = this.roleBox.addChild(playersFigure('parachutist', this.clips.idle, 0.42));
  private readonly round = new PartRound(this);
  private drops: WaterView[] = [];
  private selected = 1;
  private speed = SPEED.calm;

  constructor(lesson: CourseGame) {
    super('ParachuteGame', lesson);
    clock.fast(this);
    clock.everyFrames(1, this.drift, this);
    this.sureBtn.on('click', this.confirm, this);
    this.reSoundBtn.on('click', () => this.round.speak(), this);
    this.game.start();
  }

  /**
   * Only the first level has the flight in; later ones ask at once and leave the player in the
   * column chosen last. The button is hidden so that nothing can be selected before the bubbles
   * are there.
   */
  protected begin(stage: Stage) {
    this.round.begin(stage);
    this.sureBtn.visible = false;
    if (this.game.level > 1) return this.ask();
    // In from above.
    this.selected = 1;
    // The ground is pushed down here, and land brings it up again at the end.
    this.floor.y = 1000;
    assign(this.roleBox, { x: COLUMNS[1], y: -200 });
    tween(this.roleBox, { y: HANGS }, 1600, { ease: 'quadOut', done: () => this.ask() });
  }

  /** What rises above the edge comes in again from below, somewhere else. */
  private drift() {
    // The edges of the stage are turned into this view's coordinates, with 120 to spare so that a
    // cloud changes place out of sight.
    const [top, bottom] = [this.fromStage(0, 0).y - 120, this.fromStage(0, stage.height).y + 120];
    for (const cloud of this.cloudBox.children) {
      // Small clouds move more slowly and so look farther away: at scale 0.5 a cloud rises 1.2 a
      // step when calm and 7 while tumbling.
      cloud.y -= this.speed * cloud.scaleX;
      if (cloud.y < top) assign(cloud, { x: randomInt(60, 1240), y: bottom });
    }
  }

  /**
   * The old bubbles destroy themselves, so the list is simply replaced. The new ones set off 0, 90
   * and 180 ms after the call.
   */
  private ask() {
    this.drops = this.round.ask().map((word, i) => {
      const drop = this.waterBox.addChild(new WaterView(word, this.round.asked.areHeard));
      assign(drop, { x: COLUMNS[i], y: BELOW });
      tween(drop, { y: WAITS }, 900, { ease: 'backOut', delay: 90 * i });
      drop.on('click', this.select, this, i);
      return drop;
    });
    this.sureBtn.visible = true;
    this.round.speak();
  }

  private select(column: number) {
    // With the button hidden there is no open question: the player is flying in, or the last
    // answer is still being played out.
    if (!this.sureBtn.visible) return;
    this.selected = column;
    this.drops[column].wobble();
    this.round.hear(this.drops[column].word);
    tween(this.roleBox, { x: COLUMNS[column] }, 260, { ease: 'quadOut' });
  }

  private confirm() {
    // Hidden before anything is judged, so that a second press or a change of column can't touch
    // this answer.
    this.sureBtn.visible = false;
    // Without a tap in this round the column from before counts, at first the middle one.
    const drop = this.drops[this.selected];
    if (this.round.asked.isRight(drop.word)) this.catch(drop);
    else this.tumble();
  }

  private catch(drop: WaterView) {
    SoundUtil.playLocalSound('sound/smallgame/riskgame/jewel.wav');
    burst(this, drop, 130);
    for (const each of this.drops) if (each !== drop) each.riseOn();
    drop.burst();
    // The pass is noted now, since goOn asks a second later whether the round is over.
    this.round.pass();
    clock.after(1000, this.goOn, this);
  }

  private goOn() {
    if (!this.round.isOver) return this.ask();
    // With three stars in the lesson, the third level ends in the landing, and the game goes on
    // only when the player stands. After earlier levels it goes on as soon as the star has flown.
    const isOver = this.game.level === this.game.gameData.Stars.length;
    this.game.flyStar({ x: 650, y: 350 }, () => (isOver ? this.land() : this.game.goOn()));
  }

  /** The meadow comes nearer, and the player stands on it. */
  private land() {
    tween(this.floor, { y: 700 }, 1800, { ease: 'quadOut' });
    tween(this.roleBox, { y: 500 }, 2000, { ease: 'quadOut', done: () => this.game.goOn() });
  }

  /** Round and round; then the same is asked once more. */
  private tumble() {
    SoundUtil.playLocalSound('sound/smallgame/egggame/incorrect.wav');
    for (const drop of this.drops) drop.burst();
    this.speed = SPEED.tumbling;
    this.role.changeAni(this.clips.falls, false, () => this.role.changeAni(this.clips.idle));
    // The bubbles are gone after 260 ms, long before recover may ask again.
    clock.after(1200, this.recover, this);
  }

  private recover() {
    this.speed = SPEED.calm;
    // miss tells whether the player may go on; if not, no new bubbles come.
    if (this.game.miss()) this.ask();
  }
}

import type { CourseGame } from '../../../core/courseRecords';
import { GameData } from '../../../core/GameData';
import { parachutistClips } from '../../../core/tables/playerFigures';
import { assign } from '../../../engine/assign';
import { randomInt } from '../../../engine/random';
import { sounds } from '../../../engine/sound/sounds';
import { stage } from '../../../engine/stage';
import { clock } from '../../../engine/time/clock';
import { tween } from '../../../engine/time/tween';
import { tapHere } from '../../../figures/tapHere';
import { SoundUtil } from '../../../sound/SoundUtil';
import { burst } from '../../../widgets/playing/burst';
import type { Stage } from '../frame/LessonGame';
import { miniGame } from '../frame/miniGame';
import { PartRound } from '../frame/PartRound';
import { playersFigure } from '../frame/playersFigure';
import { ParachuteGameUI } from './ParachuteGameUI';
import { WaterView } from './WaterView';

const COLUMNS = [530, 780, 1030];
const HANGS = 250;
/** The distance from the player's place down to the feet: the figure turns around its middle. */
const FEET = 90;
/** Bubbles come up from below and wait under the player. */
const [BELOW, WAITS] = [880, 520];
/** How fast everything is in each stage. */
const PACE = [1, 1.6, 2.2];
/** Clouds pass by in design units a step; faster while the player tumbles. */
const SPEED = { calm: 2.4, tumbling: 14 };
/** After a miss the right bubble shows itself, and waits to be seen and heard. */
const MISS = { shows: 1000, lasts: 2500 };

/** Down from the sky: the player steers over one of three bubbles, and the right one gives a lift. */
export class ParachuteGame extends miniGame(ParachuteGameUI) {
  private readonly clips = parachutistClips(GameData.accountInfoModule.roleId);
  private readonly role = assign(this.roleBox.addChild(playersFigure('parachutist', this.clips.idle, 0.42)), {
    y: FEET,
  });
  private readonly round = new PartRound(this);
  private drops: WaterView[] = [];
  private selected = 1;
  private isAsked = false;
  private speed = SPEED.calm;

  constructor(lesson: CourseGame) {
    super('ParachuteGame', lesson);
    clock.fast(this);
    clock.everyFrames(1, this.drift, this);
    this.sureBtn.on('click', this.confirm, this);
    tapHere(this.sureBtn);
    this.reSoundBtn.on('click', () => this.round.speak(), this);
    this.game.start();
  }

  protected begin(stage: Stage) {
    this.round.begin(stage);
    this.sureBtn.visible = this.isAsked = false;
    if (this.game.level > 1) return this.ask();
    // The player comes in from above.
    this.selected = 1;
    this.floor.visible = false;
    assign(this.roleBox, { x: COLUMNS[1], y: -280 });
    tween(this.roleBox, { y: HANGS }, 1600, { ease: 'quadOut', done: () => this.ask() });
  }

  protected get isWon() {
    return this.round.isOver;
  }

  private get pace() {
    return PACE[this.game.level - 1];
  }

  /** Bubbles that rise above the edge come in again from below, somewhere else. */
  private drift() {
    const [top, bottom] = [this.fromStage(0, 0).y - 120, this.edge + 120];
    for (const cloud of this.cloudBox.children) {
      cloud.y -= this.speed * this.pace * cloud.scaleX;
      if (cloud.y < top) assign(cloud, { x: randomInt(60, 1240), y: bottom });
    }
  }

  /** The lower edge of the stage: nobody sees what lies below it. */
  private get edge() {
    return this.fromStage(0, stage.height).y;
  }

  private ask() {
    this.drops = this.round.ask().map((word, i) => {
      const drop = this.waterBox.addChild(new WaterView(word, this.round.asked.areHeard));
      assign(drop, { x: COLUMNS[i], y: BELOW });
      tween(drop, { y: WAITS }, 900 / this.pace, { ease: 'backOut', delay: 90 * i });
      drop.on('click', this.select, this, i);
      return drop;
    });
    this.isAsked = true;
    this.round.pose();
  }

  private select(column: number) {
    if (!this.isAsked) return;
    const drop = this.drops[column];
    this.selected = column;
    if (this.round.tap(drop.word)) return this.confirm();
    drop.wobble();
    this.sureBtn.visible = true;
    tween(this.roleBox, { x: COLUMNS[column] }, 260, { ease: 'quadOut' });
  }

  private confirm() {
    if (!this.sureBtn.visible) return;
    this.sureBtn.visible = this.isAsked = false;
    const drop = this.drops[this.selected];
    if (this.round.asked.isRight(drop.word)) this.catch(drop);
    else this.tumble(drop);
  }

  private act(clip: string) {
    this.role.changeAni(clip, false, () => this.role.changeAni(this.clips.idle));
  }

  private catch(drop: WaterView) {
    burst(this, drop.dropImg, 130);
    this.round.pass(() => SoundUtil.playLocalSound('sound/smallgame/riskgame/jewel.wav'));
    for (const each of this.drops) if (each !== drop) each.riseOn();
    drop.rise(HANGS + FEET, () => {
      drop.burst();
      this.act(this.clips.cheers);
      this.bob();
    });
    clock.after(1500, this.goOn, this);
  }

  /** The player goes up with the bubble, and slowly down again. */
  private bob() {
    const sink = () => tween(this.roleBox, { y: HANGS }, 700, { ease: 'sineInOut' });
    tween(this.roleBox, { y: HANGS - 70 }, 300, { ease: 'quadOut', done: sink });
  }

  private goOn() {
    if (!this.isWon) return this.ask();
    const isOver = this.game.level === this.game.gameData.Stars.length;
    this.game.flyStar({ x: 650, y: 350 }, () => (isOver ? this.land() : this.game.goOn()));
  }

  /** The meadow comes nearer, and the player stands on it. */
  private land() {
    const { floor, roleBox } = this;
    assign(floor, { visible: true, y: this.edge + floor.height / 2 });
    tween(floor, { y: 520 }, 1800, { ease: 'quadOut' });
    const cheer = () => {
      this.act(this.clips.cheers);
      clock.after(1000, () => this.game.goOn(), this);
    };
    tween(roleBox, { x: floor.x, y: 530 - FEET }, 2000, { ease: 'quadOut', done: cheer });
  }

  /** The player tumbles, while the right bubble is shown; then the same is asked once more. */
  private tumble(drop: WaterView) {
    sounds.stopAll();
    SoundUtil.playLocalSound('sound/smallgame/egggame/incorrect.wav');
    drop.burst();
    this.speed = SPEED.tumbling;
    this.act(this.clips.falls);
    const calm = () => {
      this.speed = SPEED.calm;
      this.roleBox.rotation = 0;
    };
    tween(this.roleBox, { rotation: 720 }, 1200, { ease: 'quadOut', done: calm });
    const others = this.drops.filter((other) => other !== drop);
    clock.after(MISS.shows, this.showRight, this, others);
    clock.after(MISS.lasts, this.recover, this, others);
    this.game.miss(MISS.lasts);
  }

  private showRight(drops: WaterView[]) {
    const drop = this.round.tellRight(drops);
    if (!drop) return;
    burst(this, drop.dropImg, 130);
    drop.wave();
  }

  private recover(others: WaterView[]) {
    for (const drop of others) drop.burst();
    if (this.game.life > 0) this.ask();
  }
}

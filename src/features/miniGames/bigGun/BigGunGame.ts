import type { CourseGame } from '../../../core/courseRecords';
import { free, load } from '../../../engine/load/load';
import type { Place } from '../../../engine/place';
import type { Channel } from '../../../engine/sound/channel';
import { sounds } from '../../../engine/sound/sounds';
import { screens } from '../../../engine/stack';
import { stage } from '../../../engine/stage';
import { clock } from '../../../engine/time/clock';
import { tween } from '../../../engine/time/tween';
import { EffectUtil } from '../../../figures/EffectUtil';
import { MovingHand } from '../../../figures/MovingHand';
import { burst } from '../../../widgets/playing/burst';
import type { Stage } from '../frame/LessonGame';
import { miniGame } from '../frame/miniGame';
import { itemSound, type LetterVoice } from '../record/media';
import { picturesOf, type Row } from '../record/row';
import { BigGunGameUI, SIGN } from './BigGunGameUI';
import { effect, Gun, playOnce } from './Gun';
import { MonsterView } from './MonsterView';
import { Volleys } from './Volleys';

/** Where the three ways begin, and where they end before the wall. */
const WAYS = [
  { x: 944, y: 64 },
  { x: 860, y: 205 },
  { x: 944, y: 351 },
];
const LINE = 425;
const GATE = { x: 1192, y: 308 };
/**
 * Monsters march up with answers: the player's gun hits the one that brings the right answer, before they reach the
 * wall.
 */
export class BigGunGame extends miniGame(BigGunGameUI) {
  private readonly gun = new Gun(this);
  /** All monsters that were ever needed at once: some still run away while the next ones come. */
  private readonly monsters: MonsterView[] = [];
  /** Shows which monster has to be hit, the first time, as soon as it can be. */
  private readonly hand = new MovingHand(() => {
    const isFirst = this.game.level === 1 && !this.volleys.passed;
    return isFirst && this.right?.mouseEnabled ? this.right : undefined;
  });
  private volleys!: Volleys;
  private row?: Row;
  /** The voice that began last: the next one cuts it short. */
  private spoken?: Channel;
  /** A shot or a charge is under way. */
  private isShotting = false;

  constructor(lesson: CourseGame) {
    super('BigGunGame', lesson);
    for (const shown of [this.smokeAni, this.boomAni, this.attackAni])
      shown.on('end', () => (shown.visible = false), this);
    this.reSoundBtn.on('click', this.onPlaySound, this);
    stage.on('move', this.aim, this);
    clock.fast(this);
    clock.everyFrames(1, this.walk, this);
    this.game.start();
  }

  private get voice(): LetterVoice {
    return this.game.level === 1 ? 'Letter' : 'Sound';
  }

  private get standing() {
    return this.monsters.filter(({ isGone }) => !isGone);
  }

  private get right() {
    return this.standing.find(({ word }) => word === this.row?.right);
  }

  protected begin({ Details }: Stage) {
    this.volleys = new Volleys(Details, this.voice);
    this.fetch(Details.flatMap(picturesOf));
    this.ask();
  }

  protected get isWon() {
    return this.volleys.areOver;
  }

  /** On a slow line pictures take their time, and the monsters that carry them don't wait. */
  private fetch(pictures: string[]) {
    load(pictures);
    this.once('removed', () => pictures.forEach(free), this);
  }

  private ask() {
    const row = this.volleys.next();
    this.row = row;
    this.showTitle(row.title);
    for (const monster of this.standing) monster.die();
    this.isShotting = false;
    for (const [i, word] of row.choices.entries())
      this.freeMonster().come(word, row.pictured, this.game.level, WAYS[i]);
    this.reSoundBtn.visible = row.speaks;
    if (row.speaks) this.onPlaySound();
  }

  private freeMonster() {
    const free = this.monsters.find(({ visible }) => !visible);
    if (free) {
      free.toTop();
      return free;
    }
    const monster = this.field.addChild(new MonsterView());
    monster.on('click', this.choose, this, monster);
    this.monsters.push(monster);
    return monster;
  }

  private showTitle(text: string) {
    const { targetSp, targetTxt } = this;
    if (targetTxt.text === text) return;
    targetTxt.text = text;
    targetSp.y = 289;
    tween(targetSp, { y: SIGN.y }, 500, { ease: 'backOut', delay: 500 });
  }

  private onPlaySound() {
    if (!this.isShotting) this.sayTask();
  }

  private sayTask() {
    if (this.row?.sound) this.say(this.row.sound, 2);
  }

  private say(path: string, loops = 1) {
    this.spoken?.stop();
    this.spoken = sounds.play(path, { loops });
  }

  /**
   * Speeds are those of single frames. A monster that arrives while something is under way waits at the wall, and all
   * wait while the player reads the help.
   */
  private walk() {
    if (screens.cover(this)) return;
    this.hand.callOn();
    for (const monster of this.monsters) if (monster.visible) monster.step(LINE);
    const first = this.isShotting
      ? undefined
      : this.monsters.find(({ isWalking, x }) => isWalking && x <= LINE);
    if (first) this.charge(first, true);
  }

  private aim({ x, y }: Place) {
    if (!this.isShotting) this.gun.turnTo(this.fromStage(x, y));
  }

  private choose(monster: MonsterView) {
    this.say(itemSound(monster.word, this.voice));
    if (this.isShotting || monster.isGone) return;
    this.isShotting = true;
    monster.startle();
    this.gun.turnTo({ x: monster.x, y: monster.y + 110 });
    const isRight = monster.word === this.row?.right;
    // The shell flies past a monster that isn't right.
    const aim = () => ({ x: monster.x + (isRight ? -20 : 150), y: monster.y + 140 });
    this.gun.shoot(aim, () => (isRight ? this.hit(monster) : this.charge(monster, false)));
  }

  private hit(monster: MonsterView) {
    effect('correct');
    burst(this, monster, 170);
    monster.die();
    this.pass();
  }

  /** Monsters that were not hit run home. */
  private pass() {
    const edge = this.fromStage(stage.width, 0).x + 120;
    for (const monster of this.standing) monster.scareRun(edge);
    this.volleys.passed++;
    if (this.isWon) clock.after(1500, this.win, this);
    else clock.after(600, this.ask, this);
  }

  private win() {
    this.game.flyStar({ ...GATE, sound: 'sound/smallgame/biggun/getstar.wav' });
  }

  /** After a miss, or when it has come up to the wall, a monster rams it. */
  private charge(monster: MonsterView, hasArrived: boolean) {
    this.isShotting = true;
    for (const other of this.standing) other.isWalking = false;
    const { x } = monster;
    const back = () => tween(monster, { x }, 500, { done: () => this.suffer(hasArrived) });
    const ram = () => {
      playOnce(this.attackAni);
      effect('attack');
      EffectUtil.shake(this.shellSp, true);
      back();
    };
    tween(monster, { x: LINE }, 1000, { ease: 'quintIn', done: ram });
  }

  private suffer(hasArrived: boolean) {
    // The right monster is still seen when that was the last life.
    const goesOn = this.game.miss(1200);
    const { right } = this;
    this.sayTask();
    if (goesOn && !hasArrived) {
      for (const monster of this.standing) monster.startMove();
      right?.wave();
      this.isShotting = false;
      return;
    }
    for (const monster of this.standing)
      if (monster === right) monster.showOff();
      else monster.die();
    if (goesOn) clock.after(1000, this.ask, this);
  }
}

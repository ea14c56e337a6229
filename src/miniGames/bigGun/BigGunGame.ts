import { keepCovered } from '../../app/fit';
import type { CourseGame } from '../../core/courseRecords';
import { GameData } from '../../core/GameData';
import { assign } from '../../engine/assign';
import type { GameNode } from '../../engine/node';
import type { Place } from '../../engine/place';
import type { Channel } from '../../engine/sound/channel';
import { sounds } from '../../engine/sound/sounds';
import { stage } from '../../engine/stage';
import { clock } from '../../engine/time/clock';
import { tween } from '../../engine/time/tween';
import { EffectUtil } from '../../figures/EffectUtil';
import { SkeletonBox } from '../../figures/SkeletonBox';
import { tapHere } from '../../figures/tapHere';
import { SoundUtil } from '../../sound/SoundUtil';
import { burst } from '../../widgets/playing/burst';
import { gameScreen } from '../../widgets/playing/gameScreen';
import { LessonGame, type Stage } from '../frame/LessonGame';
import { itemSound, type LetterVoice } from '../record/media';
import type { Row } from '../record/row';
import { BigGunGameUI, PIVOT } from './BigGunGameUI';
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
const FIGURES: Record<number, string> = { 101: 'rw03', 102: 'rw02' };
/** So far the gun turns, up and down. */
const STEEPEST = 20;
const MUZZLE = 172;
/** How high a shell rises above its straight way. */
const ARC = 70;

const effect = (name: string) => SoundUtil.playLocalSound(`sound/smallgame/biggun/${name}.wav`);

/** Monsters march up with answers: the player's gun hits the one who brings the right one, before they reach the wall. */
export class BigGunGame extends gameScreen(BigGunGameUI) {
  private readonly game: LessonGame;
  private readonly role = this.roleBox.addChild(
    new SkeletonBox(
      `spine/smallgame/biggun/${FIGURES[GameData.accountInfoModule.roleId] ?? 'rw01'}.sk`,
      'idle',
      0.45,
    ),
  );
  /** All that were ever needed at once: those who run away leave while the next ones come. */
  private readonly monsters: MonsterView[] = [];
  /** Shows who has to be hit, the first time. */
  private hand?: GameNode;
  private volleys!: Volleys;
  private row?: Row;
  /** What was asked last, as long as it is heard. */
  private question?: Channel;
  /** A shot or a charge is under way. */
  private isShotting = false;

  constructor(lesson: CourseGame) {
    super();
    this.name = 'BigGunGame';
    this.game = new LessonGame(this, lesson, { begin: (stage) => this.begin(stage) });
    keepCovered(this.bg);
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

  private begin({ Details }: Stage) {
    this.volleys = new Volleys(Details, this.voice);
    this.ask();
  }

  private ask() {
    const row = this.volleys.next();
    this.row = row;
    this.showTitle(row.title);
    for (const monster of this.standing) monster.die();
    this.isShotting = false;
    const { level } = this.game;
    const monsters = row.choices.map((word, i) => {
      const monster = this.freeMonster();
      monster.come(word, row.pictured, level, WAYS[i]);
      return monster;
    });
    this.hand?.destroy();
    const right = monsters.find(({ word }) => word === row.right);
    this.hand = right && level === 1 && !this.volleys.passed ? tapHere(right) : undefined;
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
    const { y } = targetSp;
    targetSp.y = 289;
    tween(targetSp, { y }, 500, { ease: 'backOut', delay: 500 });
  }

  private onPlaySound() {
    if (this.isShotting || !this.row?.sound) return;
    this.question?.stop();
    this.question = sounds.play(this.row.sound, { loops: 2 });
  }

  /** Speeds are those of single frames. Whoever arrives while something is under way waits at the wall. */
  private walk() {
    for (const monster of this.monsters) if (monster.visible) monster.step();
    const first = this.isShotting
      ? undefined
      : this.monsters.find(({ isWalking, x }) => isWalking && x <= LINE);
    if (first) this.charge(first, true);
  }

  private aim({ x, y }: Place) {
    if (!this.isShotting) this.turnTo(this.fromStage(x, y));
  }

  private turnTo({ x, y }: Place) {
    const angle = (Math.atan2(y - PIVOT.y, Math.abs(x - PIVOT.x)) * 180) / Math.PI;
    this.biggun.rotation = Math.max(-STEEPEST, Math.min(angle, STEEPEST));
  }

  private choose(monster: MonsterView) {
    this.question?.stop();
    sounds.play(itemSound(monster.word, this.voice));
    if (this.isShotting || monster.isGone) return;
    this.isShotting = true;
    monster.startle();
    this.turnTo({ x: monster.x, y: monster.y + 110 });
    this.role.changeAni('attack', false, () => this.role.changeAni('idle'));
    tween(this.handle, { rotation: 34, scaleY: 1.25 }, 300, { delay: 400, done: () => this.fire(monster) });
  }

  /** The shell finds its monster, wherever that has walked; one that isn't right ducks, and it flies past. */
  private fire(monster: MonsterView) {
    const { biggun, handle, smokeAni, shellImg } = this;
    const isRight = monster.word === this.row?.right;
    effect('shot');
    smokeAni.visible = true;
    smokeAni.play('ani', false);
    tween(handle, { rotation: 12, scaleY: 1 }, 150);
    assign(biggun, { pivotX: 34 });
    tween(biggun, { pivotX: 0 }, 400, { ease: 'backOut' });
    const start = biggun.pointIn(this, MUZZLE, 0);
    const flight = { part: 0 };
    const step = () => {
      const { part } = flight;
      const end = { x: monster.x + (isRight ? -20 : 150), y: monster.y + (isRight ? 130 : 150) };
      assign(shellImg, {
        x: start.x + (end.x - start.x) * part,
        y: start.y + (end.y - start.y) * part - ARC * 4 * part * (1 - part),
        rotation: 360 * part,
        scale: 0.6 + 0.4 * part,
      });
    };
    step();
    shellImg.visible = true;
    tween(flight, { part: 1 }, 1000, { owner: this, step, done: () => this.hit(monster, isRight) });
  }

  private hit(monster: MonsterView, isRight: boolean) {
    const { boomAni, shellImg } = this;
    shellImg.visible = false;
    assign(boomAni, { x: shellImg.x, y: shellImg.y, visible: true });
    boomAni.play('ani', false);
    effect('boom');
    if (!isRight) return this.charge(monster, false);
    effect('correct');
    burst(this, monster, 170);
    monster.die();
    this.pass();
  }

  /** Those who were not hit run home. */
  private pass() {
    const edge = this.fromStage(stage.width, 0).x + 120;
    for (const monster of this.standing) monster.scareRun(edge);
    this.hand?.destroy();
    this.volleys.passed++;
    if (this.volleys.areOver) clock.after(1500, this.win, this);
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
      this.attackAni.visible = true;
      this.attackAni.play('ani', false);
      effect('attack');
      EffectUtil.shake(this.shellSp, true);
      back();
    };
    tween(monster, { x: LINE }, 1000, { ease: 'quintIn', done: ram });
  }

  private suffer(hasArrived: boolean) {
    // The right one is still seen when that was the last life.
    const goesOn = this.game.miss(1200);
    if (goesOn && !hasArrived) {
      for (const monster of this.standing) monster.startMove();
      this.isShotting = false;
      return this.onPlaySound();
    }
    for (const monster of this.standing)
      if (monster.word === this.row?.right) monster.showOff();
      else monster.die();
    if (goesOn) clock.after(1000, this.ask, this);
  }
}

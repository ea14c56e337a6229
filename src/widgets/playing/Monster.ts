import { GameDataController } from '../../core/controller/GameDataController';
import { GameData } from '../../core/GameData';
import { assign } from '../../engine/assign';
import type { GameNode } from '../../engine/node';
import { random } from '../../engine/random';
import { clock } from '../../engine/time/clock';
import { stopTweens, tween } from '../../engine/time/tween';
import { EffectUtil } from '../../figures/EffectUtil';
import { ImgUtil } from '../../figures/ImgUtil';
import { SkeletonBox } from '../../figures/SkeletonBox';
import { SoundUtil } from '../../sound/SoundUtil';
import { showBlow } from './blow';
import { burst } from './burst';
import type { MonsterPlace } from './fighters';

type Done = () => void;

/** The monster's home decides how it looks and moves: a textbook, an island, or the guardian's place on an island. */
export type MonsterKind = 'book' | 'island' | 'guardian';

const ATTACK: Record<MonsterKind, string> = { book: 'atk1', island: 'attack', guardian: 'skill' };
const HURT = { book: 'hit', island: 'injury' };

/** Book monsters that were drawn looking the other way. */
const MIRRORED = [10024, 10053, 10121, 10093, 10018];

const DASH = 500;
/** The last hit sends the monster away before it can stand up again. */
const BEATEN_AFTER = 300;

interface Figure {
  file: string;
  scale: number;
  mirrored?: boolean;
  /** Guardians hang on their middle. */
  y?: number;
}

/** The player's opponent: a figure that moves, or a still picture, with its hit points. */
export class Monster {
  ani?: SkeletonBox;
  private hp?: number;
  /** Brings the monster back after it was beaten. */
  private comeBack?: Done;

  private readonly fullBar: number;

  constructor(
    private readonly frame: MonsterPlace,
    /** The ground shakes under each blow. */
    private readonly ground: GameNode,
    private readonly kind: () => MonsterKind,
    /** So much of the bar is always there: a monster that is almost beaten still looks alive. */
    private readonly rest = 0,
  ) {
    this.fullBar = frame.totalHpBar.width;
  }

  /** -1 stands for any monster of the islands. */
  show(id: number, rate: number) {
    const { frame } = this;
    frame.monsterBox.visible = frame.hpBox.visible = true;
    frame.dtHpLabel.visible = false;
    const monsterId = id === -1 ? Math.round(101 + 200 * random()) : Number(id);
    const figure = this.kind() === 'book' ? this.fromBook(monsterId) : this.fromIsland(monsterId);
    this.ani?.destroy();
    this.ani = figure && new SkeletonBox(figure.file, 'idle', figure.scale);
    frame.monsterImg.visible = !figure;
    if (!figure) ImgUtil.getMonsterImg(frame.monsterImg, monsterId);
    if (!this.ani) return;
    if (figure?.mirrored) this.ani.scaleX = -1;
    this.ani.y = figure?.y ?? 0;
    this.ani.setPlayRate(rate);
    frame.monsterAniBox.addChild(this.ani);
  }

  private fromBook(id: number): Figure {
    const figure = GameDataController.transformBookMonsterId(id);
    this.frame.monsterName.text = GameData.monsterIdToName[figure] ?? '';
    return { file: `newspine/mybook/${figure}.sk`, scale: 0.5, mirrored: MIRRORED.includes(figure) };
  }

  /** Nothing for a monster that has only a still picture. */
  private fromIsland(id: number): Figure | undefined {
    const record = GameDataController.getMonsterNameModule(id);
    if (record) this.frame.monsterName.text = record.name;
    const guardian = this.kind() === 'guardian' && GameDataController.getGuardian(id);
    if (guardian) return { file: `newspine/unlimit/${guardian}.sk`, scale: 0.5, y: -200 };
    return record?.ani ? { file: `newspine/unlimit/monster/${record.ani}.sk`, scale: 1 } : undefined;
  }

  /** Only a loss is told by a number; the first value is no loss. */
  updateHp(value: number, of: number) {
    const { totalHpBar, hpLabel } = this.frame;
    const total = of > 0 ? of : 1;
    const hp = Math.min(Math.max(value, 0), total);
    const text = `${hp}/${total}`;
    if (text === hpLabel.text) return;
    hpLabel.text = text;
    const width = this.fullBar * (hp / total + this.rest) || 0.1;
    const change = hp - (this.hp ?? hp);
    this.hp = hp;
    stopTweens(totalHpBar);
    if (change > 0) this.comeBack?.();
    if (change >= 0) totalHpBar.width = width;
    else this.showLoss(change, width);
  }

  get isBeaten() {
    return this.hp === 0 && !this.comeBack && this.frame.monsterBox.visible;
  }

  /** The monster spins off into the sky, where a few stars are the last that is seen of it. */
  flyAway(done: Done) {
    const { frame } = this;
    const { monsterAniBox: figure, hpBox } = frame;
    const { x, y, scaleX, scaleY } = figure;
    const wasShown = hpBox.visible;
    hpBox.visible = false;
    this.comeBack = () => {
      stopTweens(figure);
      assign(figure, { x, y, scaleX, scaleY, rotation: 0, visible: true });
      hpBox.visible = wasShown;
      this.comeBack = undefined;
    };
    const gone = () => {
      burst(frame, figure);
      figure.visible = false;
      done();
    };
    tween(figure, { y: y - 400 }, 700, { ease: 'quadOut' });
    tween(figure, { x: x + 40, rotation: 720, scaleX: 0.1, scaleY: 0.1 }, 700, { done: gone });
  }

  private showLoss(points: number, width: number) {
    const { dtHpLabel, totalHpBar } = this.frame;
    tween(totalHpBar, { width }, 400, { ease: 'quadOut' });
    stopTweens(dtHpLabel);
    assign(dtHpLabel, { text: String(points), y: 120, visible: true });
    tween(dtHpLabel, { y: 80 }, 500, {
      ease: 'backOut',
      done: () => {
        dtHpLabel.visible = false;
      },
    });
  }

  /** The monster dashes at the pet, strikes, and comes back. */
  attack(done: Done) {
    const { monsterBox, hpBox } = this.frame;
    const home = monsterBox.x;
    const back = () => {
      hpBox.visible = true;
      this.ani?.changeAni('idle');
      tween(monsterBox, { x: home }, DASH, { ease: 'quintOut', done });
    };
    const strike = () => {
      if (!this.ani) return back();
      hpBox.visible = this.kind() !== 'guardian';
      this.ani.changeAni(ATTACK[this.kind()], false, back);
    };
    tween(monsterBox, { x: home - DASH }, DASH, { ease: 'quintIn', done: strike });
  }

  injury(done: Done, isHeard = true) {
    if (isHeard) SoundUtil.playLocalSound('sound/hit.wav');
    showBlow(this.frame.monsterAniBox, this.ground);
    const kind = this.kind();
    const { ani } = this;
    if (this.isBeaten) {
      if (kind !== 'guardian') ani?.changeAni(HURT[kind], false);
      return void clock.after(BEATEN_AFTER, done, this.frame);
    }
    if (kind === 'guardian') return this.stagger(done);
    if (!ani) return this.turn(this.frame.monsterImg, 12, done);
    ani.changeAni(HURT[kind], false, () => {
      ani.changeAni('idle');
      done();
    });
  }

  /** Guardians are too heavy to fall: they turn red. */
  private stagger(done: Done) {
    const { ani } = this;
    if (!ani) return done();
    ani.filters = [EffectUtil.getRedFilter()];
    this.turn(ani, 6, () => {
      ani.filters = null;
      done();
    });
  }

  private turn(node: SkeletonBox | typeof this.frame.monsterImg, angle: number, done: Done) {
    const upright = () => {
      node.rotation = 0;
      done();
    };
    tween(node, { rotation: angle }, 400, { done: upright });
  }
}

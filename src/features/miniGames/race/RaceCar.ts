import { GameData } from '../../../core/GameData';
import { assign } from '../../../engine/assign';
import { node } from '../../../engine/layout/description';
import { viewLayout } from '../../../engine/layout/layout';
import { inside, type Place } from '../../../engine/place';
import { clock } from '../../../engine/time/clock';
import { stopTweens, tween } from '../../../engine/time/tween';
import { EffectUtil } from '../../../figures/EffectUtil';
import { box, MIDDLE, picture } from '../../../kit/panels';
import { effectsOf } from '../frame/effectsOf';
import { playersFigure } from '../frame/playersFigure';
import { FOLDER } from './pictures';

const WIDTH = 327;
const HEIGHT = 218;
export const PLACE = 200;
/** Where the car meets the things that come down the road. */
export const NOSE = PLACE + WIDTH;
/** In the middle of the road, and on top of a jump. */
export const ROAD = 439;
const HIGH = 300;
/** The nose goes up. */
const TILT = -21;
/** A boost lasts at least so long, so that a tap is enough when a word is near. */
const BOOST = 600;

const BIG = { name: 'bigwheel', x: 80, y: 156, size: 116 };
const SMALL = { name: 'smallwheel', x: 262, y: 170, size: 88 };

const wheel = <const V extends string>(place: V, { name, x, y }: typeof BIG) =>
  picture(`${FOLDER}/${name}.png`, { var: place, x, y, ...MIDDLE });

const effect = <const V extends string>(place: V, x: number, y: number) =>
  node('Animation', { var: place, x, y, ...MIDDLE, visible: false });

class RaceCarUI extends viewLayout(
  box(
    { x: -460, y: ROAD, width: WIDTH, height: HEIGHT, pivotY: HEIGHT / 2 },
    picture(`${FOLDER}/light.png`, { var: 'light', x: 296, y: 54, visible: false }),
    effect('fireAni', -46, 140),
    box({ var: 'roleBox', x: 148, y: 168 }),
    picture('', { var: 'car' }),
    wheel('bigwheel', BIG),
    wheel('smallwheel', SMALL),
    effect('speedAni', 110, 100),
    picture(`${FOLDER}/dizzy.png`, { var: 'dizzyImg', x: 148, y: 4, ...MIDDLE, visible: false }),
  ),
) {}

const DRIVERS: Record<number, { frame: number; hit: string; jump: string }> = {
  101: { frame: 1, hit: 'AM_hit', jump: 'jump_man' },
  102: { frame: 2, hit: 'DD_hit', jump: 'jump_woman' },
};
const OTHER = { frame: 3, hit: 'AM_hit', jump: 'jump_man' };

export const raceSound = effectsOf('racegame');

/** The player's car: it jumps for fuel, and its boost smashes words. */
export class RaceCar extends RaceCarUI {
  isSpeeding = false;
  private canJump = true;
  private isShake = false;
  private isHeld = false;
  private boostedAt = 0;
  private readonly role = DRIVERS[GameData.accountInfoModule.roleId] ?? OTHER;
  private readonly driver = this.roleBox.addChild(playersFigure('driver', 'Idle', 0.34));

  constructor() {
    super();
    this.car.skin = `${FOLDER}/carframe${this.role.frame}.png`;
    this.fireAni.source = 'smallgame/racegame/fireAni.ani';
    this.speedAni.source = 'smallgame/racegame/speedAni.ani';
  }

  /** Puts the car on the road, whatever went on before. */
  reset() {
    stopTweens(this);
    EffectUtil.removeShake(this);
    assign(this as RaceCar, { x: PLACE, y: ROAD, rotation: 0 });
    this.canJump = true;
    this.isShake = this.dizzyImg.visible = false;
    this.endBoost();
  }

  roll(speed: number) {
    const degrees = (speed * 360) / Math.PI;
    this.bigwheel.rotation += degrees / BIG.size;
    this.smallwheel.rotation += degrees / SMALL.size;
  }

  jump() {
    if (!this.canJump || this.isSpeeding || this.isShake) return;
    this.canJump = false;
    raceSound(this.role.jump);
    tween(this, { rotation: TILT }, 250, { ease: 'quadOut' });
    tween(this, { y: HIGH }, 375, { delay: 250, ease: 'quadOut' });
    tween(this, { y: ROAD }, 333, { delay: 875, ease: 'quadIn' });
    tween(this, { rotation: 0 }, 250, { delay: 1208, done: () => this.land() });
  }

  private land() {
    this.canJump = true;
  }

  boost() {
    if (!this.canJump) return;
    this.isHeld = true;
    if (this.isSpeeding) return;
    this.isSpeeding = true;
    this.boostedAt = clock.now();
    raceSound('speed_man');
    tween(this as RaceCar, { rotation: TILT }, 250, { ease: 'backOut' });
    this.driver.changeAni('Speed', false, () => this.driver.changeAni('Idle'));
    for (const ani of [this.fireAni, this.speedAni]) {
      ani.visible = true;
      ani.play();
    }
  }

  letGo() {
    if (!this.isHeld) return;
    this.isHeld = false;
    const delay = Math.max(0, this.boostedAt + BOOST - clock.now());
    tween(this as RaceCar, { rotation: 0 }, 200, { delay, done: () => this.isHeld || this.endBoost() });
  }

  private endBoost() {
    this.isSpeeding = this.isHeld = false;
    for (const ani of [this.fireAni, this.speedAni]) {
      ani.visible = false;
      ani.stop();
    }
  }

  /**
   * The car runs into a word that it should have smashed, or smashes one that it should not. A jump ends where it was.
   */
  crash() {
    raceSound(this.role.hit);
    this.isShake = this.dizzyImg.visible = true;
    tween(this.dizzyImg, { rotation: this.dizzyImg.rotation + 720 }, 800);
    if (!this.canJump) stopTweens(this);
    EffectUtil.shake(this, true, () => {
      this.isShake = this.dizzyImg.visible = false;
      if (!this.canJump) tween(this as RaceCar, { y: ROAD, rotation: 0 }, 200, { done: () => this.land() });
    });
  }

  /** Whether the car has driven or jumped into this point of its parent. */
  holds({ x, y }: Place) {
    const at = this.parent?.toStage(x, y);
    return !!at && inside(this.area, this.fromStage(at.x, at.y));
  }
}

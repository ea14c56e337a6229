import { assign } from '../../../engine/assign';
import type { Place } from '../../../engine/place';
import type { Animation } from '../../../engine/skeleton/frameAnimation';
import { tween } from '../../../engine/time/tween';
import type { SkeletonBox } from '../../../figures/SkeletonBox';
import { effectsOf } from '../frame/effectsOf';
import { playersFigure } from '../frame/playersFigure';
import { type BigGunGameUI, PIVOT } from './BigGunGameUI';

/** How many degrees the gun turns, up and down. */
const STEEPEST = 20;
const MUZZLE = 172;
/** How high a shell rises above its straight way. */
const ARC = 70;
/** How the rope hangs, and how it is pulled. */
const SLACK = { rotation: 12, scaleY: 1 };
const PULLED = { rotation: 34, scaleY: 1.25 };
/** The player is this much faster at the gun than the figure by itself, which pulls the rope between these times. */
const HASTE = 1.8;
const GRIPS = 400 / HASTE;
const FIRES = 700 / HASTE;
const FLIES = 450;

export const effect = effectsOf('biggun');

export function playOnce(shown: Animation, place: Partial<Place> = {}) {
  assign(shown, { ...place, visible: true });
  shown.play('ani', false);
}

/** The gun on the wall, with the player at its rope. */
export class Gun {
  private readonly role: SkeletonBox;

  constructor(private readonly view: BigGunGameUI) {
    this.role = view.roleBox.addChild(playersFigure('gunner', 'idle', 0.45));
    assign(view.handle, SLACK);
  }

  turnTo({ x, y }: Place) {
    const angle = (Math.atan2(y - PIVOT.y, Math.abs(x - PIVOT.x)) * 180) / Math.PI;
    this.view.biggun.rotation = Math.max(-STEEPEST, Math.min(angle, STEEPEST));
  }

  /** The shell finds its aim, wherever that has walked by then. */
  shoot(aim: () => Place, landed: () => void) {
    const { role, view } = this;
    const rest = () => {
      role.setPlayRate();
      role.changeAni('idle');
    };
    role.setPlayRate(HASTE);
    role.changeAni('attack', false, rest);
    tween(view.handle, PULLED, FIRES - GRIPS, { delay: GRIPS, done: () => this.fire(aim, landed) });
  }

  private fire(aim: () => Place, landed: () => void) {
    const { view } = this;
    const { biggun, handle, smokeAni, shellImg, boomAni } = view;
    effect('shot');
    playOnce(smokeAni);
    tween(handle, SLACK, 150);
    biggun.pivotX = 34;
    tween(biggun, { pivotX: 0 }, 400, { ease: 'backOut' });
    const start = biggun.pointIn(view, MUZZLE, 0);
    const flight = { part: 0 };
    const step = () => {
      const { part } = flight;
      const { x, y } = aim();
      assign(shellImg, {
        x: start.x + (x - start.x) * part,
        y: start.y + (y - start.y) * part - ARC * 4 * part * (1 - part),
        rotation: 360 * part,
        scale: 0.6 + 0.4 * part,
      });
    };
    const done = () => {
      shellImg.visible = false;
      playOnce(boomAni, aim());
      effect('boom');
      landed();
    };
    step();
    shellImg.visible = true;
    tween(flight, { part: 1 }, FLIES, { owner: view, step, done });
  }
}

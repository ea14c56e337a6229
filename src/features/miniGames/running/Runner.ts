import { assign } from '../../../engine/assign';
import type { GameNode } from '../../../engine/node';
import { clock } from '../../../engine/time/clock';
import { stopTweens, tween } from '../../../engine/time/tween';
import { playersRunner } from '../frame/playersFigure';
import { puff } from './puff';
import { LANES } from './Track';

const CHANGES = 200;
const LANDS = 160;
/** How much higher than the next lane a jump leads. */
const HOP = 34;
const FEET = { x: 50, y: 200 };

/** The player's figure in its box: it runs by itself, and changes lanes one by one while it is steered. */
export class Runner {
  lane = 1;
  isSteered = false;
  private readonly figure;
  /** Until this time the figure stays in its lane. */
  private busyTo = 0;
  private pace = 1;

  constructor(private readonly box: GameNode) {
    this.figure = assign(box.addChild(playersRunner('run')), FEET);
  }

  start(x: number) {
    this.lane = 1;
    this.isSteered = false;
    this.busyTo = 0;
    assign(this.box, { x, y: LANES[1].top });
    this.run();
  }

  /** The feet of the figure are as fast as this speed of the ground. */
  set speed(speed: number) {
    this.pace = 0.7 + speed / 8;
    this.figure.setPlayRate(this.pace);
  }

  goTo(x: number, ms: number, done?: () => void) {
    tween(this.box, { x }, ms, { done });
  }

  /** A door leads straight on. */
  hold(ms: number) {
    this.busyTo = Math.max(this.busyTo, clock.now() + ms);
  }

  /** Leads one lane up with a jump, or down. Tells whether it does. */
  change(by: number) {
    const next = LANES[this.lane + by];
    if (!by || !next || !this.isSteered || clock.now() < this.busyTo) return false;
    this.lane += by;
    this.hold(CHANGES);
    this.figure.setPlayRate(2);
    this.figure.changeAni(by < 0 ? 'jump' : 'ctrl', false, () => this.run());
    if (by < 0) {
      tween(this.box, { y: next.top }, CHANGES, { ease: 'quadOut' });
      this.hop();
    } else tween(this.box, { y: next.top }, CHANGES, { ease: 'quadIn', done: () => this.land() });
    return true;
  }

  /** The figure falls onto the ground of this lane. */
  fall(lane: number) {
    this.isSteered = false;
    stopTweens(this.box);
    tween(this.box, { y: LANES[lane].top }, CHANGES, { ease: 'quadIn' });
    this.figure.setPlayRate(1);
    this.figure.changeAni('fall', false);
  }

  private run() {
    this.figure.setPlayRate(this.pace);
    this.figure.changeAni('run');
  }

  /** The figure flies on above the edge, and comes down on it. */
  private hop() {
    const { figure } = this;
    const fall = () => tween(figure, { y: FEET.y }, LANDS, { ease: 'quadIn', done: () => this.land() });
    tween(figure, { y: FEET.y - HOP }, CHANGES, { ease: 'quadOut', done: fall });
  }

  private land() {
    const { x, y } = this.box;
    if (this.box.parent) puff(this.box.parent, x, y + FEET.y);
  }
}

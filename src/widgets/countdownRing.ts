import { assign } from '../engine/assign';
import { type MembersOf, node } from '../engine/layout/description';
import { screens } from '../engine/stack';
import { wallClock } from '../engine/time/clock';
import { stopTweens, tween } from '../engine/time/tween';
import { box, MIDDLE, picture } from '../kit/panels';
import { title } from '../kit/text';

const SECONDS = 10;
const HURRY = 5;
const TOP = -90;

/** The seconds that are left for an answer. Its place is its middle. */
export const countdownRing = (place: { x: number; y: number }) =>
  box(
    { var: 'ringBox', ...place },
    picture('img/newWordGame/circle1.png', { var: 'circleImg', width: 100, height: 100, ...MIDDLE }),
    node('Pie', { var: 'pie', radius: 37, fillColor: '#ffb52e' }),
    title({ var: 'timeTxt', size: 28 }),
  );

/**
 * Gives ten seconds for an answer. The ring fills meanwhile, and warns when half of them are gone. It waits while another
 * screen lies over it, unless an opponent does.
 */
export class Countdown {
  private left = SECONDS;

  constructor(
    private readonly ring: MembersOf<ReturnType<typeof countdownRing>>,
    private readonly timeOver: () => void,
    private readonly isMatch = false,
  ) {}

  get isOver() {
    return this.left <= 0;
  }

  /** Whole seconds. */
  get used() {
    return SECONDS - this.left;
  }

  start() {
    const { pie, circleImg } = this.ring;
    circleImg.skin = 'img/newWordGame/circle1.png';
    assign(pie, { startAngle: TOP, endAngle: TOP });
    this.show(SECONDS);
    wallClock.every(1000, this.tick, pie);
  }

  /** The ring stays as it is. */
  stop() {
    const { pie } = this.ring;
    stopTweens(pie);
    wallClock.cancel(this.tick, pie);
  }

  private readonly tick = () => {
    if (!this.isMatch && screens.cover(this.ring.pie)) return;
    this.show(this.left - 1);
    if (this.left <= HURRY) this.ring.circleImg.skin = 'img/newWordGame/circle2.png';
    if (this.left > 0) return;
    this.stop();
    // Drawing may lag behind the clock.
    this.ring.pie.endAngle = TOP + 360;
    this.timeOver();
  };

  private show(left: number) {
    this.left = left;
    this.ring.timeTxt.text = `${left}s`;
    // What is full at the end of the second that begins.
    tween(this.ring.pie, { endAngle: TOP + (360 * (this.used + 1)) / SECONDS }, 1000);
  }
}

import type { KeyPlace } from '../../core/state/LoadedTables';
import { assign } from '../../engine/assign';
import { GameNode } from '../../engine/node';
import { Polygon } from '../../engine/shapes';
import { stopTweens, type TweenOptions, tween } from '../../engine/time/tween';
import { AT_REST, between, fingertipShape, handShape, type Point, type Pose } from './handShape';

type Key = Pick<KeyPlace, 'name' | 'x' | 'y' | 'finger'>;

/** The index fingers rest on these keys, and the others on those beside them. */
const HOME = { left: 'F', right: 'J' };
type Side = keyof typeof HOME;

/** The keys beneath can be read. */
const SKIN = { fillColor: '#f7bd8e', lineColor: '#8a4f1d', lineWidth: 4, alpha: 0.3 };
/** The hand's own line runs around it, and leaves it open to the rest of the finger. */
const BUSY = { fillColor: '#ff9a1f', alpha: 0.6 };

/** How much of the way to a key the palm goes along with its finger, and how much the other fingers do. */
const [PALM_GOES, OTHERS_GO] = [0.75, 0.4];
/** How far a finger moves to tap. */
const TAP = 12;

/** A hand whose fingers lie on their keys. */
class Hand extends GameNode {
  private readonly whole = this.addChild(assign(new Polygon(), SKIN));
  private readonly busy = this.addChild(assign(new Polygon(), BUSY));
  private pose = AT_REST;
  /** The finger that has something to press. */
  private index?: number;
  private readonly way = { part: 0 };

  constructor() {
    super();
    this.draw(AT_REST);
  }

  /** The tip of the finger shines, goes to the key, and taps. A hand reaches by moving as a whole. */
  press(index: number, tip: Point) {
    const home = AT_REST.tips[index];
    const far = { x: tip.x - home.x, y: tip.y - home.y };
    const reach = (lift: number): Pose => ({
      palm: between(AT_REST.palm, far, PALM_GOES),
      tips: AT_REST.tips.map(({ x, y }, i) =>
        i === index ? { x: tip.x, y: tip.y - lift } : { x: x + OTHERS_GO * far.x, y: y + OTHERS_GO * far.y },
      ),
    });
    const tap = () =>
      this.move(reach(TAP), 160, { delay: 250, done: () => this.move(reach(0), 200, { done: tap }) });
    this.index = index;
    this.move(reach(0), 220, { done: tap });
  }

  rest() {
    this.index = undefined;
    this.move(AT_REST, 220);
  }

  private move(to: Pose, ms: number, options: TweenOptions = {}) {
    const { way, pose: from } = this;
    stopTweens(way);
    way.part = 0;
    const step = () =>
      this.draw({
        palm: between(from.palm, to.palm, way.part),
        tips: from.tips.map((tip, i) => between(tip, to.tips[i], way.part)),
      });
    tween(way, { part: 1 }, ms, { ease: 'quadOut', owner: this, step, ...options });
  }

  private draw(pose: Pose) {
    this.pose = pose;
    this.whole.points = handShape(pose);
    this.busy.points = this.index === undefined ? [] : fingertipShape(pose, this.index);
  }
}

/** Two hands over the keyboard. */
export class Hands extends GameNode {
  private readonly hands = { left: this.addChild(new Hand()), right: this.addChild(new Hand()) };

  constructor(private readonly keys: readonly Key[]) {
    super();
    this.mouseEnabled = false;
    for (const side of ['left', 'right'] as const) assign(this.hands[side], this.tipOn(HOME[side]));
    this.hands.right.scaleX = -1;
  }

  show(name: string) {
    this.rest();
    const finger = this.keys.find((key) => key.name === name)?.finger;
    const [, side, number] = /^(left|right)Img(\d)$/.exec(finger ?? '') ?? [];
    if (!side) return;
    const hand = this.hands[side as Side];
    const { x, y } = this.tipOn(name);
    hand.press(Number(number) - 2, { x: (x - hand.x) * hand.scaleX, y: y - hand.y });
  }

  rest() {
    for (const hand of Object.values(this.hands)) hand.rest();
  }

  /** Fingers leave the letter of their key to be read. */
  private tipOn(name: string): Point {
    const { x = 0, y = 0 } = this.keys.find((key) => key.name === name) ?? {};
    return { x: x + 30, y: y + 46 };
  }
}

import type { KeyPlace } from '../../core/state/LoadedTables';
import { assign } from '../../engine/assign';
import { Image } from '../../engine/image';
import { GameNode } from '../../engine/node';
import { stopTweens, tween } from '../../engine/time/tween';

type Key = Pick<KeyPlace, 'name' | 'x' | 'y' | 'finger'>;
interface Point {
  x: number;
  y: number;
}

/** The index fingers rest on these keys, and the others on those beside them. */
const HOME = { left: 'F', right: 'J' };
type Side = keyof typeof HOME;

/** From one key to the next. */
const PITCH = 78;
/** Where the fingers of the left hand begin, from the index finger to the little one: seen from the first one's tip. */
const KNUCKLES: Point[] = [
  { x: -58, y: 134 },
  { x: -102, y: 128 },
  { x: -146, y: 130 },
  { x: -190, y: 142 },
];
const PALM = { x: -232, y: 108 };
const SEE_THROUGH = 0.62;

/** How much of the way to a key the hand goes along with its finger, so that this doesn't lie across the others. */
const FOLLOWS = 0.85;

/** A hand whose fingers lie on their keys. */
class Hand extends GameNode {
  /** Palm and fingers. They move; the hand itself stays where it rests. */
  private readonly parts = this.addChild(new GameNode());
  private readonly fingers: Image[];

  constructor() {
    super();
    this.parts.addChild(
      assign(new Image(), { skin: 'img/fingerPractice/palm.png', ...PALM, alpha: SEE_THROUGH }),
    );
    this.fingers = KNUCKLES.map((place) => {
      const look = { sizeGrid: '46,0,30,0', width: 46, anchorX: 0.5, anchorY: 1 } as const;
      return this.parts.addChild(assign(new Image(), { ...look, ...place }));
    });
    for (const [i, finger] of this.fingers.entries()) assign(finger, this.reach(i));
    this.rest();
  }

  /** How a finger lies when its tip is there; without a place, on its own key. */
  private reach(index: number, tip: Point = { x: -PITCH * index, y: 0 }) {
    const { x, y } = KNUCKLES[index];
    const [right, up] = [tip.x - x, y - tip.y];
    return { height: Math.hypot(right, up) + 20, rotation: (Math.atan2(right, up) * 180) / Math.PI };
  }

  /** The finger shines, goes to the key, and taps. */
  press(index: number, tip: Point) {
    const finger = this.fingers[index];
    // Up a finger only stretches.
    const x = FOLLOWS * (tip.x + PITCH * index);
    const y = FOLLOWS * Math.max(tip.y, 0);
    this.move({ x, y });
    const goal = this.reach(index, { x: tip.x - x, y: tip.y - y });
    const tap = () =>
      tween(finger, { height: goal.height - 12 }, 160, {
        delay: 250,
        done: () => tween(finger, { height: goal.height }, 200, { done: tap }),
      });
    assign(finger, { skin: 'img/fingerPractice/finger_busy.png', alpha: 0.85 });
    stopTweens(finger);
    tween(finger, goal, 220, { ease: 'quadOut', done: tap });
  }

  private move(to: Point) {
    stopTweens(this.parts);
    tween(this.parts, { ...to }, 220, { ease: 'quadOut' });
  }

  rest() {
    this.move({ x: 0, y: 0 });
    for (const [i, finger] of this.fingers.entries()) {
      assign(finger, { skin: 'img/fingerPractice/finger.png', alpha: SEE_THROUGH });
      stopTweens(finger);
      tween(finger, this.reach(i), 220, { ease: 'quadOut' });
    }
  }
}

/** Two hands over the keyboard. Only the finger that is to press a key leaves its place. */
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
    return { x: x + 30, y: y + 56 };
  }
}

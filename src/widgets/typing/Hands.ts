import type { KeyPlace } from '../../core/state/LoadedTables';
import { assign } from '../../engine/assign';
import { Image } from '../../engine/image';
import { GameNode } from '../../engine/node';
import { stopTweens, tween } from '../../engine/time/tween';

/** Where the tips of the fingers are in the picture of the left hand, from the index finger to the little one. */
const TIPS: Record<string, { x: number; y: number }> = {
  2: { x: 176, y: 40 },
  3: { x: 128, y: 18 },
  4: { x: 82, y: 32 },
  5: { x: 38, y: 74 },
};
/** Hands rest on the keys in the middle row. */
const HOME = { left: 'F', right: 'J' };

type Side = keyof typeof HOME;

/** Two hands over the keyboard. The finger that is to press a key shines, goes there, and taps. */
export class Hands extends GameNode {
  private readonly hands = { left: this.addChild(new Image()), right: this.addChild(new Image()) };

  constructor(private readonly keys: readonly Pick<KeyPlace, 'name' | 'x' | 'y' | 'finger'>[]) {
    super();
    this.mouseEnabled = false;
    for (const hand of Object.values(this.hands))
      assign(hand, { skin: skinOf(), alpha: 0.62, mouseEnabled: false });
    this.hands.right.scaleX = -1;
    this.rest();
  }

  show(name: string) {
    const key = this.keys.find((each) => each.name === name);
    const [, side, finger] = /^(left|right)Img(\d)$/.exec(key?.finger ?? '') ?? [];
    this.rest(side as Side);
    if (!key) return;
    const hand = this.hands[side as Side];
    hand.skin = skinOf(finger);
    const goal = this.placeOf(side as Side, finger, key);
    const tap = () =>
      tween(hand, { y: goal.y + 12 }, 160, {
        delay: 250,
        done: () => tween(hand, { y: goal.y }, 200, { done: tap }),
      });
    tween(hand, goal, 220, { ease: 'quadOut', done: tap });
  }

  /** Both hands rest, but for the one that has to press a key. */
  rest(busy?: Side) {
    for (const side of ['left', 'right'] as const) {
      const hand = this.hands[side];
      stopTweens(hand);
      if (side === busy) continue;
      hand.skin = skinOf();
      const home = this.keys.find(({ name }) => name === HOME[side]);
      if (home) tween(hand, this.placeOf(side, '2', home), 220, { ease: 'quadOut' });
    }
  }

  private placeOf(side: Side, finger: string, key: { x: number; y: number }) {
    const tip = TIPS[finger];
    const x = side === 'left' ? key.x + 30 - tip.x : key.x + 30 + tip.x;
    return { x, y: key.y + 56 - tip.y };
  }
}

const skinOf = (finger = '') => `img/fingerPractice/hand${finger}.png`;

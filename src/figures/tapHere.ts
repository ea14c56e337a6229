import { assign } from '../engine/assign';
import type { GameNode } from '../engine/node';
import type { HandAt } from '../kit/handAt';
import { SkeletonBox } from './SkeletonBox';

/** How far the hand reaches beyond what it taps on. */
const REACH = 60;

const SIDES = {
  right: ({ width, height }: GameNode) => ({ x: width - 36, y: height / 2, rotation: -90 }),
  left: ({ height }: GameNode) => ({ x: 36, y: height / 2, rotation: 90 }),
  above: ({ width }: GameNode) => ({ x: width / 2, y: 14, rotation: 180 }),
  below: ({ width, height }: GameNode) => ({ x: width / 2, y: height / 2, rotation: 0 }),
};

/** A hand taps on a button again and again, where the button's layout says, else beside its text. */
export function tapHere(button: GameNode) {
  const { from = 'right', ...place } = button.handAt ?? usual(button);
  const hand = button.addChild(new SkeletonBox('spine/dianji.sk', 'animation', 0.2));
  return assign(hand, { ...SIDES[from](button), ...place });
}

/** From the right, except where a list that scrolls would cut off the hand. */
function usual(button: GameNode): HandAt {
  let list = button.parent;
  while (list && !list.clip) list = list.parent;
  const isCutOff = !!list && button.pointIn(list, button.width + REACH, 0).x > list.width;
  return { from: isCutOff ? 'left' : 'right' };
}

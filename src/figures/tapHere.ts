import { assign } from '../engine/assign';
import type { GameNode, Side } from '../engine/node';
import { SkeletonBox } from './SkeletonBox';

/** How far the hand reaches beyond what it taps on. */
const REACH = 60;

/** Children tap on the hand itself, and mean what it shows. Its area, in the figure's units, lies below the fingertip. */
export const POINTING = {
  pointing: true,
  mouseEnabled: true,
  hitArea: { x: -110, y: 60, width: 370, height: 440 },
};

const SIDES: Record<Side, (button: GameNode) => { x: number; y: number; rotation: number }> = {
  right: ({ width, height }) => ({ x: width - 36, y: height / 2, rotation: -90 }),
  left: ({ height }) => ({ x: 36, y: height / 2, rotation: 90 }),
  above: ({ width }) => ({ x: width / 2, y: 14, rotation: 180 }),
  below: ({ width, height }) => ({ x: width / 2, y: height / 2, rotation: 0 }),
};

/** A hand taps on a button again and again, where the button's layout says, else beside its text. */
export function tapHere(button: GameNode) {
  const { handAt, handFrom = !handAt && isAtEdge(button) ? 'left' : 'right' } = button;
  const hand = button.addChild(new SkeletonBox('spine/dianji.sk', 'animation', 0.2));
  assign(hand.skeleton, POINTING);
  return assign(hand, { ...SIDES[handFrom](button), ...handAt });
}

/** A list that scrolls would cut off a hand from the right. */
function isAtEdge(button: GameNode) {
  let list = button.parent;
  while (list && !list.clip) list = list.parent;
  return !!list && button.pointIn(list, button.width + REACH, 0).x > list.width;
}

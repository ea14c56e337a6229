import { assign } from '../engine/assign';
import type { GameNode } from '../engine/node';
import { SkeletonBox } from './SkeletonBox';

/** A hand taps on a button again and again. It comes from the side, where it covers no text. */
export function tapHere(button: GameNode) {
  const hand = button.addChild(new SkeletonBox('spine/dianji.sk', 'animation', 0.2));
  return assign(hand, { x: button.width - 36, y: button.height / 2, rotation: -90 });
}

/** For a button beside which there is no room: at the right edge of the stage, or left of another one. */
export const tapFromAbove = (button: GameNode) =>
  assign(tapHere(button), { x: button.width / 2, y: 14, rotation: 180 });

/** For a button that has another one or the edge of the stage at its right. */
export const tapFromLeft = (button: GameNode) =>
  assign(tapHere(button), { x: 36, y: button.height / 2, rotation: 90 });

/** For a button in an upper corner of the stage. */
export const tapFromBelow = (button: GameNode) =>
  assign(tapHere(button), { x: button.width / 2, y: button.height / 2, rotation: 0 });

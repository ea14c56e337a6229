import { assign } from '../../../engine/assign';
import type { GameNode } from '../../../engine/node';

const PLACES = {
  withKeys: { contentBox: { y: 108, scale: 0.74 }, rowBox: { y: 354 } },
  alone: { contentBox: { y: 132, scale: 1 }, rowBox: { y: 502 } },
};

/** The keyboard on the screen takes the room below: the card and the letters move up. */
export function makeRoom(screen: { contentBox: GameNode; rowBox: GameNode }, withKeys: boolean) {
  const { contentBox, rowBox } = withKeys ? PLACES.withKeys : PLACES.alone;
  assign(screen.contentBox, contentBox);
  assign(screen.rowBox, rowBox);
}

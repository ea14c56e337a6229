import type { GameNode } from '../../engine/node';

const MIDDLE = 650;
const GAP = 30;

/**
 * The buttons under a result, side by side in the middle of the stage. Children who don't read yet find their way by its
 * side: what leaves stands on the left, what goes on on the right.
 */
export function lineUp(...buttons: GameNode[]) {
  const shown = buttons.filter(({ visible }) => visible);
  const length = shown.reduce((sum, { width }) => sum + width + GAP, -GAP);
  let end = MIDDLE - length / 2;
  for (const button of shown) {
    button.x = end + button.width / 2;
    end += button.width + GAP;
  }
}

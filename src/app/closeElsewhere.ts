import type { GameNode } from '../engine/node';
import { screens } from '../engine/stack';
import { stage } from '../engine/stage';

const liesIn = (own: readonly GameNode[], node: GameNode | null): boolean =>
  !!node && (own.includes(node) || liesIn(own, node.parent));

/**
 * Runs `close` when the player has touched anything on this screen but `own`, before the tap counts where it lands: what
 * that opens would cover the screen.
 */
export function closeElsewhere(screen: GameNode, own: readonly GameNode[], close: () => void) {
  stage.on('up', ({ target }) => liesIn(own, target) || screens.cover(screen) || close(), screen);
}

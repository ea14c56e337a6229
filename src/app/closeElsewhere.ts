import type { GameNode } from '../engine/node';
import { screens } from '../engine/stack';
import { stage } from '../engine/stage';

const liesIn = (own: readonly GameNode[], node: GameNode | null): boolean =>
  !!node && (own.includes(node) || liesIn(own, node.parent));

/**
 * Runs `close` when the player touches anything on this screen but `own`; the tap still counts where it lands. `up`
 * also means the end of a drag.
 */
export function closeElsewhere(
  screen: GameNode,
  on: 'click' | 'up',
  own: readonly GameNode[],
  close: () => void,
) {
  stage.on(on, ({ target }) => liesIn(own, target) || screens.cover(screen) || close(), screen);
}

import { assign } from '../../engine/assign';
import { GameNode } from '../../engine/node';

/**
 * Lifts a live node into another parent without moving it on the screen: it keeps its own place, size, handlers and
 * movements. Its neighbours don't close up. The returned function puts the node back.
 */
export function liftNode(node: GameNode, into: GameNode): () => void {
  const { parent } = node;
  if (!parent) return () => {};
  // The new holder has the place that the node's parent had, so nothing of the node itself has to change.
  const holder = assign(new GameNode(), { visible: false });
  parent.addChild(holder).moveInto(into);
  holder.visible = true;
  const index = parent.indexOf(node);
  holder.addChild(node);
  const gap = parent.addChild(gapFor(node), index);
  return () => {
    if (!gap.destroyed && !node.destroyed) parent.addChild(node, parent.indexOf(gap));
    gap.destroy();
    holder.destroy();
  };
}

function gapFor({
  x,
  y,
  width,
  height,
  pivotX,
  pivotY,
  scaleX,
  scaleY,
  rotation,
  visible,
  zOrder,
}: GameNode) {
  const place = { x, y, width, height, pivotX, pivotY, scaleX, scaleY, rotation, visible, zOrder };
  return assign(new GameNode(), place);
}

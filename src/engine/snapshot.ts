import type { GameNode } from './node';

/** The surface puts the real way of drawing in place of this one. Without a surface nothing can be seen. */
let draw = async (_node: GameNode) => '';

export function drawBy(way: typeof draw) {
  draw = way;
}

/** A node as it looks now, in its own size whatever the scale of the stage: "data:image/png;base64,...". */
export const pictureOf = (node: GameNode) => draw(node);

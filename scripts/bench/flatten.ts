/*
 * Copies what a Pixi tree shows into one flat container of fresh nodes, which the bare library can
 * draw alone. The walk hands matrix and alpha down from parent to child. It adds a parent's copy
 * before those of its children, which keeps the order of drawing.
 */
import { Container, Graphics, Matrix, NineSliceSprite, Sprite, Text, Texture } from 'pixi.js';

/** What this node itself draws, as the library alone would draw it. */
function bareOf(node: Container): Container | undefined {
  if (node instanceof Text)
    return new Text({ text: node.text, style: node.style, resolution: node.resolution });
  if (node instanceof Graphics) return new Graphics(node.context);
  if (node instanceof NineSliceSprite) {
    const { texture, leftWidth, topHeight, rightWidth, bottomHeight, width, height } = node;
    return new NineSliceSprite({ texture, leftWidth, topHeight, rightWidth, bottomHeight, width, height });
  }
  if (!(node instanceof Sprite) || node.texture === Texture.EMPTY) return;
  const sprite = new Sprite(node.texture);
  // Stretch and shift carry the fresh sprite's bounds onto those of the node. Where the sprite
  // spans -25 to 25 and the node 10 to 110, x is 2 and the shift is 10 - (-25 * 2) = 60.
  const [is, shall] = [sprite.visualBounds, node.visualBounds];
  const x = (shall.maxX - shall.minX) / (is.maxX - is.minX);
  const y = (shall.maxY - shall.minY) / (is.maxY - is.minY);
  sprite.setFromMatrix(new Matrix(x, 0, 0, y, shall.minX - is.minX * x, shall.minY - is.minY * y));
  return sprite;
}

/** The same picture of bare nodes in one flat list, without anything that the engine needs around them. */
export function flattenInto(
  from: Container,
  into: Container,
  at = new Matrix(),
  alpha = 1,
  moved = new Map<Container, Container>(),
) {
  const own = moved.get(from);
  // A prepared container goes in as it is, without `at` or `alpha`: whoever made it also places
  // it.
  if (own) return void into.addChild(own);
  if (!from.visible || !from.includeInBuild || alpha * from.alpha === 0) return;
  from.updateLocalTransform();
  const here = at.clone().append(from.localTransform);
  const seen = alpha * from.alpha;
  const drawn = bareOf(from);
  if (drawn) {
    drawn.updateLocalTransform();
    // The copy's own transform, such as a sprite's stretch, applies first, then the place in the
    // tree.
    drawn.setFromMatrix(here.clone().append(drawn.localTransform));
    drawn.alpha = seen;
    into.addChild(drawn);
  }
  for (const child of from.children) flattenInto(child, into, here, seen, moved);
}

export function flatten(from: Container, at = new Matrix()) {
  const into = new Container();
  flattenInto(from, into, at);
  return into;
}

import type { Box, Place } from '../../engine/place';

type Size = Pick<Box, 'width' | 'height'>;

/** Between the node and what stands beside it. */
const GAP = 24;
/** Kept free at the edges of the stage. */
const EDGE = 12;

const overlap = (one: Box, other: Box) => {
  const along = (at: 'x' | 'y', size: 'width' | 'height') =>
    Math.max(0, Math.min(one[at] + one[size], other[at] + other[size]) - Math.max(one[at], other[at]));
  return along('x', 'width') * along('y', 'height');
};

/**
 * Where something of this size goes so that all of it is on the stage and none of the node is hidden: at the side with
 * more room, or nearest to a part of it, else below or above. Beside a node that leaves no room it hides as little as it can.
 */
export function besideNode(node: Box, { width, height }: Size, room: Box, nearest = room): Place {
  const middle = { x: node.x + (node.width - width) / 2, y: node.y + (node.height - height) / 2 };
  const right = { x: node.x + node.width + GAP, y: middle.y };
  const left = { x: node.x - GAP - width, y: middle.y };
  const below = { x: middle.x, y: node.y + node.height + GAP };
  const above = { x: middle.x, y: node.y - GAP - height };
  const isLeft = node.x + node.width / 2 < nearest.x + nearest.width / 2;
  const places = [...(isLeft ? [right, left] : [left, right]), below, above].map(({ x, y }) => ({
    x: within(x, room.x, room.width - width),
    y: within(y, room.y, room.height - height),
  }));
  const hides = places.map((place) => overlap({ ...place, width, height }, node));
  return places[hides.indexOf(Math.min(...hides))];
}

const within = (at: number, from: number, length: number) =>
  Math.max(from + EDGE, Math.min(at, from + length - EDGE));

/*
 * Renders pictures and cards to pixels and measures what was really drawn, as the size in the code
 * doesn't show whether something is cut off. Each test draws into the middle of a sheet a little
 * larger than the room, and asks for a free margin and a well-filled room.
 */
import sharp from 'sharp';
import { expect, test } from 'vitest';
import { drawing, svgOf } from '../../content/art/drawing';
import { meaningCard } from '../../content/art/meaningCard';
import { fittedPieces } from '../../content/art/wordPictures';
import { words } from '../../content/words';

const ROOM = { width: 520, height: 280 };
/**
 * The sheet becomes 560 by 320, so a drawing may pass its room slightly without being cut off; a
 * margin of 0 means that it touches the edge.
 */
const RIM = 20;

/** How much of its room a drawing fills, and how far it stays from the end of the paper. */
async function drawn(draw: (x: number, y: number) => string) {
  const [width, height] = [ROOM.width + 2 * RIM, ROOM.height + 2 * RIM];
  const { svg } = svgOf(() => drawing(width, height, draw(width / 2, height / 2)));
  const { info } = await sharp(Buffer.from(svg))
    .trim({ background: '#0000', threshold: 20 })
    .toBuffer({ resolveWithObject: true });
  // The trimming tells its offsets as negative numbers, hence the minus signs. With offsets of -20
  // and a trimmed width of 520, the right margin is 560 - 20 - 520 = 20, and the room is filled in
  // full.
  const [left, top] = [-(info.trimOffsetLeft ?? 0), -(info.trimOffsetTop ?? 0)];
  return {
    margin: Math.min(left, top, width - left - info.width, height - top - info.height),
    filled: Math.max(info.width / ROOM.width, info.height / ROOM.height),
  };
}

test.each([
  ['flat', 'pig'],
  ['turned', 'ruler'],
  ['as wide as its room', 'ticket'],
  ['put together', 'farm'],
  ['our own', 'boat'],
])('a drawing that is %s fills its room and is not cut off', async (_, name) => {
  const word = words.find(({ word }) => word === name);
  if (!word) throw new Error(`nobody learns "${name}"`);
  const { margin, filled } = await drawn((x, y) => fittedPieces(word.picture, x, y, ROOM.width, ROOM.height));
  // The fuller direction counts for the second check, so a long flat ruler passes by its width
  // alone.
  expect(margin).toBeGreaterThan(0);
  expect(filled).toBeGreaterThan(0.9);
});

test.each([
  ['text', (x: number, y: number) => fittedPieces([['"星期三"', 0, 0, 32]], x, y, ROOM.width, ROOM.height)],
  [
    'long meaning',
    (x: number, y: number) =>
      meaningCard('在…的另外一边；从一边到另一边；横过（街道、河流等）', x, y, ROOM.width, ROOM.height),
  ],
])('a %s is written large and is not cut off', async (_, draw) => {
  const { margin, filled } = await drawn(draw);
  expect(margin).toBeGreaterThan(0);
  expect(filled).toBeGreaterThan(0.8);
});

import sharp from 'sharp';
import { expect, test } from 'vitest';
import { drawing, svgOf } from '../../content/art/drawing';
import { fittedWord } from '../../content/art/wordPictures';
import { words } from '../../content/words';

const ROOM = { width: 520, height: 280 };
const RIM = 20;

test.each([
  ['flat', 'pig'],
  ['turned', 'ruler'],
  ['as wide as its room', 'ticket'],
  ['put together', 'farm'],
  ['our own', 'boat'],
])('a drawing that is %s fills its room and is not cut off', async (_, name) => {
  const word = words.find(({ word }) => word === name);
  if (!word) throw new Error(`nobody learns "${name}"`);
  const [width, height] = [ROOM.width + 2 * RIM, ROOM.height + 2 * RIM];
  const { svg } = svgOf(() =>
    drawing(width, height, fittedWord(word, width / 2, height / 2, ROOM.width, ROOM.height)),
  );
  const { info } = await sharp(Buffer.from(svg))
    .trim({ background: '#0000', threshold: 20 })
    .toBuffer({ resolveWithObject: true });
  const [left, top] = [-(info.trimOffsetLeft ?? 0), -(info.trimOffsetTop ?? 0)];
  expect(Math.min(left, top, width - left - info.width, height - top - info.height)).toBeGreaterThan(0);
  expect(Math.max(info.width / ROOM.width, info.height / ROOM.height)).toBeGreaterThan(0.9);
});

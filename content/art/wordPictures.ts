import type { Word } from '../words';
import { group } from './drawing';
import { around, type Bounds } from './emojiBounds';
import { meaningCard } from './meaningCard';
import { type Piece, thing, thingBounds } from './things';

const WHOLE: Bounds = [-16, -16, 16, 16];

/** Where the drawing of a word lies in its 32 units. */
const boundsOf = (pieces: Piece[]) =>
  around(
    pieces.map(([name, x, y, size, look]): Bounds => {
      const [x0, y0, x1, y1] = look?.turn ? WHOLE : thingBounds(name);
      const scale = size / 32;
      return [x + x0 * scale, y + y0 * scale, x + x1 * scale, y + y1 * scale];
    }),
  );

/** What a word means, in a square of the given size around x, y. */
export const wordDrawing = ({ picture, cn }: Word, x: number, y: number, size: number) =>
  picture.length
    ? group({ x, y, scale: size / 32 }, ...picture.map((piece) => thing(...piece)))
    : meaningCard(cn, x, y, size, size);

/** The same, as large as the room around x, y allows. */
export function fittedWord(word: Word, x: number, y: number, width: number, height: number) {
  if (!word.picture.length) return meaningCard(word.cn, x, y, width, height);
  const [x0, y0, x1, y1] = boundsOf(word.picture);
  const unit = Math.min(width / (x1 - x0), height / (y1 - y0));
  return wordDrawing(word, x - ((x0 + x1) / 2) * unit, y - ((y0 + y1) / 2) * unit, 32 * unit);
}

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

const drawPieces = (pieces: Piece[], x: number, y: number, size: number) =>
  group({ x, y, scale: size / 32 }, ...pieces.map((piece) => thing(...piece)));

/** What a word means, in a square of the given size around x, y: drawn, or else written in Chinese. */
export const wordDrawing = ({ picture, cn }: Word, x: number, y: number, size: number) =>
  picture.length ? drawPieces(picture, x, y, size) : meaningCard(cn, x, y, size, size);

/** A drawing as large as the room around x, y allows. */
export function fittedPieces(pieces: Piece[], x: number, y: number, width: number, height: number) {
  const [x0, y0, x1, y1] = boundsOf(pieces);
  const unit = Math.min(width / (x1 - x0), height / (y1 - y0));
  return drawPieces(pieces, x - ((x0 + x1) / 2) * unit, y - ((y0 + y1) / 2) * unit, 32 * unit);
}

import type { DressUp } from '../../core/serverRecords';

const PIECES = ['Hair', 'Clothes', 'Trousers', 'Shoes', 'Gloves', 'Hat', 'Ornament1'] as const;

/** By role: its everyday face, and the first piece of each suit that is given away. The other pieces follow it. */
const SUITS: Record<number, { face: number; gods: number; beach: number; stars: number }> = {
  101: { face: 9500, gods: 9210, beach: 9300, stars: 9330 },
  102: { face: 9550, gods: 9220, beach: 9310, stars: 9340 },
  103: { face: 9600, gods: 9230, beach: 9320, stars: 9350 },
};

/** What a role looks like in a suit that it doesn't have yet. */
export function inSuit(role: number, suit: 'gods' | 'beach' | 'stars'): DressUp {
  const { face, [suit]: first } = SUITS[role] ?? SUITS[101];
  return { Face: face, ...Object.fromEntries(PIECES.map((piece, i) => [piece, first + i])) };
}

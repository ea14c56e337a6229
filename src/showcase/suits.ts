import type { DressUp } from '../core/serverRecords';

export const ROLES = [101, 102, 103];

const FIRST_PIECES: Record<number, number[]> = {
  101: [9180, 9210, 9240, 9270, 9360, 9390],
  102: [9190, 9220, 9250, 9280, 9370, 9400],
  103: [9200, 9230, 9260, 9290, 9380, 9410],
};
const FIRST_FACES: Record<number, number> = { 101: 9500, 102: 9550, 103: 9600 };

/** In the order of their ids. */
const PIECES = ['Hair', 'Clothes', 'Trousers', 'Shoes', 'Gloves', 'Hat', 'Ornament1'];

/** One of the suits of a role, each with another face. */
export function suitOf(role: number, suit: number): DressUp {
  const pieces = PIECES.map((type, piece) => [type, FIRST_PIECES[role][suit] + piece]);
  return { ...Object.fromEntries(pieces), Face: FIRST_FACES[role] + suit };
}

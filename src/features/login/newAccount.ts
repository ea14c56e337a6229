import { randomInt } from '../../engine/random';

const LETTERS = 'abcdefghijklmnopqrstuvwxyz';
const letter = () => LETTERS[randomInt(0, LETTERS.length - 1)];

/** Two letters and three digits: short enough for a child to copy. */
export const newAccountName = () => `${letter()}${letter()}${randomInt(0, 999).toString().padStart(3, '0')}`;

/** Six digits that nobody can foresee. */
export const newPassword = () =>
  (crypto.getRandomValues(new Uint32Array(1))[0] % 1_000_000).toString().padStart(6, '0');

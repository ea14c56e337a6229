import { randomInt } from '../../engine/random';

const LETTERS = 'abcdefghijklmnopqrstuvwxyz';
const letter = () => LETTERS[randomInt(0, LETTERS.length - 1)];

/** Two letters and three digits: short enough for a child to copy. */
export const newAccountName = () => `${letter()}${letter()}${randomInt(0, 999).toString().padStart(3, '0')}`;

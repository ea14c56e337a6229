import { LADDER, type WordMode, wordModes } from './wordMode';

/** So many passes make a unit shine as bright as it can. */
const MOST_LIGHTS = 4;
const MOST_STARS = 3;

/** A unit shows a star for a pass in these modes. */
export const hasStar = (mode: WordMode) => wordModes[mode].hasStar;

const isScored = (mode: WordMode) => wordModes[mode].isScored;
const LIGHTS = LADDER.filter((mode) => hasStar(mode) || isScored(mode));

const count = (modes: readonly WordMode[], passed: readonly WordMode[], most: number) =>
  Math.min(modes.filter((mode) => passed.includes(mode)).length, most);

/** How bright a unit shines on its island, be it one of a level or of a book. */
export const lightsOf = (passed: readonly WordMode[]) => count(LIGHTS, passed, MOST_LIGHTS);

/** What the server and the result dialogs count as the score of a unit. */
export const scoreOf = (passed: readonly WordMode[]) => count(LADDER.filter(isScored), passed, MOST_STARS);

/** How well words were known at the first try: none for nothing, three when all were. */
export function starsOfAnswers(right: number, count: number) {
  if (!right) return 0;
  if (right >= count) return 3;
  return right * 2 >= count ? 2 : 1;
}

/** What a passed mode earns on its result: the score of the unit, but never less than the mode itself is worth. */
export const starsWon = (mode: WordMode, score: number) => Math.max(score, wordModes[mode].stars);

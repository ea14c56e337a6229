import { WordMode } from './wordMode';

/** A unit shows a star for each passed mode of these. */
const SHOWN = [WordMode.Study, WordMode.Compose, WordMode.Meaning];
/** The modes that the server and the result dialogs count as the unit's score. */
const SCORED = [WordMode.Study, WordMode.Compose, WordMode.Dictation];

/** What makes a unit shine on its island, be it one of a level or of a book: these four modes. */
const LIGHTS = [...SHOWN, WordMode.Dictation];

export const lightsOf = (passed: readonly WordMode[]) =>
  LIGHTS.filter((mode) => passed.includes(mode)).length;

export const hasStar = (mode: WordMode) => SHOWN.includes(mode);

export const scoreOf = (passed: readonly WordMode[]) => passed.filter((mode) => SCORED.includes(mode)).length;

/** What a passed mode earns on its result: the score of the unit, but never less than the mode itself is worth. */
export function starsWon(mode: WordMode, score: number) {
  if (mode === WordMode.Compose) return 3;
  return Math.max(score, mode === WordMode.Study ? 1 : 2);
}

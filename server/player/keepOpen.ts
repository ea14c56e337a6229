import type { WordSet } from '../rules/run';

/** Of so many sets it is kept where the player left them. */
const MOST_OPEN = 10;

/** The set comes first, in place of an earlier one of the same words; the oldest gives way. */
export const keepOpen = <S extends WordSet>(open: S[], set: S, isSame: (other: S) => boolean): S[] =>
  [set, ...open.filter((other) => !isSame(other))].slice(0, MOST_OPEN);

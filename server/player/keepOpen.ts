import type { WordSet } from '../rules/run';

/** The set as the player left it, unless other words are asked by now. */
export function stillOpen<S extends WordSet>(open: S[], isThis: (set: S) => boolean, words: string[]) {
  const left = open.find(isThis);
  return left && `${left.words}` === `${words}` ? left : undefined;
}

/** Of so many sets it is kept where the player left them. */
const MOST_OPEN = 10;

/** The set comes first, in place of an earlier one of the same words; the oldest gives way. */
export const keepOpen = <S extends WordSet>(open: S[], set: S, isSame: (other: S) => boolean): S[] =>
  [set, ...open.filter((other) => !isSame(other))].slice(0, MOST_OPEN);

import type { WordSet } from '../rules/run';

/** The set as the player left it, unless other words are asked by now. */
export function stillOpen<S extends WordSet>(open: S[], isThis: (set: S) => boolean, words: string[]) {
  const left = open.find(isThis);
  return left && `${left.words}` === `${words}` ? left : undefined;
}

/** Beside the set that is played, so many others are kept where the player left them. */
const MOST_OPEN = 10;

/**
 * The set comes first, in place of an earlier one of the same words. Others stay when something is answered in them, and
 * the oldest gives way.
 */
export function keepOpen<S extends WordSet>(open: S[], set: S, isSame: (other: S) => boolean): S[] {
  const others = open.filter((other) => other.answers.length && !isSame(other));
  return [set, ...others.slice(0, MOST_OPEN)];
}

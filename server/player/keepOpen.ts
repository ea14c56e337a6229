import type { WordSet } from '../rules/run';

/** Units move: what is half answered belongs to whoever is asked these words now. */
export const asksFor = ({ words }: WordSet, asked: string[]) => `${words}` === `${asked}`;

/** Beside the set that is played, so many others are kept where the player left them. */
const MOST_OPEN = 10;

/** The set comes first. Others stay when something is answered in them, and the oldest gives way. */
export function keepOpen<S extends WordSet>(open: S[], set: S): S[] {
  const others = open.filter((other) => other.answers.length && other !== set);
  return [set, ...others.slice(0, MOST_OPEN)];
}

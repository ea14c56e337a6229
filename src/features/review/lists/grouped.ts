import type { Group } from './WordTable';

/** Words under their titles, which stand in the order in which they appear first. */
export function grouped<Word>(words: readonly Word[], titleOf: (word: Word) => string): Group<Word>[] {
  const groups = new Map<string, Word[]>();
  for (const word of words) {
    const title = titleOf(word);
    const group = groups.get(title);
    if (group) group.push(word);
    else groups.set(title, [word]);
  }
  return [...groups].map(([title, words]) => ({ title, words }));
}

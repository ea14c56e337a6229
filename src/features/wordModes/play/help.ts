import type { WordMode } from '../../../core/rules/wordMode';
import type { StudyWord } from '../../../core/rules/wordPlay/wordSet';

/** One wrong answer steps back, or the player is led to the right one. */
export type Help = 'easier' | 'led';

/** No word can hold a player for ever. */
export function helpAfter(misses: number): Help | undefined {
  if (misses >= 3) return 'led';
  return misses >= 2 ? 'easier' : undefined;
}

const missed = new Map<string, number[]>();

/** How often each word of a set was missed since the set was won: another try is easier. */
export function missesOf(words: readonly StudyWord[], mode: WordMode) {
  const set = `${[mode, ...words.map(({ word }) => word)]}`;
  const misses = missed.get(set) ?? [];
  missed.set(set, misses);
  return misses;
}

import { isEnough } from '../../src/core/rules/wordPlay/winning';
import type { SetProgress } from '../../src/net/protocol/adventure';

/** Words that a player works through. Each word counts once, with its first answer. */
export interface WordSet {
  mode: number;
  words: string[];
  answers: [word: string, right: boolean][];
  startedAt: number;
  /** Words of guided study that are to be recalled again. */
  missed?: string[];
  /** The word that was last read badly, how often, and whether the player was heard at all. */
  misread?: { word: string; times: number; isHeard?: boolean };
  /** How the round before ended, when it was read aloud, and with which word. */
  closing?: { word: string; reply: SetProgress };
}

/** The words of an island's level. */
export interface Run extends WordSet {
  island: number;
  level: number;
  /** 0 for a level that is played as a whole. */
  unit: number;
  /** The words of all units of the level are asked under the number of one. */
  isMerged?: boolean;
}

export const isAnswered = ({ answers }: WordSet, word: string) =>
  answers.some(([answered]) => answered === word);

export const rightOnes = ({ answers }: WordSet) => answers.filter(([, right]) => right).map(([word]) => word);

/**
 * Whoever goes on with a set is asked all words from its first open one on. Answers that came after a gap, from a page
 * that was open while lessons changed, are given again.
 */
export function resume<S extends WordSet>(set: S) {
  const next = set.words.findIndex((word) => !isAnswered(set, word));
  set.answers = set.answers.filter(([word]) => set.words.indexOf(word) < next);
  return set;
}

export const isFinished = ({ words, answers }: WordSet) => answers.length >= new Set(words).size;

export const isPassed = (run: WordSet) =>
  isFinished(run) && run.words.length > 0 && isEnough(rightOnes(run).length, new Set(run.words).size);

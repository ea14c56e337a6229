import { islandWords } from '../../content/words/levels';
import type { Word } from '../../content/words/Word';
import { vocabularyTest } from '../../src/core/tables/vocabularyTest';

/** A vocabulary test that was taken. */
export interface TakenTest {
  time: number;
  difficulty: number;
  asked: number;
  right: number;
  estimate: number;
}

const { questions, options } = vocabularyTest;

/** The words of easy, middling and hard tests: each takes those of two islands. */
const levels: Word[][] = [
  [1, 2],
  [3, 4],
  [5, 6],
].map((islands) => [...new Set(islands.flatMap(islandWords))]);

export const testWords = (difficulty: number) => levels[difficulty - 1];

/**
 * How many words somebody knows, by their share of right answers at this difficulty. What mere guessing would get is
 * taken off, and of easier words more are known, never fewer.
 */
export function estimate(difficulty: number, right: number) {
  const guessed = 1 / options;
  const known = Math.max((right / questions - guessed) / (1 - guessed), 0);
  const easier = levels.slice(0, difficulty - 1).flat().length;
  return Math.round(known * testWords(difficulty).length + (1 - (1 - known) ** 2) * easier);
}

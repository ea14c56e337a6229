import { islandWords } from '../../content/words/levels';
import type { TypingPlay } from '../../src/core/gameRecords';
import { PASSED, STAR_SCORES, TYPING_PARTS } from '../../src/core/rules/typing';
import { shuffle } from '../../src/engine/random';

/** How a player stands with typing. Parts are counted from 1. */
export interface Typing {
  /** The best score of each part. */
  scores: Record<number, number>;
  /** The shortest time without a mistake: of each part, and of its shorter practices ("1-2"). */
  best: Record<string, number>;
  /** By part and practice ("1-3"): how often it went without a mistake. */
  passes: Record<string, number>;
  /** The last runs of each part, the newest one last. */
  runs: Record<number, TypingPlay[]>;
  battle?: { part: number; words: string[]; answers: string[]; startedAt: number };
  /** The treasure behind the giant was taken. */
  isRewarded?: boolean;
}

export const newTyping = (): Typing => ({ scores: {}, best: {}, passes: {}, runs: {} });

export const isPartPassed = ({ scores }: Typing, part: number) => (scores[part] ?? 0) >= PASSED;
export const isPartOpen = (typing: Typing, part: number) => part === 1 || isPartPassed(typing, part - 1);

/** The stars of all parts together. */
export const typingStars = ({ scores }: Typing) =>
  Object.values(scores).flatMap((score) => STAR_SCORES.filter((least) => score >= least)).length;

/** Words that the first islands teach, and that can be typed in one go. */
const typed = [...new Set([1, 2, 3].flatMap(islandWords))].flatMap(({ word }) =>
  /^[a-z]+$/.test(word) ? word : [],
);
const IN_A_BATTLE = 10;

/** So many words of the length that a part asks for, or nearest to it, none twice, from short to long. */
export function battleWords(part: number) {
  const battle = TYPING_PARTS[part - 1];
  if (battle?.kind !== 'battle') return [];
  const [least, most] = battle.letters;
  const off = ({ length }: string) => Math.max(least - length, length - most, 0);
  return shuffle(typed)
    .sort((a, b) => off(a) - off(b))
    .slice(0, IN_A_BATTLE)
    .sort((a, b) => a.length - b.length);
}

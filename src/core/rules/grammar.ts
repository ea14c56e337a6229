import type { GrammarStep } from '../grammarRecords';
import type { Reward } from '../reward';

/** The sets of a lesson, each harder than the one before: how many questions, and what it takes and brings. */
export const grammarSets: Record<Exclude<GrammarStep, 0>, { count: number; pass: number; reward: Reward }> = {
  25: { count: 5, pass: 80, reward: { Coin: 100 } },
  50: { count: 8, pass: 80, reward: { Coin: 300 } },
  100: { count: 10, pass: 90, reward: { Coin: 500, Diamond: 20 } },
};

/** The set that a player gets next. The last one may be played again. */
export const nextStep = (passed: GrammarStep = 0): Exclude<GrammarStep, 0> =>
  passed === 0 ? 25 : passed === 25 ? 50 : 100;

/** A gap, and a hint beside it in brackets: "She has three ____ (box)." */
const GAPS = /_{2,}(\s*\([^)]*\))?/g;

/**
 * The question as it is read out: with a short pause at each gap, or with the right words there. What is to be
 * translated is not told before.
 */
export function readOut({ Type, Name, Answer }: Question & { Name: string }, isSolved: boolean) {
  const words = Type === 2 ? Answer.split(';').map((gap) => gap.split('|')[0]) : Answer.split(' … ');
  if (Type === 3) return isSolved ? Answer.split('|')[0] : '';
  if (!isSolved) return Name.replace(GAPS, '...');
  return Name.includes('__') ? Name.replace(GAPS, () => words.shift() ?? '') : Answer;
}

interface Question {
  Type: 1 | 2 | 3;
  /** Gaps stand apart by ";", the answers that one gap accepts by "|". */
  Answer: string;
}

/** No answer has as many signs. Some signs stand for whole sentences. */
const LONGEST = 500;

/** Keyboards of phones write signs of their own. A sentence is right without its full stop, and with or without commas. */
const plain = (text: string) =>
  text
    .slice(0, LONGEST)
    .normalize('NFKC')
    .replace(/[‘’]/g, "'")
    .replace(/[\s,]+/g, ' ')
    .replace(/\s*[.!?。]$/, '')
    .trim();

/** For each gap, or for the one answer, whether it is right. What is missing is wrong. */
export function judge({ Type, Answer }: Question, given: string): boolean[] {
  if (Type === 1) return [given === Answer];
  const parts = Type === 2 ? Answer.split(';') : [Answer];
  const answers = Type === 2 ? given.split(';') : [given];
  return parts.map((part, i) => {
    const answer = plain(answers[i] ?? '');
    return !!answer && part.split('|').some((way) => plain(way) === answer);
  });
}

export const isRight = (question: Question, given: string) => judge(question, given).every((right) => right);

/** Whether the answer would be right if capitals didn't count. */
export const isRightInSmallLetters = ({ Type, Answer }: Question, given: string) =>
  isRight({ Type, Answer: Answer.toLowerCase() }, given.toLowerCase());

import type { SetProgress } from '../../src/net/protocol/wordGame';

/** A set of words that a player works through. Each word counts once, with its first answer. */
export interface Run {
  island: number;
  level: number;
  /** 0 for a level that is played as a whole. */
  unit: number;
  mode: number;
  words: string[];
  answers: [word: string, right: boolean][];
  startedAt: number;
  /** The word that was last read badly, and how often. */
  misread?: { word: string; times: number };
  /** How the last round ended, and with which word. */
  closing?: { word: string; at: number; reply: SetProgress };
}

const PASS_SHARE = 0.6;

export const isAnswered = ({ answers }: Run, word: string) => answers.some(([answered]) => answered === word);

export const rightOnes = ({ answers }: Run) => answers.filter(([, right]) => right).map(([word]) => word);

export const isFinished = ({ words, answers }: Run) => answers.length >= new Set(words).size;

/** At least six of ten words right. */
export const isPassed = (run: Run) =>
  isFinished(run) && run.words.length > 0 && rightOnes(run).length >= PASS_SHARE * new Set(run.words).size;

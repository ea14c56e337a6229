import type { Question } from '../../../src/core/courseRecords';

/** A question as a lesson writes it; `src/core/courseRecords.ts` tells what the games read of it. */
export type Draft = Omit<Question, 'Id'>;

export const ask = (Title: Draft['Title'], answers: string[], options: string[] = []): Draft => ({
  Title,
  Answer: answers.join(),
  Option: options.join(),
});

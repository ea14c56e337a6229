/** A question as a lesson writes it; `src/core/courseRecords.ts` tells what the games read of it. */
export interface Draft {
  Title: string;
  Answer: string;
  Option: string;
}

export const ask = (Title: string, answers: string[], options: string[] = []): Draft => ({
  Title,
  Answer: answers.join(),
  Option: options.join(),
});

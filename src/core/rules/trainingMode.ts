/** How the words of a textbook's unit or of a class are trained, by the numbers under which that is asked for and kept. */
export enum TrainingMode {
  /** Every word, however often one is wrong. */
  Common = 1,
  /** The second mistake ends it. */
  Pass = 2,
  /** Meanings are picked, not words spelled. Only classes have it. */
  Meaning = 3,
}

const MOST_ERRORS = 2;

export const isLost = (mode: TrainingMode, errors: number) =>
  mode === TrainingMode.Pass && errors >= MOST_ERRORS;

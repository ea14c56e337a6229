import { WordMode } from '../wordMode';

/** The other exercises are done when their words are. */
export const canBeLost = (mode: WordMode) =>
  mode === WordMode.Compose || mode === WordMode.Dictation || mode === WordMode.Meaning;

/** At least six of ten words have to be right at the first answer. */
export const isEnough = (right: number, words: number) => right >= 0.6 * words;

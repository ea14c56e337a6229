/** At least six of ten words have to be right at the first answer. */
export const isEnough = (right: number, words: number) => right >= 0.6 * words;

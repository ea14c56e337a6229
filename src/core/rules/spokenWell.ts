/** From this score on a sound, a word or a part of a sentence was said well. */
export const GOOD_ENOUGH = 60;
const PASS = 80;

/** Whether a sentence of a film is dubbed. When all are, the film is. */
export const isSpokenWell = ({ SuggestedScore }: { SuggestedScore: number }) => SuggestedScore >= PASS;

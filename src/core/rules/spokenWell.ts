const PASS = 80;

/** Whether a sentence of a film is dubbed. When all are, the film is. */
export const isSpokenWell = ({ SuggestedScore }: { SuggestedScore: number }) => SuggestedScore >= PASS;

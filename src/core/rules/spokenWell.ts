/** From this score on a sound, a word or a part of a sentence was said well. */
export const GOOD_ENOUGH = 60;
const PASS = 80;

/**
 * Whoever spoke up may go on from a single sound: nobody is refused whom the server fails to understand. It is praised, and
 * counts as mastered, when it was like what was asked.
 */
export const soundsRight = (score: number) => score > GOOD_ENOUGH;

/** A word that was misread so often is taken at the next try: some sounds take years to learn. */
export const MOST_MISREAD = 3;

/** Whether a sentence of a film is dubbed. When all are, the film is. */
export const isSpokenWell = ({ SuggestedScore }: { SuggestedScore: number }) => SuggestedScore >= PASS;

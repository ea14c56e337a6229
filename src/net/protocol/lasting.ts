/** The player's answers to words. */
const ANSWERS = /^(WordGame\.(Submit|ErrorWordsSubmit)|Classification\.GameSubmit|Memo\.Submit)$/;
/** What pays for them, and what the way from unit to unit needs. */
const NEEDED = [
  /^WordGame\.(BigStatus|SmallStatus|MicroStatus|Process|WordsCompress|WordGroup|ResultUp)$/,
  /^(Classification\.Word|Prop\.BuyStamina)$/,
];

/** Each of them is heard of by whoever gave it, however many follow. */
export const isAnswer = (path: string) => ANSWERS.test(path);

/**
 * A request that outlives its connection: when that is lost before the answer, it is sent again. The server does
 * nothing twice.
 */
export const isLasting = (path: string) => isAnswer(path) || NEEDED.some((paths) => paths.test(path));

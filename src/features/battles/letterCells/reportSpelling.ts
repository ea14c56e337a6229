import type { SpelledWord } from '../../../core/rules/spelling/SpelledWord';
import type { WordSource } from '../../../core/rules/wordPlay/sources';
import { reportAnswer, type WordAnswer } from '../../../service/wordAnswers';

/** The statistics know a word as it stands in the cells, without its blanks. */
export function reportSpelling(source: WordSource, answer: WordAnswer, { text, answer: given }: SpelledWord) {
  reportAnswer(source, { ...answer, word: { ...answer.word, word: text } }, given);
}

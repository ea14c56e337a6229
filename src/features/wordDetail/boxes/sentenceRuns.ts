import { sentenceParts } from '../../../text/sentenceParts';
import type { StyledRun } from '../../../text/styledRun';
import { MAIN, TAUGHT } from './rows';

/** The sentence with the word in it marked. */
export const sentenceRuns = (word: string, sentence: string): StyledRun[] =>
  sentenceParts(word, sentence).map(({ text, isWord }) => ({ str: text, color: isWord ? TAUGHT : MAIN }));

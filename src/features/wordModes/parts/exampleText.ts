import type { ExampleSentence } from '../../../core/controller/exampleSentence';
import { type Found, findInSentence } from '../../../core/rules/wordPlay/findInSentence';
import { findMeaning } from '../../../core/rules/wordPlay/findMeaning';
import type { Run } from '../../../engine/text/richText';

/** A sentence and what it means; the word and its meaning are marked. */
export const exampleText = ({ Sentence, Cn }: ExampleSentence, word: string, meaning: string): Run[] => [
  { text: '例句：' },
  ...marked(Sentence, findInSentence(Sentence, word)),
  { text: '\n' },
  ...marked(Cn, findMeaning(Cn, meaning)),
];

const marked = (sentence: string, found?: Found): Run[] =>
  found
    ? [{ text: found.before }, { text: found.word, color: '#ed9831', bold: true }, { text: found.after }]
    : [{ text: sentence }];

import type { ExampleSentence } from '../../core/controller/exampleSentence';
import { findInSentence } from '../../core/rules/wordPlay/findInSentence';
import type { Run } from '../../engine/text/richText';

/** A sentence with the word marked in it, and what it means. */
export function exampleText({ Sentence, Cn }: ExampleSentence, word: string): Run[] {
  const found = findInSentence(Sentence, word);
  const meaning = { text: `\n${Cn}` };
  if (!found) return [{ text: `例句：${Sentence}` }, meaning];
  const marked = { text: found.word, color: '#ed9831', bold: true };
  return [{ text: `例句：${found.before}` }, marked, { text: found.after }, meaning];
}

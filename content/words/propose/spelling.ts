import { readFileSync } from 'node:fs';
import wordList from 'word-list';
import { likeNames } from '../../art/likeNames';
import type { Found } from '../../slips';

const english = new Set(readFileSync(wordList, 'utf8').split('\n'));

/** Asks about what no dictionary has and looks like a taught word: new words as "emoji" aren't there either, nor names. */
export function spellingDoubt(word: string, taught: Iterable<string>): Found {
  if (/[^a-z]/.test(word) || english.has(word)) return undefined;
  const words = [...taught].flatMap((text) => text.split(' '));
  const like = !words.includes(word) && likeNames(word, [...new Set(words)], 3).join(', ');
  return (
    like && [
      `词典里没有“${word}”，拼写对吗？相近的有：${like}`,
      `is "${word}" spelled right? Like it: ${like}`,
    ]
  );
}

/** Gives the words of lesson files their spelling parts and sounds, unless they have sounds that fit: `npx tsx content/words/complete.ts FILE...` */
import { writeFileSync } from 'node:fs';
import { filesAsked } from '../filesAsked';
import { readText } from '../readText';
import { type Fault, placeOf, told } from '../slips';
import { words } from '.';
import { frequentWords } from './frequentWords';
import { LetterPairs } from './propose/letterPairs';
import { propose, written } from './propose/proposeSounds';
import { fieldsIn, isSounded, linesIn, readLesson, strangeSign } from './read';

/** `tiger | n. 老虎`: a word and its meaning. */
const ENTRY = /^\s*[A-Za-z][^|]*\|\s*[^|\s]/;

const known = new Set([...frequentWords, ...words.flatMap(({ word }) => word.split(' '))]);
const knowledge = {
  pairs: new LetterPairs(words),
  taught: new Map(words.map((word) => [word.word, written(word)])),
  isWord: (text: string) => known.has(text),
};

for (const file of filesAsked('words/lessons')) {
  const text = readText(file);
  const lines = text.split('\n');
  const entries = linesIn(text).flatMap((line, i) => (ENTRY.test(line) ? [{ i, ...fieldsIn(line) }] : []));
  // Words that are written in the same file help to find where other words are joined.
  for (const { word } of entries) for (const each of word.split(' ')) known.add(each);
  let done = 0;
  for (const { i, word, sense, sounds, sentence, options } of entries) {
    if (isSounded(word, sounds) || strangeSign(word)) continue;
    const found = await propose(word, knowledge, sense.startsWith('n.'));
    const say = (fault: Fault) => console.log(told({ file, line: i + 1, name: word, fault }));
    done++;
    lines[i] = [found.parts.join('·'), sense, ...sentence, found.sounds, options].filter(Boolean).join(' | ');
    const proposed = `(${found.parts.join('·')} | ${found.sounds})`;
    for (const [chinese, english] of found.doubts) say([`${chinese} ${proposed}`, `${english} ${proposed}`]);
  }
  if (done) writeFileSync(file, lines.join('\n'));
  for (const slip of readLesson(file).slips) console.log(told(slip));
  console.log(`${placeOf({ file })}：补全了 ${done} 个单词 / ${done} words completed`);
}

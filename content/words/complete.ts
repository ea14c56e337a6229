/** Gives the entries of lesson files their spelling parts and sounds: `npx tsx content/words/complete.ts FILE...` */
import { writeFileSync } from 'node:fs';
import { filesAsked } from '../filesAsked';
import { plainSigns, readText } from '../readText';
import { placeOf, told } from '../slips';
import { words } from '.';
import { frequentWords } from './frequentWords';
import { LetterPairs } from './propose/letterPairs';
import { propose } from './propose/proposeSounds';
import { readLesson } from './read';

/** `tiger | n. 老虎 | pic=tiger-face`: a word, its meaning, and options or nothing. */
const ENTRY = /^ *([A-Za-z][^|·一-鿿]*?) *\| *([^|]+?)(?: *\| *((?:pic|cut)=[^|]*?))? *$/;

const taught = new Set([...frequentWords, ...words.flatMap(({ word }) => word.split(' '))]);
const knowledge = { pairs: new LetterPairs(words), isWord: (text: string) => taught.has(text) };

for (const file of filesAsked('words/lessons')) {
  const lines = plainSigns(readText(file)).split('\n');
  // Words that are written in the same file help to find where other words are joined.
  for (const line of lines) for (const word of ENTRY.exec(line)?.[1].split(' ') ?? []) taught.add(word);
  let done = 0;
  const named = new Set<number>();
  for (const [i, line] of lines.entries()) {
    const [, word, sense, options] = ENTRY.exec(line) ?? [];
    if (!word) continue;
    const found = await propose(word, knowledge, sense.startsWith('n.'));
    const say = (what: string) => console.log(told({ file, line: i + 1, what: `${word}: ${what}` }));
    if (!found) {
      say('set its parts and sounds by hand, its letters do not fit what is heard');
      named.add(i + 1);
      continue;
    }
    done++;
    lines[i] = [found.parts.join('·'), sense, found.sounds, options].filter(Boolean).join(' | ');
    for (const doubt of found.doubts) say(`${doubt} (${found.parts.join('·')} | ${found.sounds})`);
  }
  writeFileSync(file, lines.join('\n'));
  for (const slip of readLesson(file).slips) if (!named.has(slip.line ?? 0)) console.log(told(slip));
  console.log(`${placeOf({ file })}: ${done} entries completed`);
}

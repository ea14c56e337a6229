/** Names all that is wrong with chapters of the grammar course: `npx tsx content/grammar/look.ts FILE...` */
import { filesAsked } from '../filesAsked';
import { placeOf, told } from '../slips';
import { chapterSlips } from './grammarSlips';
import { readChapters } from './read';

for (const file of filesAsked('grammar/lessons')) {
  const slips = chapterSlips(readChapters(file));
  console.log([`${placeOf({ file })}, ${slips.length} faults`, ...slips.map(told)].join('\n  '));
  if (slips.length) process.exitCode = 1;
}

/** Names all that is wrong with chapters of the grammar course: `npx tsx content/grammar/look.ts FILE...` */
import { told } from '../slips';
import { chapterSlips } from './grammarSlips';
import { readChapters } from './read';

for (const file of process.argv.slice(2)) {
  const slips = chapterSlips(readChapters(file));
  console.log([`${file}, ${slips.length} faults`, ...slips.map(told)].join('\n  '));
  if (slips.length) process.exitCode = 1;
}

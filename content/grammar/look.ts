/** Names all that is wrong with chapters of the grammar course: `npx tsx content/grammar/look.ts FILE...` */
import { filesAsked } from '../filesAsked';
import { placeOf, told } from '../slips';
import { chapterSlips, grammarSlips } from './grammarSlips';
import { readChapters } from './read';

const all = grammarSlips();
for (const file of filesAsked('grammar/lessons')) {
  // A number may stand in another file, too.
  const found = [...all.filter((slip) => slip.file === file), ...chapterSlips(readChapters(file))];
  const slips = [...new Set(found.map(told))];
  console.log([`${placeOf({ file })}：${slips.length} 处要改 / ${slips.length} slips`, ...slips].join('\n'));
  if (slips.length) process.exitCode = 1;
}

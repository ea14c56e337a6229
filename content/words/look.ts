/** Names all that is wrong with lesson files, and what to do: `npx tsx content/words/look.ts FILE...` */
import { filesAsked } from '../filesAsked';
import { placeOf, told } from '../slips';
import { lessonFiles } from './lessonFiles';
import { lookThrough } from './lookThrough';

const asked = filesAsked('words/lessons');
const { titles, slips } = lookThrough([...new Set([...lessonFiles(), ...asked])]);
const lines = slips.map(told);
for (const file of asked) {
  const name = placeOf({ file });
  // A word of another file may clash with one of this.
  const own = lines.filter((line) => line.includes(name));
  console.log([`${name}: ${titles.get(file)}, ${own.length} slips`, ...own].join('\n'));
  if (own.length) process.exitCode = 1;
}

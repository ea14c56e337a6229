/** Names all that is wrong with a chapter of the grammar course: `npx tsx content/grammar/look.ts FILE...` */
import { readFileSync } from 'node:fs';
import { lessonFaults } from './faults';
import { readChapter } from './read';

for (const file of process.argv.slice(2)) {
  const { name, lessons } = readChapter(readFileSync(file, 'utf8'));
  const faults = lessons.flatMap(lessonFaults);
  console.log([`${name}, ${faults.length} faults`, ...faults].join('\n  '));
  if (faults.length) process.exitCode = 1;
}

/** Names all that is wrong with lesson files, and what to do: `npx tsx content/words/look.ts FILE...` */
import { resolve } from 'node:path';
import { lookThrough } from './lookThrough';

for (const { title, faults } of lookThrough(process.argv.slice(2).map((file) => resolve(file)))) {
  console.log([`${title}, ${faults.length} faults`, ...faults].join('\n  '));
  if (faults.length) process.exitCode = 1;
}

/** Makes `public/`, everything the game loads, from what lies in this folder. */
import { readFileSync, rmSync, writeFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { join } from 'node:path';
import { inputStamp, readWishes } from './pack/inputs';
import type { Packer } from './pack/packAll';
import { cacheFolder, rootFolder } from './pack/paths';

// Pictures are drawn by the threads of this pool.
process.env.UV_THREADPOOL_SIZE ??= String(availableParallelism());

/** The game is played already, and whoever started this process asks for what its pages need. */
const isBeside = process.argv.includes('beside');

const read = (file: string) => {
  try {
    return readFileSync(file, 'utf8');
  } catch {
    return '';
  }
};

/** What is asked for comes first. */
function hand(packer: Packer) {
  process.on('message', async (path: string) => {
    process.send?.({ path, content: await packer.contentOf(path) });
  });
  process.send?.({ names: packer.early });
}

/** Packs when something changed since the last time. */
async function packIfChanged() {
  const start = performance.now();
  const target = join(rootFolder, 'public');
  const mark = join(cacheFolder, 'packed');
  const wishes = readWishes();
  const stamp = inputStamp(wishes);
  if (read(mark) === stamp && read(join(target, 'version.json')))
    return console.log('Content is up to date.');
  console.log('Making pictures, sounds and figures; the first time takes a minute ...');
  const { lessonFaults } = await import('./words/lessonFaults');
  const faults = lessonFaults();
  if (faults.length) {
    console.error(`The lessons have faults:\n${faults.join('\n')}`);
    process.exitCode = 1;
    return;
  }
  // Should this end before its time, the next one starts anew.
  rmSync(mark, { force: true });
  const { packAll } = await import('./pack/packAll');
  const report = await packAll({ target, cache: cacheFolder, wishes, begun: isBeside ? hand : undefined });
  for (const line of report.problems) console.warn(line);
  console.log(`${report.summary} in ${((performance.now() - start) / 1000).toFixed(1)} s`);
  // Content that was skipped is named again the next time, until it is mended.
  if (!report.problems.length) writeFileSync(mark, stamp);
  else if (process.argv.includes('whole')) process.exitCode = 1;
}

if (isBeside) process.once('disconnect', () => process.exit());
await packIfChanged();
if (isBeside) process.disconnect();

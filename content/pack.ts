/** Makes `public/`, everything the game loads, from what lies in this folder. */
import { availableParallelism } from 'node:os';
import { join } from 'node:path';
import { inputStamp, readWishes } from './pack/inputs';
import { lackingIn, markPacked } from './pack/mark';
import type { Packer } from './pack/packAll';
import { cacheFolder, packingTurn, rootFolder } from './pack/paths';
import { takeTurn } from './pack/turn.mjs';

// Pictures are drawn by the threads of this pool.
process.env.UV_THREADPOOL_SIZE ??= String(availableParallelism());

/** The game is played already, and whoever started this process asks for what its pages need. */
const isBeside = process.argv.includes('beside');
/** Something is built from the content. */
const hasToBeWhole = process.argv.includes('whole');

const target = join(rootFolder, 'public');
const mark = join(cacheFolder, 'packed');

/** Whoever started this process may have ended. */
const tell = (told: object) => process.send?.(told, undefined, undefined, () => {});

/** What is asked for comes first. */
function hand(packer: Packer) {
  process.removeAllListeners('message');
  process.on('message', async (path: string) => tell({ path, content: await packer.contentOf(path) }));
  tell({ names: packer.early });
}

function fail(text: unknown) {
  console.error(text);
  process.exitCode = 1;
}

function conclude(summary: string, isWhole: boolean) {
  console.log(summary);
  if (hasToBeWhole && !isWhole) fail('The content is not whole; see above.');
}

/** Packs when something changed since the last time, and nobody else does. */
async function packIfChanged(): Promise<void> {
  const wishes = readWishes();
  const stamp = inputStamp(wishes);
  const lacking = lackingIn(mark, target, stamp);
  if (lacking !== undefined) return conclude(`Content is up to date${lacking}.`, !lacking);

  const other = await takeTurn(packingTurn);
  const others = 'Another command makes the pictures, sounds and figures already';
  if (other) console.log(`${others}; this one ${isBeside ? 'uses' : 'waits for'} its work ...`);
  else console.log('Making pictures, sounds and figures; the first time takes a minute ...');
  if (other && !isBeside) {
    await other.ended;
    return packIfChanged();
  }

  const start = performance.now();
  const { lessonFaults } = await import('./words/lessonFaults');
  const faults = lessonFaults();
  if (faults.length) return fail(`The lessons have faults:\n${faults.join('\n')}`);
  const { Packer } = await import('./pack/packAll');
  const packer = new Packer({ target, cache: cacheFolder, wishes });
  await packer.prepare();
  if (isBeside) {
    packer.declareFonts({ isAlone: !other });
    hand(packer);
  }
  if (other) {
    // Players don't wait: what they ask for is made here meanwhile.
    await other.ended;
    return packIfChanged();
  }

  await packer.pack();
  const { problems, lacking: undone, summary } = packer;
  for (const line of problems) console.warn(line);
  conclude(`${summary} in ${((performance.now() - start) / 1000).toFixed(1)} s`, !problems.length && !undone);
  // Content that was skipped is named again the next time, until it is mended.
  if (!problems.length) markPacked(mark, target, stamp, undone);
}

if (isBeside) {
  process.once('disconnect', () => process.exit());
  // The keys that end the game reach this process, too: it ends after the game.
  process.on('SIGINT', () => {});
}
try {
  await packIfChanged();
} catch (error) {
  // What the system refuses, as a full disk does, names itself.
  fail(error instanceof Error && 'syscall' in error ? error.message : error);
}
if (isBeside && process.connected) process.disconnect();

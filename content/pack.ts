/** Makes `public/`, everything the game loads, from what lies in this folder. */
import { join } from 'node:path';
import { inputStamp, readWishes, type Wishes } from './pack/inputs';
import { lackingIn, markPacked } from './pack/mark';
import type { Packer } from './pack/packAll';
import { cacheFolder, packingTurn, playingTurn, rootFolder } from './pack/paths';
import { isTaken, takeTurn } from './pack/turn.mjs';
import { slipTold } from './slips';

/** The game is played already, and whoever started this process asks for what its pages need. */
const isBeside = process.argv.includes('beside');
/** Something is built from the content. */
const hasToBeWhole = process.argv.includes('whole');

const target = join(rootFolder, 'public');
const mark = join(cacheFolder, 'packed');

/** Whoever started this process may have ended. */
const tell = (told: object) => process.send?.(told, undefined, undefined, () => {});

function fail(text: unknown) {
  console.error(text);
  process.exitCode = 1;
}

function conclude(summary: string, isWhole: boolean) {
  console.log(summary);
  if (hasToBeWhole && !isWhole)
    fail(`内容不完整，原因见上面
The content is not whole; see above.`);
}

/** A packer that knows all files and has made hardly any. */
async function prepare(wishes: Wishes) {
  const { Packer } = await import('./pack/packAll');
  const packer = new Packer({ target, cache: cacheFolder, wishes });
  await packer.prepare();
  return packer;
}

/** From now on the pages of the game can open, and what they ask for comes first. */
function hand(packer: Packer, { isAlone }: { isAlone: boolean }) {
  packer.declareFonts({ isAlone });
  process.removeAllListeners('message');
  process.on('message', async (path: string) => tell({ path, content: await packer.contentOf(path) }));
  tell({ names: packer.early });
}

async function packNow(wishes: Wishes, stamp: string) {
  console.log(`正在制作图片、声音和动画，第一次需要一分钟以上
Making pictures, sounds and figures; the first time takes a minute ...`);
  const start = performance.now();
  const packer = await prepare(wishes);
  if (isBeside) hand(packer, { isAlone: true });
  const { tellSlips } = await import('./allSlips');
  const slips = tellSlips();
  await packer.pack();
  const { files, problems, summary } = packer;
  const lacking = [...packer.lacking, ...(slips ? [`${slips} slips`] : [])];
  for (const line of problems) console.warn(line);
  conclude(
    `做好了 / ${summary} in ${((performance.now() - start) / 1000).toFixed(1)} s`,
    !problems.length && !lacking.length,
  );
  // What failed is tried again the next time.
  if (!problems.length) markPacked(mark, target, stamp, { files, lacking });
  if (!isBeside && (await isTaken(playingTurn)))
    console.log(`游戏正在运行：请重新启动，才能玩到新内容
The game is running: start it again, to play with the new content`);
}

/** Packs when something changed since the last time, and nobody else does. */
async function packIfChanged(): Promise<void> {
  const wishes = readWishes();
  const stamp = await inputStamp(wishes);
  const lacking = lackingIn(mark, target, stamp);
  if (lacking) {
    // What is wrong is named again, until it is mended.
    if (lacking.length) (await import('./allSlips')).tellSlips();
    return conclude(`${['内容都是最新的 / Content is up to date', ...lacking].join(', ')}.`, !lacking.length);
  }

  const other = await takeTurn(packingTurn);
  if (!other) return packNow(wishes, stamp);
  const others = '另一个命令已经在制作 / Another command makes the pictures, sounds and figures already';
  console.log(`${others}; this one ${isBeside ? 'uses' : 'waits for'} its work ...`);
  if (isBeside) {
    // Players don't wait: what they ask for is made here meanwhile.
    hand(await prepare(wishes), { isAlone: false });
  }
  await other.ended;
  return packIfChanged();
}

/** An ordinary end would finish all drawings that wait for their turn first, for a minute or more. */
const endWithGame = () => process.kill(process.pid, 'SIGKILL');
if (isBeside) {
  process.once('disconnect', endWithGame);
  // The keys that end the game reach this process, too: it ends after the game.
  process.on('SIGINT', () => {});
}
try {
  await packIfChanged();
} catch (error) {
  // What the system refuses, as a full disk does, names itself.
  fail(slipTold(error) ?? (error instanceof Error && 'syscall' in error ? error.message : error));
}
if (isBeside && process.connected) process.off('disconnect', endWithGame).disconnect();

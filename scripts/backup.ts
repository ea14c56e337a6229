// biome-ignore lint/style/noRestrictedImports: nothing else is done when a process ends. What stays goes with a later backup.
import { existsSync, rmSync } from 'node:fs';
import { cp, mkdir, mkdtemp, readdir, rm, stat } from 'node:fs/promises';
import { dirname, join, resolve } from 'node:path';
import { move } from '../content/pack/cache';
import { DAY_MS } from '../server/rules/day';
import { dataFolder, giveUp, Trouble } from '../server/settings';
import { openKept } from '../server/store/Database';

/** More than register between a backup and the day on which it is needed. The made-up names repeat after twice as many. */
const LATER = 5000;

/** What a copy is called until it is whole, with some letters behind. */
const UNFINISHED = 'backup.unfinished-';

/** Who registers after this moment isn't in the copy: nobody else gets their numbers there. */
async function skipNumbers(folder: string) {
  const copy = openKept(folder);
  const { last = 0 } = JSON.parse(copy.read('numbers', 0, '')) ?? {};
  const text = JSON.stringify({ last: Math.max(last, ...copy.ids('accounts')) + LATER });
  await copy.write([{ kind: 'numbers', id: 0, part: '', text }]);
  await copy.close();
}

const whole = { recursive: true, force: true };

/** Makes the place of a copy until it is whole, and removes what backups have left behind there that were cut off. */
async function draftIn(folder: string) {
  await mkdir(folder, { recursive: true });
  for (const name of await readdir(folder)) {
    if (!name.startsWith(UNFINISHED)) continue;
    const draft = join(folder, name);
    // No backup takes a day. One that has gone meanwhile, or can't be removed, keeps nobody from the next.
    const tidy = async () => (await stat(draft)).mtimeMs < Date.now() - DAY_MS && rm(draft, whole);
    await tidy().catch(() => {});
  }
  return mkdtemp(join(folder, UNFINISHED));
}

/** Copies everything that the server keeps, as it is at this moment. Players play on. */
async function backUp(target: string | undefined) {
  if (!target) throw new Trouble('请写上新文件夹的名字 / Name a new folder: npm run backup FOLDER');
  if (existsSync(target))
    throw new Trouble(`${target} 已经存在，请换一个名字
${target} is there already: name a new folder`);
  const database = openKept(dataFolder);
  // A copy that was cut off never has the name of a backup. It goes with this process, or with a backup on a later day.
  const unfinished = await draftIn(dirname(resolve(target)));
  process.once('exit', () => rmSync(unfinished, whole));
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const) process.once(signal, () => process.exit(1));
  try {
    await database.copyTo(unfinished);
    await skipNumbers(unfinished);
    // Word lists that players have saved.
    const papers = join(dataFolder, 'paper');
    for (const list of existsSync(papers) ? await readdir(papers) : [])
      await cp(join(papers, list), join(unfinished, 'paper', list), { preserveTimestamps: true }).catch(
        (error) => {
          // It has gone meanwhile.
          if (error.code !== 'ENOENT') throw error;
        },
      );
    move(unfinished, target);
  } catch (error) {
    throw new Trouble(`没有备份成功 / No backup was made: ${(error as Error).message}`);
  } finally {
    await database.close();
  }
  console.log(`全部数据已备份到 ${resolve(target)}。从备份继续玩：npm start CIYU_DATA="${resolve(target)}"
Everything is in ${resolve(target)}. To play on from there: npm start CIYU_DATA="${resolve(target)}"`);
}

await backUp(process.argv[2]).catch(giveUp);

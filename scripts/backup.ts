import { cpSync, existsSync, renameSync, rmSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { dataFolder, giveUp, Trouble } from '../server/settings';
import { openKept } from '../server/store/Database';

/** Copies everything that the server keeps, as it is at this moment. Players play on. */
async function backUp(target: string | undefined) {
  if (!target) throw new Trouble('Name a new folder: npm run backup -- FOLDER');
  if (existsSync(target)) throw new Trouble(`${target} is there already: name a new folder`);
  const database = openKept(dataFolder);
  // A copy that was cut off never has the name of a backup.
  const unfinished = `${resolve(target)}.unfinished`;
  rmSync(unfinished, { recursive: true, force: true });
  try {
    await database.copyTo(unfinished);
    // Word lists that players have saved.
    const papers = join(dataFolder, 'paper');
    if (existsSync(papers)) cpSync(papers, join(unfinished, 'paper'), { recursive: true });
    renameSync(unfinished, target);
  } catch (error) {
    rmSync(unfinished, { recursive: true, force: true });
    throw new Trouble(`No backup was made: ${(error as Error).message}`);
  } finally {
    await database.close();
  }
  console.log(
    `Everything is in ${resolve(target)}. To play on from there, start with CIYU_DATA="${resolve(target)}"`,
  );
}

await backUp(process.argv[2]).catch(giveUp);

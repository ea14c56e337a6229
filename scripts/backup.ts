import { cpSync, existsSync, renameSync, rmSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { dataFolder, giveUp, Trouble } from '../server/settings';
import { Database } from '../server/store/Database';

/** Copies everything that the server keeps, as it is at this moment. Players play on. */
async function backUp(target: string | undefined) {
  if (!target) throw new Trouble('Name a new folder: npm run backup -- FOLDER');
  if (existsSync(target)) throw new Trouble(`${target} is there already: name a new folder`);
  if (!existsSync(join(dataFolder, 'records')))
    throw new Trouble(
      `${dataFolder} holds no accounts. Where they are elsewhere, CIYU_DATA names their folder`,
    );
  const database = new Database(dataFolder);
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
  console.log(`Everything is in ${resolve(target)}. To play on from there: CIYU_DATA=${target} npm start`);
}

await backUp(process.argv[2]).catch(giveUp);

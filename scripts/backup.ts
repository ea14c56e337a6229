import { cpSync, existsSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { dataFolder } from '../server/main';
import { giveUp, Trouble } from '../server/settings';
import { Database } from '../server/store/Database';

/** Copies everything that the server keeps, as it is at this moment. Players play on. */
async function backUp(target: string | undefined) {
  if (!target) throw new Trouble('Name a new folder: npm run backup -- FOLDER');
  if (existsSync(join(target, 'records'))) throw new Trouble(`${target} holds a backup already`);
  const database = new Database(dataFolder);
  await database.copyTo(target);
  await database.close();
  // Word lists that players have saved.
  const papers = join(dataFolder, 'paper');
  if (existsSync(papers)) cpSync(papers, join(target, 'paper'), { recursive: true });
  console.log(`Everything is in ${resolve(target)}. To play on from there: CIYU_DATA=${target} npm start`);
}

await backUp(process.argv[2]).catch(giveUp);

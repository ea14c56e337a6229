import { cpSync, existsSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { dataFolder } from '../server/main';
import { Database } from '../server/store/Database';

// npm run backup -- FOLDER: copies everything that the server keeps, as it is at this moment. Players play on.
const [target] = process.argv.slice(2);
if (!target || existsSync(join(target, 'records'))) {
  console.error(
    target
      ? `${target} holds a backup already: name another folder`
      : 'Name a folder: npm run backup -- FOLDER',
  );
  process.exit(1);
}
const database = new Database(dataFolder);
await database.copyTo(target);
await database.close();
const papers = join(dataFolder, 'paper');
if (existsSync(papers)) cpSync(papers, join(target, 'paper'), { recursive: true });
console.log(`Everything is in ${resolve(target)}. To play on from there: CIYU_DATA=${target} npm start`);

// npm run server: the game for the web. Everything that it needs was installed and built before.
import { fork } from 'node:child_process';
import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { keepUp } from './keepUp.mjs';
import { OF_SERVER, takeSettings } from './settings.mjs';
import { npmList, root, stop } from './setup.mjs';

takeSettings(OF_SERVER, 0);
if (!existsSync(npmList))
  stop(`请先安装服务器需要的东西：npm ci --omit=dev
First install what the server needs: npm ci --omit=dev`);
// Looking through all content takes a second, in which the game would answer nobody.
fork(join(root, 'scripts/runTyped.mjs'), ['content/tellSlips.ts']).on('error', console.error);
await keepUp('server/online.ts');

// npm run server: the game for the web. Everything that it needs was installed and built before.
import { existsSync } from 'node:fs';
import { keepUp } from './keepUp.mjs';
import { OF_SERVER, takeSettings } from './settings.mjs';
import { npmList, stop } from './setup.mjs';

takeSettings(OF_SERVER, 0);
if (!existsSync(npmList))
  stop(`请先安装服务器需要的东西：npm ci --omit=dev
First install what the server needs: npm ci --omit=dev`);
await keepUp('server/online.ts');

// npm run server: the game for the web. Everything that it needs was installed and built before.
import { OF_SERVER, takeSettings } from './settings.mjs';
import { stop, stopAtSlip } from './setup.mjs';

takeSettings(OF_SERVER, 0);
const tsx = await import('tsx/esm/api').catch(() =>
  stop(`请先安装服务器需要的东西：npm ci --omit=dev
First install what the server needs: npm ci --omit=dev`),
);
tsx.register();
await import('../server/online.ts').catch(stopAtSlip);

import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { playingTurn } from '../content/pack/paths';
import { takeTurn } from '../content/pack/turn.mjs';
import { beginAnewAfterRush } from './beginAnew';
import { steadyPage } from './http/steadyPage';
import { startServer } from './main';
import { giveUp, portIn, sitesIn, tellNewFolder } from './settings';
import { stayOpen } from './stayOpen';

// The game for the web: a proxy in front of it speaks to the players, and encrypts.
const site = fileURLToPath(new URL('../dist', import.meta.url));

try {
  await takeTurn(playingTurn);
  tellNewFolder();
  const isBuilt = existsSync(join(site, 'index.html'));
  const server = await startServer({
    port: portIn(process.env.PORT, 8701),
    reach: 'web',
    page: isBuilt ? { answer: steadyPage(site) } : undefined,
  });
  const sites = sitesIn(process.env.CIYU_SITES);
  console.log(`游戏服务器开好了，端口 / The game server listens on port ${server.port}`);
  if (!isBuilt)
    console.log(`还没有网页，请用 npm run build 生成
It has no page of its own: "npm run build" makes one in dist/`);
  if (!sites.length)
    console.log(`还不能用账号登录，请写上网站的地址：npm run server CIYU_SITES=https://play.example
Nobody can log in by a name yet: npm run server CIYU_SITES=https://play.example`);
  stayOpen(server);
  beginAnewAfterRush(server);
  // Whole classes rest their eyes together, and it takes half a minute to make.
  server.films.soonNeeded('/assets/videos/eyeDefend.mp4');
  server.films.makeAll();
} catch (error) {
  giveUp(error);
}

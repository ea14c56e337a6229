// npm run server: the game for the web. Everything that it needs was installed and built before.
import { stop } from './setup.mjs';

const tsx = await import('tsx/esm/api').catch(() =>
  stop('First install what the server needs: npm ci --omit=dev'),
);
tsx.register();
await import('../server/online.ts');

import { writeFileSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { join } from 'node:path';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { serve } from '../../scripts/serve';
import { siteFiles } from '../../server/http/siteFiles';
import { listen } from '../../server/settings';
import { freshFolder } from './client';

let game: Awaited<ReturnType<typeof serve>>;
beforeAll(async () => {
  game = await serve(0);
});
afterAll(() => game?.close());

const status = async (path: string) => (await fetch(`${game.address}${path}`)).status;

test('a browser gets what pages are made of, and nothing else that lies beside it', async () => {
  for (const path of ['/', '/src/main.ts', '/version.json'])
    expect([path, await status(path)]).toEqual([path, 200]);
  for (const file of ['package.json', 'server/main.ts', '.gitignore', 'src/../package.json'])
    for (const way of ['', '?import', '?raw', '?import&raw', '?url'])
      expect([file, way, await status(`/${file}${way}`)]).toEqual([file, way, 403]);
}, 120_000);

test('a page that is built anew while the server runs is the one that players get', async () => {
  const site = freshFolder();
  const http = createServer(siteFiles(site));
  await listen(http, 0);
  const text = async () => (await fetch(`http://localhost:${(http.address() as AddressInfo).port}/`)).text();
  const texts = [];
  for (const built of ['old', 'new']) {
    writeFileSync(join(site, 'index.html'), built);
    texts.push(await text());
  }
  http.close();
  expect(texts).toEqual(['old', 'new']);
});

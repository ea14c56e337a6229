import { afterAll, beforeAll, expect, test } from 'vitest';
import { serve } from '../../scripts/serve';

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

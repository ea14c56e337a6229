import { spawnSync } from 'node:child_process';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { listen, portIn, sitesIn } from '../../server/settings';
import { freshFolder } from './client';

test('settings are taken as they are meant, and one sentence names what is wrong', async () => {
  expect([portIn(undefined, 8700), portIn('', 8700), portIn('80', 8700)]).toEqual([8700, 8700, 80]);
  expect(sitesIn('https://play.example/, https://game.example:443 app://ciyu')).toEqual([
    'https://play.example',
    'https://game.example',
    'app://ciyu',
  ]);
  for (const port of ['abc', '70000', '-1']) expect(() => portIn(port, 8700)).toThrow(`is "${port}"`);
  expect(() => sitesIn('play.example')).toThrow('names "play.example"');

  const first = createServer();
  await listen(first, 0);
  const { port } = first.address() as AddressInfo;
  await expect(listen(createServer(), port)).rejects.toThrow(`Port ${port} is in use`);
  first.close();
});

test('a backup of a folder without accounts fails, and names the folder', () => {
  const [CIYU_DATA, target] = [freshFolder(), freshFolder()];
  const { status, stderr } = spawnSync(
    process.execPath,
    ['--import', 'tsx', 'scripts/backup.ts', join(target, 'copy')],
    {
      env: { ...process.env, CIYU_DATA },
      encoding: 'utf8',
    },
  );
  expect([status, stderr]).toEqual([1, expect.stringContaining(`${CIYU_DATA} holds no accounts`)]);
});

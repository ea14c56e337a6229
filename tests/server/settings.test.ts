/*
 * Checks how settings are read, partly by calling the functions and partly by running commands in
 * a process of their own, whose settings the test hands in through words, environment and file.
 */
import { spawnSync } from 'node:child_process';
import { writeFileSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { listen, passwordIn, portIn, sitesIn } from '../../server/settings';
import { freshFolder } from './client';

test('settings are taken as they are meant, and one sentence names what is wrong', async () => {
  expect([portIn(undefined, 8700), portIn('', 8700), portIn('80', 8700)]).toEqual([8700, 8700, 80]);
  // Sites may be parted by commas, full-width commas or spaces. Each is brought to one form: lower
  // case, no closing slash, no port 443 behind https, and a Chinese host name as xn--.
  expect(
    sitesIn('HTTPS://play.example/, https://game.example:443，https://词屿.example app://ciyu/'),
  ).toEqual(['https://play.example', 'https://game.example', 'https://xn--5htt41i.example', 'app://ciyu']);
  for (const port of ['abc', '70000', '-1']) expect(() => portIn(port, 8700)).toThrow(`is "${port}"`);
  for (const site of ['play.example', 'localhost:8701', 'app://词屿', 'app://a;b', 'https://*.example'])
    expect(() => sitesIn(site)).toThrow(`names "${site}"`);

  // The same 123456 is taken for a house and refused for the web, while an empty password passes
  // there.
  expect([passwordIn('', 'web'), passwordIn('123456', 'house')]).toEqual(['', '123456']);
  for (const easy of ['123456', 'demo123']) expect(() => passwordIn(easy, 'web')).toThrow('hard to guess');
  expect(() => passwordIn('12', 'machine')).toThrow('needs 3 to 32');

  const first = createServer();
  // Port 0 lets the system pick a free one, which the second server must then find taken.
  await listen(first, 0);
  const { port } = first.address() as AddressInfo;
  await expect(listen(createServer(), port)).rejects.toThrow(`Port ${port} is in use`);
  first.close();
});

/** What a command that knows some settings makes of these words, this environment and this file. */
function take(
  words: string[],
  env: Record<string, string> = {},
  content: string | Buffer = '',
  name = '.env',
) {
  const folder = freshFolder();
  writeFileSync(join(folder, name), content);
  // The 1 leaves room for one plain word, such as copy; a second one is refused.
  const code = `
    import { takeSettings } from './scripts/settings.mjs';
    takeSettings(['PORT', 'CIYU_DATA', 'CIYU_PASSWORD'], 1, ${JSON.stringify(folder)});
    const { PORT, CIYU_DATA, CIYU_PASSWORD } = process.env;
    console.log(JSON.stringify([PORT, CIYU_DATA, CIYU_PASSWORD, ...process.argv.slice(2)]));`;
  // The child sees env alone, not the variables of the shell that runs the tests. The word command
  // fills the place of a script's path in process.argv, so the given words start at index 2.
  const { stdout, stderr } = spawnSync(
    process.execPath,
    ['--input-type=module', '-e', code, 'command', ...words],
    { env, encoding: 'utf8' },
  );
  return stderr || JSON.parse(stdout);
}

test('settings come from behind a command, from the shell or from a file, whichever editor wrote it', () => {
  // The # inside a#b begins no note, the \n in the quoted path stays a backslash and a letter, and
  // BROWSER_PATH, unknown to this command, is let pass in a file.
  const file =
    '# ours\r\nPORT=1 # mine\r\n\r\nCIYU_DATA="D:\\new 词屿"\r\nCIYU_PASSWORD=a#b\r\nBROWSER_PATH=x';
  const lasting = ['D:\\new 词屿', 'a#b'];
  expect(take([], {}, file)).toEqual(['1', ...lasting]);
  expect(take([], { PORT: '2' }, `\ufeff${file}`, '.env.txt')).toEqual(['2', ...lasting]);
  // Behind the command stands 3, which wins over 2 from the environment and 1 from the file.
  expect(take(['copy', 'PORT=3'], { PORT: '2' }, Buffer.from(`\ufeff${file}`, 'utf16le'))).toEqual([
    '3',
    ...lasting,
    'copy',
  ]);
  const ofChineseWindows = Buffer.from([...Buffer.from('CIYU_DATA='), 0xb4, 0xca]);
  expect(take([], {}, ofChineseWindows)).toEqual([null, '词', null]);
});

test.each<[string, Parameters<typeof take>]>([
  ['"9322" says nothing', [['copy', '9322']]],
  ['"--port" says nothing', [['copy', '--port', '9322']]],
  ['no setting "PROT"', [['PROT=9322']]],
  ['no setting "BROWSER_PATH"', [['BROWSER_PATH=x']]],
  ['no setting "CIYU_DAT"', [[], { CIYU_DAT: 'x' }]],
  ['.env: there is no setting "PROT"', [[], {}, 'PROT=9322']],
  ['Line 2 of .env', [[], {}, 'PORT=1\nCIYU_PASSWORD secret']],
])('a wrong setting ends a command: %s', (sentence, given) => {
  const told = take(...given);
  expect(told).toContain(sentence);
  // A line that can't be read is named by its number alone, as it may hold a password.
  expect(told).not.toContain('secret');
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

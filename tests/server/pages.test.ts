/*
 * Checks what browsers get from the game over HTTP, partly from one server that several tests
 * share and partly from small servers that a test sets up for itself. The shared one starts before
 * the tests and answers questions about paths, the editor and other devices. The rest work in
 * fresh folders, into which renewSite or a plain write puts an invented build. Where the age of a
 * build matters, the test hands renewSite a made-up time instead of waiting. Many comparisons
 * carry the path along, so that a failure names what was asked for.
 */
import { mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { dirname, join } from 'node:path';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { builtPage } from '../../scripts/builtPage';
import { renewSite } from '../../scripts/renewSite';
import { serve } from '../../scripts/serve';
import { siteFiles } from '../../server/http/siteFiles';
import { steadyPage } from '../../server/http/steadyPage';
import { type Page, startServer } from '../../server/main';
import { listen } from '../../server/settings';
import { waitFor } from '../support/waitFor';
import { freshFolder, logIn } from './client';

let game: Awaited<ReturnType<typeof serve>>;
beforeAll(async () => {
  game = await serve(0);
});
// If serve fails, game is still undefined, and the question mark keeps a second error from being
// added to the first.
afterAll(() => game?.close());

/** A build with one file, which contains its own name. */
function folderWith(file: string) {
  const folder = freshFolder();
  // A name such as code/old.js needs its folder first. For a plain name dirname gives the folder
  // itself, which recursive accepts although it exists.
  mkdirSync(join(folder, dirname(file)), { recursive: true });
  writeFileSync(join(folder, file), file);
  return folder;
}

const status = async (path: string) => (await fetch(`${game.address}${path}`)).status;

test('a browser gets what pages are made of, and nothing else that lies beside it', async () => {
  for (const path of ['/', '/src/main.ts', '/version.json'])
    expect([path, await status(path)]).toEqual([path, 200]);
  for (const file of ['package.json', 'server/main.ts', '.gitignore', 'src/../package.json'])
    for (const way of ['', '?import', '?raw', '?import&raw', '?url'])
      expect([file, way, await status(`/${file}${way}`)]).toEqual([file, way, 403]);
}, 120_000);

test('who plays goes on while the page is still being made', async () => {
  // The address has to be known before startServer is through, so a throwaway server takes a port
  // that is free and gives it back.
  const free = createServer();
  await listen(free, 0);
  const { port } = free.address() as AddressInfo;
  await new Promise((done) => free.close(done));
  const url = `http://127.0.0.1:${port}`;
  // A promise runs its executor at once, so begin is already the real resolver when startServer is
  // called, and the empty function isn't called.
  let begin = (_: Page) => {};
  const page = new Promise<Page>((done) => {
    begin = done;
  });
  const started = startServer({ port, folder: freshFolder(), password: 'secret', page });
  await waitFor(async () => expect((await logIn(url, 'player')).Code).toBe(200));
  // Not awaited yet, since the page that answers it is only handed over by the next statement.
  const asked = fetch(url);
  begin({ answer: (_request, response) => response.end('the page') });
  expect(await (await asked).text()).toBe('the page');
  await (await started).close();
});

test('no page and no device opens an editor on this machine', async () => {
  for (const path of ['/__open-in-editor', '/__Open-In-Editor/'])
    expect([path, await status(path)]).toEqual([path, 404]);
});

test('other devices get a built page, and this machine the one that follows changes of the code', async () => {
  // These requests all leave from this machine; the header tells the server which place to take
  // them for.
  const from = async (place: string, path = '/') =>
    (await fetch(game.address + path, { headers: { 'X-Forwarded-For': place } })).text();
  expect(await from('127.0.0.1')).toContain('src="/src/main.ts');
  const [tablet, page] = ['192.168.1.20', /src="\/code\/index-[\w-]+\.js"/];
  // Whoever comes first sees at once that the game is coming.
  const first = await from(tablet);
  expect(first).toContain('正在准备');
  expect(first).not.toMatch(/main\.ts|网络/);
  const built = await from(tablet, '/index.html');
  expect(built).toMatch(page);
  expect(await from(tablet)).toBe(built);
  // What is packed gets other names when it changes, and the page would still ask for the old ones.
  expect(built).not.toMatch(/fileconfig|Loading\./);
}, 120_000);

test('tablets that were open before the start get the code that they know at once', async () => {
  const site = freshFolder();
  renewSite(site, [folderWith('code/old.js')]);
  const { answer, close } = builtPage(site, () => {});
  const http = createServer(answer);
  await listen(http, 0);
  const { port } = http.address() as AddressInfo;
  // The first file was put into the site before builtPage took it over. The second was in no
  // build, and .replaced.json is the site's own record, which isn't given out.
  const statuses = ['code/old.js', 'code/older.js', '.replaced.json'].map(
    async (file) => (await fetch(`http://localhost:${port}/${file}`)).status,
  );
  expect(await Promise.all(statuses)).toEqual([200, 404, 404]);
  http.close();
  await close();
});

test('a renewed site keeps for a day what open pages may still ask for', () => {
  const site = freshFolder();
  // The name is the text of the page and also names its code file, so the result shows the current
  // page first and then the code that is still there.
  const build = (name: string, hour: number) => {
    const [page, packed] = [freshFolder(), freshFolder()];
    mkdirSync(join(page, 'code'));
    writeFileSync(join(page, 'index.html'), name);
    writeFileSync(join(page, 'code', name), name);
    writeFileSync(join(packed, 'same'), 'same');
    renewSite(site, [page, packed], hour * 3_600_000);
    return [readFileSync(join(site, 'index.html'), 'utf8'), ...readdirSync(join(site, 'code')).sort()];
  };
  expect(build('a', 0)).toEqual(['a', 'a']);
  expect(build('b', 100)).toEqual(['b', 'a', 'b']);
  expect(build('c', 101)).toEqual(['c', 'a', 'b', 'c']);
  expect(build('a', 102)).toEqual(['a', 'a', 'b', 'c']);
  // At hour 125.5, b has been out of use since hour 101, which is 24.5 hours, and goes. c was
  // replaced at hour 102, 23.5 hours ago, and stays. a was current until now, so its first
  // replacement at hour 100 no longer counts.
  expect(build('d', 125.5)).toEqual(['d', 'a', 'c', 'd']);
  expect(readdirSync(site).sort()).toEqual(['.replaced.json', 'code', 'index.html', 'same']);
});

test('who comes while another page is built gets the one that goes with the server, as long as its code is there', async () => {
  const site = freshFolder();
  // Each file holds the code path of its build, so an answer tells which build it came from.
  const build = (name: string, day: number) => {
    const built = freshFolder();
    mkdirSync(join(built, 'code'));
    for (const file of ['index.html', 'version.json', `code/index-${name}.js`])
      writeFileSync(join(built, file), `/code/index-${name}.js`);
    renewSite(site, [built], day * 24 * 3_600_000);
  };
  build('old', 0);
  // Made while the old build is in place, which is the one it has to stay with.
  const http = createServer(steadyPage(site));
  await listen(http, 0);
  const { port } = http.address() as AddressInfo;
  const named = () =>
    Promise.all(
      ['', 'version.json'].map(async (file) => (await fetch(`http://localhost:${port}/${file}`)).text()),
    );
  const [old, renewed] = ['/code/index-old.js', '/code/index-new.js'];
  build('new', 1);
  expect(await named()).toEqual([old, old]);
  // On day 1 the old code had only just been replaced. By day 3 it has been out of use for two
  // days, so this renewal drops it and the server has to move on to the new page.
  build('new', 3);
  expect(await named()).toEqual([renewed, renewed]);
  http.close();
});
test('a page that is built anew while the server runs is the one that players get', async () => {
  const site = freshFolder();
  const http = createServer(siteFiles(site));
  await listen(http, 0);
  const text = async () => (await fetch(`http://localhost:${(http.address() as AddressInfo).port}/`)).text();
  const texts = [];
  // One server answers both rounds, so a text remembered from the first would show up twice.
  for (const built of ['old', 'new']) {
    writeFileSync(join(site, 'index.html'), built);
    texts.push(await text());
  }
  http.close();
  expect(texts).toEqual(['old', 'new']);
});

/*
 * Tests how a running server makes, keeps and serves films, with the real maker replaced by a stub
 * that notes each job in made and hands back the same 3000 bytes. Most tests share one server, and
 * what it has made for one test it need not make again for the next. The two tests about the cache
 * folder start servers of their own. A test that swaps make leaves it swapped for those that
 * follow.
 */
import { mkdirSync, readdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import type { Job } from '../../content/pack/maker';
import { Makers } from '../../content/pack/makers';
import { waitFor } from '../support/waitFor';
import { Client, closeAll, freshFolder, serve } from './client';

// Has to run before the spy on Makers is set below, which it would take away again.
vi.restoreAllMocks();

/** Films take seconds to make, and what is in them matters nothing here. */
const FILM = Uint8Array.from({ length: 3000 }, (_, i) => i % 251);
const made: string[] = [];
/**
 * The stub looks this variable up at each call, so a test can change how films are made by
 * assigning to it, even while the server runs.
 */
let make = async (_path: string) => FILM;
// A job without a path is noted as 'times of sentences', the name under which the test of the
// lists expects it.
vi.spyOn(Makers.prototype, 'make').mockImplementation(({ path = 'times of sentences' }: Partial<Job>) => {
  made.push(path);
  return make(path);
});

let server: Awaited<ReturnType<typeof serve>>;
beforeAll(async () => {
  server = await serve({ cache: freshFolder() });
});
// Emptied in place, because the stub pushes to this same array. What the shared server still makes
// ahead for an earlier test can land here too.
beforeEach(() => {
  made.length = 0;
});
afterAll(closeAll);

const FILMS = [
  'assets/videos/nobody/knows.mp4',
  'assets/videos/common/aboutCiyu.mp4',
  'assets/videos/eyeDefend.mp4',
  'assets/phonics/group/none-.mp4',
  'common/mp4/202106041.mp4',
];

test('every film has an address that plays, whether its key is a path or a whole address', async () => {
  const { client } = await Client.play(server, 'demo');
  for (const film of FILMS)
    for (const [path, ObjKey] of [
      ['Account.GetOssUrl', film],
      ['Account.GetOssCdnUrl', `https://elsewhere.test/${film}`],
    ]) {
      const { Data } = await client.ask(path, { ObjKey });
      const response = await fetch(server.url + Data.ObjUri, { method: 'HEAD' });
      expect([response.status, response.headers.get('Content-Type')], film).toEqual([200, 'video/mp4']);
    }
  // Ten requests for five films lead to two jobs, in this order: several addresses end at the same
  // film, and a film once made is not made again.
  expect(made).toEqual(['welcome', 'eyeDefend']);
  // The key holds one half of a surrogate pair, on which encodeURIComponent throws; the player
  // must get an answer all the same.
  expect((await client.ask('Account.GetOssUrl', { ObjKey: 'a\ud83d.mp4' })).Code).toBe(200);
});

test('players get the part of a film that they ask for', async () => {
  const ask = async (Range?: string) => {
    const response = await fetch(`${server.url}/${FILMS[0]}`, { headers: Range ? { Range } : {} });
    const bytes = Buffer.from(await response.arrayBuffer());
    return { status: response.status, range: response.headers.get('Content-Range'), bytes };
  };
  const size = FILM.length;
  const whole = await ask();
  expect([whole.status, whole.bytes.equals(FILM)]).toEqual([200, true]);
  // With 3000 bytes, the open range gives 2990 to 2999, the suffix of five gives 2995 to 2999, and
  // an end of 6000 is cut to 2999.
  for (const [asked, first, last] of [
    ['bytes=0-99', 0, 99],
    [`bytes=${size - 10}-`, size - 10, size - 1],
    ['bytes=-5', size - 5, size - 1],
    [`bytes=100-${size * 2}`, 100, size - 1],
  ] as const) {
    const part = await ask(asked);
    expect(part, asked).toMatchObject({ status: 206, range: `bytes ${first}-${last}/${size}` });
    // Content-Range names the last byte itself, while subarray stops before its end, hence the one
    // added.
    expect(part.bytes.equals(FILM.subarray(first, last + 1)), asked).toBe(true);
  }
  // Byte 3000 is the first one past the end, so there is nothing to send, and the answer names
  // only the size.
  expect(await ask(`bytes=${size}-`)).toMatchObject({ status: 416, range: `bytes */${size}` });
});

test('whoever opens a list finds the film ready that comes next', async () => {
  const { client } = await Client.play(server, 'player');
  for (const [path, fields] of [
    ['CourseGame.List', {}],
    ['PhonicsKids.Passed', {}],
    ['PhonicsKids.Letter', {}],
    ['PhonicsKids.Symbol', {}],
    ['PhonicsKids.Group', { Level: '2' }],
    ['SpeechBook.List', { SgId: 1 }],
    ['CourseGame.List', {}],
  ] as const)
    await client.ask(path, fields);
  const next = [
    'course/1',
    'dubbing/cake',
    'group/ch',
    'letter/a',
    'symbol/1',
    'times of sentences',
    'write/a',
  ];
  // Films are made after the lists are answered, hence the wait. Sorting a copy leaves the order
  // of the jobs open, but a film made twice would still fail here.
  await waitFor(() => expect(made.toSorted()).toEqual(next));
});

test('a film that somebody waits for comes before those that are made ahead', async () => {
  const done: Record<string, () => void> = {};
  // Each job now stays open until the test calls its entry in done, which lets the test decide
  // what is in work at any moment.
  make = (path) =>
    new Promise((finish) => {
      done[path] = () => finish(FILM);
    });
  const isMaking = (path: string) => waitFor(() => expect(made).toContain(path));
  // Whoever looks at one will want the next.
  const seen = fetch(`${server.url}/assets/phonics/letter/m.mp4`);
  await isMaking('letter/m');
  done['letter/m']();
  await seen;
  await isMaking('letter/n');
  // While letter/n is still being made ahead, a request for letter/x starts at once beside it.
  const awaited = fetch(`${server.url}/assets/phonics/letter/x.mp4`);
  await isMaking('letter/x');
  const { client } = await Client.play(server, 'player');
  await client.ask('PhonicsKids.Group', { Level: '3' });
  done['letter/n']();
  // Once this is answered, the server has dealt with the end of letter/n. Further films are wanted
  // ahead by now, yet none may start while somebody waits for letter/x.
  await fetch(`${server.url}/assets/phonics/letter/n.mp4`);
  expect(made).toEqual(['letter/m', 'letter/n', 'letter/x']);
  done['letter/x']();
  await awaited;
  // The end of letter/x lets the next job start. Nothing finishes that fourth one, so its promise
  // stays open.
  await waitFor(() => expect(made).toHaveLength(4));
});

test('a film plays in parts though the disk takes nothing, and is made once', async () => {
  const cache = join(freshFolder(), 'cache');
  // A plain file stands where the cache folder should be, so no film can be written below it.
  writeFileSync(cache, 'no folder');
  const warned = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const { url } = await serve({ cache });
  // The test before left a make whose promises wait for done; without this line the requests below
  // would hang.
  make = async () => FILM;
  for (const first of [0, 1000]) {
    const response = await fetch(`${url}/${FILMS[2]}`, { headers: { Range: `bytes=${first}-` } });
    expect(Buffer.from(await response.arrayBuffer()).equals(FILM.subarray(first))).toBe(true);
  }
  warned.mockRestore();
  // Filtered by name, since other films may be made ahead. The second range has to come from the
  // film already made, though the disk holds none.
  expect(made.filter((name) => name === 'eyeDefend')).toHaveLength(1);
});

test('films of an older content make room for new ones', async () => {
  const cache = freshFolder();
  const kept = join(cache, 'films', 'made');
  mkdirSync(kept, { recursive: true });
  writeFileSync(join(kept, 'older'), FILM);
  const { url } = await serve({ cache });
  const look = (name: string) => fetch(`${url}/assets/phonics/letter/${name}.mp4`, { method: 'HEAD' });
  await look('d');
  // Clearing out may come after the answer, so the folder is looked at until the old file is gone;
  // what was newly made must remain.
  await waitFor(() => expect(readdirSync(kept)).not.toContain('older'));
  expect(readdirSync(kept).length).toBeGreaterThan(0);
});

test('a phonetic symbol of a word shows its own film', async () => {
  make = async () => FILM;
  for (const symbol of ['əʊ', 'i'])
    await fetch(`${server.url}/assets/phonics/symbol/${encodeURIComponent(symbol)}.mp4`, { method: 'HEAD' });
  // Films made ahead may stand in the list as well, so only these two are required, in either
  // order.
  expect(made).toEqual(expect.arrayContaining(['symbol/20', 'symbol/4']));
});

test('the legal pages stand at the root', async () => {
  for (const name of ['隐私政策', '用户服务协议']) {
    const response = await fetch(`${server.url}/${encodeURIComponent(name)}.htm`);
    expect(response.headers.get('Content-Type')).toContain('text/html');
    expect(await response.text()).toContain('</h1>');
  }
});

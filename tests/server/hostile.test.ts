import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { writeWav } from '../../server/speech/wav';
import { Client, closeAll, logIn, post, serve } from './client';

/** One server and one connection outlive everything that is sent here. */
let server: Awaited<ReturnType<typeof serve>>;
let player: Awaited<ReturnType<typeof Client.play>>;

beforeAll(async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  server = await serve();
  player = await Client.play(server, 'player');
});
afterAll(async () => {
  vi.restoreAllMocks();
  await closeAll();
});

test.each([
  ['no JSON', '{"Path":'],
  ['no record', '[1,2]'],
  ['nothing', 'null'],
  ['no path', '{"Word":"cat"}'],
  ['a path that is a record', '{"Path":{"a":1}}'],
  [
    'over 1 MB',
    JSON.stringify({ Path: 'Account.Proposal', Content: 'x'.repeat(1 << 20) }),
    'Account.Proposal',
  ],
])('a frame with %s is refused, and the game goes on', async (_what, text, path = '') => {
  const { client } = player;
  expect((await client.send(text, path)).Code).toBe(400);
  expect((await client.ask('Account.Info')).Code).toBe(200);
});

test.each([
  ['a field of another type', 'Account.Step', '"Step":"2001"'],
  ['a missing field', 'Account.Step', '"Stepp":1'],
  ['a key that reaches into every record', 'Account.Step', '"Step":1,"__proto__":{"coin":1}'],
  [
    'such a key further down',
    'WordGame.SoundScoreCommit',
    '"Word":"cat","MemberToken":"","Score":1,"AudioData":{"a":[{"constructor":1}]}',
  ],
  ['an operation that is none', 'toString', '"a":1'],
  ['a level that is none', 'WordGame.SmallStatus', '"BigId":-1,"SmallId":99'],
])('a request with %s is refused, and the game goes on', async (_what, path, fields) => {
  const { client, login } = player;
  expect((await client.send(`{"Path":"${path}",${fields}}`, path)).Code).not.toBe(200);
  expect((await client.ask('Account.Info')).UserInfo.Coin).toBe(login.Data.User.Coin);
  expect(({} as { coin?: number }).coin).toBeUndefined();
});

test('paths of the content server name nothing on the disk', async () => {
  const { url, port } = server;
  const ask = async (path: string) => {
    const { request } = await import('node:http');
    return new Promise((done) => {
      request({ port, path }, (response) => done(response.resume().statusCode)).end();
    });
  };
  expect((await fetch(`${url}/assets/imgs/words/cat.jpg`)).status).toBe(200);
  for (const path of [
    '/assets/../package.json',
    '/assets/imgs/words/..%2f..%2f..%2fpackage.json',
    '/assets/imgs/words/nobody.jpg',
    '/assets/%00',
    '/audio/recording/..%2fx',
    '/%E0%A4%A',
  ])
    expect(await ask(path), path).toBe(404);
});

test('HTTP bodies that are no record are refused', async () => {
  const { url } = server;
  for (const body of ['', '[]', '{"a"', 'null'])
    expect((await fetch(`${url}/ope/api/account_login`, { method: 'POST', body })).status).toBe(400);
  expect((await logIn(url, '__proto__')).Code).toBe(400);
  expect((await fetch(`${url}/ope/api/constructor`, { method: 'POST', body: '{}' })).status).toBe(404);
  expect((await post(`${url}/check_in`, {})).code).toBe(0);
});

test('a recording counts for its reader only, and silence is not a read word', async () => {
  const { client, MemberToken } = player;
  const { Data } = await client.ask('WordGame.MicroStatus', {
    BigId: 1,
    SmallId: 1,
    MicroId: 1,
    GameMode: 4,
  });
  const read = async (loudness: number, fields: object, file?: Buffer) => {
    const samples = Int16Array.from({ length: 16_000 }, (_, i) => Math.sin(i / 10) * loudness);
    const form = new FormData();
    form.append('AudioData', new Blob([new Uint8Array(file ?? writeWav({ rate: 16_000, samples }))]));
    for (const [name, value] of Object.entries({ MemberToken, Word: Data.Words[0].word, ...fields }))
      form.append(name, value);
    return (await fetch(`${server.url}/audio/word/game`, { method: 'POST', body: form })).json();
  };
  expect(await read(0, {})).toMatchObject({ Code: 200, Score: 0, Result: 0 });
  expect(await read(8000, { MemberToken: 'guess' })).toMatchObject({ Code: 402 });
  expect(await read(8000, {}, Buffer.from('RIFF, but no sound'))).toMatchObject({ Code: 400 });
  const first = (await read(8000, {})) as { Phone: { SoundFile: string } };
  expect(first).toMatchObject({ Code: 200, Result: 1, LastIndex: 1, LastTotal: 4 });
  expect((await fetch(first.Phone.SoundFile)).headers.get('content-type')).toBe('audio/wav');
  const rest = Data.Words.slice(1).map(({ word }: { word: string }) => word);
  let last: unknown;
  for (const Word of rest) last = await read(8000, { Word });
  expect(last).toMatchObject({ PassFlag: 1, Prize: { Coin: expect.any(Number) } });
});

import { once } from 'node:events';
import { request } from 'node:http';
import { connect, type Socket } from 'node:net';
import { inflateSync } from 'node:zlib';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { uploads } from '../../server/areas/uploads';
import { writeWav } from '../../server/speech/wav';
import { keptAccounts } from '../support/accounts';
import { frameBreaker } from '../support/brokenFrames';
import { chance } from '../support/chance';
import { reading } from '../support/readings';
import { waitFor } from '../support/waitFor';
import { Client, closeAll, type Frame, knows, listIn, logIn, post, serveWith, upload } from './client';

/** One server and one connection outlive everything that is sent here. */
let server: Awaited<ReturnType<typeof serveWith>>;
let player: Awaited<ReturnType<typeof Client.play>>;

beforeAll(async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  server = await serveWith({ player: knows([1]) }, { now: Date.now });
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
    'over 512 KB',
    JSON.stringify({ Path: 'Account.Proposal', Content: 'x'.repeat(1 << 19) }),
    'Account.Proposal',
  ],
])('a frame with %s is refused, and the game goes on', async (_what, text, path = '') => {
  const { client } = player;
  expect((await client.send(text, path)).Code).toBe(400);
  expect((await client.ask('Account.Info')).Code).toBe(200);
});

test('a stranger sends only what a login needs', async () => {
  const stranger = await Client.open(server.port);
  const letter = (size: number) => `{"Path":"Account.Proposal","Content":"${'x'.repeat(size)}"}`;
  expect((await stranger.send(letter(5000), 'Account.Proposal')).Code).toBe(400);
  const closed = new Promise((done) => stranger.socket.once('close', done));
  stranger.socket.send(letter(15 << 20));
  await closed;
});

test('thousands of pings in one piece keep nobody waiting, and end a line on which nobody has logged in', async () => {
  const send = ({ socket }: Client, times: number) => {
    const ping = Buffer.from([0x89, 0x80, 0, 0, 0, 0]);
    (socket as unknown as { _socket: Socket })._socket.write(Buffer.concat(Array(times).fill(ping)));
  };
  const { client: other } = await Client.play(server, 'demo');
  const answered = vi.fn();
  player.client.socket.on('pong', answered);
  send(player.client, 5000);
  await other.ask('Client.HeartBeat');
  expect(answered.mock.calls.length).toBeLessThan(4000);
  await waitFor(() => expect(answered).toHaveBeenCalledTimes(5000));

  const stranger = await Client.open(server.port);
  send(stranger, 20);
  await once(stranger.socket, 'close');
});

test('who asks without a pause leaves others their turn', async () => {
  const { client: other } = await Client.play(server, 'demo');
  const asked = Array.from({ length: 500 }, () =>
    player.client.ask('WordGame.GetBigWordsCompress', { BigId: 1 }),
  );
  await asked[0];
  const { RequestTime } = await other.ask('Account.Step', { Step: 1 });
  expect((await Promise.all(asked)).at(-1)?.RequestTime).toBeGreaterThan(RequestTime);
});

test('who reads aloud without a pause has some of it judged, and others play on meanwhile', async () => {
  const { client: other } = await Client.play(server, 'demo');
  const { MemberToken } = player;
  const read = (RequestId: number) =>
    upload(server.url, 'word/game', reading('window'), { MemberToken, Word: 'window', RequestId });
  let areJudged = false;
  const judged = Promise.all(Array.from({ length: 20 }, (_, i) => read(i))).finally(() => {
    areJudged = true;
  });
  let answers = 0;
  for (; !areJudged; answers++) await other.ask('WordGame.ErrorNum');
  expect(answers).toBeGreaterThan(100);
  const codes = (await judged).map(({ Code }) => Code);
  expect(new Set(codes)).toEqual(new Set([200, 429]));
  expect(await read(codes.indexOf(429))).toMatchObject({ Code: 200 });
});

test('of readers who have left, what still waited is not judged, unless it came again on another line', async () => {
  const { MemberToken } = player;
  const hear = vi.spyOn(uploads.game, 'hear');
  let goOn = () => {};
  hear.mockReturnValue(
    new Promise((done) => {
      goOn = () => done(undefined);
    }),
  );
  const leave = new AbortController();
  const read = (RequestId: number, signal?: AbortSignal) => {
    const body = new FormData();
    for (const [name, value] of Object.entries({ MemberToken, RequestId })) body.append(name, `${value}`);
    return fetch(`${server.url}/audio/game`, { method: 'POST', body, signal }).catch(() => {});
  };
  const all = [1, 2, 3].map((i) => read(9000 + i, leave.signal));
  await waitFor(() => expect(hear).toHaveBeenCalled());
  const again = read(9002);
  await new Promise((done) => setTimeout(done, 100));
  leave.abort();
  await Promise.all(all);
  await new Promise((done) => setTimeout(done, 100));
  goOn();
  expect(await again).toMatchObject({ status: 200 });
  expect(hear).toHaveBeenCalledTimes(2);
  hear.mockRestore();
});

test('a long list is answered once for each of its words', async () => {
  const { Data } = await player.client.ask('Memo.WordGroupCompress', { Words: Array(4000).fill('cat') });
  expect(JSON.parse(inflateSync(Buffer.from(Data, 'base64')).toString())).toHaveLength(1);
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
  ['lists within lists without end', 'Account.Info', `"a":${'['.repeat(2000)}${']'.repeat(2000)}`],
  ['an operation that is none', 'toString', '"a":1'],
  [
    'a unit that is none',
    'WordGame.WordsCompress',
    '"BigId":1,"SmallId":4,"MicroId":99,"GameMode":7,"Merge":1',
  ],
  ['a level that is none', 'WordGame.SmallStatus', '"BigId":-1,"SmallId":99'],
])('a request with %s is refused, and the game goes on', async (_what, path, fields) => {
  const { client, login } = player;
  expect((await client.send(`{"Path":"${path}",${fields}}`, path)).Code).not.toBe(200);
  expect((await client.ask('Account.Info')).UserInfo.Coin).toBe(login.Data.User.Coin);
  expect(({} as { coin?: number }).coin).toBeUndefined();
});

const SOUND = [
  { Path: 'Account.Info', AccountId: 10_002 },
  { Path: 'Account.Step', Step: 2001 },
  { Path: 'Game.Start', GameMode: '1', BigId: 1, SmallId: 1 },
  { Path: 'Game.Submit', Word: 'cat' },
  { Path: 'WordGame.MicroStatus', BigId: 1, SmallId: 1, MicroId: 1, GameMode: 7 },
  { Path: 'WordGame.Submit', Word: 'cat', WordFlag: 0, CostTime: 900 },
  { Path: 'WordGame.SoundScoreCommit', Word: 'cat', MemberToken: '', AudioData: '', Score: 90 },
  { Path: 'Memo.WordGroupCompress', Words: ['cat', 'dog'] },
  { Path: 'NewWord.Add', Word: 'cat' },
  { Path: 'Account.TaskReward', TaskId: 1 },
];

test('what was read is kept only when it was asked', async () => {
  const { client } = player;
  await client.ask('WordGame.MicroStatus', { BigId: 1, SmallId: 1, MicroId: 1, GameMode: 4 });
  const Word = 'x'.repeat(100_000);
  const told = await client.ask('WordGame.SoundScoreCommit', {
    Word,
    MemberToken: '',
    AudioData: '',
    Score: 1,
  });
  expect(told).toMatchObject({ Code: 200, Result: 0 });
  expect(JSON.stringify(keptAccounts(server.folder)).length).toBeLessThan(Word.length);
});

test('a thousand broken frames leave the player and the connection as they were', async () => {
  const failures = vi.spyOn(console, 'error');
  const { client, MemberToken } = player;
  const told = async () => (await client.ask('Account.Init', { MemberToken })).Data;
  const before = await told();
  const broken = frameBreaker(chance(1));
  for (let i = 0; i < 1000; i++) {
    const frame = broken(SOUND[i % SOUND.length]);
    client.socket.send(frame, { binary: typeof frame !== 'string' });
  }
  await client.ask('Test.End');
  const after = await told();
  // The guide's step may have moved: some frames come out sound.
  const lasting = ({ ServerTime, Key, User, StaminaRecovery, ...rest }: Frame) => ({
    ...rest,
    User: { ...User, Step: 0 },
  });
  expect(lasting(after)).toEqual(lasting(before));
  expect(failures).not.toHaveBeenCalled();
  expect({}).not.toHaveProperty('harm');
});

test('text that is no UTF-8 ends its connection, and the player comes back', async () => {
  const { MemberToken } = player;
  const other = await Client.open(server.port);
  await other.ask('Account.Init', { MemberToken });
  const closed = new Promise((done) => other.socket.once('close', done));
  other.socket.send(Buffer.from('{"Path":"\xff"}', 'latin1'), { binary: false });
  expect(await closed).toBe(1007);
  player.client = await Client.open(server.port);
  expect((await player.client.ask('Account.Init', { MemberToken })).Code).toBe(200);
});

test('who asks for a line from a page of another site and is gone at once ends nothing', async () => {
  const head = {
    Host: 'localhost',
    Origin: 'http://evil.example',
    Upgrade: 'websocket',
    Connection: 'Upgrade',
  };
  const lines = Object.entries(head).map((line) => `${line.join(': ')}\r\n`);
  for (let i = 0; i < 200; i++) {
    const socket = connect(server.port, '127.0.0.1');
    await new Promise((done) => socket.once('connect', done));
    socket.write(`GET / HTTP/1.1\r\n${lines.join('')}\r\n`);
    socket.resetAndDestroy();
  }
  expect((await player.client.ask('Account.Info')).Code).toBe(200);
});

test('paths of the content server name nothing on the disk', async () => {
  const { url, port } = server;
  const ask = async (path: string) => {
    return new Promise((done) => {
      request({ port, path }, (response) => done(response.resume().statusCode)).end();
    });
  };
  expect((await fetch(`${url}/assets/imgs/words/cat.jpg`)).status).toBe(200);
  for (const path of [
    '/assets/../package.json',
    '/assets/imgs/words/..%2f..%2f..%2fpackage.json',
    '/assets/imgs/words/qwerty.jpg',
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
  const silence = writeWav({ rate: 16_000, samples: new Int16Array(16_000) });
  const [{ word: Word }] = Data.Words;
  const read = (file: Buffer, fields: object) =>
    upload(server.url, 'word/game', file, { MemberToken, Word, ...fields });
  expect(await read(silence, {})).toMatchObject({ Code: 200, Score: 0, Result: 0 });
  expect(await read(reading(Word), { MemberToken: 'guess' })).toMatchObject({ Code: 402 });
  expect(await read(Buffer.from('RIFF, but no sound'), {})).toMatchObject({ Code: 400 });
  const first = await read(reading(Word), {});
  expect(first).toMatchObject({ Code: 200, Result: 1, LastIndex: 1, LastTotal: 4 });
  expect((await fetch(first.Phone.SoundFile)).headers.get('content-type')).toBe('audio/wav');
  const rest = Data.Words.slice(1).map(({ word }: { word: string }) => word);
  let last: unknown;
  for (const Word of rest) last = await read(reading(Word), { Word });
  expect(last).toMatchObject({ PassFlag: 1, Prize: { Coin: expect.any(Number) } });
  const AudioData = reading(Word).toString('base64');
  const told = await client.ask('WordGame.SoundCommit', { Word, MemberToken, AudioData });
  expect(told).toMatchObject({ Result: 1, Phone: { PhoneScore: { Accuracy: expect.any(Number) } } });
  const trap = await client.ask('WordGame.SoundCommit', { Word, MemberToken, AudioData: { toString: 1 } });
  expect(trap.Msg).toBe('录音无法识别，请重试');
});

test('a word that is judged while its reader begins anew counts nowhere', async () => {
  const { client, MemberToken } = player;
  const open = () => client.ask('WordGame.WordsCompress', { BigId: 1, SmallId: 1, MicroId: 1, GameMode: 4 });
  const read = (Word: string) => upload(server.url, 'game', reading(Word), { MemberToken, Word });
  const [first, second] = listIn(await open()).map(({ word }) => word);
  const hear = vi.spyOn(uploads.game, 'hear');
  const late = read(second);
  await waitFor(() => expect(hear).toHaveBeenCalled());
  await open();
  expect(await late).toMatchObject({ Result: 1 });
  expect(await read(first)).toMatchObject({ LastIndex: 1 });
});

const FORM = 'multipart/form-data; boundary=b';
const part = (head = '') =>
  `--b\r\nContent-Disposition: form-data; name="a"; filename="a"${head}\r\n\r\n\r\n`;

// Each of them would keep everybody waiting while it is taken apart.
test.each([
  ['of another kind', 'application/x-www-form-urlencoded', 'a&'.repeat(1000)],
  ['of countless parts', FORM, `${part().repeat(1000)}--b--`],
  ['with countless lines about a part', FORM, `${part('\r\na:b'.repeat(1000))}--b--`],
])('an upload %s is refused', async (_what, type, body) => {
  const headers = { 'Content-Type': type };
  expect((await fetch(`${server.url}/audio/game`, { method: 'POST', headers, body })).status).toBe(400);
});

/** An upload that has begun. */
function begin(place: string, head: object) {
  const headers = { 'X-Forwarded-For': place, 'Content-Type': FORM, ...head };
  const upload = request({ port: server.port, path: '/audio/game', method: 'POST', headers, agent: false });
  const end = new Promise<unknown>((done) => {
    upload.on('response', (response) => done(response.resume().statusCode)).on('error', () => done('cut'));
  });
  upload.write('a');
  return { upload, end };
}

test('who sends more headers than are read is refused: the last ones tell who has come', async () => {
  const ask = async (length: number) => {
    const headers = Object.fromEntries(Array.from({ length }, (_, i) => [`a${i}`, '1']));
    return (await fetch(`${server.url}/check_in`, { headers })).status;
  };
  expect([await ask(50), await ask(150)]).toEqual([200, 400]);
});

// A proxy asks again and again where it hears nothing.
test.each([
  ['a header that is none', '/', 'a b: c'],
  ['a wish that nobody knows', '/', 'Expect: b'],
  ['another connection than that of the game', '/elsewhere', 'Connection: Upgrade\r\nUpgrade: b'],
])('who sends %s hears an answer', async (_what, path, header) => {
  const visitor = connect(server.port, '127.0.0.1');
  visitor.write(`GET ${path} HTTP/1.1\r\nHost: localhost\r\n${header}\r\n\r\n`);
  expect(`${await once(visitor, 'data')}`).toMatch(/^HTTP\/1.1 \d+ /);
  visitor.destroy();
});

test('a class that reads at once is heard, also beside a stranger whose uploads never end', async () => {
  const form = 'a=b'.repeat(10_000);
  const children = Array.from({ length: 60 }, () => begin('school', { 'Content-Length': form.length }));
  for (const { upload } of children) upload.write(form.slice(1, -1));
  const endless = Array.from({ length: 145 }, () => begin('elsewhere', { 'Content-Length': 3 << 20 }));
  for (const { upload } of endless) upload.write(Buffer.alloc(2_000_000));
  let cut = 0;
  for (const { end } of endless) end.then(() => cut++);
  await waitFor(() => expect(cut).toBeGreaterThan(5));
  for (const { upload } of children) upload.end('b');
  // It was read to its end: only then it turns out to be no recording.
  expect(new Set(await Promise.all(children.map(({ end }) => end)))).toEqual(new Set([400]));
  for (const { upload } of endless) upload.destroy();
});

test('uploads that have stopped, each from another place, give way to a class that sends', async () => {
  const stopped = Array.from({ length: 135 }, (_, i) => begin(`place ${i}`, { 'Content-Length': 2 << 20 }));
  for (const { upload } of stopped) upload.write(Buffer.alloc(2_000_000));
  await new Promise((done) => setTimeout(done, 3500));
  const children = Array.from({ length: 30 }, () => begin('school', { 'Content-Length': 300_000 }));
  for (const { upload } of children) upload.end('a'.repeat(299_999));
  expect(new Set(await Promise.all(children.map(({ end }) => end)))).toEqual(new Set([400]));
  for (const { upload } of stopped) upload.destroy();
});

test('who asks for six things in a row has them all; who asks for a thousand at once has to come again', async () => {
  const ask = (times: number) => {
    const socket = connect(server.port, '127.0.0.1').on('error', () => {});
    socket.write('GET /check_in HTTP/1.1\r\nHost: localhost\r\n\r\n'.repeat(times));
    return socket;
  };
  let told = '';
  const socket = ask(6).on('data', (data) => {
    told += data;
  });
  await waitFor(() => expect(told.split('HTTP/1.1 200').length - 1).toBe(6));
  socket.destroy();
  await once(ask(1000).resume(), 'close');
});

test('what strangers report fills no log, and keeps nobody elsewhere from being read', async () => {
  const log = vi.spyOn(console, 'warn').mockClear();
  const report = async (place: string, msg: string) => {
    const headers = { 'X-Forwarded-For': place };
    await fetch(`${server.url}/act_record/`, { method: 'POST', headers, body: JSON.stringify({ msg }) });
  };
  for (let i = 0; i < 100; i++) await report('elsewhere', 'noise');
  await report('home', 'a fault');
  const lines = log.mock.calls.map(([line]) => line);
  expect(lines).toContain('Report: a fault');
  // A minute may end in between.
  expect(lines.length).toBeLessThan(50);
});

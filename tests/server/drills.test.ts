/*
 * Trains classes of words through the server and checks its verdicts, results, coins and rankings.
 * A trainee opens a game with Title, which also resumes one that was left, commits word after
 * word, and receives WordSub.Result as a push once the game is over. The server keeps the time
 * itself, so tests that look at times hand it their own clock and move it before a word. Picked
 * meanings go another way: their answers are handed in together with WordTGame.Submit.
 */
import { afterEach, expect, test } from 'vitest';
import { editions } from '../../content/words/books';
import { wordClasses } from '../../content/words/books/classes';
import { DAY_MS } from '../../server/rules/day';
import { withGame } from '../../server/rules/drills';
import { waitFor } from '../support/waitFor';
import { Client, closeAll, serve } from './client';

afterEach(closeAll);

const [COMMON, PASS, MEANING] = ['1', '2', '3'];
/**
 * Meanings have no entry, because they are not committed word by word.
 */
const commits: Record<string, string> = { [COMMON]: 'WordSub.Commit', [PASS]: 'WordGame.Commit' };

/** Someone who trains the first class of words, at a pace of their own. */
async function trainee(server: Awaited<ReturnType<typeof serve>>, name: string, wait: (ms: number) => void) {
  const { client, login } = await Client.play(server, name);
  const title = async (GameMode: string) => (await client.ask('WordTGame.Title', { SgId: 1, GameMode })).Data;
  const type = async (GameMode: string, Word: string, ms = 1000) => {
    // The time passes before the commit, and the server must measure it: UseTime stays 1 whatever
    // ms is.
    wait(ms);
    const { Data } = await client.ask(commits[GameMode], { ScId: 1, Word, UseTime: 1, Mode: 'T' });
    return Data;
  };
  const play = async (GameMode: string, ms: number) => {
    const { Word } = await title(GameMode);
    for (const word of Word.split('|')) await type(GameMode, word, ms);
    // Pushes of earlier games stay in the list, so the newest one is taken.
    return client.pushed('WordSub.Result').at(-1)?.Data;
  };
  return { client, id: login.Data.User.AccountId, title, type, play };
}

const texts = wordClasses[0].words.map(({ word }) => word);

test('the server judges each typed word, keeps a game that is left, and tells its result after the last verdict', async () => {
  let now = Date.now();
  const pass = (ms: number) => (now += ms);
  const { client, title, type, play } = await trainee(await serve({ now: () => now }), 'player', pass);
  expect(await title(COMMON)).toMatchObject({ Word: texts.join('|'), LastIndex: 0, LastTotal: texts.length });
  expect(await type(COMMON, texts[0])).toEqual({ LastIndex: 1, Result: 1, ErrNum: 0, RightNum: 1 });
  expect(await type(COMMON, 'c??')).toEqual({ LastIndex: 2, Result: 0, ErrNum: 1, RightNum: 1 });
  // A day away changes neither the place nor the time: two words of 1000 ms are still 2000.
  now += DAY_MS;
  expect(await title(COMMON)).toMatchObject({ LastIndex: 2, LastRight: 1, ErrorNum: 1, SumTime: 2000 });

  const order: string[] = [];
  client.socket.on('message', (frame) => order.push(JSON.parse(String(frame)).Path));
  for (const word of texts.slice(2)) await type(COMMON, word);
  expect(order.slice(-2)).toEqual(['WordSub.Commit', 'WordSub.Result']);
  // A wrong word costs its coin but not the pass, and its time counts: one coin less than there
  // are words, and 1000 ms for each of them.
  expect(client.pushed('WordSub.Result')[0].Data).toEqual({
    PassFlag: 1,
    Coin: texts.length - 1,
    SumTime: 1000 * texts.length,
  });
  // The best time so far, to compare with; coins come once a day.
  const best = 500 * texts.length;
  const won = { PassFlag: 1, Coin: 0, SumTime: best, LastMinTime: 1000 * texts.length };
  expect(await play(COMMON, 500)).toEqual(won);
  expect((await client.ask('WordTGame.Prize', { SgId: 1 })).Data).toEqual({ Min1: best });

  await title(PASS);
  // In this mode the second mistake ends the game: wrong, right, wrong gives no pass, and the next
  // Title starts again at 0.
  for (const word of ['?', texts[1], '?']) await type(PASS, word);
  expect(client.pushed('WordSub.Result').at(-1)?.Data).toMatchObject({ PassFlag: 0, Coin: 0 });
  expect(await title(PASS)).toMatchObject({ LastIndex: 0, ErrorNum: 0 });
  const [first] = (await client.ask('WordTypeGrade.List')).Data.List;
  // LastRight1 comes from the faultless second game, LastRight2 from the one right word of the
  // failed game.
  expect(first).toMatchObject({ PassFlag1: 1, PassFlag2: 0, LastRight1: texts.length, LastRight2: 1 });
});

test('whoever has corrected every word has passed the common mode, without coins or a place among the fastest', async () => {
  const { client, title, type } = await trainee(await serve(), 'player', () => {});
  await title(COMMON);
  for (const _ of texts) await type(COMMON, '?');
  expect(client.pushed('WordSub.Result')[0].Data).toMatchObject({ PassFlag: 1, Coin: 0 });
  expect((await client.ask('WordTypeGrade.List')).Data.List[0]).toMatchObject({
    PassFlag1: 1,
    LastRight1: 0,
  });
  expect((await client.ask('WordTGame.Rank', { TypeId: 1, DayLimit: 30 })).Data.List).toEqual([]);
});

test('a game that is left waits, however many others are looked at', async () => {
  const { client, title, type } = await trainee(await serve(), 'player', () => {});
  await title(COMMON);
  await type(COMMON, texts[0]);
  for (let SgId = 2; SgId < 14; SgId++) await client.ask('WordTGame.Title', { SgId, GameMode: COMMON });
  expect(await title(COMMON)).toMatchObject({ LastIndex: 1 });
});

test('who heard the last verdict before the line broke hears the result after it', async () => {
  const server = await serve();
  const { client, MemberToken } = await Client.play(server, 'player');
  await client.ask('WordTGame.Title', { SgId: 1, GameMode: PASS });
  // The line is cut as soon as the verdict with the second mistake arrives, before the result that
  // follows it is heard.
  client.socket.on('message', (frame) => String(frame).includes('"ErrNum":2') && client.socket.terminate());
  for (const RequestId of [1, 2])
    await client.ask('WordGame.Commit', { ScId: 1, Word: '?', UseTime: 1, Mode: 'T', RequestId });
  const back = await Client.open(server.port);
  await back.ask('Account.Init', { MemberToken });
  // The new connection signed in with the same token and must be given the result that is still
  // owed.
  await waitFor(() => expect(back.pushed('WordSub.Result')).toHaveLength(1));
});

test('a unit of a book is found through its grade and spelled, too', async () => {
  const { client } = await Client.play(await serve(), 'player');
  const list = async (path: string, fields = {}) => (await client.ask(path, fields)).Data.List;
  const [grade] = await list('WordGrade.List');
  const books = await list('WordBook.List', { SgId: grade.Id });
  const units = await list('WordCurriculum.List', { SbId: books[1].Id });
  expect([grade.Name, books.length, units.length]).toEqual(['一年级上', editions.length, books[1].num]);
  expect(new Set(units.map(({ Picture }: { Picture: string }) => Picture)).size).toBe(units.length);
  const ScId = units[1].Id;
  const { Word } = (await client.ask('WordGame.Title', { ScId, GameMode: PASS })).Data;
  const typed = { ScId, Word: Word.split('|')[0], UseTime: 1, Mode: 'C' };
  expect((await client.ask('WordGame.Commit', typed)).Data).toMatchObject({ Result: 1, LastIndex: 1 });
});

test('the fastest of the last month, of the year and of all time', async () => {
  let now = Date.now();
  const pass = (ms: number) => (now += ms);
  const server = await serve({ now: () => now });
  const [mine, other] = [await trainee(server, 'player', pass), await trainee(server, 'demo', pass)];
  const ranked = async () => {
    const times = [];
    for (const DayLimit of [30, 365, 9999]) {
      const { List } = (await mine.client.ask('WordTGame.Rank', { TypeId: 1, DayLimit })).Data;
      // Divided by the number of words, a row gives the pace that was passed to play.
      times.push(
        List.map((row: { StuId: number; SumTime: number }) => [row.StuId, row.SumTime / texts.length]),
      );
    }
    return times;
  };
  await mine.play(COMMON, 300);
  now += 300 * DAY_MS;
  await mine.play(PASS, 500);
  await other.play(COMMON, 400);
  now += 100 * DAY_MS;
  await mine.play(COMMON, 900);
  // By now the games lie about 400, 100, 100 and 0 days back. Thirty days hold just the 900; a
  // year adds the 500 and the 400; all time adds the 300. Each player has one row with the best
  // time, whichever of the two modes it came from.
  expect(await ranked()).toEqual([
    [[mine.id, 900]],
    [
      [other.id, 400],
      [mine.id, 500],
    ],
    [
      [mine.id, 300],
      [other.id, 400],
    ],
  ]);
});

test('many ever slower games keep the best of all and the latest ones', () => {
  const games = Array.from({ length: 100 }, (_, i) => i + 1);
  // Game i takes the time i and is played at the moment i, so each game is slower than those
  // before it. The first stays as the best of all, together with the seven latest.
  const kept = games.reduce<[number, number][]>((fastest, i) => withGame(fastest, i, i), []);
  expect(kept.map(([time]) => time)).toEqual([1, 94, 95, 96, 97, 98, 99, 100]);
  // A time of 50 at moment 101 pushes out 94 to 100, which are both slower and older; the 1 is
  // older but faster and stays.
  expect(withGame(kept, 50, 101)).toEqual([
    [1, 1],
    [50, 101],
  ]);
});

test('picked meanings pay a coin for each right word once a day; nothing comes for made-up classes, or too soon', async () => {
  let now = Date.now();
  const { client } = await Client.play(await serve({ now: () => now }), 'player');
  const handIn = (ScId: number, Answer = [texts[0], '狗', '_timeout_', texts[0], texts[2]]) =>
    client.ask('WordTGame.Submit', { ScId, GameMode: MEANING, UseTime: 0, Answer });
  // Who knew nothing can still earn them.
  expect((await handIn(1, ['狗'])).Coin).toBe(0);
  // No time has passed since the last answers, so this is too soon to pay.
  expect((await handIn(1)).Coin).toBe(0);
  now += 1000;
  // The repeated first word pays once, and the third word counts although it is given fifth, which
  // makes two coins. The wrong pick and the timeout pay nothing. Handing in again on the same day
  // pays 0.
  expect([(await handIn(1)).Coin, (await handIn(1)).Coin]).toEqual([2, 0]);
  expect((await handIn(999)).Code).toBe(500);
  // A page that is older than the lists had other words under the number.
  await handIn(1, texts);
  const known = async () => (await client.ask('WordTypeGrade.List')).Data.List[0].LastRight7;
  expect(await known()).toBe(texts.length);
  await handIn(1, [texts[0], ...wordClasses[1].words.map(({ word }) => word)]);
  // A later hand-in with fewer words of the class does not lower what was known before.
  expect(await known()).toBe(texts.length);
  expect(client.pushed('Money.Change').map(({ Data }) => Data.ChangeCoin)).toEqual([2]);
});

/*
 * Plays learning and reviewing over client requests against served games, some of them through
 * months. openGame starts a server on a folder of accounts and gives back its clock and the
 * requests bound to its client, so a test moves time.now and then asks what is due. To go on with
 * the same player, closeAll ends the server first, changeAccounts may then alter what was kept,
 * and openGame starts on that folder again. Day 0 is START, so day 1 is 2 March 2026.
 */
import { cpSync } from 'node:fs';
import { afterEach, expect, test } from 'vitest';
import { words } from '../../content/words';
import { DAILY, firstReview } from '../../server/rules/review';
import { ELSEWHERE } from '../../src/core/gameRecords';
import { Goal } from '../../src/core/rules/weekGoals';
import { changeAccounts } from '../support/accounts';
import { Client, closeAll, type Frame, freshFolder, listIn, serve, serveWith, unpacked } from './client';

afterEach(closeAll);

const DAY = 86_400_000;
/** Noon in Shanghai. */
const START = Date.UTC(2026, 2, 1, 4);

/** A player whose server lives through the days of the test. */
async function openGame(folder = freshFolder(), start = START) {
  // The clock sits in an object that now() reads at each call, so a change of time.now reaches the
  // running server.
  const time = { now: start };
  const server = await serve({ folder, now: () => time.now });
  const { client } = await Client.play(server, 'player');
  const due = async (): Promise<string[]> =>
    unpacked(await client.ask('Memo.GetMemoPlanCompress', { SourceType: 0, Tomorrow: '' })).map(
      ({ Word }: { Word: string }) => Word,
    );
  // Flag 1 hands in a right answer and 2 a miss. WordFlag below counts differently: there 0 is
  // right and 1 a miss.
  const review = (Word: string, Flag: 1 | 2) => client.ask('Memo.Submit', { Word, Flag, GameMode: 7 });
  // Asks the server for the unit's words and answers them in that order, each awaited before the
  // next, so the list handed back is also the order of learning. Words in wrong are missed.
  async function learn(MicroId: number, wrong: string[] = []) {
    const unit = { BigId: 1, SmallId: 1, MicroId, GameMode: 7 };
    const { Data } = await client.ask('WordGame.MicroStatus', unit);
    const words: string[] = Data.Words.map(({ word }: { word: string }) => word);
    for (const Word of words)
      await client.ask('WordGame.Submit', { Word, WordFlag: wrong.includes(Word) ? 1 : 0, CostTime: 900 });
    return words;
  }
  return { folder, time, client, due, review, learn };
}

test('a month of learning, missing, reviewing, a week off and a crash keeps each word and its day', async () => {
  let game = await openGame();
  const [forgotten, ...known] = await game.learn(1);
  const asked: Record<string, number[]> = {};
  for (let day = 1; day <= 31; day++) {
    game.time.now = START + day * DAY;
    if (day === 12) {
      // The power fails; what was told before is there afterwards.
      const crashed = freshFolder();
      // Copied while the server still runs, before closeAll: whatever would be written only on
      // closing is not in the copy, as after a real loss of power.
      cpSync(game.folder, crashed, { recursive: true });
      await closeAll();
      game = await openGame(crashed, START + day * DAY);
    }
    // Days 16 to 22 go by unasked. The forgotten word, last right on day 11, was due 8 days later,
    // on day 19, and so is first asked on day 23.
    if (day >= 16 && day <= 22) continue;
    for (const word of await game.due()) {
      asked[word] = [...(asked[word] ?? []), day];
      await game.review(word, word === forgotten && day === 4 ? 2 : 1);
    }
  }
  // Missed on the fourth day, a word begins anew. Who was away finds what was due, and goes on from there.
  for (const word of known) expect([word, asked[word]]).toEqual([word, [1, 2, 4, 7, 15, 30]]);
  expect(asked[forgotten]).toEqual([1, 2, 4, 5, 6, 8, 11, 23]);
  const { Data, CurrentDay } = await game.client.ask('Memo.Nums');
  expect(CurrentDay).toBe('2026-04-01');
  // The forgotten word was right on day 23 and waits 15 days more, to day 38, which is 8 April.
  // The others were right on day 30 and wait 60, to day 90, which is 30 May.
  expect(Data).toEqual([
    { NextTime: '2026-04-08', Source: 1, Num: 1 },
    { NextTime: '2026-05-30', Source: 1, Num: known.length },
  ]);
});

test('who misses a word and is right on the same day begins it anew; a leap of the clock keeps all days', async () => {
  const { client, time, learn, due, review } = await openGame();
  const [missed, known] = await learn(1);
  time.now += DAY;
  // A right answer on the day of a miss must not undo the miss, and a second right answer on one
  // day must not carry a word further: known is due again tomorrow, as after a single one.
  for (const [word, flag] of [
    [missed, 2],
    [missed, 1],
    [known, 1],
    [known, 1],
  ] as const)
    await review(word, flag);
  const plan = async () => (await client.ask('Memo.Nums')).Data;
  // It is known when it is right on another day.
  const mistakes = async () => {
    const byLetter = unpacked(await client.ask('WordGame.ListSortCompress', { SortBY: 1 }));
    return (Object.values(byLetter).flat() as Frame[]).map(({ Word }) => Word);
  };
  expect(await mistakes()).toEqual([missed]);
  const before = await plan();
  const words = await due();
  expect(words.length > 0 && !words.includes(known)).toBe(true);

  // This takes the clock nearly 55 years back, into 1971, where nothing is due yet. Asking there
  // must not write new days into the plan, or the comparison after the return would fail.
  time.now -= 20_000 * DAY;
  expect(await due()).toEqual([]);
  time.now += 20_000 * DAY;
  expect(await plan()).toEqual(before);

  time.now += DAY;
  expect(await due()).toEqual(expect.arrayContaining([missed, known]));
  for (const [word, flag] of [
    [known, 1],
    [missed, 2],
    [missed, 1],
  ] as const)
    await review(word, flag);
  // Missed anew today, so today's right answer doesn't clear it; the one a day later does.
  expect(await mistakes()).toEqual([missed]);
  time.now += DAY;
  expect(await due()).toContain(missed);
  expect(await due()).not.toContain(known);
  await review(missed, 1);
  expect(await mistakes()).toEqual([]);
});

test('a word that is known for good comes back only when it is missed', async () => {
  const { client, time, learn, due, review } = await openGame();
  const words = await learn(1);
  // The days of the reviews, counted from learning, with gaps of 1, 1, 2, 3, 8, 15 and 60. After
  // the last right answer a word has no next day.
  for (const day of [1, 2, 4, 7, 15, 30, 90]) {
    time.now = START + day * DAY;
    expect(await due()).toEqual(words);
    for (const word of words) await review(word, 1);
  }
  await learn(1);
  // Another tab may still show the last review.
  expect((await review(words[0], 1)).Code).toBe(200);
  expect((await client.ask('Memo.Nums')).Data).toEqual([]);
  // A miss in a unit and one in a review work alike: both words start over and are due the next
  // day, day 91, which is 31 May.
  await learn(1, words.slice(0, 1));
  await review(words[1], 2);
  expect((await client.ask('Memo.Nums')).Data).toMatchObject([{ NextTime: '2026-05-31', Num: 2 }]);
});

test('a pile is asked in days that can be finished, by turns what came due last and what has waited longest', async () => {
  const first = await openGame();
  await closeAll();
  const pile = words.slice(0, 120).map(({ word }) => word);
  // Word 0 has waited longest, 1 to 99 since January, and the last 20 came due the day before
  // START. Odd ones are kept for island 1 and even ones for ELSEWHERE, so the daily limit has to
  // hold over both sources together.
  const due = (i: number) => (i < 1 ? '2025-12-01' : i < 100 ? '2026-01-01' : '2026-02-28');
  await changeAccounts(first.folder, ({ player }) => {
    player.review = Object.fromEntries(
      pile.map((word, i) => [word, { step: 2, due: due(i), island: i % 2 ? 1 : ELSEWHERE }]),
    );
  });
  const { client, time, review } = await openGame(first.folder);
  const plan = async () => {
    const asked = { Tomorrow: '' };
    const lists = [0, 1].map((SourceType) =>
      client.ask('Memo.GetMemoPlanCompress', { ...asked, SourceType }),
    );
    return (await Promise.all(lists)).flatMap((list) => unpacked(list)).map(({ Word }: Frame) => Word);
  };
  const counts = async () => {
    const days: Record<string, number> = {};
    // There can be an entry for each source of a day, so the numbers of one day are added up
    // before they are compared with DAILY.
    for (const { NextTime, Num } of (await client.ask('Memo.Nums')).Data)
      days[NextTime] = (days[NextTime] ?? 0) + Num;
    return Object.values(days);
  };

  expect(await counts()).toEqual([DAILY, DAILY, 120 - 2 * DAILY]);
  const today = await plan();
  expect(today).toEqual(expect.arrayContaining(pile.slice(100)));
  // One word is left open: the plan must shrink to it and not be filled up from the pile.
  for (const word of today.slice(1)) await review(word, 1);
  // What is done makes no room for more.
  expect(await plan()).toEqual(today.slice(0, 1));
  await review(today[0], 2);
  expect(await plan()).toEqual([]);
  // The last word was missed, yet it counts as done, and the goal is told as finished.
  expect(client.pushed('Account.TaskUpdate').at(-1)?.Data).toMatchObject({ Id: Goal.Review, Finish: 1 });
  time.now += DAY;
  const next = await plan();
  // The word that has waited longest is not asked on the first day but must be on the second, so
  // newer ones can't put it off for ever.
  expect([next.length, today.includes(pile[0]), next.includes(pile[0])]).toEqual([DAILY, false, true]);
  time.now += DAY;
  const third = await plan();
  // The first word was missed two days ago and is back by now; the second was right and rests
  // longer.
  expect([third.length, third.includes(today[0]), third.includes(today[1])]).toEqual([DAILY, true, false]);

  // Who hands in what no day has asked wins nothing by it.
  const tickets = async () => (await client.ask('Account.RaffleInfo')).Data.RaffleNum;
  const before = await tickets();
  // All 120 words are handed in as right, but only those in this day's plan bring a ticket each.
  for (const word of pile) await review(word, 1);
  expect((await tickets()) - before).toBe(DAILY);
});

test('words that are taught no longer are counted nowhere', async () => {
  const { folder, time, learn } = await openGame();
  const words = await learn(1);
  // The first word now stands both in the review plan and among the mistakes, so its loss has to
  // show in both counts.
  await learn(1, words.slice(0, 1));
  time.now += DAY;
  await closeAll();
  // Only keys are renamed, as the colon behind the quote makes sure; a word inside a list stays as
  // it was.
  const rename = (text: string) => text.replaceAll(`"${words[0]}":`, '"oldword":');
  await changeAccounts(folder, ({ player }) =>
    Object.assign(player, JSON.parse(rename(JSON.stringify(player)))),
  );
  const { client } = await openGame(folder, time.now);
  const { Data: plan } = await client.ask('Memo.Nums');
  const { Data: mistakes } = await client.ask('WordGame.ErrorNum');
  const { Data: progress } = await client.ask('Memo.TodayProgress');
  expect([plan[0].Num, progress.GameNeed, mistakes.ErrorNum]).toEqual([
    words.length - 1,
    words.length - 1,
    0,
  ]);
  // Of the others even a single one can be asked with meanings to choose from.
  const { Data: due } = await client.ask('Memo.Words', { ReportDate: '2026-03-02', Source: '1' });
  expect(due.map(({ options }: Frame) => options.length)).toEqual(words.slice(1).map(() => 4));
});

test('mistakes stand under their days, collected words under their months, both under letters until they are known or taken out', async () => {
  const { client, time, learn, review } = await openGame();
  const titles = async (area: string, SortBY: number) => {
    const groups = unpacked(await client.ask(`${area}.ListSortCompress`, { SortBY }));
    return Object.entries(groups as Record<string, { Word: string }[]>).map(([title, words]) => [
      title,
      words.map(({ Word }) => Word),
    ]);
  };
  const [word] = await learn(1);
  await learn(1, [word]);
  time.now += DAY;
  const [other] = await learn(2);
  await learn(2, [other]);
  expect(await titles('WordGame', 0)).toEqual([
    ['2026-03-01', [word]],
    ['2026-03-02', [other]],
  ]);
  // Missed again, and right a moment later.
  time.now += 1000;
  await learn(1, [word]);
  await learn(1);
  // The later miss moves the word from 1 to 2 March, and the second that was added puts it behind
  // the other one within that day. Being right on the day of the miss doesn't take it out.
  expect(await titles('WordGame', 0)).toEqual([['2026-03-02', [other, word]]]);
  expect((await titles('WordGame', 1)).map(([title]) => title)).toEqual(
    [...new Set([word, other].map((each) => each[0].toUpperCase()))].sort(),
  );
  time.now += DAY;
  await review(word, 1);
  const practise = (Flag: 1 | 2) =>
    client.ask('WordGame.ErrorWordsSubmit', { Word: other, Flag, GameMode: 7 });
  // The miss moves the word to 3 March. In this practice the first right answer after it leaves
  // the word in the list, and the second takes it out, still on the same day.
  for (const flag of [2, 1] as const) await practise(flag);
  expect(await titles('WordGame', 0)).toEqual([['2026-03-03', [other]]]);
  await practise(1);
  expect(await titles('WordGame', 0)).toEqual([]);

  await client.ask('NewWord.Add', { Word: word });
  expect(await titles('NewWord', 0)).toEqual([['2026年3月', [word]]]);
  await client.ask('NewWord.Del', { Word: word });
  expect(await titles('NewWord', 0)).toEqual([]);
});

test('a page from before a word was spelled anew still collects it, takes it out, and hands in its answers', async () => {
  const [before, word] = ['ferris wheel', 'Ferris wheel'];
  const run = { island: 5, level: 1, unit: 0, mode: 7, words: [word, 'cat'], answers: [], startedAt: START };
  const mistakes = { [word]: START };
  const review = { [word]: firstReview(5, START) };
  const { client } = await Client.play(await serveWith({ player: { run, mistakes, review } }), 'player');
  const collected = async () => listIn(await client.ask('NewWord.ListCompress')).map(({ Word }) => Word);
  // One body serves each path: Flag 1 and WordFlag 0 both say that the answer was right.
  const send = async (path: string) =>
    (await client.ask(path, { Word: before, Flag: 1, WordFlag: 0, GameMode: 7, CostTime: 900 })).Code;
  expect(await send('NewWord.Add')).toBe(200);
  expect(await collected()).toEqual([word]);
  await send('NewWord.Del');
  expect(await collected()).toEqual([]);
  expect([await send('WordGame.Submit'), await send('Memo.Submit')]).toEqual([200, 200]);
  await send('WordGame.ErrorWordsSubmit');
  expect((await client.ask('WordGame.ErrorNum')).Data.ErrorNum).toBe(0);
});

test('the study calendar tells of each day how much was learnt, and which words', async () => {
  const { client, time, learn } = await openGame();
  const words = await learn(1);
  // Day 200 is learnt before day 1: a later entry must not keep an earlier day from being added.
  // The unit is the same each time and still counts in full on 2 March.
  time.now += 200 * DAY;
  await learn(1);
  time.now -= 199 * DAY;
  await learn(1);
  const month = async (ReportMonth: string) =>
    (await client.ask('Account.MonthPrize', { ReportMonth })).Data.map(({ ReportDate, StudyNum }: Frame) => [
      ReportDate,
      StudyNum,
    ]);
  expect([await month('2026-03'), await month('2026-04')]).toEqual([
    [
      ['2026-03-01', words.length],
      ['2026-03-02', words.length],
    ],
    [],
  ]);
  const day = unpacked(await client.ask('Account.MonthPrizeWordCompress', { ReportDay: '2026-03-01' }));
  expect(day.map(({ Word }: Frame) => Word)).toEqual(words);
  // A plain object answers to __proto__ though nobody put it there, so a mere look-up by day would
  // find something; the request has to be refused instead.
  expect((await client.ask('Account.MonthPrizeWordCompress', { ReportDay: '__proto__' })).Code).not.toBe(200);
});

test('reviews in time bring tickets, which buy prizes and open each chest once', async () => {
  const first = await openGame();
  const { length } = await first.learn(1);
  first.time.now += DAY;
  for (const word of await first.due()) await first.review(word, 1);
  const { Data: info } = await first.client.ask('Account.RaffleInfo');
  expect(info).toMatchObject({ RaffleNum: length, RaffleData: { TotalNum: 0, RecStatus: {} } });
  expect((await first.client.ask('Account.Raffle', { RaffleNum: 10 })).Msg).toContain('抽奖券不足');
  await closeAll();

  await changeAccounts(first.folder, ({ player }) => {
    // Chest 300 wants 300 tickets spent. With 200 it stays shut; a draw for 100 brings it to 300,
    // leaves 10 of the 110 tickets and yields 10 prizes in all.
    player.raffle = { tickets: 110, spent: 200, opened: [] };
  });
  const { client } = await openGame(first.folder, START + 2 * DAY);
  const chest = (RaffleNum: number) => client.ask('Account.RecRaffleNumAward', { RaffleNum });
  expect((await chest(300)).Code).not.toBe(200);
  const { RaffleNum, Data } = await client.ask('Account.Raffle', { RaffleNum: 100 });
  const count = (id?: number) =>
    Data.Props.filter(({ PropID }: Frame) => !id || PropID === id).reduce(
      (sum: number, { Change }: Frame) => sum + Change,
      0,
    );
  expect([RaffleNum, count(), count(10) > 0]).toEqual([10, 10, true]);
  expect([(await chest(300)).Code, (await chest(300)).Code === 200]).toEqual([200, false]);
  // Simply taken off the tickets, a negative number would add some.
  expect((await client.ask('Account.Raffle', { RaffleNum: -10 })).Code).not.toBe(200);
});

test('a vocabulary test counts right answers, and is kept; one that was not finished is refused', async () => {
  const { client } = await openGame();
  const { Word, Cn } = await client.ask('VocabularySub.Title', { Difficulty: 2 });
  expect([Word.length === Cn.length, new Set(Cn).size > 40]).toEqual([true, true]);
  // Answer lists the words that were answered right, SubWords the 40 that were asked. Only 39 of
  // them, or one word 40 times, is refused.
  const commit = (Answer: string[], SubWords = Word.slice(0, 40)) =>
    client.ask('VocabularySub.Commit', { Difficulty: 2, SubWords, Answer, CostTime: 100 });
  const all = (await commit(Word.slice(0, 40))).Data.EstimateNum;
  const half = (await commit(Word.slice(0, 20))).Data.EstimateNum;
  const none = (await commit([])).Data.EstimateNum;
  expect([all > half, half > none, none]).toEqual([true, true, 0]);
  expect((await commit([], Word.slice(0, 39))).Code).not.toBe(200);
  expect((await commit([], Array(40).fill(Word[0]))).Code).not.toBe(200);
  const { Data } = await client.ask('Vocabulary.Show');
  // The latest test comes first, and the two refused ones leave no entry.
  expect(Data.map(({ RightNum, errnum }: Frame) => [RightNum, errnum])).toEqual([
    [0, 40],
    [20, 20],
    [40, 0],
  ]);
});

/*
 * Plays typing practices and battles as a client and checks what the server passes, pays and keeps
 * as a record. The results sent always claim a score of 100, so whatever fails here is judged by
 * the letters, the words or the time. In the second and third tests the clock is moved by hand,
 * because the time that went by on the server limits what a result can be worth.
 */
import { afterEach, expect, test } from 'vitest';
import { newTyping } from '../../server/rules/typing';
import { Client, closeAll, serve, serveWith } from './client';

afterEach(closeAll);

const LETTERS = 'ABCDEFGHIJKL';

test('a practice opens the longer one, the next part, and the battle; what was not typed counts nothing', async () => {
  const server = await serve();
  const { client } = await Client.play(server, 'player');
  // Turns the list into an object of part and score, such as `{ 1: 0 }`, so that one comparison
  // also shows which parts are there.
  const scores = async () =>
    Object.fromEntries(
      (await client.ask('Finger.PrizeList', { GameMode: '4' })).Data.map(
        ({ difficulty, score }: { difficulty: number; score: number }) => [difficulty, score],
      ),
    );
  // Practices 0, 1 and 2 have 3, 8 and 12 letters and are sent as `SmallId` 1, 2 and 3. Without an
  // `answer` the letters asked for are sent back, which makes all of them right.
  const practise = async (
    part: number,
    practice: number,
    { length = [3, 8, 12][practice], answer = '' } = {},
  ) => {
    const Words = [...LETTERS.slice(0, length)].join();
    const fields = { Difficulty: part, Score: 100, CostTime: 9000, SmallId: practice + 1 };
    return client.ask('Finger.ResultUp', { ...fields, Words, Answer: answer || Words });
  };

  // The longest practice is refused as long as the shorter ones are not passed.
  expect((await practise(1, 2)).Code).not.toBe(200);
  // Two right letters of three are not enough, and neither is a single right letter where three
  // belong.
  await practise(1, 0, { answer: 'A,B,X' });
  expect(await scores()).toEqual({ 1: 0 });
  await practise(1, 0, { length: 1 });
  expect(await scores()).toEqual({ 1: 0 });
  expect((await practise(1, 0)).CostTimeRank).toEqual({ MinTime: 9000, RankList: [] });
  const ownRecord = async () => (await client.ask('Finger.PassSumTime', { Difficulty: 1 })).Data.MyMinTime;
  expect(await ownRecord()).toEqual({ MinTime: 9000 });
  await practise(1, 1);
  expect((await practise(1, 2)).CardNames).toHaveLength(1);
  // The card is given for the first pass only.
  expect((await practise(1, 2)).CardNames).toEqual([]);
  expect(await scores()).toEqual({ 1: 100 });
  expect((await client.ask('Account.Info')).StudyUpFinger).toBe(3);
  expect(await ownRecord()).toEqual({ MinTime: 9000 });
  expect(
    (await client.ask('Finger.Start', { GameMode: '4', BigId: 1, SmallId: 1, Difficulty: 4 })).Code,
  ).not.toBe(200);
});

test('a practice that there was no time for passes nothing, and a time that no hand can reach is no record', async () => {
  let now = Date.now();
  const { client } = await Client.play(
    await serveWith(
      { player: { takenUntil: now, typing: { ...newTyping(), scores: { 1: 75 } } } },
      { now: () => now },
    ),
    'player',
  );
  const Words = [...LETTERS].join();
  const practise = async (CostTime: number) => {
    const fields = { Difficulty: 1, Score: 100, Words, Answer: Words, CostTime, SmallId: 3 };
    const { CardNames, CostTimeRank } = await client.ask('Finger.ResultUp', fields);
    return [CardNames.length, CostTimeRank.MinTime];
  };
  // No time has gone by since `takenUntil`, so 5 seconds of typing cannot have happened: no card
  // and no record. The second try has its 5 seconds and earns the card, but twelve letters in 720
  // ms, 60 ms for each, make no record. The third is believable and sets the record, without a
  // second card.
  expect(await practise(5000)).toEqual([0, 0]);
  now += 5000;
  expect(await practise(720)).toEqual([1, 0]);
  now += 5000;
  expect(await practise(5000)).toEqual([0, 5000]);
});

test('a battle is judged word by word, and pays for what is better than before', async () => {
  let now = Date.now();
  const server = await serveWith({ demo: { takenUntil: now } }, { now: () => now });
  const { client } = await Client.play(server, 'demo');
  // Types the first `wrong` words with a false last letter and the rest rightly. The clock moves
  // on before the result is sent, so `time` is how long the battle lasted for the server.
  const fight = async (wrong: number, time = 50_000) => {
    const { Data } = await client.ask('Finger.Start', { GameMode: '4', BigId: 1, SmallId: 1, Difficulty: 6 });
    for (const [i, word] of Data.Words.entries())
      await client.ask('Finger.Submit', { Word: i < wrong ? word.replace(/.$/, '?') : word });
    now += time;
    await client.ask('Finger.ResultUp', { Difficulty: 6, Score: 100, Words: '', Answer: '' });
    // The prize comes as a pushed message, not as the reply, and the latest one belongs to this
    // battle.
    return client.pushed('Finger.Result').at(-1)?.Prize;
  };
  const fastest = async () => (await client.ask('Finger.PassSumTime', { Difficulty: 6 })).Data.MyMinTime;
  expect(await fight(0, 1000)).toMatchObject({ Pass: 0, Coin: 0 });
  expect(await fight(8)).toMatchObject({ Pass: 0, Coin: 100 });
  expect(await fastest()).toBeUndefined();
  expect((await client.ask('Finger.RecAwards')).Code).not.toBe(200);
  // Better than the 100 coins earned before, so it pays again. The next battle is faster but no
  // better in its words: it pays nothing and only improves the record.
  expect(await fight(0)).toMatchObject({ Pass: 1, Coin: 400 });
  expect(await fight(0, 40_000)).toMatchObject({ Pass: 1, Coin: 0 });
  expect(await fastest()).toEqual({ MinTime: 40_000 });
  expect((await client.ask('Finger.RecAwards')).Data).toEqual({ Coin: 5000, Diamond: 100 });
  expect((await client.ask('Finger.PrizeList', { GameMode: '4' })).IsRewarded).toBe(true);
  // The award for the battles is refused before one is passed, paid once, and refused from then
  // on.
  expect((await client.ask('Finger.RecAwards')).Code).not.toBe(200);
});

/*
 * Runs a real server on a clock held by the test, and lets clients fight the weekly bosses through
 * the same requests that the game sends. `enter` logs a player in and wraps the requests, and its
 * `strike` fetches a question, moves the clock on and answers. A boss has a number of words left,
 * which the right answers of all players bring down together. Tests that restart the server hand
 * the same folder to the next one, so what was stored is what goes on.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { Store } from '../../server/store/Store';
import { BOSS } from '../../server/worldBoss/settings';
import { TRIES } from '../../src/core/rules/worldBoss';
import { changeAccounts } from '../support/accounts';
import { Client, closeAll, serve, serveWith } from './client';

const { words } = BOSS;
/**
 * The bosses' week begins on Monday at midnight, eight hours ahead of UTC. The tests count their
 * days from here.
 */
const MONDAY = Date.parse('2025-03-03T00:00+08:00');
const DAY = 86_400_000;
/**
 * The servers read this variable through a function, so assigning to it moves their clock at once.
 */
let now: number;

/** Both of the first players may fight. */
const serveFighters = () => serveWith({ player: { level: 15 } }, { now: () => now });

beforeEach(() => {
  now = MONDAY;
  // The first boss gets only 6 words, so that a test can beat it with a few blows. A new array is
  // made, and a test may change it without touching the settings kept in `words`.
  BOSS.words = [6, 50, ...words.slice(2)];
});
afterEach(async () => {
  BOSS.words = words;
  await closeAll();
});

/** A player before the bosses. */
async function enter(server: Awaited<ReturnType<typeof serve>>, name: string) {
  const { client, login, MemberToken } = await Client.play(server, name);
  const ask = (operation: string, BossNo: number, fields: object = {}) =>
    client.ask(`WorldBoss.${operation}`, { BossNo, ...fields });
  // The answer is the title itself unless another is given, and that is the right one. `strike`
  // relies on this when it passes on an `Answer` that is undefined.
  const submit = (BossNo: number, Title: string, Answer = Title, more = {}) =>
    ask('Submit', BossNo, { Title, Answer, CostTime: 2, ...more });
  return {
    client,
    ask,
    submit,
    coins: () => client.pushed('Money.Change').map(({ Data }) => Data.ChangeCoin),
    name: login.Data.User.RealName,
    id: login.Data.User.AccountId,
    // The login is repeated to get fresh red dots, as they come with its answer.
    news: async () => (await client.ask('Account.Init', { MemberToken })).Data.RedDots,
    async strike(BossNo: number, Answer?: string) {
      const [{ En }] = (await ask('Get', BossNo)).Data.Game.Words;
      // The clock moves on before the answer is sent, since answers that follow each other too
      // fast are refused.
      now += BOSS.quickest;
      return (await submit(BossNo, En, Answer)).Data;
    },
  };
}

test('players beat a boss together, and each of them gets its chest once', async () => {
  const server = await serveFighters();
  const [one, other] = [await enter(server, 'player'), await enter(server, 'demo')];
  expect((await one.client.ask('WorldBoss.Info')).Data.BossStatus).toMatchObject({
    Boss1: 6,
    Boss9: words[8],
  });
  expect((await one.submit(2, 'cat')).Msg).toBe('请先打败前面的BOSS！');
  // Two blows by each of two players take 4 of the 6 words and leave 2.
  for (let blow = 0; blow < 2; blow++) await Promise.all([one.strike(1), other.strike(1)]);
  // A wrong answer counts as a try but does no damage: three submitted, two hits, and still 2
  // words left.
  expect(await one.strike(1, 'timeout')).toMatchObject({ Game: { SubmitNum: 3, LastNum: 2 }, DamageNum: 2 });
  expect((await one.ask('RecAwards', 1)).Msg).toBe('击败BOSS后才能领取奖励哦~');

  // The other player takes its questions while the boss still stands, so that one of them can be
  // answered after the fall.
  const { Words } = (await other.ask('Get', 1)).Data.Game;
  await one.strike(1);
  const { Game, DamageNum } = await one.strike(1);
  // A beaten boss asks nothing more, so the list of words is empty.
  expect([Game.LastNum, Game.Words, DamageNum]).toEqual([0, [], 4]);
  // This answer was on its way when the boss fell.
  expect((await other.submit(1, Words[2].En)).Data).toMatchObject({ Game: { LastNum: 0 }, DamageNum: 3 });
  // The same question sent twice is counted once, so the damage stays at 3.
  expect((await other.submit(1, Words[2].En)).Data.DamageNum).toBe(3);

  const chestAt = async () => (await one.client.ask('WorldBoss.Info')).Data.ChestAt;
  expect([await one.news(), await chestAt()]).toEqual([[22], 1]);
  for (const { ask, coins } of [one, other]) {
    const { Awards } = (await ask('RecAwards', 1)).Data;
    expect((await ask('RecAwards', 1)).Code).toBe(500);
    // The coins for joining and those of the chest are each pushed exactly once, although the
    // chest was asked for twice. Counting by amount works only while the two amounts differ.
    for (const paid of [BOSS.joining.Coin, Awards.Coin])
      expect(coins().filter((coin) => coin === paid)).toHaveLength(1);
  }
  expect([await one.news(), await chestAt()]).toEqual([[], undefined]);
  const { Data } = await one.ask('Get', 1);
  expect(Data).toMatchObject({ Game: { RecFlag: 1 }, JoinAwards: BOSS.joining });
  // The damages add up to 7 although the boss had only 6 words, because the late answer still
  // counts for its player.
  expect(Data.RankList).toEqual([
    { Rid: 1, RealName: one.name, Num: 4 },
    { Rid: 2, RealName: other.name, Num: 3 },
  ]);
  // The second boss can be fought now that the first is beaten, and one blow takes it from 50 to
  // 49.
  expect((await one.strike(2)).Game.LastNum).toBe(49);
  expect((await other.client.ask('Account.Info', { AccountId: one.id })).CurrentlyWorldBoss).toBe(2);
});

test('a question waits for its one answer, also over a restart, until the week is over', async () => {
  const server = await serveFighters();
  const before = await enter(server, 'player');
  expect((await before.strike(1)).DamageNum).toBe(1);
  const asked = (await before.ask('Get', 1)).Data.Game;
  // The first server is closed before another opens the same folder. The questions asked must be
  // the same after that.
  await closeAll();

  const { ask, submit, coins } = await enter(
    await serve({ now: () => now, folder: server.folder }),
    'player',
  );
  expect((await ask('Get', 1)).Data.Game).toEqual(asked);
  // An answer to a word that was not asked is no try: the game comes back unchanged.
  expect((await submit(1, 'no such word')).Data).toEqual({ Game: asked, DamageNum: 1 });
  const [{ En }, other] = asked.Words;
  const wrong = (await submit(1, En, other.En)).Data;
  expect(wrong).toMatchObject({ Game: { SubmitNum: 2, LastNum: 5 }, DamageNum: 1 });
  // The question was used up by the wrong answer, so the right one comes too late and gets the
  // same reply as before.
  expect((await submit(1, En)).Data).toEqual(wrong);
  // The coins for joining went to the earlier connection, and the restart does not pay them again.
  expect(coins()).toEqual([]);

  now += 7 * DAY;
  // The word belongs to last week. It is not counted in the new one, where the boss has all 6
  // words again and nobody has a rank.
  expect((await submit(1, wrong.Game.Words[0].En)).Data).toMatchObject({
    Game: { SubmitNum: 0, LastNum: 6 },
    DamageNum: 0,
  });
  expect((await ask('Get', 1)).Data.RankList).toEqual([]);
});

test('a week that an older server has begun goes on with the words that each fighter has taken', async () => {
  const { folder } = await serveFighters();
  await closeAll();
  const week = '2025-03-03';
  // The stored fight holds only the number of answers and no questions, so the server has to go on
  // from that.
  const fights = { 1: { answers: 1 } };
  await changeAccounts(folder, ({ player }) => Object.assign(player, { bosses: { week, fights } }));
  const store = new Store(folder);
  const [islander, player, demo] = [9001, 10_001, 10_002];
  // Only the first boss has lost words: 2 + 1 + 1 = 4 of 6, which leaves the 2 that are expected
  // below.
  const taken = words.map((_, i) => (i ? {} : { [islander]: 2, [player]: 1, [demo]: 1 }));
  store.save('worldBoss', 0, { week, hour: MONDAY / 3_600_000, taken });
  // The store is closed before the server opens the folder, so that the two do not hold it at the
  // same time.
  await store.close();

  const { ask, submit, strike } = await enter(await serve({ now: () => now, folder }), 'player');
  const ranked = async () => (await ask('Get', 1)).Data.RankList.map(({ Num }: { Num: number }) => Num);
  expect(await ranked()).toEqual([2, 1, 1]);
  expect((await submit(1, 'no such word')).Data).toMatchObject({ Game: { LastNum: 2 }, DamageNum: 1 });
  expect(await strike(1)).toMatchObject({ Game: { SubmitNum: 2, LastNum: 1 }, DamageNum: 2 });
  expect(await strike(1)).toMatchObject({ Game: { LastNum: 0 }, DamageNum: 3 });
  // The two blows raise the player from 1 to 3, past the 2 of the islander.
  expect(await ranked()).toEqual([3, 2, 1]);
  expect((await ask('RecAwards', 1)).Code).toBe(200);
});

test('nobody answers a boss more often than allowed, and there are no others', async () => {
  const { ask, client, strike } = await enter(await serveFighters(), 'player');
  // With 100 words the boss outlives the allowed tries. The strike after the last of them still
  // finds a question, but changes neither the tries nor the words left.
  BOSS.words[0] = 100;
  for (let answers = 0; answers < TRIES; answers++) await strike(1);
  expect(await strike(1)).toMatchObject({ Game: { SubmitNum: 50, LastNum: 50 }, DamageNum: 50 });
  // Numbers just outside 1 to 9, a negative one and a huge one must get the same refusal from each
  // operation, and the server must still answer afterwards.
  for (const operation of ['Get', 'Submit', 'RecAwards'])
    for (const boss of [0, 10, -1, 2 ** 40])
      expect((await ask(operation, boss, { Title: 'cat', Answer: 'cat', CostTime: -1 })).Msg).toBe(
        '没有这个BOSS',
      );
  expect((await client.ask('WorldBoss.Info')).Code).toBe(200);
});

test('a boss is fought only by players whose game has opened it, and no faster than anybody can answer', async () => {
  const server = await serve({ now: () => now });
  const newcomer = await enter(server, 'player');
  const [{ En }] = (await newcomer.ask('Get', 1)).Data.Game.Words;
  // A newcomer may look at the questions, and is stopped only when answering.
  expect((await newcomer.submit(1, En)).Msg).toBe('该功能15级才能解锁!');

  const { ask, submit } = await enter(server, 'demo');
  const answer = async () => submit(1, (await ask('Get', 1)).Data.Game.Words[0].En);
  const atOnce = [];
  for (let i = 0; i < 5; i++) atOnce.push((await answer()).Code);
  // Three answers pass while the clock stands still, and the next two are refused. After
  // `BOSS.quickest` there is room for one more, and the refused ones have left no trace: 4 tries,
  // and 6 - 4 = 2 words left.
  expect(atOnce).toEqual([200, 200, 200, 500, 500]);
  now += BOSS.quickest;
  expect((await answer()).Data).toMatchObject({ Game: { SubmitNum: 4, LastNum: 2 }, DamageNum: 4 });
});

test('who was away when a boss fell finds its chest in a letter, once, however the clock leaps', async () => {
  const sunday = MONDAY + 6.8 * DAY;
  now = sunday;
  const { client, ask, strike, news } = await enter(await serveFighters(), 'player');
  await strike(1);
  const letters = [];
  // These are days after the same Sunday, not steps, so the clock also jumps back, from 30 to 0
  // and from 7 to 0. The chest must neither come a second time nor be paid by `RecAwards` as well.
  for (const days of [30, 0, 7, 0, 30]) {
    now = sunday + days * DAY;
    await news();
    letters.push((await client.ask('SysMsg.List')).Data.length);
    expect((await ask('RecAwards', 1)).Code).toBe(500);
  }
  expect(letters).toEqual([1, 1, 1, 1, 1]);
  const [{ Awards, RecFlag }] = (await client.ask('SysMsg.List')).Data;
  // The awards travel as JSON text within the letter, and are not yet taken.
  expect([JSON.parse(Awards).Coin, RecFlag]).toEqual([300, 0]);
});

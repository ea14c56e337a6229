/*
 * Plays units, levels and final reviews against a real server and checks answers, pushes and what
 * is passed afterwards. Asking for a unit's words opens a set, WordGame.Submit answers it word by
 * word, and the last answer carries the PassFlag; studying and copying are reported as a whole by
 * WordGame.ResultUp. Players who need earlier modes get them from knows(), which saves playing
 * them first. Where time decides, the server reads a variable that the test moves by hand.
 */
import { afterEach, expect, test } from 'vitest';
import { levelAwards } from '../../content/tables/rewards';
import { islandWords } from '../../content/words/levels';
import { WordMode, wordModes } from '../../src/core/rules/wordMode';
import { Client, closeAll, type Frame, knows, serve, serveWith, unpacked } from './client';

afterEach(closeAll);

const first = { BigId: 1, SmallId: 1, MicroId: 1 };

test('a new player studies a unit and composes its words: money, experience, stamina and passes change', async () => {
  // Modes 7 and 3 are passed from the start, so that studying (0) and composing (1) are what is
  // left to do for the first unit.
  const { client, login } = await Client.play(await serveWith({ player: knows([7, 3]) }), 'player');
  expect(login.Data).toMatchObject({
    PassHistory: '1,0',
    StaminaRecovery: { Stamina: 50, StaminaLimit: 50 },
  });
  const before = login.Data.User.Coin;

  const studied = await client.ask('WordGame.ResultUp', { ...first, GameMode: 0, CostTime: 20_000 });
  const promised = levelAwards.WordGameAwards[0];
  // The coins are twice what the table promises, the experience is not doubled.
  expect(studied).toMatchObject({
    Code: 200,
    PassedNum: 1,
    Data: { Coin: promised.Coin * 2, Exp: promised.Exp },
  });
  // Studying takes 6 of the full 50.
  expect(client.pushed('Account.StaminaChange')[0].Data.CurrentStamina).toBe(44);
  // Two new levels at once.
  const gifts = { Coin: 1000, Diamond: 10 };
  expect(client.pushed('Account.AddExp')[0].Data).toMatchObject({
    CurrentLevel: 3,
    UpFlag: 1,
    Awards: gifts,
  });
  const money = client.pushed('Money.Change').at(-1)?.Data;
  expect((await client.ask('Account.Info')).UserInfo.Coin).toBe(money.TotalCoin);
  // The gifts for the two levels are part of the same total, so the last push has to account for
  // everything.
  expect(money.TotalCoin).toBe(before + promised.Coin * 2 + gifts.Coin);

  const words: { word: string }[] = unpacked(
    await client.ask('WordGame.WordsCompress', { ...first, GameMode: 1, Merge: 0 }),
  );
  expect(words).toHaveLength(4);
  const submit = (word: string, WordFlag: number) =>
    client.ask('WordGame.Submit', { Word: word, WordFlag, CostTime: 900 });
  // A word outside the set is refused and doesn't disturb it: the four real words can still be
  // answered.
  expect((await submit('elephants', 0)).Code).toBe(500);
  // One wrong word out of four still lets the unit pass. The loop then takes the two in the
  // middle, and the fourth word ends the unit.
  expect(await submit(words[0].word, 1)).not.toHaveProperty('PassFlag');
  for (const { word } of words.slice(1, -1)) await submit(word, 0);
  expect(await submit(words[3].word, 0)).toMatchObject({ PassFlag: 1, CardNo: 101001, PassHistory: '1,0' });
  expect((await client.ask('CardGame.CardShow')).Data).toContain(101001);

  const { Data } = await client.ask('WordGame.SmallStatus', { BigId: 1, SmallId: 1 });
  // The modes stand in the order in which they were passed. The second unit still lacks two, which
  // is why the history above stays at '1,0'.
  expect(Data.Micros).toEqual([
    { MicroId: 1, GameModes: '7,3,0,1' },
    { MicroId: 2, GameModes: '7,3' },
  ]);
});

test('a level whose units are played as one is passed as a whole', async () => {
  const { client } = await Client.play(await serveWith({ player: knows([3]) }), 'player');
  // Without a MicroId the study counts for the whole level, so mode 0 shows up in both units
  // below.
  await client.ask('WordGame.ResultUp', { BigId: 1, SmallId: 1, GameMode: 0, CostTime: 20_000 });
  // Merge 1 gives the eight words of both units as one set, where the test above got four with
  // Merge 0.
  const words = unpacked(await client.ask('WordGame.WordsCompress', { ...first, GameMode: 1, Merge: 1 }));
  const { Data: chunks } = await client.ask('WordGame.WordGroup', first);
  expect([words.length, chunks.length]).toEqual([8, 8]);
  let last: Frame = {};
  for (const { word } of words)
    last = await client.ask('WordGame.Submit', { Word: word, WordFlag: 0, CostTime: 900 });
  expect(last).toMatchObject({ PassFlag: 1, PassHistory: '1,1' });
  const { Data } = await client.ask('WordGame.SmallStatus', first);
  expect(Data.Micros.map(({ GameModes }: Frame) => GameModes)).toEqual(['3,0,1', '3,0,1']);
});

test('a unit with too many wrong words is not passed and pays nothing; the next try has its own time', async () => {
  let now = Date.UTC(2025, 2, 3, 4);
  const { client } = await Client.play(await serveWith({ player: knows([0]) }, { now: () => now }), 'player');
  // Plays one try in which the first words, as many as are given, are answered wrong.
  async function play(wrong: number) {
    const { Data } = await client.ask('WordGame.MicroStatus', { ...first, GameMode: 7 });
    now += 4000;
    let last: Frame = {};
    for (const [i, { word }] of Data.Words.entries())
      last = await client.ask('WordGame.Submit', { Word: word, WordFlag: i < wrong ? 1 : 0, CostTime: 900 });
    return last;
  }
  // With two wrong words the try ends with PassFlag 2, and no money moves.
  expect(await play(2)).toMatchObject({ PassFlag: 2, Data: {} });
  expect(client.pushed('Money.Change')).toEqual([]);
  now += 60_000;
  // The second try opens 64 seconds after the first and is answered 4 seconds later. Counted from
  // the first opening it would have taken 68,000 ms.
  expect(await play(0)).toMatchObject({ PassFlag: 1, CostTime: 4000 });
});

test('a word that is read badly comes again, and after some tries the next one', async () => {
  const { client, MemberToken } = await Client.play(await serve(), 'player');
  const { Data } = await client.ask('WordGame.MicroStatus', { ...first, GameMode: 4 });
  const [{ word: Word }] = Data.Words;
  const read = (Score: number) =>
    client.ask('WordGame.SoundScoreCommit', { Word, MemberToken, AudioData: '', Score });
  // All three are too low, so the same word is asked for again each time.
  for (const score of [0, 59, 20]) {
    const answer = await read(score);
    expect(answer).toMatchObject({ Score: score, Result: 0 });
    expect(answer).not.toHaveProperty('LastIndex');
  }
  // The fourth try is let through even with a score of 0. It is told as 1, and LastIndex moves on
  // to the next of the four words.
  expect(await read(0)).toMatchObject({ Score: 1, Result: 1, LastIndex: 1, LastTotal: 4 });
});

test('who reads the last word again, not having heard the end, hears it and is paid once', async () => {
  let now = Date.UTC(2025, 2, 3, 4);
  const server = await serveWith({ player: knows([1]) }, { now: () => now });
  const { client, MemberToken } = await Client.play(server, 'player');
  const { Data } = await client.ask('WordGame.MicroStatus', { ...first, GameMode: 4 });
  const read = (Word: string) => {
    // Five seconds before each reading, so the time played is long enough to be paid.
    now += 5000;
    return client.ask('WordGame.SoundScoreCommit', { Word, MemberToken, AudioData: '', Score: 90 });
  };
  const words: string[] = Data.Words.map(({ word }: Frame) => word);
  let end: Frame = {};
  for (const word of words) end = await read(word);
  const paid = client.pushed('Money.Change').length;
  now += 10 * 60_000;
  // Ten minutes later the last word still brings the same end and prize, while the number of
  // payments stays the same.
  expect(await read(words[3])).toMatchObject({ PassFlag: 1, Prize: end.Prize });
  expect(client.pushed('Money.Change')).toHaveLength(paid);
  // Reading the first word begins a new try, so the old end is forgotten and the last word alone
  // no longer brings it back.
  expect(await read(words[0])).not.toHaveProperty('PassFlag');
  expect(await read(words[3])).not.toHaveProperty('PassFlag');
});

test('the first answer of a new try counts, though the same one was just lost on its way back', async () => {
  const server = await serve();
  const { client, MemberToken } = await Client.play(server, 'player');
  const unit = { ...first, GameMode: 7 };
  const [{ word: Word }] = unpacked(await client.ask('WordGame.WordsCompress', unit));
  // It ends before the server knows that the client has heard.
  client.socket.on('message', () => client.socket.terminate());
  await client.ask('WordGame.Submit', { Word, WordFlag: 1, CostTime: 900 });
  const again = await Client.open(server.port);
  await again.ask('Account.Init', { MemberToken });
  // Asking for the words again opens a new try. The word is the same one as before, yet its answer
  // must not be taken for a repeat of the lost one.
  await again.ask('WordGame.WordsCompress', unit);
  await again.ask('WordGame.Submit', { Word, WordFlag: 0, CostTime: 800 });
  // The word counts as right and the place is 1. Had the old answer been told again, the word
  // would still stand as wrong.
  expect((await again.ask('WordGame.MicroStatus', unit)).Data).toMatchObject({ Idx: 1, RightWords: Word });
});

test('a whole level is played against the server, and its result comes as a push', async () => {
  const { client } = await Client.play(await serveWith({ player: knows([3]) }), 'player');
  const { Data } = await client.ask('Game.Start', { GameMode: '1', BigId: 1, SmallId: 1 });
  expect((await client.ask('Game.Submit', { Word: Data.Words[0] })).Correct).toBe(1);
  // A word that has been answered can't be answered again in the same game.
  expect((await client.ask('Game.Submit', { Word: Data.Words[0] })).Code).toBe(409);
  for (const Word of Data.Words.slice(1)) await client.ask('Game.Submit', { Word });
  await client.ask('Game.End');
  const Stone = client.pushed('Money.Change').at(-1)?.Data.TotalStone;
  // The stones in the result are the new total from the last money push, not just what was won.
  expect(client.pushed('Game.Result')[0]).toMatchObject({ Prize: { Pass: 1, Stone }, PassHistory: '1,1' });
  // The game is over with the first end, so a second one finds nothing to finish.
  expect((await client.ask('Game.End')).Code).not.toBe(200);
});

test('stamina: bought twice a day, grown back over time, and without it a mode is practice', async () => {
  let now = Date.UTC(2025, 2, 3, 4);
  const { client } = await Client.play(await serve({ now: () => now }), 'player');
  const study = () => {
    // Some time has to pass before each study, as one that comes too soon pays nothing.
    now += 2000;
    return client.ask('WordGame.ResultUp', { ...first, GameMode: 0, CostTime: 1000 });
  };
  const stamina = () => client.pushed('Account.StaminaChange').at(-1)?.Data.CurrentStamina;
  const codes = [];
  for (let i = 0; i < 3; i++) codes.push((await client.ask('Prop.BuyStamina')).Code);
  expect(codes).toEqual([200, 200, 500]);
  // The full 50 and 60 from the two purchases. The third was refused and added nothing.
  expect(stamina()).toBe(110);
  let paid = 0;
  // Ends with the first study that pays no coins, which is still answered but is only practice.
  while ((await study()).Data.Coin) paid++;
  // At 6 for each study, 110 is enough for 18 and leaves 2.
  expect(paid).toBeGreaterThan(17);
  expect(stamina()).toBeLessThan(6);
  const left = stamina();
  now += 6 * 15 * 60_000;
  expect((await study()).Data.Coin).toBeGreaterThan(0);
  // Ninety minutes later a study is paid again. Since it takes 6 and no less than before is left,
  // at least 6 must have grown back.
  expect(stamina()).toBeGreaterThanOrEqual(left);
});

test('new passes count for the week; each reward and chest can be had once', async () => {
  // Merges the passes of levels 1 to 3 into one player, as knows() gives those of one level at a
  // time.
  const passes = Object.assign({}, ...[1, 2, 3].map((level) => knows([7], 1, level).passes));
  const server = await serveWith({ player: { passes, furthest: [1, 2] } });
  const { client, login } = await Client.play(server, 'player');
  expect(login.Data.WeekTask.Tasks[1]).toMatchObject({ Curr: 1, Total: 2, Finish: 0 });
  const copy = (SmallId: number) =>
    client.ask('WordGame.ResultUp', { BigId: 1, SmallId, MicroId: 1, GameMode: 3, CostTime: 1000 });
  // Asked for too early: the task isn't done yet, so there is no ResultCode.
  expect((await client.ask('Account.TaskReward', { TaskId: 4 })).ResultCode).toBeUndefined();
  for (const level of [1, 1, 2, 3]) await copy(level);
  // Four copies bring only three updates, because the second one of level 1 is no new pass.
  expect(client.pushed('Account.TaskUpdate').map(({ Data }) => [Data.Id, Data.Curr])).toEqual([
    [4, 1],
    [4, 2],
    [4, 3],
  ]);
  const claim = () => client.ask('Account.TaskReward', { TaskId: 4 });
  expect(await claim()).toMatchObject({ ResultCode: 1, Task: { Take: 1 } });
  // The reward has been taken by the claim before.
  expect((await claim()).ResultCode).toBeUndefined();
  expect((await client.ask('Account.BoxReward', { BoxId: '1' })).ResultCode).toBeUndefined();
});

test('answered words come back after growing pauses, and wrong ones fill the error book', async () => {
  let now = Date.UTC(2025, 2, 3, 4);
  const { client } = await Client.play(await serve({ now: () => now }), 'player');
  const { Data } = await client.ask('WordGame.MicroStatus', { ...first, GameMode: 7 });
  const [word, other]: string[] = Data.Words.map((each: Frame) => each.word);
  await client.ask('WordGame.Submit', { Word: word, WordFlag: 1, CostTime: 900 });
  await client.ask('WordGame.Submit', { Word: other, WordFlag: 0, CostTime: 900 });
  const mistakes = unpacked(await client.ask('WordGame.ListSortCompress', { SortBY: 1 }));
  // Only the word answered wrong is in the error book, though both were answered.
  expect(Object.values(mistakes).flat()).toMatchObject([{ Word: word }]);
  const due = async () => {
    const plan = await client.ask('Memo.GetMemoPlanCompress', { SourceType: 0, Tomorrow: '' });
    return unpacked(plan).map((each: Frame) => each.Word);
  };
  // Neither word is due on the day it was answered. A day later both are, the right one as well as
  // the wrong one.
  expect(await due()).toEqual([]);
  now += 86_400_000;
  expect(await due()).toEqual([word, other]);
  for (const Word of [word, other]) await client.ask('Memo.Submit', { Word, Flag: 1, GameMode: 7 });
  expect((await client.ask('Memo.TodayProgress')).Data).toMatchObject({ GameStudy: 2, GameNeed: 0 });
  expect(client.pushed('Account.TaskUpdate').at(-1)?.Data).toMatchObject({ Id: 10, Finish: 1 });
  // Months count from 0, so the clock started on 3 March 2025. With the day added it is 4 March,
  // and both words come next on the 5th.
  expect((await client.ask('Memo.Nums')).Data).toEqual([{ NextTime: '2025-03-05', Source: 1, Num: 2 }]);
});

test('the words of a final review are composed in several goes, any other set starts over', async () => {
  const { client } = await Client.play(await serve(), 'player');
  // Opens the set and then asks how far it has been answered, so it shows whether opening keeps or
  // resets the place.
  const begin = async (part: object) => {
    const words = unpacked(await client.ask('WordGame.WordsCompress', { ...part, GameMode: 1, Merge: 0 }));
    const { Data } = await client.ask('WordGame.MicroStatus', { ...part, GameMode: 1 });
    return { word: words[0].word, at: Data.Idx };
  };
  // Both parts go through the same steps: open, answer one word, open again. The review goes on at
  // 1, the ordinary unit is back at 0.
  for (const [part, resumed] of [
    [{ BigId: 1, SmallId: 25, MicroId: 1 }, 1],
    [first, 0],
  ] as const) {
    const { word } = await begin(part);
    await client.ask('WordGame.Submit', { Word: word, WordFlag: 0, CostTime: 900 });
    expect((await begin(part)).at).toBe(resumed);
  }
});

test('a half-composed final review waits with its own words while the player is elsewhere', async () => {
  const server = await serve();
  const { client, MemberToken } = await Client.play(server, 'player');
  const review = { BigId: 1, SmallId: 25, MicroId: 1 };
  // Comes back to the review as the game would, and tells the place in it and its words in their
  // order.
  const open = async (from: Client) => {
    await from.ask('WordGame.WordsCompress', { ...review, GameMode: 1 });
    const { Data } = await from.ask('WordGame.MicroStatus', { ...review, GameMode: 1 });
    return { at: Data.Idx, words: Data.Words.map(({ word }: Frame) => word) };
  };
  const { words } = await open(client);
  const submit = (Word: string) => client.ask('WordGame.Submit', { Word, WordFlag: 0, CostTime: 900 });
  for (const word of words.slice(0, 8)) await submit(word);
  // The answer between these was refused: it is asked for again.
  await submit(words[9]);

  await client.ask('WordGame.WordsCompress', { ...first, GameMode: 0, Merge: 0 });
  const [other] = unpacked(await client.ask('WordGame.WordsCompress', { ...first, GameMode: 7 }));
  expect((await submit(other.word)).Code).toBe(200);
  // The first eight words and the tenth are answered, so the place is 8, the index of the ninth:
  // it stops at the first gap instead of counting nine answers. The other sets opened in between
  // changed neither the place nor the words.
  expect(await open(client)).toEqual({ at: 8, words });
  // Another set is the current one when the server ends, so the review has to be kept apart from
  // it to be found after the restart.
  await client.ask('WordGame.WordsCompress', { ...first, GameMode: 7 });
  await closeAll();

  const { port } = await serve({ folder: server.folder });
  const back = await Client.open(port);
  await back.ask('Account.Init', { MemberToken });
  expect(await open(back)).toEqual({ at: 8, words });
  const chunks = (await back.ask('WordGame.WordGroup', review)).Data;
  // The word groups follow the words of the waiting review too, in the same order.
  expect(chunks.map(({ Word }: Frame) => Word)).toEqual(words);
});

test('listing words leaves the set that is being played alone', async () => {
  const { client } = await Client.play(await serve(), 'player');
  const [{ word: Word }] = unpacked(await client.ask('WordGame.WordsCompress', { ...first, GameMode: 7 }));
  // Only lists the words for studying another level. The word from the set opened before must
  // still be accepted.
  await client.ask('WordGame.WordsCompress', { BigId: 1, SmallId: 3, MicroId: 1, GameMode: 0 });
  expect((await client.ask('WordGame.Submit', { Word, WordFlag: 0, CostTime: 900 })).Code).toBe(200);
});

test.each([1, 7])(
  'each try of a final review draws its words from the whole island (mode %i)',
  async (GameMode) => {
    const { client } = await Client.play(await serve(), 'player');
    // The words that the island teaches. A draw may hold others as well, so only these are counted
    // below.
    const taught = new Set(islandWords(1).map(({ word }) => word));
    const review = { BigId: 1, SmallId: 25, MicroId: 1, GameMode };
    const draw = async (): Promise<string[]> =>
      unpacked(await client.ask('WordGame.WordsCompress', review)).map(({ word }: Frame) => word);
    const tries = [await draw(), await draw()];
    // Twenty different words of the island in each draw. Counting them in a set keeps a repeated
    // word from counting twice.
    for (const words of tries) expect(new Set(words.filter((word) => taught.has(word))).size).toBe(20);
    expect(tries[0]).not.toEqual(tries[1]);
    // The latest draw is the one being played, so its first word is accepted.
    expect(
      (await client.ask('WordGame.Submit', { Word: tries[1][0], WordFlag: 0, CostTime: 900 })).Code,
    ).toBe(200);
  },
);

test('a level won on an island ahead is kept, but moves nobody there', async () => {
  const { client } = await Client.play(await serveWith({ player: knows([3], 3) }), 'player');
  let last: Frame = {};
  const { Data: before } = await client.ask('WordGame.SmallStatus', { BigId: 3, SmallId: 1 });
  // Composes every unit of the level, as mode 3 is already passed in them and mode 1 completes
  // them.
  for (const { MicroId } of before.Micros) {
    const part = { BigId: 3, SmallId: 1, MicroId, GameMode: 1 };
    for (const { word } of unpacked(await client.ask('WordGame.WordsCompress', part)))
      last = await client.ask('WordGame.Submit', { Word: word, WordFlag: 0, CostTime: 900 });
  }
  // The level is passed, but the history stays at the start of island 1. The passes themselves are
  // kept, as the units show below.
  expect(last).toMatchObject({ PassFlag: 1, PassHistory: '1,0' });
  const { Data } = await client.ask('WordGame.SmallStatus', { BigId: 3, SmallId: 1 });
  expect(Data.Micros.every(({ GameModes }: Frame) => GameModes === '3,1')).toBe(true);
});

test('who has found all meanings of a whole level has passed it', async () => {
  const { client } = await Client.play(await serveWith({ player: knows([0]) }), 'player');
  // An answer that ran out of time is among them and doesn't keep the level from being passed.
  const played = { BigId: 1, SmallId: 1, Answer: ['cat', '_timeout_'] };
  expect(await client.ask('Game.MeaningEnd', played)).toMatchObject({ Code: 200, Prize: { Pass: 1 } });
  expect(client.pushed('Money.Change')).not.toEqual([]);
  expect((await client.ask('Game.MeaningEnd', { ...played, SmallId: 999 })).Code).not.toBe(200);
});

test('only what was open, and can have been played, is passed and paid; and each time it pays less', async () => {
  let now = Date.UTC(2025, 2, 3, 4);
  const { client } = await Client.play(await serve({ now: () => now }), 'player');
  // The clock moves on before the report, while CostTime claims a minute each time. What differs
  // between the calls is thus the server's own time, not what the client says.
  const study = async (seconds: number, level: number, GameMode = 0) => {
    now += seconds * 1000;
    const set = { BigId: 1, SmallId: level, MicroId: 1, GameMode, CostTime: 60_000 };
    const { Data, PassedNum } = await client.ask('WordGame.ResultUp', set);
    return [Data.Coin ?? 0, PassedNum];
  };
  const COPY = 3;
  // Nine seconds are enough for a study, as the next calls show, so these get nothing because they
  // aren't open: two later levels, and copying a unit that has not been studied.
  expect([await study(9, 25), await study(9, 2), await study(9, 1, COPY)]).toEqual([
    [0, 0],
    [0, 0],
    [0, 0],
  ]);
  // The first study pays 1000. One second later is too soon: no coins, and the count stays at 1.
  // The next two count again but pay 120 and then 60.
  expect([await study(9, 1), await study(1, 1), await study(9, 1), await study(9, 1)]).toEqual([
    [1000, 1],
    [0, 1],
    [120, 2],
    [60, 3],
  ]);
});

test('a unit is not copied sooner than the game shows its words', async () => {
  let now = Date.UTC(2025, 2, 3, 4);
  // Studying and meaning are passed already, so copying is open and only the time can hold it
  // back.
  const reader = knows([WordMode.Study, WordMode.Meaning]);
  const { client } = await Client.play(await serveWith({ player: reader }, { now: () => now }), 'player');
  const copy = async (ms: number) => {
    now += ms;
    const set = { BigId: 1, SmallId: 1, MicroId: 1, GameMode: WordMode.Copy, CostTime: ms };
    return (await client.ask('WordGame.ResultUp', set)).PassedNum;
  };
  const { pause } = wordModes[WordMode.Copy];
  // The unit has four words, so two pauses are too short to have shown them all and four are just
  // enough.
  expect([await copy(2 * pause), await copy(4 * pause)]).toEqual([0, 1]);
});

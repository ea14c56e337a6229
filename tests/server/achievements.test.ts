/*
 * Checks when achievements are reached, remembered and paid. Most tests build a player by hand and
 * read the entries that standing derives from it, where Status 0 means not reached and 1 means
 * ready to claim. The island tests fill the player's passes through pass, or end a unit through
 * finish, and look at what is kept as won. The last test goes through a real server and client to
 * claim rewards and show medals.
 */
import { afterEach, expect, it, test } from 'vitest';
import { goods } from '../../content/tables/goods';
import { levelsOf, levelUnits } from '../../content/words/levels';
import { finish } from '../../server/player/finish';
import { winAll } from '../../server/player/newcomers';
import { newPlayer, type Player } from '../../server/player/Player';
import { noteWon, standing } from '../../server/rules/achievements';
import { newHome } from '../../server/rules/home';
import { namesAt, pass } from '../../server/rules/passes';
import type { Session } from '../../server/socket/Session';
import type { MidTypeEnum as Kind } from '../../src/core/PbConst';
import { WordMode } from '../../src/core/rules/wordMode';
import { Client, closeAll, type Frame, serveWith } from './client';

afterEach(closeAll);

/**
 * The last part of a record's key is the mode. The table below also has the key 7-3-1-1, whose
 * mode 1 counts towards the same achievement as Dictation does.
 */
const record = (mode: WordMode, times: number) => ({ [`1-3-2-${mode}`]: { times, best: 9 } });
/**
 * What is passed in comes last in the spread and wins, so pet({ PetLevel: 2 }) overrides the level
 * of 1.
 */
const pet = (more: object) => [{ PetId: 1, PetModelId: 101, PetLevel: 1, CreateTime: 0, ...more }];
const home = newHome();
/**
 * Built from copies of the nested objects, so the levels in home itself stay as newHome made them.
 */
const grown = { ...home, mine: { ...home.mine, level: 2 }, tree: { ...home.tree, level: 2 } };
/**
 * Has everything that winAll passes. Rows of the table and a later test share this player, so they
 * take its passes or spread it instead of changing it.
 */
const winner = newPlayer('', 0);
winAll(winner);

/** By what it counts: the first achievement, and a player who has just reached it. */
const REACHED: [kind: keyof typeof Kind, first: number, has: Partial<Player>][] = [
  ['RiskLevel', 101001, { roleLevel: 1 }],
  ['RoleLevel', 102010, { level: 10 }],
  ['CeBreak', 103001, { level: 100 }],
  [
    'MedalCount',
    107010,
    { achieved: [1, 2, 3, 4, 5, 6, 7].map((i) => 101000 + i).concat(201002, 201003, 201004) },
  ],
  ['HaveGold', 108005, { earned: { coin: 5000, diamond: 0 } }],
  ['HaveDiamond', 109002, { earned: { coin: 0, diamond: 2000 } }],
  ['UseGold', 110005, { paid: { coin: 5000, diamond: 0 } }],
  ['UseDiamond', 111002, { paid: { coin: 0, diamond: 2000 } }],
  ['HouseLevel', 201002, { home: grown }],
  ['MineLevel', 202002, { home: grown }],
  ['HaveHouse', 203001, { props: { 1400: 1 } }],
  ['HaveWing', 204001, { props: { 4002: 1 } }],
  ['HaveSkin', 205001, { props: { 1104: 1 } }],
  ['HaveHeadBox', 206001, { props: { 801: 1 } }],
  ['InviteFriend', 207001, { invited: { 7: {} } }],
  ['InviteFriendBuy', 209001, { invited: { 7: { learns: true }, 8: {} } }],
  ['HaveFriend', 208005, { friends: [1, 2, 3, 4, 5] }],
  ['Review', 301100, { raffle: { tickets: 40, spent: 60, opened: [] } }],
  ['SpellModeCount', 302030, { records: record(WordMode.Dictation, 30) }],
  ['SpellModeCount', 302030, { records: { '7-3-1-1': { times: 30, best: 9 } } }],
  ['ReadModeCount', 303030, { records: record(WordMode.Reading, 30) }],
  ['AllModeCount', 304100, { records: { ...record(WordMode.Copy, 60), ...record(WordMode.Reading, 40) } }],
  ['ComposeModePass', 305001, { passes: winner.passes }],
  ['SpellModePass', 306001, { passes: winner.passes }],
  ['PetFriendness', 401030, { pets: pet({ Closeness: 30 }) }],
  ['PetLevel', 402001, { pets: pet({ PetLevel: 2 }) }],
  ['MonsterCount', 403010, { cards: Array(10).fill(1) }],
];

it.each(REACHED)('%s is reached by playing, and not before', (_, first, has) => {
  // Gives undefined when the achievement isn't among the current ones, so a wrong id in the table
  // fails on both sides of the comparison.
  const statusOf = (player: Player) =>
    standing(player).find(({ CurrentAchConfId }) => CurrentAchConfId === first)?.Status;
  // The first player gets roleLevel 0 and a plain pet, so that the rows about levels and pets
  // start unreached. The second gets just what its row names. Some rows add up parts: 40 tickets
  // and 60 spent make 100 for Review, and 60 copied plus 40 read make 100 for AllModeCount.
  expect([
    statusOf({ ...newPlayer('', 0), roleLevel: 0, pets: pet({}) }),
    statusOf({ ...newPlayer('', 0), ...has }),
  ]).toEqual([0, 1]);
});

test('there is as much to own as the achievements ask for', () => {
  const player = newPlayer('', 0);
  for (const id of Object.keys(goods)) player.props[Number(id)] = 1;
  // With the first step of three chains claimed, standing moves on to their later steps. The
  // expected ids ending in 005 are reached only if the goods hold enough of each kind.
  player.achieved = [203_001, 204_001, 205_001];
  const ready = standing(player).filter(({ Status }) => Status === 1);
  const ids = ready.map(({ CurrentAchConfId }) => CurrentAchConfId);
  expect(ids).toEqual(expect.arrayContaining([203_005, 204_005, 205_005, 206_001]));
});

test('the books of the deep sea are islands, too, whose dictation is kept as composing, and the last one is the end', () => {
  const { Compose, Dictation } = WordMode;
  const player = newPlayer('', 0);
  for (let island = 1; island <= 10; island++)
    for (const level of levelsOf(island))
      for (const [i] of levelUnits(island, level).entries())
        for (const mode of island < 7 ? [Compose, Dictation] : [Compose])
          pass(player.passes, namesAt(island, level, i + 1), mode);
  // Claims steps 1 to 9 of both chains, which leaves the tenth as the current one. Its empty
  // NextIds marks the end of the chain.
  player.achieved = Array.from({ length: 9 }, (_, i) => [305_001 + i, 306_001 + i]).flat();
  const won = [305_010, 306_010].map((id) => ({ CurrentAchConfId: id, Status: 1, NextIds: '' }));
  expect(standing(player)).toEqual(expect.arrayContaining(won));
});

test('islands that were won stay so when new units come to them, and later ones count', () => {
  const statusOf = (player: Player) =>
    standing(player).find(({ CurrentAchConfId }) => Math.floor(CurrentAchConfId / 1000) === 305);
  const player = { ...winner, achieved: [305_001, 305_002, 305_003] };
  // Has to run while the passes are still complete, because it notes the won islands that must
  // outlast the removal of a unit below.
  noteWon(player);
  // Passes are kept under the joined names of a unit. Dropping one key of island 2 looks the same
  // as a new unit that nobody has played yet.
  const { [namesAt(2, 1, 1).join('|')]: _new, ...passes } = winner.passes;
  expect(statusOf({ ...player, passes })).toMatchObject({ CurrentAchConfId: 305_004, Status: 1 });
  // The counterpart: without the noted wins the gap in island 2 counts, and its achievement is
  // open again.
  expect(statusOf({ ...player, passes, won: {}, achieved: [305_001] })).toMatchObject({
    CurrentAchConfId: 305_002,
    Status: 0,
  });
});

test('an island is won with the last of its units', () => {
  const player = newPlayer('', 0);
  // All levels of island 1 but the first are composed. Level 1 is only copied, so the composing
  // that finish reports is what completes the island.
  for (const level of levelsOf(1).slice(1))
    for (const [i] of levelUnits(1, level).entries())
      pass(player.passes, namesAt(1, level, i + 1), WordMode.Compose);
  for (const [i] of levelUnits(1, 1).entries()) pass(player.passes, namesAt(1, 1, i + 1), WordMode.Copy);
  const session = { player, now: () => 600_000, push: () => {} } as unknown as Session;
  const set = { island: 1, level: 1, unit: 0, mode: WordMode.Compose, passed: true };
  finish(session, { ...set, costTime: 300_000, startedAt: 0 });
  expect(player.won).toMatchObject({ [WordMode.Compose]: 1 });
});

test('an achievement pays once, brings its medal, and makes way for the next', async () => {
  const { client } = await Client.play(await serveWith({ demo: { achieved: [] } }), 'demo');
  const claim = (AchConfId: number) => client.ask('Ach.RecAwards', { AchConfId });
  const [first, second] = [101001, 101002];
  const before = (await client.ask('Ach.Info')).Data.Statistics;
  // The awaits run in the order written: the second achievement is refused while the first is
  // unclaimed, the first pays, and claiming it again is refused. A single push of 300 coins below
  // confirms that only one claim paid.
  expect([(await claim(second)).Code, (await claim(first)).Data, (await claim(first)).Code]).toEqual([
    500,
    { Coin: 300, Diamond: 30, MedalId: 10401 },
    500,
  ]);
  expect(client.pushed('Money.Change').map(({ Data }) => Data.ChangeCoin)).toEqual([300]);
  const { MedalList, RecStatusList, Statistics } = (await client.ask('Ach.Info')).Data;
  expect(MedalList).toEqual([{ MedalConfId: 10401 }]);
  expect(RecStatusList.find((each: Frame) => each.CurrentAchConfId === second).Status).toBe(1);
  // What is finished counts before it is claimed.
  expect([Statistics, Statistics[0].AchEndNum > 1]).toEqual([before, true]);
  // A medal that the player doesn't own and a text that is no number are both refused, and the
  // account afterwards still shows the medal set before.
  const show = async (MedalSet: string) => (await client.ask('Account.UpdateMedalSet', { MedalSet })).Code;
  expect([await show('10401'), await show('10402'), await show('x')]).toEqual([200, 500, 500]);
  expect((await client.ask('Account.Info')).UserInfo.Extend.MedalSet).toBe('10401');
});

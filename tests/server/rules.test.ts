/*
 * Calls the rules of the server directly, without a client, and checks what they make of given
 * players, places and times. Time goes in as a number or through a now() that stands still, so a
 * test can name the exact result. Many tests put a player in an older form through upToDate, whose
 * second argument notes the form the record is in, and then read the result with the same
 * functions that serve current players.
 */
import { expect, test } from 'vitest';
import { goods } from '../../content/tables/goods';
import { lessonsAt, levelsOf, levelUnits, ordinaryLevels } from '../../content/words/levels';
import { answerWord } from '../../server/player/answerWord';
import { newPlayer, type Player } from '../../server/player/Player';
import { takeTime } from '../../server/player/pace';
import { UP_TO_DATE, upToDate } from '../../server/player/upToDate';
import { DAY_MS } from '../../server/rules/day';
import { classes, drillName, newDrill } from '../../server/rules/drills';
import { withExp } from '../../server/rules/experience';
import { newHome, ripen } from '../../server/rules/home';
import { knownIn, namesAt, passedOf } from '../../server/rules/passes';
import { unitPrize } from '../../server/rules/prize';
import { isLevelPassed, islandProgress, knownWords } from '../../server/rules/progress';
import { firstReview } from '../../server/rules/review';
import { booksOn, keyOf } from '../../server/rules/shelf';
import { recovered } from '../../server/rules/stamina';
import { weekOf } from '../../server/rules/week';
import type { Session } from '../../server/socket/Session';
import { loudnessScore } from '../../server/speech/loudness';
import { POINT_MS } from '../../src/core/rules/staminaRecovery';
import { MODE_COST, WordMode } from '../../src/core/rules/wordMode';
import { staminaOf } from '../../src/core/tables/propUses';

// The columns are what was kept, the time and what comes out, with a limit of 50. In the second
// case 5 ms are left beyond a full point, so since moves only to POINT_MS and they count for the
// next one. At the limit, above it or after a clock set back, since becomes now and no time is
// saved up.
test.each([
  ['nothing yet', { amount: 40, since: 0 }, POINT_MS - 1, { amount: 40, since: 0 }],
  [
    'a point, and the rest of its time is kept',
    { amount: 40, since: 0 },
    POINT_MS + 5,
    { amount: 41, since: POINT_MS },
  ],
  ['up to the limit', { amount: 40, since: 0 }, POINT_MS * 99, { amount: 50, since: POINT_MS * 99 }],
  [
    'nothing above the limit, and nothing lost',
    { amount: 80, since: 0 },
    POINT_MS * 9,
    { amount: 80, since: POINT_MS * 9 },
  ],
  ['from now on when the clock was set back', { amount: 40, since: 500 }, 0, { amount: 40, since: 0 }],
])('stamina grows back: %s', (_what, before, now, after) => {
  expect(recovered(before, 50, now)).toEqual(after);
});

// Level 1 takes 6 points: 5 and 1 more give level 2 with nothing left. From level 5 the 19 points
// use up 18 on two levels and leave 1. At level 199 experience stops at 1949, however much is
// gained.
test.each([
  [{ level: 1, exp: 0 }, 5, { level: 1, exp: 5 }],
  [{ level: 1, exp: 5 }, 1, { level: 2, exp: 0 }],
  [{ level: 5, exp: 0 }, 6 + 12 + 1, { level: 7, exp: 1 }],
  [{ level: 199, exp: 0 }, 1e6, { level: 199, exp: 1949 }],
])('experience rolls over: %o + %i', (before, gained, after) => {
  expect(withExp(before, gained)).toEqual(after);
});

test.each([
  ['a first unit', 1, 1],
  ['a unit quiz', 1, 6],
  ['a final review', 1, 25],
])('%s that is passed again brings coins alone, and never more than its stamina costs', (_what, ...place) => {
  const { PassedNum, Coin, ...more } = unitPrize(...place, WordMode.Compose, 2);
  // What the unit's stamina would cost in coins: the mode's cost, over the stamina that one of
  // goods 110 gives, times its price. If a repeat paid more, buying stamina and playing again
  // would bring coins without end.
  const stamina = (MODE_COST / (staminaOf[110] ?? 0)) * goods[110].Coin;
  expect([more, Coin]).toEqual([{}, expect.toSatisfy((coins: number) => coins <= stamina)]);
});

test('who comes back after a day is paid for five minutes of late sets, not for a day of them', () => {
  const session = { player: newPlayer('', 0), now: () => DAY_MS } as Session;
  // The clock stands still one day after the start, so no credit grows between the calls, and only
  // five of the nine sets of a minute fit into the five minutes.
  const paid = Array.from({ length: 9 }, () => takeTime(session, 60_000));
  expect(paid.filter(Boolean)).toHaveLength(5);
});

test('a tree keeps its diamonds while the clock is ahead, and no more than three weeks of them', () => {
  const home = newHome();
  const at = (day: number) => [...ripen(home, day * DAY_MS)];
  for (let day = 1; day < 30; day++) at(day);
  const ripe = at(30);
  expect([ripe.length, home.tree.fruits.length]).toEqual([7, 21]);
  // Two visits far ahead must neither drop nor replace fruits: back on day 30 the same seven are
  // ripe.
  at(100);
  at(200);
  expect(at(30)).toEqual(ripe);
});

test('a week begins on Monday in Shanghai', () => {
  // Shanghai is 8 hours ahead of UTC, so the first moment is Sunday 23:59:59 there and the second
  // Monday 00:00.
  expect(weekOf(Date.parse('2025-03-02T15:59:59Z'))).toBe('2025-02-24');
  expect(weekOf(Date.parse('2025-03-02T16:00:00Z'))).toBe('2025-03-03');
});

test('a level is passed with all its units, and the panel leads to the first open one', () => {
  const [first, second] = [1, 2].map((unit) => namesAt(1, 1, unit).join('|'));
  // Passes are kept under the unit's words joined by |, and each digit of the value is a mode that
  // was passed. Mode 1 decides here: 0, 7 and 3 leave the second unit open, 1 alone closes it.
  const passes = { [first]: '01', [second]: '073' };
  expect(isLevelPassed(passes, 1, 1)).toBe(false);
  expect(islandProgress(passes, 1)[100]).toMatchObject({ PassedNum: 1, Process: [1, 2] });
  expect(isLevelPassed({ ...passes, [second]: '1' }, 1, 1)).toBe(true);
});

test.each([
  ['some words are new', ['cat', 'dog', 'hen', 'cow'], [0, 7]],
  ['others are gone', ['dog', 'pig'], [0, 7, 3]],
  ['most are new', ['pig', 'hen', 'cow'], []],
])('a unit keeps what half of its words have passed when %s', (_what, names, modes) => {
  // In the first case cat and dog, two of four words, have passed 0 and 7, which is just half;
  // only dog has 3. In the second both words have all three modes, pig getting its 3 from fox|pig.
  // In the last only pig is known, one of three, which is too few.
  const passes = { 'cat|dog|pig': '07', 'fox|pig': '3', 'dog|owl': '3' };
  expect(passedOf(passes, names)).toEqual(modes);
});

const BEST = { times: 1, best: 9 };

test('who was further when islands got new words is back at the first of them', () => {
  const kept = (islands: number[]) => ({
    ...newPlayer('', 0),
    passes: Object.fromEntries(
      islands.flatMap((island) => levelsOf(island).map((level) => [`${island}-${level}-1`, [1]])),
    ),
  });
  const before = { ...kept([1, 2, 3, 7]), furthest: [7, 4], island: 7 };
  const records = { '1-4-1-7': BEST, '2-5-1-7': BEST, '3-1-0-7': BEST };
  const after = upToDate({ ...before, records });
  // The player ends up where one does who passed island 1 alone: its level 25 is the furthest, and
  // the next island is 2, though 2, 3 and 7 had been passed too.
  expect(after).toMatchObject({
    ...upToDate(kept([1])),
    records: { '1-4-1-7': BEST },
    furthest: [1, 25],
    island: 2,
    won: { [WordMode.Compose]: 1 },
  });
});

test('a player who once chose the own face has the one of role and hair', () => {
  const faceNow = (headPortrait: string) => upToDate({ ...newPlayer('', 0), headPortrait }).headPortrait;
  expect(['102', '102-3', ''].map(faceNow)).toEqual(['', '102-3', '']);
});

test('words that were collected without a time, and wings that were worn but lay in no bag, are kept', () => {
  const player = { ...newPlayer('', 0), collected: ['cat'], wingId: 4002 };
  expect(upToDate(player)).toMatchObject({ collection: { cat: 0 }, props: { 4002: 1 } });
});

test('experience that grew on at the highest level is within it', () => {
  expect(upToDate({ ...newPlayer('', 0), level: 199, exp: 105_493 }).exp).toBe(1949);
});

/** As players were kept by unit, and noted so. */
const BY_UNIT = { form: 1 };

test('what was kept by unit is kept by its words, wherever they stand now, and once', () => {
  const after = upToDate(
    {
      ...newPlayer('', 0),
      passes: { '3-fourteen': [0], '4-strict': [0, 7], '1-4-1': [7], '1-zebrafish': [0] },
      records: { '3-fourteen-7': BEST, '1-4-1-7': BEST, '1-4-0-1': BEST, '1-zebrafish-0': BEST },
      shelf: { own: [], passes: { '词屿分级 一年级下': { purple: [0], red: [1] } } },
      drills: { '分类 cat': newDrill(), '词屿主题 二年级上 purple': newDrill() },
    },
    BY_UNIT,
  );
  // The island falls away from the key 3-fourteen, and the pass belongs to the words of the unit.
  // What was noted under strict hands 0 and 7 to words such as generous, while strict itself has
  // none. The numbered key 1-4-1 stays.
  const modesOf = (word: string) => knownIn(after.passes).words.get(word);
  expect(['fourteen', 'generous', 'strict', '1-4-1'].map(modesOf)).toEqual(['0', '07', undefined, '7']);
  expect(after.records).toEqual({ 'fourteen-7': BEST, '1-4-1-7': BEST, '1-4-0-1': BEST });
  const learnt = knownIn(after.shelf.passes.词屿分级).words;
  expect(['purple', 'red'].map((word) => learnt.get(word))).toEqual(['0', '1']);
  expect(Object.keys(after.drills)).toEqual(['分类 cat', '词屿主题 purple']);
  // What can't be found just now is looked for again.
  expect(after.byUnit).toMatchObject({ passes: { '1-zebrafish': [0] }, records: { '1-zebrafish-0': BEST } });
  // A copy goes in, so that the call can't change the very object it is compared with. A second
  // run must find nothing more to do.
  expect(upToDate(structuredClone(after), UP_TO_DATE)).toEqual(after);
});

test('whom older servers had set back has the furthest level and the reviews again', () => {
  const passed = [1, 2].flatMap((island) =>
    ordinaryLevels(island)
      .filter((level) => island < 2 || level < 12)
      .flatMap((level) =>
        lessonsAt(island, level).map(({ entries }) => [`${island}-${entries[0].name}`, [1]]),
      ),
  );
  // The passes reach level 11 of island 2 and there are as many cards, while furthest was set back
  // to 4. Levels outside ordinaryLevels are given no pass here.
  const cards = Array.from({ length: 11 }, (_, i) => 102_001 + i);
  const player = { ...newPlayer('', 0), passes: Object.fromEntries(passed), furthest: [2, 4], cards };
  const { furthest, passes, won } = upToDate(player, BY_UNIT);
  expect([furthest, won]).toEqual([[2, 11], { [WordMode.Compose]: 1, [WordMode.Dictation]: 0 }]);
  expect([4, 5, 10, 15].map((level) => isLevelPassed(passes, 2, level))).toEqual([true, true, true, false]);
});

test('what was begun in a book or a training goes on, and a unit that was missing is found once it is back', () => {
  const set = { mode: 0, words: ['red'], answers: [['red', true]], startedAt: 0 };
  const own = ['词屿分级 三年级下'];
  const player = upToDate(
    {
      ...newPlayer('', 0),
      shelf: { own, passes: { [own[0]]: { cat: [0] } } },
      bookSets: [{ ...set, book: own[0], unit: 1 }],
      drillSets: [{ ...set, key: '分类 red', spent: 0 }],
    },
    BY_UNIT,
  );
  expect(booksOn(player).map(keyOf)).toEqual([...own, '词屿分级 一年级上']);
  expect([...player.bookSets, ...player.drillSets].map(({ series }) => series)).toEqual(['词屿分级', '分类']);
  // Leftovers are tried again even for a record that is up to date: cat now stands in the first
  // unit of island 1, so its pass goes to the words of that unit and its record loses the island.
  const byUnit = { passes: { '1-cat': [0] }, records: { '1-cat-0': BEST } };
  const { passes, records } = upToDate({ ...newPlayer('', 0), byUnit }, UP_TO_DATE);
  expect([passedOf(passes, namesAt(1, 1, 1)), records]).toEqual([[0], { 'cat-0': BEST }]);
});

test('a training keeps its results when another word comes first', () => {
  const [first, second] = classes[0].entries.map(({ name }) => `分类 ${name}`);
  // A class without results is named after its first word. An entry under the second word keeps
  // that name in use, or the results under it would no longer be found.
  expect([{}, { [second]: newDrill() }].map((drills) => drillName(drills, classes[0]))).toEqual([
    first,
    second,
  ]);
});

test('a class that is kept under its name is the one that had it then', () => {
  const player = { ...newPlayer('', 0), drills: { '玩乐 2': newDrill() } };
  // The two players differ in won alone, and that decides which class the key 玩乐 2 stands for.
  const wordsOf = ({ drills }: Player) =>
    classes.find((each) => drillName(drills, each) in drills)?.words.map(({ word }) => word);
  expect(wordsOf(upToDate({ ...player, won: {} }))).toContain('play football');
  expect(wordsOf(upToDate(player))).toContain('doll');
});

test('a word that is spelled anew keeps all that was learnt, and a player of that name theirs', () => {
  const [before, now] = ['ferris wheel', 'Ferris wheel'];
  // The player's own name is ferris wheel in the given and in the expected player alike: only
  // words are spelled anew, in keys and in lists, even inside the joined key park|ferris wheel.
  const learnt = (word: string): Player => ({
    ...newPlayer(before, 0),
    passes: { [`park|${word}`]: '0' },
    records: { [`${word}-7`]: BEST },
    bookChests: { 词屿分级: { [`park|${word}`]: 10 } },
    drills: { [`分类 ${word}`]: newDrill() },
    collection: { [word]: 5 },
    review: { [word]: firstReview(5, 0) },
    mistakes: { [word]: 7 },
    diary: { '2026-01-02': { count: 2, words: [word, 'cat'] } },
    run: { island: 5, level: 1, unit: 1, mode: 0, words: [word], answers: [[word, true]], startedAt: 0 },
  });
  expect(upToDate(learnt(before), { ...UP_TO_DATE, spelling: '' })).toMatchObject(learnt(now));
});

test('a unit that was half answered when new ones came to its level is won all the same', () => {
  const words = ['sing', 'dance', 'play', 'read', 'write', 'draw'];
  const place = { island: 2, level: 2, unit: 1, mode: WordMode.Meaning };
  const player = upToDate({
    ...newPlayer('', 0),
    passes: { '2-snake': [WordMode.Compose], '2-sing': [WordMode.Study] },
    furthest: [2, 1],
    run: { ...place, words, answers: [['sing', true]], startedAt: 0 },
  });
  // answerWord changes this very player, so the passes can be read from it afterwards. One of the
  // six words was answered in the run already, so five more finish the unit.
  const session = { player, now: () => 60_000, push: () => {} } as unknown as Session;
  const told = words.slice(1).map((word) => answerWord(session, word, true));
  expect(told.at(-1)).toMatchObject({ PassFlag: 1, Data: { Coin: expect.any(Number) } });
  expect(passedOf(player.passes, words)).toEqual([WordMode.Study, WordMode.Meaning]);
});

test('words count once that were learnt, on islands or in the deep sea, and reviews count none', () => {
  const words = levelUnits(7, 1)[0].map(({ word }) => word);
  // 7-1-1 stands for the whole first unit of that level, so its first word is passed twice and
  // still counts once. 1-4-1 is a review and adds no word.
  const kept = { 'hat|cup': '0', '1-4-1': '0', [words[0]]: '0', '7-1-1': '0' };
  const { passes } = upToDate({ ...newPlayer('', 0), passes: kept }, { ...UP_TO_DATE, form: 2 });
  expect(knownWords(passes, 0)).toEqual(new Set(['hat', 'cup', ...words]));
});

test('a recording is scored by how long and how loud it is', () => {
  const spoken = (seconds: number, loudness: number) => {
    const samples = Int16Array.from({ length: 16_000 * seconds }, (_, i) => Math.sin(i / 10) * loudness);
    return loudnessScore({ rate: 16_000, samples }, 5);
  };
  expect(spoken(1, 0)).toBe(0);
  // The same loudness earns 100 when it lasts a second; a tenth of that has to stay below 60.
  expect(spoken(0.1, 8000)).toBeLessThan(60);
  expect(spoken(1, 900)).toBeLessThan(spoken(1, 4000));
  expect(spoken(1, 8000)).toBe(100);
});

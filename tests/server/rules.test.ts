import { expect, test } from 'vitest';
import { goods } from '../../content/tables/goods';
import { lessonUnits } from '../../content/words';
import { wordBooks } from '../../content/words/books';
import { bookUnits } from '../../content/words/books/units';
import { answerWord } from '../../server/player/answerWord';
import { demoPlayer } from '../../server/player/demo';
import { newPlayer, type Player } from '../../server/player/Player';
import { takeTime } from '../../server/player/pace';
import { upToDate } from '../../server/player/upToDate';
import { trackOf } from '../../server/rules/bookChests';
import { DAY_MS } from '../../server/rules/day';
import { classes, newDrill } from '../../server/rules/drills';
import { withExp } from '../../server/rules/experience';
import { moved } from '../../server/rules/firstWords';
import { newHome, ripen } from '../../server/rules/home';
import { unitPrize } from '../../server/rules/prize';
import {
  isLevelPassed,
  islandProgress,
  islandVocabulary,
  knownWords,
  levelsOf,
  type Place,
} from '../../server/rules/progress';
import { firstReview } from '../../server/rules/review';
import { currentBook } from '../../server/rules/shelf';
import { recovered } from '../../server/rules/stamina';
import { weekOf } from '../../server/rules/week';
import type { Session } from '../../server/socket/Session';
import { loudnessScore } from '../../server/speech/loudness';
import { POINT_MS } from '../../src/core/rules/staminaRecovery';
import { MODE_COST, WordMode } from '../../src/core/rules/wordMode';
import { staminaOf } from '../../src/core/tables/propUses';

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

test.each([
  [{ level: 1, exp: 0 }, 5, { level: 1, exp: 5 }],
  [{ level: 1, exp: 5 }, 1, { level: 2, exp: 0 }],
  [{ level: 5, exp: 0 }, 6 + 12 + 1, { level: 7, exp: 1 }],
  [{ level: 199, exp: 0 }, 1e6, { level: 199, exp: 1e6 }],
])('experience rolls over: %o + %i', (before, gained, after) => {
  expect(withExp(before, gained)).toEqual(after);
});

test.each([
  ['a first unit', 1, 1],
  ['a unit quiz', 1, 6],
  ['a final review', 1, 25],
])('%s that is passed again brings coins alone, and never more than its stamina costs', (_what, ...place) => {
  const { PassedNum, Coin, ...more } = unitPrize(...place, WordMode.Compose, 2, () => 0);
  const stamina = (MODE_COST / (staminaOf[110] ?? 0)) * goods[110].Coin;
  expect([more, Coin]).toEqual([{}, expect.toSatisfy((coins: number) => coins <= stamina)]);
});

test('who comes back after a day is paid for five minutes of late sets, not for a day of them', () => {
  const session = { player: newPlayer('', 0), now: () => DAY_MS } as Session;
  const paid = Array.from({ length: 9 }, () => takeTime(session, 60_000));
  expect(paid.filter(Boolean)).toHaveLength(5);
});

test('a tree keeps its diamonds while the clock is ahead, and no more than three weeks of them', () => {
  const home = newHome();
  const at = (day: number) => [...ripen(home, day * DAY_MS)];
  for (let day = 1; day < 30; day++) at(day);
  const ripe = at(30);
  expect([ripe.length, home.tree.fruits.length]).toEqual([7, 21]);
  at(100);
  at(200);
  expect(at(30)).toEqual(ripe);
});

test('a week begins on Monday in Shanghai', () => {
  expect(weekOf(Date.parse('2025-03-02T15:59:59Z'))).toBe('2025-02-24');
  expect(weekOf(Date.parse('2025-03-02T16:00:00Z'))).toBe('2025-03-03');
});

test('a level is passed with all its units, and the panel leads to the first open one', () => {
  const passes = { '1-cat': [0, 1], '1-hat': [0, 7, 3] };
  expect(isLevelPassed(passes, 1, 1)).toBe(false);
  expect(islandProgress(passes, 1)[100]).toMatchObject({ PassedNum: 1, Process: [1, 2] });
  expect(isLevelPassed({ ...passes, '1-hat': [1] }, 1, 1)).toBe(true);
});

const BEST = { times: 1, best: 9 };

test('only what still asks the same words stays passed, and who had come further is back at the first new ones', () => {
  const kept = (islands: number[]) => ({
    ...newPlayer('', 0),
    passes: Object.fromEntries(
      islands.flatMap((island) => levelsOf(island).map((level) => [`${island}-${level}-1`, [1]])),
    ),
  });
  const before = { ...kept([1, 2, 3, 7]), furthest: [7, 4] as Place, island: 7 };
  const after = upToDate({ ...before, records: { '1-4-1-7': BEST, '2-5-1-7': BEST, '3-1-0-7': BEST } });
  expect(after).toEqual({
    ...upToDate(kept([1])),
    records: { '1-4-1-7': BEST },
    furthest: [1, 25],
    island: 2,
    won: { [WordMode.Compose]: 1 },
  });
  expect(upToDate(after)).toEqual(after);
  const demo = demoPlayer(0);
  expect(upToDate(demo)).toEqual({ ...demo, won: {} });
});

test('a player who once chose the own face has the one of role and hair', () => {
  const faceNow = (headPortrait: string) => upToDate({ ...newPlayer('', 0), headPortrait }).headPortrait;
  expect(['102', '102-3', ''].map(faceNow)).toEqual(['', '102-3', '']);
});

test('words that were collected without a time, and wings that were worn but lay in no bag, are kept', () => {
  const player = { ...newPlayer('', 0), collected: ['cat'], wingId: 4002 };
  expect(upToDate(player)).toMatchObject({ collection: { cat: 0 }, props: { 4002: 1 } });
});

test('a lesson that moves takes its passes, records and best times along', () => {
  const { passes, records, shelf, drills } = upToDate({
    ...newPlayer('', 0),
    passes: { '3-fourteen': [0], '3-first': [1] },
    records: { '3-fourteen-7': BEST },
    shelf: { own: [], passes: { '词屿分级 一年级下': { purple: [0], red: [1] } } },
    drills: { '动物 1': newDrill(), '分类 purple': newDrill(), '词屿主题 二年级上 purple': newDrill() },
  });
  expect({ passes, records }).toEqual({
    passes: { '2-fourteen': [0], '3-first': [1] },
    records: { '2-fourteen-7': BEST },
  });
  const book = (edition: string, word: string) =>
    wordBooks.find(
      (each) =>
        each.edition === edition && each.units.some(({ words }) => words.some((one) => one.word === word)),
    )?.grade;
  expect(shelf.passes).toEqual({
    [`词屿分级 ${book('词屿分级', 'red')}`]: { red: [1] },
    [`词屿分级 ${book('词屿分级', 'purple')}`]: { sixty: [0] },
  });
  const [animals, colours] = ['cat', 'purple'].map((word) =>
    classes.find(({ words }) => words.some((one) => one.word === word)),
  );
  expect(Object.keys(drills)).toEqual([
    ...[animals?.key, colours?.key],
    `词屿主题 ${book('词屿主题', 'purple')} sixty`,
  ]);
});

test('who had learnt units before words were added keeps them, their level, and the chosen book, with chests that pay once', () => {
  const ENDED = '词屿分级 二年级上';
  const learnt = Object.fromEntries(
    ['run', 'rice', 'frog', 'hello', 'I', 'flower'].map((word) => [word, [0]]),
  );
  const words = ['cookie', 'candy'];
  const after = upToDate({
    ...newPlayer('', 0),
    passes: { '1-cat': [0], '4-guilty': [0], '4-strict': [0, 7] },
    furthest: [4, 26],
    island: 4,
    shelf: { own: [ENDED], current: ENDED, passes: { [ENDED]: learnt } },
    bookChests: { [ENDED]: [10, 20, 30, 40, 50, 60, 70, 80, 90, 100] },
    bookSets: [{ book: ENDED, unit: 5, mode: 0, words, answers: [], startedAt: 0 }],
  });
  expect(after).toMatchObject({
    passes: { '1-cat': [0], '4-guilty': [0], '4-generous': [0, 7] },
    furthest: [4, 26],
    island: 4,
    shelf: { current: ENDED, own: [ENDED, '词屿分级 一年级下'] },
  });
  const book = currentBook({ current: '词屿分级 一年级下' });
  const track = book && trackOf(book, after.shelf, after.bookChests);
  expect(track?.StudyNum).toBeGreaterThanOrEqual(52);
  expect(track?.AwardList.map(({ RecFlag }) => RecFlag).join('')).toBe('2222000000');
  expect(after.bookSets[0]).toMatchObject({ book: '词屿分级 一年级下', words });
  expect(upToDate(after)).toEqual(after);
  const begun = upToDate({
    ...newPlayer('', 0),
    shelf: { own: [ENDED], current: ENDED, passes: {} },
    bookSets: [{ book: ENDED, unit: 5, mode: 0, words, answers: [['cookie', true]], startedAt: 0 }],
  });
  expect(begun.shelf).toMatchObject({ current: ENDED, own: [ENDED, begun.bookSets[0].book] });

  const firsts = [...lessonUnits, ...bookUnits].map(({ entries }) => entries[0].name);
  expect(firsts.filter((word) => word in moved)).toEqual([]);
  expect(firsts).toEqual(expect.arrayContaining(Object.values(moved)));
});

test('units that have become one keep the best of both', () => {
  const [{ words }] = classes;
  const [first, second] = words.map(({ word }) => `分类 ${word}`);
  const played = {
    times: 1,
    right: { 1: 9, 2: 4 },
    best: { 1: 900 },
    fastest: [[900, 1]] as [number, number][],
  };
  const { passes, records, drills } = upToDate({
    ...newPlayer('', 0),
    passes: { '1-cat': [0], '1-dog': [7, 0] },
    records: { '1-cat-7': { times: 2, best: 0 }, '1-dog-7': { times: 1, best: 80 } },
    drills: { [first]: played, [second]: { ...played, right: { 1: 5, 3: 8 }, best: { 1: 700, 3: 0 } } },
  });
  expect([passes, records]).toEqual([{ '1-cat': [0, 7] }, { '1-cat-7': { times: 3, best: 80 } }]);
  expect(drills).toEqual({
    [first]: { times: 2, right: { 1: 9, 2: 4, 3: 8 }, best: { 1: 700, 3: 0 }, fastest: [[900, 1]] },
  });
});

test('a class that is kept under its name is the one that had it then', () => {
  const player = { ...newPlayer('', 0), drills: { '玩乐 2': newDrill() } };
  const wordsOf = ({ drills }: Player) =>
    classes.find(({ key }) => key in drills)?.words.map(({ word }) => word);
  expect(wordsOf(upToDate({ ...player, won: {} }))).toContain('play football');
  expect(wordsOf(upToDate(player))).toContain('doll');
});

test('a unit stays passed when its words change places', () => {
  const [first, second] = lessonUnits[0].words.map(({ word }) => `1-${word}`);
  expect(upToDate({ ...newPlayer('', 0), passes: { [second]: [0, 7] } }).passes).toEqual({ [first]: [0, 7] });
});

test('a word that is spelled anew keeps its unit and all that was learnt, and a player of that name theirs', () => {
  const [before, now] = ['ferris wheel', 'Ferris wheel'];
  const learnt = (word: string, unit: string): Player => ({
    ...newPlayer(before, 0),
    passes: { [unit]: [0] },
    records: { [`${unit}-7`]: BEST },
    collection: { [word]: 5 },
    review: { [word]: firstReview(5, 0) },
    mistakes: { [word]: 7 },
    diary: { '2026-01-02': { count: 2, words: [word, 'cat'] } },
    run: { island: 5, level: 1, unit: 1, mode: 0, words: [word], answers: [[word, true]], startedAt: 0 },
  });
  const unit = lessonUnits.find(({ words }) => words.some(({ word }) => word === now))?.words[0].word;
  expect(upToDate(learnt(before, `5-${before}`))).toMatchObject(learnt(now, `5-${unit}`));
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
  const session = { player, now: () => 60_000, push: () => {} } as unknown as Session;
  const told = words.slice(1).map((word) => answerWord(session, word, true));
  expect(told.at(-1)).toMatchObject({ PassFlag: 1, Data: { Coin: expect.any(Number) } });
  expect(player.passes['2-sing']).toEqual([WordMode.Study, WordMode.Meaning]);
});

test('only lessons count for the words that a player knows', () => {
  expect(knownWords({ '1-hat': [0], '1-4-1': [0], '2-nobody': [0] }, 0)).toEqual(
    new Set(['hat', 'cup', 'box', 'bed']),
  );
});

test('a recording is scored by how long and how loud it is', () => {
  const spoken = (seconds: number, loudness: number) => {
    const samples = Int16Array.from({ length: 16_000 * seconds }, (_, i) => Math.sin(i / 10) * loudness);
    return loudnessScore({ rate: 16_000, samples }, 5);
  };
  expect(spoken(1, 0)).toBe(0);
  expect(spoken(0.1, 8000)).toBeLessThan(60);
  expect(spoken(1, 900)).toBeLessThan(spoken(1, 4000));
  expect(spoken(1, 8000)).toBe(100);
});

test('counts the words of an island where they were met, though others teach them as well', () => {
  const all = Object.fromEntries(Array.from({ length: 24 }, (_, i) => [`1-${i + 1}-1`, [0]]));
  expect(islandVocabulary(all, 1, 0).known).toBeGreaterThan(50);
  expect(islandVocabulary(all, 2, 0).known).toBe(0);
});

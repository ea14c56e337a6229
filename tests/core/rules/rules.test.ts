/*
 * Checks the bag, the passed levels and the lookups of the controller, along with titles, dans,
 * versions and symbol videos. The bag and history rules read and change lists on GameData, which
 * the tests share, so both groups refill them before each test. The colour, monster name and
 * coordinate tests put in their own tables right before they ask.
 */
import { beforeEach, describe, expect, test } from 'vitest';
import { GameDataController as rules } from '../../../src/core/controller/GameDataController';
import { GameData } from '../../../src/core/GameData';
import { PropModule } from '../../../src/core/records/prop';
import { levelTitle } from '../../../src/core/rules/levelTitle';
import { symbolVideos } from '../../../src/core/rules/symbolVideos';

const prop = (PropID: number, Total: number) => new PropModule({ PropID, Total });

describe('the bag', () => {
  beforeEach(() => {
    GameData.propModuleList = [prop(101, 0), prop(102, 3), prop(101, 5)];
  });

  // Prop 101 has two stocks, 0 and 5: the used up one is passed over. The id may be text or
  // number, and an unknown one counts as 0.
  test('counts the first stock that is not used up', () => {
    expect(rules.getPropCountById('101')).toBe(5);
    expect(rules.getPropCountById(999)).toBe(0);
  });

  // A known prop is replaced in its place and a new one goes to the end, while both entries of 101
  // stay. Taking 2 from a stock of 1 leaves -1, as the count does not stop at 0.
  test('keeps one entry for each changed prop', () => {
    rules.updatePropModule(prop(102, 9));
    rules.updatePropModule(prop(103, 1));
    rules.reducePropById(103, 2);
    expect(GameData.propModuleList.map(({ propId, total }) => [propId, total])).toEqual([
      [101, 0],
      [102, 9],
      [101, 5],
      [103, -1],
    ]);
  });
});

describe('passed levels', () => {
  beforeEach(() => {
    GameData.fightPassHistoryArr = [];
    GameData.normalPassHistoryArr = [];
    GameData.meaningHistoryArr = [];
    GameData.gameModesData = [{ BigId: 2, SmallId: 5, Type: 1, GameModes: '' }];
  });

  test('a level is kept once, whether its island is a text or a number', () => {
    rules.updateFightPassHistoryArr('3', '4');
    rules.updateFightPassHistoryArr(3, 4);
    // The entry keeps the island as text and the level as a number, whatever came in, so the
    // second call finds the first one's entry.
    expect(GameData.fightPassHistoryArr).toEqual([{ bigid: '3', smallid: 4 }]);
  });

  // The level without a part and its part 7 are two entries, and the text '7' is the same part as
  // the number. A pass without a part does not cover part 8.
  test('parts of a level are passed one by one', () => {
    rules.updateMeaningPassHistoryArr(1, 2);
    rules.updateMeaningPassHistoryArr(1, 2, 7);
    rules.updateMeaningPassHistoryArr(1, 2, '7');
    expect(GameData.meaningHistoryArr).toHaveLength(2);
    expect(rules.checkMeaningLevelPass(1, 2)).toBe(true);
    expect(rules.checkMeaningLevelPass(1, 2, 7)).toBe(true);
    expect(rules.checkMeaningLevelPass(1, 2, 8)).toBe(false);
  });

  // The only row in gameModesData is that of 2-5. Level 8-12 is beaten without a row, so having
  // one is not the only way.
  test.each([
    [2, 5, true],
    [2, 6, false],
    [8, 12, true],
    [8, 13, false],
  ])('composing the words of level %i-%i beats its boss: %s', (island, level, beaten) => {
    rules.updateComposeHistoryArr(island, level);
    expect(rules.checkLevelPassByMonsertId(island, level)).toBe(beaten);
  });
});

// In mode 2 level 5 is 105 but level 6 is 107, since 106 goes to mode 3 at 1-1. On islands 0 and 4
// the id comes as text, and toBe would not take the number 100 for '100'.
test.each([
  [2, 1, 5, 105],
  [2, 1, 6, 107],
  [2, 1, 10, 111],
  [3, 1, 1, 106],
  [3, 2, 1, 142],
  [7, 3, 9, 172],
  [2, 0, 1, '100'],
  [2, 4, 31, '10004'],
])('monster of mode %i at %i-%i', (mode, island, level, monster) => {
  expect(rules.getMonsterId(mode, island, level)).toBe(monster);
});

// The title changes with the last level of an island: 1-22 still has the first one, 1-23 the
// second. The highest is reached at 6-35 and stays on the islands after it.
test.each([
  [0, 0, '初入词屿'],
  [1, 22, '初入词屿'],
  [1, 23, '词屿小童'],
  [6, 35, '词屿王者'],
  [10, 47, '词屿王者'],
])('title at %i-%i', (island, level, title) => {
  expect(rules.getTitle(island, level)).toBe(title);
});

// Level numbers are filled up to two digits. Island 0 goes by the name of island 1 at level 1, but
// level 2 there is the error book, whose heading leaves the mode out.
test('headings of levels', () => {
  expect(levelTitle(1, 5)).toBe('魔法森林/05关');
  expect(levelTitle(9, 12, '朗读模式')).toBe('海底深渊/12关(朗读模式)');
  expect(levelTitle(0, 1, '朗读模式')).toBe('魔法森林/01关(朗读模式)');
  expect(levelTitle(0, 2, '朗读模式')).toBe('错题本模式');
});

test.each([
  [0, '青铜'],
  [500, '白银'],
  [5999, '大师'],
  [6000, '王者'],
])('dan with %i points', (score, dan) => {
  expect(rules.getDanByScore(score)).toBe(dan);
});

// The share is counted within the present dan, not from zero: with 2000 points, 500 missing and
// half of the way done, the dan runs from 1500 to 2500. Past the last threshold there is no next
// dan.
test.each([
  [0, { name: '白银', missing: 500, share: 0 }],
  [2000, { name: '钻石', missing: 500, share: 0.5 }],
  [6000, undefined],
])('the dan after %i points', (score, next) => {
  expect(rules.nextDan(score)).toEqual(next);
});

// Parts are compared as numbers, so 13 beats 4 and 10 beats 2, and a missing part equals 0. A part
// without digits decides nothing: '1..1' loses to '1.0.2b' by the 1 and the 2 in third place.
test.each([
  ['3.9.13', '3.9.4', 1],
  ['1.16', '1.16.0', 0],
  ['1.2', '1.10', -1],
  ['2.x', '2.1', 0],
  ['1..1', '1.0.2b', -1],
])('version %s against %s', (first, second, result) => {
  expect(rules.compareVersion(first, second)).toBe(result);
});

test('sounds have colours, and a known row is not touched', () => {
  const row = { symbol: 'æ', phonics: 'a', color: '#a02222', type: '元音', isdouble: 0 as const };
  GameData.PhonicsColorConfig = [row];
  expect(rules.getPhonicsColorData('A', 'æ')).toEqual({ ...row, colorType: 4 });
  // The colour type goes on a copy, because the row stays in the shared table and would carry it
  // into later lookups.
  expect(row).not.toHaveProperty('colorType');
  expect(rules.getPhonicsColorData('b', 'æ')).toEqual({ color: '#a77f14', colorType: 6 });
  expect(rules.getPhonicsColorData('a', '')).toEqual({ color: '#5c5c5c', colorType: 7 });
  // A type that is asked for by number wins over the row that fits.
  expect(rules.getPhonicsColorData('a', 'æ', 8)).toEqual({ color: '#106d10', colorType: 8 });
});

test('every phonetic symbol has a video of its own, but the plain i', () => {
  expect(symbolVideos).toHaveLength(45);
  expect(rules.getVideoUrlByPhonics('/ð/')).toMatchObject({ id: '59', url: '39.mp4' });
  expect(rules.getVideoUrlByPhonics('/j/')).toMatchObject({ id: '82', url: '48.mp4' });
  expect(rules.getVideoUrlByPhonics('/i/')).toMatchObject({ id: '83', url: '4.mp4' });
  // With 45 symbols and 44 files, exactly one file serves two symbols.
  expect(new Set(symbolVideos.map(({ url }) => url)).size).toBe(44);
});

test('lookups compare ids as texts and know no words but those of the table', () => {
  GameData.monsterNameList = [{ id: '101_2', name: '雷电', ani: '' }];
  GameData.coordsData = [{ bigId: '1', smallId: '2' } as (typeof GameData.coordsData)[0]];
  GameData.SplitColorData = {};
  expect(rules.getMonsterNameModule('101_2')?.name).toBe('雷电');
  expect(rules.getCoordsDataModule(1, 2)).toBe(GameData.coordsData[0]);
  // Every plain object inherits a constructor, so a bare index into the empty table would find a
  // function here.
  expect(rules.getSplitColorData('constructor')).toBeUndefined();
});

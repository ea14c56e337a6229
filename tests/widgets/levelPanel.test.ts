/*
 * Checks the rules behind the level panel: which rows a unit or quiz offers, the state of its
 * tile, the next tile the player is called to, and the rewards that are promised. The functions
 * are fed plain data, with level() building a LevelStatus whose Micros are numbered from 1 and
 * carry the passed modes as comma-separated text.
 */
import { describe, expect, it } from 'vitest';
import { reviewState, unitState } from '../../src/features/adventure/island/tileState';
import type { LevelStatus } from '../../src/net/protocol/adventure';
import { modeRows } from '../../src/widgets/levelPanel/modeRows';
import { rewardItems } from '../../src/widgets/levelPanel/rewardItems';
import { nextTile } from '../../src/widgets/levelPanel/WayOn';

const level = (...modes: (string | undefined)[]): LevelStatus => ({
  SmallId: 4,
  SmallType: 1,
  Merge: 0,
  Micros: modes.map((GameModes, i) => ({ MicroId: i + 1, GameModes })),
});
const unitOf = (levelData: LevelStatus) => ({ bigId: 1, smallId: 4, levelData });
const titles = (rows: { title: string }[]) => rows.map(({ title }) => title).join();

describe('the rows of a unit', () => {
  const textbook = { typename: '', bookname: '', grade: '', unit: 'Unit 1' };

  // Passing one mode opens the next row: '0,7,3' opens 听写. The last case has no row left to be
  // closed, so its title is undefined and isOpen finds nothing.
  it.each([
    ['导学', '词译', undefined],
    ['抄写', '拼写', '0,7'],
    ['拼写', '听写', '0,7,3'],
    ['听写', undefined, '0,7,3,1'],
  ])('%s is open and %s is not, with %j passed', (open, closed, GameModes) => {
    const rows = modeRows({ ...textbook, GameModes });
    const isOpen = (name?: string) => rows.find(({ title }) => title === name)?.isOpen;
    expect([isOpen(open), !!isOpen(closed)]).toEqual([true, false]);
  });

  it('rank dictation on islands alone', () => {
    const ranked = (unit: Parameters<typeof modeRows>[0]) =>
      titles(modeRows(unit).filter(({ hasRanking }) => hasRanking));
    expect(ranked({ ...textbook, GameModes: '0,7,3,1,2' })).toBe('');
    expect(ranked({ ...unitOf({ ...level(), SmallType: 0 }), MicroId: 1, GameModes: '0,7,3,1,2' })).toBe(
      '听写',
    );
  });

  it('are the units of a quiz, or only the first where they are merged', () => {
    const quiz = level('1', '7');
    const rows = modeRows(unitOf(quiz));
    expect(rows.map(({ title, isPassed }) => [title, isPassed])).toEqual([
      ['第1关', true],
      ['第2关', false],
    ]);
    // The second unit has passed just mode 7, which does not count with SmallType 1 but does with
    // SmallType 2.
    expect(modeRows(unitOf({ ...quiz, SmallType: 2 }))[1]).toMatchObject({
      isPassed: true,
      start: { mode: 7, MicroId: 2 },
    });
    expect(titles(modeRows(unitOf({ ...quiz, Merge: 1 })))).toBe('第1关');
  });
});

it.each([
  ['0,7,3,1', 4],
  ['0,7,3,1,2', 5],
  ['3', 0],
  [undefined, 0],
])('a unit with %j passed has a tile of state %i', (GameModes, state) => {
  expect(unitState({ MicroId: 1, GameModes })).toBe(state);
});

it('the quizzes of the first levels are beaten with one unit', () => {
  const { Micros } = level('1', '', '');
  // One beaten unit of three gives state 5 at level 4 and state 1 at level 12.
  expect([reviewState(Micros, 4, 1), reviewState(Micros, 12, 1)]).toEqual([5, 1]);
});

it.each([
  ['that was passed over', '', { level: 4, unit: undefined }],
  ['no more once it is beaten', '1', { level: 5, unit: 1 }],
])('the player is called to a quiz %s', (_, passed, next) => {
  const done = level('1', '1');
  // The fourth level is the one under test; its first unit is beaten or not. Once it is beaten,
  // the call goes on to unit 1 of level 5.
  const levels = [done, done, done, level(passed, ''), { ...level('', ''), SmallId: 5, SmallType: 0 }];
  expect(nextTile(levels as LevelStatus[], 5)).toEqual(next);
});

it('promises surprises without a count, and nothing that there is none of', () => {
  const award = { Coin: 0, Diamond: 5, Exp: 12, Stone: 0, MedalId: 0, Score: 0, Raffle: 0 };
  const PropIds = [
    { PropID: 201, Change: 1 },
    { PropID: 0, Change: 0 },
  ];
  // Diamonds are multiplied by all, 5 × 2 = x10, and so is the prop, 1 × 2 = x2; Exp takes its own
  // factor, 12 × 1 = x12.
  const items = rewardItems({ ...award, PropIds }, { all: 2, exp: 1 });
  expect(items.map(({ text }) => text)).toEqual(['x10', 'x12', 'x2', '']);
});

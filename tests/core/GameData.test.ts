/*
 * Checks level costs, the player's pet, channels, outfits and the reminder to reset. `GameData` is
 * one object shared by all tests, and they do not put its fields back, so each sets those it
 * depends on. The reminder runs from `guideEnded`, which stores the end of the guide, adds a
 * listener and starts the timer, to `wallClock.advance`, which moves the time by hand. The flag
 * that stops the reminder lives in `storage` and is removed before each test.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { GameData, onResetReminder } from '../../src/core/GameData';
import { isChannel } from '../../src/core/isChannel';
import { ModuleFactory } from '../../src/core/ModuleFactory';
import { slotsToEmpty } from '../../src/core/rules/outfit';
import type { Garment } from '../../src/core/state/LoadedTables';
import { storage } from '../../src/core/storage';
import { wallClock } from '../../src/engine/time/clock';

test('experience from level to level', () => {
  const { levelConfig } = GameData;
  expect([1, 5, 6, 99, 100].map(GameData.getUpExpByLevel)).toEqual([6, 6, 12, 570, 960]);
  // `NeedExp` of a level is what it takes to get there from the level below: 6 leads from 1 to 2,
  // and level 1 costs nothing.
  expect([1, 2, 6, 7, 100, 101, 198].map((level) => levelConfig[level].NeedExp)).toEqual([
    0, 6, 6, 12, 570, 580, 1550,
  ]);
  expect(levelConfig[199]).toBeUndefined();
  // The loop stops before 100 because the two part there: `getUpExpByLevel(100)` gives 960, while
  // the table has 580 for level 101.
  for (let level = 1; level < 100; level++)
    expect(GameData.getUpExpByLevel(level)).toBe(levelConfig[level + 1].NeedExp);
});

test('a player without pets gets the first one of the role', () => {
  GameData.userInfoModule = ModuleFactory.getUserInfo({ RoleId: 102 });
  GameData.petModuleList = ModuleFactory.getPets([]);
  const pet = GameData.getPetModule();
  expect(pet).toMatchObject({ petModelId: 102, petLevel: 1, closeness: 1, upNeedProp: { Coin: 80000 } });
  // The pet made up for an empty list must be kept, not built anew at each call, or changes such
  // as this one would be lost.
  pet.petLevel = 2;
  expect(GameData.getPetModule()).toBe(pet);
});

test('a channel is the same as a text and as a number', () => {
  GameData.channelId = '202';
  expect(isChannel('ZOZEZE')).toBe(true);
  GameData.channelId = 203;
  expect(isChannel('ZOZEZE')).toBe(false);
  // With several names, one that fits is enough.
  expect(isChannel('ZOZEZE', 'RONGYAO')).toBe(true);
});

test('a role shows only what it wears', () => {
  GameData.dressData.nanhai01 = {
    LQF: ['LQF_nan01_kuzi_0', 'LQF_nan01_kuzi_1'],
    BIAOQING: ['NanHai01_kaixin'],
  };
  const garments = { 9200: { Ass: 'LQF_nan01_kuzi_0,LQF_nan01_kuzi_1' } as Garment };
  const empty = (outfit: Record<string, number>) => slotsToEmpty('nanhai01', outfit, garments);
  // Garment 9200 covers both `LQF` slots through the comma list in `Ass`, so just the face is left
  // to empty. A 0 stands for no garment.
  expect(empty({ Trousers: 9200, Hat: 0 })).toEqual(['NanHai01_kaixin']);
  // A garment that the table does not have covers nothing, so all three slots are emptied.
  expect(empty({ Hat: 4711 })).toHaveLength(3);
});

const MINUTE = 60_000;

/** The newbie guide ended so many minutes ago. Gives what heard the reminder. */
function guideEnded(minutes: number) {
  storage.setItem('guideEndTime', String(wallClock.now() - minutes * MINUTE));
  // The listener returns the flag as it stands when it is called. This lets a test see whether the
  // flag was set before or after.
  const remind = vi.fn(() => storage.getItem('skipResetTip'));
  // The listener is added before the timer starts.
  onResetReminder(remind);
  GameData.startResetTimer();
  return remind;
}

beforeEach(() => storage.removeItem('skipResetTip'));

test('reminds of the reset half an hour after the guide, once', () => {
  const remind = guideEnded(20);
  // 20 and 9 make 29 minutes, just short of the half hour. The next advance goes far past it.
  wallClock.advance(9 * MINUTE);
  expect(remind).not.toHaveBeenCalled();
  wallClock.advance(60 * MINUTE);
  // A single result shows that it reminded once, and its value that `skipResetTip` was already "1"
  // by then.
  expect(remind.mock.results).toEqual([{ type: 'return', value: '1' }]);
  expect(GameData.resetTimer).toBeUndefined();
});

test('no reminder when it is too late for it, or the reset was answered', () => {
  // Exactly 30 minutes is already too late: no timer is started at all.
  const late = guideEnded(30);
  expect(GameData.resetTimer).toBeUndefined();
  const answered = guideEnded(20);
  // Stands for the answered reset: once the timer is cleared, the passing time reminds of nothing.
  GameData.clearResetTimer();
  wallClock.advance(60 * MINUTE);
  expect(late).not.toHaveBeenCalled();
  expect(answered).not.toHaveBeenCalled();
});

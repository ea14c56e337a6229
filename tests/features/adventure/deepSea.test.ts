import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { setScreens } from '../../../src/app/openScreen';
import { Tool } from '../../../src/app/Tool';
import { GameData } from '../../../src/core/GameData';
import { lastLevelOf } from '../../../src/core/rules/islandProgress';
import { WordMode } from '../../../src/core/rules/wordMode';
import { screens } from '../../../src/engine/stack';
import { LevelSelectView } from '../../../src/features/adventure/deepSea/LevelSelectView';
import { levelItems } from '../../../src/features/adventure/deepSea/levelItems';
import { SevenIsland } from '../../../src/features/adventure/deepSea/SevenIsland';
import { TONE } from '../../../src/kit/style';
import type { LevelStatus } from '../../../src/net/protocol/adventure';
import { TestDis } from '../../../src/net/TestDis';
import { isCalled } from '../../support/isCalled';
import '../../../src/service/PbServiceManager';
import { GameConfig } from '../../../src/features/start/GameConfig';
import { openLine } from '../../service/line';
import { png, step, useFiles } from '../../support/engine';
import { tap } from '../../support/player';
import { opened, standIns } from '../../support/standIn';
import { setOut } from './levels';

const line = openLine();
GameConfig.init();
useFiles((path) => (/png|jpg/.test(path) ? png(60, 60) : undefined));
vi.spyOn(console, 'warn').mockImplementation(() => {});
const alert = vi.spyOn(Tool, 'alert').mockImplementation(() => {});

/**
 * One unit for each level of the book, all with the same modes done. An empty string means that
 * nothing is done yet.
 */
const levelsOf = (book: number, GameModes = ''): LevelStatus[] =>
  Array.from({ length: lastLevelOf(book) }, (_, i) => ({
    SmallId: i + 1,
    SmallType: 0,
    Merge: 0,
    Theme: '动物',
    Micros: [{ MicroId: 1, GameModes }],
  }));

beforeEach(() => {
  setScreens({
    LevelSelectView: { load: async () => LevelSelectView },
    ...standIns('ListenAndPick', 'SpellWordView', 'AddLiveDialog'),
  });
  alert.mockClear();
});
afterEach(async () => {
  screens.closeAll();
  await step(1000);
  // Comes after the screens are closed and their time has passed, so that nothing they still send
  // reaches the next test.
  line.end();
  line.forget();
});

// Besides the multiples of six the last level counts, as 39 does after 36. In book 10 the last
// level is itself a multiple, 48 = 8 * 6, and appears once.
it.each([
  { book: 7, mistakes: [6, 12, 18, 24, 30, 36, 39] },
  { book: 8, mistakes: [6, 12, 18, 24, 30, 36, 42, 48, 54, 60, 66, 69] },
  { book: 10, mistakes: [6, 12, 18, 24, 30, 36, 42, 48] },
])('asks mistakes again in every sixth level and the last one of book $book', ({ book, mistakes }) => {
  const items = levelItems(book, levelsOf(book));
  expect(items.filter(({ asksMistakes }) => asksMistakes).map(({ level }) => level)).toEqual(mistakes);
});

// In the player's own book the levels done and the next one are open, 11 + 1 = 12. A book behind
// the player is open to its end.
it.each([
  { at: [9, 11], book: 9, open: 12 },
  { at: [9, 0], book: 9, open: 1 },
  { at: [9, 0], book: 8, open: 69 },
])('opens $open levels of book $book for a player at $at', ({ at: [island, level], book, open }) => {
  setOut(island, level);
  expect(levelItems(book, levelsOf(book)).filter(({ isOpen }) => isOpen)).toHaveLength(open);
});

it('opens the books that the player has reached, and tells of the others', async () => {
  // Progress 36 on the sixth island counts as having reached book 7, while book 8 is still ahead.
  setOut(6, 36);
  const island = new SevenIsland();
  island.popup();
  await step(500);
  // Drops what opening the screen has sent, so the empty list below speaks for the tap on book 8
  // alone.
  line.forget();
  tap(island.book8);
  expect([alert.mock.calls, line.sent()]).toEqual([[['请先通关前置关卡']], []]);
  tap(island.book7);
  line.answer({ Data: levelsOf(7) }, 'WordGame.BigStatus');
  await step(500);
  expect(screens.find('LevelSelectView')).toBeDefined();
});

async function choose(level: number) {
  // Two levels are done, so 1 to 3 can be played and 4 is the first locked one. Cells count from
  // 0, levels from 1.
  setOut(7, 2);
  const view = new LevelSelectView(7, levelsOf(7));
  view.popup();
  await step(500);
  const cell = view.levelList.cellAt(level - 1);
  if (cell) tap(cell);
  return view;
}

// 7 is the mode of meanings and 1 that of spelling, the same numbers that the requests carry. With
// both done, nothing is left but to close the box.
it.each([
  ['', 'meaningBtn'],
  ['7', 'spellingBtn'],
  ['7,1', 'closeBoxBtn'],
])('a hand leads to the newest level, and there to what is left after "%s"', async (modes, next) => {
  setOut(7, 2);
  const view = new LevelSelectView(7, levelsOf(7, modes));
  view.popup();
  // Index 2 is level 3, the one after the two that are done.
  const newest = view.levelList.cellAt(2);
  expect(isCalled(newest)).toBe(true);
  if (newest) tap(newest);
  const buttons = ['meaningBtn', 'spellingBtn', 'closeBoxBtn'] as const;
  // The hand moves with the tap: the cell loses it and one button of the box gets it.
  expect([isCalled(newest), buttons.filter((name) => isCalled(view[name]))]).toEqual([false, [next]]);
  // Its star stays seen.
  const badges = [view.meaningBadge, view.spellingBadge];
  expect(view.meaningBadge.parent?.children.slice(-2)).toEqual(badges);
  // Of both modes only the next one is orange.
  const orange = buttons.filter((name) => view[name].skin === TONE.orange.skin);
  expect(orange).toEqual(next === 'closeBoxBtn' ? [] : [next]);
});

it('keeps a locked level closed, and says why', async () => {
  expect((await choose(4)).modeBox.visible).toBe(false);
  expect(alert).toHaveBeenCalledWith('请先通关前置关卡');
});

it('plays a level in the mode that was tapped first, and opens the next one once it is spelled', async () => {
  const view = await choose(3);
  tap(view.spellingBtn);
  tap(view.meaningBtn);
  // Spelling was tapped first, so its request is still the last one; the later tap on meanings has
  // sent nothing.
  expect(line.sent().at(-1)).toMatchObject({ BigId: 7, SmallId: 3, MicroId: 1, GameMode: 1 });
  line.answer({ Data: [{ word: 'cat', Cn: '猫', Symbol: '' }] }, 'WordGame.WordsCompress');
  await step(500);
  expect(opened()?.given.slice(0, 2)).toEqual([
    { word: 'cat', wordCn: '猫', lastIndex: 0, errorCount: 0 },
    '',
  ]);
  expect(opened()?.source).toBe('海底深渊 3');
  // Told before the mode closes, as a won game does. After the new states have come, progress
  // stands at 3 and the cell with index 3, level 4, shows its number.
  TestDis.Emit('updateSeven');
  opened()?.close();
  line.answer({ Data: levelsOf(7, '1') }, 'WordGame.BigStatus');
  await step(100);
  expect([GameData.nowBigID, GameData.nowSmallID]).toEqual([7, 3]);
  expect(view.levelList.cellAt(3)?.levelTxt.visible).toBe(true);
  // The answer lists mode 1 but not 7: a level can be won by spelling while its star for meanings
  // stays grey.
  expect([view.meaningBadge.skin, view.spellingBadge.skin]).toEqual([
    'img/newWordGame/星星灰.png',
    'img/newWordGame/星星亮.png',
  ]);
});

it('lets who has lost try the same mode again', async () => {
  const view = await choose(3);
  tap(view.spellingBtn);
  // Used for both rounds, so the second is held to the same level and mode as the first.
  const begin = async () => {
    expect(line.sent('WordGame.WordsCompress').at(-1)).toMatchObject({ SmallId: 3, GameMode: 1 });
    line.answer({ Data: [{ word: 'cat', Cn: '猫', Symbol: '' }] }, 'WordGame.WordsCompress');
    await step(500);
    return opened();
  };
  const lost = await begin();
  // Without this the second round would find the first request and pass although nothing new was
  // sent.
  line.forget();
  // A mode leaves here what to play next, and the view acts on it when the mode closes, with no
  // further tap.
  if (lost) lost.goesOnWith = WordMode.Dictation;
  lost?.close();
  await step(100);
  expect((await begin())?.standsFor).toBe('SpellWordView');
});

it('begins no mode without stamina, which would pay nothing, but offers some', async () => {
  const view = await choose(1);
  // Five is less than a mode takes. The check has to come before the request, so the line stays
  // empty.
  GameData.StaminaRecovery.Stamina = 5;
  line.forget();
  tap(view.meaningBtn);
  await step(100);
  expect([line.sent(), opened()?.standsFor]).toEqual([[], 'AddLiveDialog']);
});

it('opens one mode, however fast both buttons are tapped', async () => {
  const view = await choose(1);
  line.forget();
  tap(view.meaningBtn);
  tap(view.spellingBtn);
  // The whole list is compared, so a second request for spelling would fail the test.
  expect(line.sent()).toMatchObject([{ Path: 'WordGame.WordsCompress', GameMode: 7 }]);
});

it('opens no mode when the player has left before its words came', async () => {
  const view = await choose(1);
  tap(view.meaningBtn);
  // The answer arrives after the view is closed, and the mode it was meant for must not open over
  // whatever the player has gone to.
  view.close();
  line.answer({ Data: [{ word: 'cat', Cn: '猫', Symbol: '' }] }, 'WordGame.WordsCompress');
  await step(500);
  expect(opened()).toBeUndefined();
});

import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { files } from '../../../content/scenes';
import { guide } from '../../../content/texts/guide';
import { setScreens } from '../../../src/app/openScreen';
import { Tool } from '../../../src/app/Tool';
import { GameDataController } from '../../../src/core/controller/GameDataController';
import { GameData } from '../../../src/core/GameData';
import { GuideStep } from '../../../src/core/guideStep';
import { screens } from '../../../src/engine/stack';
import { LevelModelDialog } from '../../../src/features/adventure/classic/LevelModelDialog';
import { SmallLevelView } from '../../../src/features/adventure/classic/SmallLevelView';
import { WorldMapView } from '../../../src/features/adventure/classic/WorldMapView';
import { WorldMap } from '../../../src/features/adventure/WorldMap';
import '../../../src/service/PbServiceManager';
import { GameConfig } from '../../../src/features/start/GameConfig';
import type { TalkBox } from '../../../src/widgets/guide/TalkBox';
import { openLine } from '../../service/line';
import { png, step, useFiles } from '../../support/engine';
import { tap } from '../../support/player';
import { opened, openings, standIns } from '../../support/standIn';
import { setOut } from './levels';

const line = openLine();
GameConfig.init();
const scenes = files();
// Pictures are all the same small image, but scenes are the real files, because the points that
// the tests tap are looked up in them by name.
useFiles((path) => (/png|jpg/.test(path) ? png(60, 60) : scenes[path]));
vi.spyOn(console, 'warn').mockImplementation(() => {});
/**
 * Both are silenced once for the whole module, so their calls pile up until beforeEach clears
 * them. Tests read the messages from these calls.
 */
const alert = vi.spyOn(Tool, 'alert').mockImplementation(() => {});
const tip = vi.spyOn(Tool, 'tip').mockImplementation(() => {});

const WORDS = [{ word: 'cat', Cn: '猫', Symbol: '', Phonic: 'cat', Syllable: 'cat' }];
const MODES = ['NewWordStudyDialog', 'ListenAndPick', 'CopyModeView', 'NewComposeWordView'];
const BATTLES = ['WordGameView', 'WordBossGameView', 'WordPronunceGameView'];

beforeEach(() => {
  setScreens({
    ...standIns(...MODES, ...BATTLES, 'AddLiveDialog', 'SevenIsland'),
    WorldMapView: { load: async () => WorldMapView },
    SmallLevelView: {
      // Each island has a picture set of its own, so the name depends on the number the screen is
      // opened with: island 2 gives levelMap2.
      set: (island: number) => `levelMap${island}`,
      load: async () => SmallLevelView,
    },
    LevelModelDialog: { load: async () => LevelModelDialog },
  });
  setOut(1, 0);
  const passes = ['wordStudy', 'meaning', 'copyPass', 'normalPass', 'fightPass'] as const;
  // These lists decide which modes are open. A pass left over from one test would unlock cards in
  // the next.
  for (const name of passes) GameData[`${name}HistoryArr`] = [];
  alert.mockClear();
  tip.mockClear();
});
afterEach(async () => {
  GameData.testAccountMark = '';
  // Closing a screen can send requests of its own, so the line is emptied after the screens have
  // gone.
  screens.closeAll();
  await step(1000);
  line.end();
  line.forget();
});

const find = <Name extends string>(name: Name) => screens.find(name);
/**
 * Gives undefined where the map or the point doesn't exist, and choose then simply taps nothing.
 */
const pointOf = (map: SmallLevelView, level: number) => map.map?.child(`dot${level}`)?.children[0];

/** From the map of islands, as a player goes. */
async function travel(island: number) {
  const map = new WorldMapView();
  map.popup();
  await step(500);
  tap(map[`island${island}` as 'island1']);
  await step(500);
  // The cast hides that a refused island opens nothing: the result is then undefined, which the
  // test of islands ahead relies on.
  return find('SmallLevelView') as SmallLevelView;
}

async function choose(map: SmallLevelView, level: number) {
  const point = pointOf(map, level);
  if (point) tap(point);
  await step(500);
  return find('LevelModelDialog') as LevelModelDialog;
}

// An island behind the player is open in full and no longer shows the head that marks the player's
// place.
it.each([
  { at: [3, 5], island: 3, label: '07/37', open: 7, marked: true },
  { at: [3, 34], island: 3, label: '35/37', open: 35, marked: true },
  { at: [4, 2], island: 2, label: '31/31', open: 31, marked: false },
])('a player at $at may play $open levels of island $island', async ({ at, island, label, open, marked }) => {
  setOut(at[0], at[1]);
  const map = await travel(island);
  expect([map.progressTxt.text, map.map?.child('headBox')?.visible]).toEqual([label, marked]);
  // The closed level comes first, since the dialog of an open one would still be found afterwards
  // and hide a failure.
  expect(await choose(map, open + 1)).toBeUndefined();
  expect((await choose(map, open)).order.text).toBe(`${island}-${open}`);
});

it('opens no island ahead, and no level there', async () => {
  expect(await travel(2)).toBeUndefined();
  expect(alert).toHaveBeenCalledWith('请先通关前置关卡');
  // Built directly, past the refusal of the map, to show that the view itself counts nothing as
  // open. It was never popped up, so it is destroyed by hand.
  const ahead = new SmallLevelView(2);
  expect(ahead.progressTxt.text).toBe('00/31');
  ahead.destroy();
});

it('plays a level from its guided study on, each passed mode opening the next', async () => {
  const map = await travel(1);
  tap((await choose(map, 1)).wordStudyBtn);
  await step(500);
  expect(openings[0]).toEqual(['NewWordStudyDialog', 1, 1]);
  opened()?.close();
  // The server lists the modes that are done, separated by commas. 0 stands for the guided study,
  // which opens the card with lock 7; once 7 is in the list too, lock 3 goes.
  line.answer({ Data: { SmallId: 1, Micros: [{ MicroId: 1, GameModes: '0' }] } }, 'WordGame.SmallStatus');
  await step(100);

  const dialog = await choose(map, 1);
  expect([dialog.lockIcon7, dialog.lockIcon3].map(({ visible }) => visible)).toEqual([false, true]);
  tap(dialog.modeBtn1);
  tap(dialog.modeBtn1);
  expect(line.sent().at(-1)).toMatchObject({ BigId: 1, SmallId: 1, MicroId: 1, GameMode: 7, Merge: 1 });
  line.answer({ Data: WORDS }, 'WordGame.WordsCompress');
  await step(500);
  const set = expect.objectContaining({ Words: ['cat'] });
  expect(opened()?.given).toEqual([1, 1, set, '101', 1]);
  // The level dialog has made way for the mode, and exactly one mode is open.
  expect([find('LevelModelDialog'), screens.screens.filter(({ name }) => name === 'StandIn').length]).toEqual(
    [undefined, 1],
  );
  opened()?.close();
  line.answer({ Data: { SmallId: 1, Micros: [{ MicroId: 1, GameModes: '0,7' }] } }, 'WordGame.SmallStatus');
  await step(100);
  expect((await choose(map, 1)).lockIcon3.visible).toBe(false);
});

it('comes back to its modes when the words of a level are refused', async () => {
  // Records the guided study as done, without which the first card would just show its hint and
  // ask for no words.
  GameDataController.updateWordStudyHistoryArr(1, 1);
  const dialog = await choose(await travel(1), 1);
  tap(dialog.modeBtn1);
  line.answer({ Code: 500, Msg: '没有这个关卡' }, 'WordGame.WordsCompress');
  await step(500);
  // The same dialog is used again: the refusal must have released it, or this tap would send
  // nothing and the answer below would have no request to meet.
  tap(dialog.modeBtn1);
  line.answer({ Data: WORDS }, 'WordGame.WordsCompress');
  await step(500);
  expect(openings[0][0]).toBe('ListenAndPick');
});

// Six stamina are enough for a mode and five are not. The first two cards name the missing step
// even with five, while the third asks for stamina first and names its missing step only when
// there is enough.
it.each([
  { card: 'modeBtn1', stamina: 5, told: '请先完成单词导学' },
  { card: 'modeBtn2', stamina: 5, told: '请先完成词译模式' },
  { card: 'modeBtn3', stamina: 6, told: '请先完成抄写模式' },
  { card: 'modeBtn3', stamina: 5, told: undefined },
  { card: 'modeBtn4', stamina: 6, told: '请先完成拼写模式' },
  { card: 'modeBtn5', stamina: 6, told: '请先完成拼写模式' },
] as const)('with $stamina stamina the closed $card says: $told', async ({ card, stamina, told }) => {
  GameData.StaminaRecovery.Stamina = stamina;
  tap((await choose(await travel(1), 1))[card]);
  await step(500);
  expect([tip.mock.calls[0]?.[0], opened()?.standsFor]).toEqual([told, told ? undefined : 'AddLiveDialog']);
});

it('only spells what closes a group of levels, once all of its battles are won', async () => {
  setOut(1, 3);
  const map = await travel(1);
  // Level 4 closes the group of levels 1 to 3. With two battles won the card still refuses, and
  // after the third is recorded the dialog is opened anew and leads into the battle.
  for (const level of [1, 2]) GameDataController.updateFightPassHistoryArr(1, level);
  const closed = await choose(map, 4);
  tap(closed.modeBtn4);
  expect(tip).toHaveBeenCalledWith('请先通过前面关卡的“听写模式”');
  // A closing level has no study, no first mode and no rank to show.
  expect([closed.wordStudyBtn, closed.modeBtn1, closed.rankIcon].some(({ visible }) => visible)).toBe(false);
  closed.close();
  await step(500);
  GameDataController.updateFightPassHistoryArr(1, 3);
  tap((await choose(map, 4)).modeBtn4);
  await step(500);
  expect(openings[0]).toEqual(['WordGameView', 2, 1, 4, '104']);
});

it('leads to the guardian of the island', async () => {
  setOut(2, 0);
  // The player is already on island 2, so all of island 1 is open, including its last level, 25.
  tap((await choose(await travel(1), 25)).modeBtn4);
  await step(500);
  expect(openings[0]).toEqual(['WordBossGameView', 2, 1, 25, '10001']);
});

it('leads a newcomer from the map to the words of the first level, and on to their meanings', async () => {
  // The map of today lets nobody pass who hasn't seen its first island.
  const guideStep = GuideStep.Level;
  Object.assign(GameData, { guideStep, startPoint: 'wordwar', guideData: guide(), isInGuide: false });
  // The way to the older maps is shown to test accounts alone, so without this mark the tap on
  // olderBtn below would lead nowhere.
  GameData.testAccountMark = 'play';
  // Gives undefined when no bubble is shown, which is how the end of a hint is checked.
  const asked = () => (Tool.guideDialog as TalkBox | null)?.confirmTxt.text;
  const today = new WorldMap();
  today.popup();
  await step(500);
  tap(today.olderBtn);
  await step(500);
  const map = find('WorldMapView') as WorldMapView;
  expect(asked()).toMatch('第一座岛');
  tap(map.island1);
  await step(500);
  expect(asked()).toMatch('第一关');
  // Out of the map, beside the bubble.
  tap((Tool.guideDialog as TalkBox).lifted.children[0].children[0]);
  await step(500);
  const dialog = find('LevelModelDialog') as LevelModelDialog;
  expect(asked()).toMatch('怪物');
  tap((Tool.guideDialog as TalkBox).confirmBox);
  await step(500);
  expect(asked()).toMatch('先认识');
  tap(dialog.wordStudyBtn);
  await step(500);
  expect([openings[0][0], asked()]).toEqual(['NewWordStudyDialog', undefined]);
  opened()?.close();
  line.answer({ Data: { SmallId: 1, Micros: [{ MicroId: 1, GameModes: '0' }] } }, 'WordGame.SmallStatus');
  await step(500);
  // With the study done, the bubble moves on to the first mode in the same dialog, which stayed
  // open beneath the study.
  expect(asked()).toMatch('意思');
  tap(dialog.modeBtn1);
  line.answer({ Data: WORDS }, 'WordGame.WordsCompress');
  await step(500);
  expect([opened()?.standsFor, find('LevelModelDialog')]).toEqual(['ListenAndPick', undefined]);
  // The whole tour leaves the saved step of the guide as it was.
  expect(GameData.guideStep).toBe(guideStep);
});

it.each([
  { mark: '', isOffered: false },
  { mark: 'play', isOffered: true },
])('offers the older maps to test accounts alone: "$mark"', async ({ mark, isOffered }) => {
  GameData.testAccountMark = mark;
  const map = new WorldMap();
  map.popup();
  await step(500);
  expect(map.olderBtn.visible).toBe(isOffered);
  // The button is tapped in both cases: while hidden it must not react either.
  tap(map.olderBtn);
  await step(500);
  expect(!!find('WorldMapView')).toBe(isOffered);
});

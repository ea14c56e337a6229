import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { GameData } from '../../../src/core/GameData';
import { WordMode } from '../../../src/core/rules/wordMode';
import type { Dialog } from '../../../src/engine/screen';
import { screens } from '../../../src/engine/stack';
import { AddLiveDialog } from '../../../src/features/adventure/AddLiveDialog';
import { IslandConfirmDialog } from '../../../src/features/adventure/IslandConfirmDialog';
import { WorldIsland } from '../../../src/features/adventure/island/WorldIsland';
import { WorldMap } from '../../../src/features/adventure/WorldMap';
import { isCalled } from '../../support/isCalled';
import '../../../src/service/PbServiceManager';
import { setScreens } from '../../../src/app/openScreen';
import { Tool } from '../../../src/app/Tool';
import { GameConfig } from '../../../src/features/start/GameConfig';
import { TONE } from '../../../src/kit/style';
import { openLine } from '../../service/line';
import { png, step, useFiles } from '../../support/engine';
import { tap } from '../../support/player';
import { opened, standIns } from '../../support/standIn';
import { levelsOf, setOut } from './levels';

const line = openLine();
GameConfig.init();
useFiles((path) => (/png|jpg/.test(path) ? png(60, 60) : undefined));
vi.spyOn(console, 'warn').mockImplementation(() => {});
const tip = vi.spyOn(Tool, 'tip').mockImplementation(() => {});

const WORDS = [{ word: 'cat', Cn: '猫', Symbol: '', Phonic: 'cat', Syllable: 'cat' }];
/**
 * Just the names of the requests, for tests in which their contents don't matter.
 */
const paths = () => line.sent().map(({ Path }) => Path);
function settle() {
  line.end();
  line.forget();
}

beforeEach(() => {
  setScreens({
    ...standIns('ListenAndPick', 'NewComposeWordView', 'ReviewWordView'),
    AddLiveDialog: { load: async () => AddLiveDialog },
    WorldIsland: { load: async () => WorldIsland },
  });
  // Runs before each test, so one that sets nothing itself begins on island 1 with no level done.
  setOut(1, 0);
  tip.mockClear();
});
afterEach(async () => {
  screens.closeAll();
  // Screens need time to close and may still send something, so the line is settled last.
  await step(1000);
  settle();
});

/** The island with its first unit chosen and the word list of the panel there. */
async function choose(island: number, level = 1, levels = levelsOf(island)) {
  const scene = new WorldIsland(island, levels);
  scene.popup();
  await step(400);
  // Chooses the first unit of the level, which makes the panel ask for its words; the answer below
  // fills it.
  scene.chain.viewOf(level)?.tiles[0].onClick();
  line.answer({ Data: WORDS }, 'WordGame.WordsCompress');
  await step(500);
  // The requests of opening the island and choosing the unit are forgotten, so a test can compare
  // the whole list of what it has sent itself.
  settle();
  return scene;
}

it.each([
  ['the words themselves', undefined, 6],
  ['their meanings, once the words are studied', '0', 8],
  ['the rewards, once the meanings are known', '0,7', 8],
])('the newbie guide goes on with %s', async (_, GameModes, at) => {
  // Choosing the unit moves the guide on from 5: to 6 while the words are still new, and straight
  // to 8 once they are studied, whether or not the meanings are known too.
  GameData.guideStep = 5;
  const levels = levelsOf(1);
  levels[0].Micros = [{ MicroId: 1, GameModes }];
  await choose(1, 1, levels);
  expect(GameData.guideStep).toBe(at);
});

it('who comes back to the rewards of the first unit can close its panel', async () => {
  // Even with the guide at this step, and the unit past its meanings, the close button has to
  // work, or the player would be caught in the panel.
  GameData.guideStep = 4;
  const levels = levelsOf(1);
  levels[0].Micros = [{ MicroId: 1, GameModes: '0,7' }];
  const { levelDetailBox, chosen } = await choose(1, 1, levels);
  tap(chosen.panel.closeBtn);
  expect(levelDetailBox.visible).toBe(false);
});

// After level 3 of island 2, an island behind stands at its last level, the player's own at 3 + 1
// = 4, and one ahead at its first.
it.each([
  { at: 'an island that is done', island: 1, level: 25 },
  { at: 'the island of the player', island: 2, level: 4 },
  { at: 'an island ahead', island: 3, level: 1 },
])('stands at level $level again after a look around on $at', async ({ island, level }) => {
  setOut(2, 3);
  const scene = new WorldIsland(island, levelsOf(island));
  scene.popup();
  // Looks far away on purpose, so that the button has a way to lead back. The level that the
  // island stands at is the one with x 0.
  scene.skipTo(12);
  tap(scene.skipBtn);
  expect(scene.chain.viewOf(level)?.x).toBeCloseTo(0);
});

it('a sign behind what the player owns shows once the island has made room for the panel of its level', async () => {
  setOut(1, 8);
  const scene = new WorldIsland(1, levelsOf(1));
  scene.popup();
  scene.skipTo(7);
  await step(1000);
  // Read anew each time, since the chain may show another view by then.
  const seen = () => scene.chain.viewOf(8)?.signBox.alpha;
  expect(seen()).toBeLessThan(0.5);
  // Choosing level 8 opens its panel and moves the island aside, which frees the sign that was
  // faint before.
  scene.chain.viewOf(8)?.tiles[0].onClick();
  await step(1000);
  expect(seen()).toBe(1);
});

it('opens a mode once with the words of its unit, and again after a refusal', async () => {
  const scene = await choose(1);
  scene.chosen.start(WordMode.Meaning);
  // The first request is still open, so this second start must send nothing; the list below holds
  // exactly one.
  scene.chosen.start(WordMode.Meaning);
  expect(line.sent()).toEqual([
    expect.objectContaining({
      Path: 'WordGame.WordsCompress',
      BigId: 1,
      SmallId: 1,
      MicroId: 1,
      GameMode: 7,
    }),
  ]);
  line.answer({ Code: 500, Msg: '没有这个单元' });
  await step(500);
  // After a refusal neither the mode nor the loading screen may be left, or the next start would
  // be blocked.
  expect([opened(), screens.find('SmallLoading')]).toEqual([undefined, undefined]);
  scene.chosen.start(WordMode.Meaning);
  line.answer({ Data: WORDS });
  await step(500);
  // The words arrive at the mode sorted into lists, one for the words and one for their meanings,
  // and no longer as the objects of the answer.
  expect(opened()?.given).toEqual([
    1,
    1,
    expect.objectContaining({ Words: ['cat'], WordsCn: ['猫'] }),
    '101',
    1,
  ]);
  expect(opened()?.source).toBe('魔法森林 1-1');
});

it('gives up on words that never come, and ignores them when they do', async () => {
  const scene = await choose(1);
  scene.chosen.start(WordMode.Meaning);
  // Longer than the game waits for an answer. By then the loading screen is gone and the player
  // has been told.
  await step(23_000);
  expect(screens.find('SmallLoading')).toBeUndefined();
  expect(tip).toHaveBeenCalledWith('网络不稳定，请稍后再试');
  // The late answer belongs to a start that was given up, and must not open a mode that nobody
  // waits for any more.
  line.answer({ Data: WORDS });
  await step(500);
  expect(opened()).toBeUndefined();
});

it('offers stamina in place of a mode when there is too little, and says what it still takes', async () => {
  GameData.BuyStaminaNum = 0;
  // The first purchase of a day costs 10, so 2 coins are 8 short and the buy button is grey. With
  // nothing to buy, the exit is the orange button.
  GameData.userInfoModule.coin = 2;
  const scene = await choose(1);
  GameData.StaminaRecovery.Stamina = 5;
  scene.chosen.start(WordMode.Meaning);
  await step(500);
  expect(line.sent()).toEqual([]);
  const offer = screens.find('AddLiveDialog') as AddLiveDialog;
  const shown = () => [offer.waitTxt.text, offer.buyBtn.gray, offer.exitBtn.skin === TONE.orange.skin];
  expect(shown()).toEqual(['还差8金币\n再过15分钟，就能继续冒险啦', true, true]);
  // The dialog stays open while stamina and coins change, and has to follow them by itself: within
  // a second the text is empty and buying is possible.
  GameData.StaminaRecovery.Stamina = 35;
  GameData.userInfoModule.coin = 10;
  await step(1000);
  expect(shown()).toEqual(['', false, false]);
});

// Composing all units of the level right after the player's progress moves it on by one and lets
// the way reach level 2. Winning the first level of island 3 changes nothing for a player who is
// still on island 1.
it.each([
  { at: 'the next level opens', island: 1, progress: [1, 0], left: [1, 1], reach: 2 },
  {
    at: 'the next level opens, also for who has left the unit before the answer,',
    island: 1,
    progress: [1, 0],
    left: [1, 1],
    reach: 2,
    leaves: true,
  },
  {
    at: 'progress stays where it is on an island ahead',
    island: 3,
    progress: [1, 6],
    left: [1, 6],
    reach: 1,
  },
])('$at when all units of a level are composed', async ({ island, progress, left, reach, leaves }) => {
  setOut(progress[0], progress[1]);
  const scene = await choose(island);
  scene.chosen.start(WordMode.Meaning);
  line.answer({ Data: WORDS });
  await step(500);
  line.forget();
  opened()?.close();
  // Closing the mode both reports the result and asks for the new state. The order of the two is
  // free, so the names are sorted.
  expect(paths().sort()).toEqual(['WordGame.Process', 'WordGame.SmallStatus']);
  // The unit is left between request and answer: progress must come from the answer and not hang
  // on an open panel.
  if (leaves) tap(scene.chosen.panel.closeBtn);
  const Micros = [1, 2].map((MicroId) => ({ MicroId, GameModes: '0,7,3,1' }));
  line.answer({ Data: { SmallId: 1, Micros } }, 'WordGame.SmallStatus');
  await step();
  expect([GameData.nowBigID, GameData.nowSmallID]).toEqual(left);
  expect(scene.way.reach).toBe(reach);
});

// Both units belong to level 1. While the panel shows the next step of the first, no tile calls;
// once closed, the call goes to the tile that is due, the first or, if that one is won, the
// second.
it.each([
  ['the panel leads on', '0,7,3', [false, false], [true, false]],
  ['the chosen unit is won', '0,7,3,1', [false, true], [false, true]],
])('one thing calls at a time: %s', async (_, GameModes, beside, later) => {
  const levels = levelsOf(1);
  levels[0].Micros = [{ MicroId: 1, GameModes }, { MicroId: 2 }];
  const scene = await choose(1, 1, levels);
  // Hides the imported helper of the same name: it gives one flag for each tile of level 1.
  const isCalled = () => scene.chain.viewOf(1)?.tiles.map(({ callBox }) => callBox.visible);
  expect(isCalled()).toEqual(beside);
  tap(scene.chosen.panel.closeBtn);
  expect(isCalled()).toEqual(later);
});

// The states after each round are the same, with the unit won. What differs is whether the win is
// new and whether the result sends the player on to another mode.
it.each([
  { panel: 'makes way for the next one', before: '0,7,3', results: [{ stays: false }] },
  {
    panel: 'stays while its result leads to practice, and makes way after that',
    before: '0,7,3',
    results: [{ goesOnWith: WordMode.Meaning, stays: true }, { stays: false }],
  },
  { panel: 'stays when it had been won before', before: '0,7,3,1', results: [{ stays: true }] },
])('the panel of a won unit $panel', async ({ before, results }) => {
  const levels = levelsOf(1);
  levels[0].Micros = [{ MicroId: 1, GameModes: before }, { MicroId: 2 }];
  const scene = await choose(1, 1, levels);
  // Started once, outside the loop: a second round begins by itself, because the first one left a
  // mode to go on with.
  scene.chosen.start(WordMode.Compose);
  for (const { goesOnWith, stays } of results) {
    line.answer({ Data: WORDS }, 'WordGame.WordsCompress');
    await step(500);
    // Written on the open mode before it closes, since it is read on closing. Rounds without a
    // next mode set undefined.
    Object.assign(opened() ?? {}, { goesOnWith });
    opened()?.close();
    const Micros = [{ MicroId: 1, GameModes: '0,7,3,1' }, { MicroId: 2 }];
    line.answer({ Data: { SmallId: 1, Micros } }, 'WordGame.SmallStatus');
    await step();
    expect(scene.levelDetailBox.visible).toBe(stays);
  }
});

it.each([
  ['that is won has paid, and is played again', '1', true],
  ['ahead promises its reward, and its rows lead in', '', false],
])('a quiz %s', async (_, GameModes, isWon) => {
  setOut(1, 4);
  const levels = levelsOf(1);
  // Level 4 is a quiz of two units. Both get the same state, as the panel shows one result for the
  // whole quiz.
  levels[3].Micros = [1, 2].map((MicroId) => ({ MicroId, GameModes }));
  const { panel } = (await choose(1, 4, levels)).chosen;
  expect([panel.claimedTag.visible, panel.againBtn.visible]).toEqual([isWon, isWon]);
  // The button to play again is hidden here, so there is nothing more to tap.
  if (!isWon) return;
  tap(panel.againBtn);
  await step();
  expect(line.sent()).toMatchObject([{ Path: 'WordGame.WordsCompress' }]);
});

it('goes on with the mode that a result led to, in the same unit of a quiz', async () => {
  setOut(1, 4);
  const scene = await choose(1, 4);
  // The second argument is the unit to play. The mode that follows must keep to unit 2 and not
  // fall back to the first.
  scene.chosen.start(WordMode.Meaning, 2);
  line.answer({ Data: WORDS });
  await step(500);
  const played = opened();
  if (played) played.goesOnWith = WordMode.Compose;
  played?.close();
  expect(line.sent().at(-1)).toMatchObject({ SmallId: 4, MicroId: 2, GameMode: WordMode.Compose });
});

it('buys stamina once for two taps, twice a day', async () => {
  GameData.BuyStaminaNum = 0;
  const dialog = new AddLiveDialog();
  dialog.popup({ effect: false });
  // The price doubles from the first purchase to the second. Each round taps twice before the
  // answer, and the pair must send one request.
  for (const price of [10, 20]) {
    expect(dialog.priceTxt.text).toBe(`消耗：${price}`);
    tap(dialog.buyBtn);
    tap(dialog.buyBtn);
    line.answer();
    await step();
  }
  // Both purchases are used up, so a third tap gives a message and leaves the list of requests at
  // two.
  tap(dialog.buyBtn);
  expect(paths()).toEqual(['Prop.BuyStamina', 'Prop.BuyStamina']);
  expect(tip).toHaveBeenLastCalledWith('今日购买次数已经用完');
});

it('travels to one island for two taps, and lets the player try again after a refusal', async () => {
  const map = new WorldMap();
  map.popup();
  tap(map.island1);
  tap(map.island1);
  expect(paths()).toEqual(['WordGame.BigStatus']);
  // The refusal has to free the map again, or the tap that follows would be taken for another
  // double one.
  line.answer({ Code: 500, Msg: '稍后再试' });
  await step();
  tap(map.island1);
  line.answer({ Data: levelsOf(1) });
  await step(500);
  // Stands for having played the island to its end. The map notices when the island closes and
  // moves the player on to island 2.
  GameData.nowSmallID = 23;
  screens.find('WorldIsland')?.close();
  await step(500);
  expect([map.passBarrier, GameData.nowBigID]).toEqual([2, 2]);
});

it('calls to what was left out on the way, and then back to the map', async () => {
  setOut(1, 23);
  const levels = levelsOf(1);
  // Everything is won but level 12, which lies far behind the player's progress of 23.
  for (const level of levels)
    level.Micros = [{ MicroId: 1, GameModes: level.SmallId === 12 ? '' : '0,7,3,1' }];
  const scene = await choose(1, 25, levels);
  const isCalledBack = () => isCalled(scene.returnBtn);
  tap(scene.chosen.panel.closeBtn);
  // Closing the panel sends the island on its way back to level 12; by now it has arrived at x 0.
  await step(3000);
  const leftOut = scene.chain.viewOf(12);
  expect([leftOut?.x, leftOut?.tiles[0].callBox.visible, isCalledBack()]).toEqual([0, true, false]);
  leftOut?.tiles[0].onClick();
  // Written into the very objects that the island was built with, in place of an answer of the
  // server. With the last gap closed, the call moves to the way back to the map.
  levels[11].Micros[0].GameModes = '1';
  tap(scene.chosen.panel.closeBtn);
  expect(isCalledBack()).toBe(true);
});

it("calls to the player's own island, and once all of it is won to the furthest", async () => {
  // Opens a new map for each case and tells which of the first two islands calls, with all levels
  // of island 1 in the same state.
  const called = async (GameModes = '') => {
    const map = new WorldMap();
    map.popup();
    const won = levelsOf(1).map((level) => ({ ...level, Micros: [{ MicroId: 1, GameModes }] }));
    line.answer({ Data: won });
    await step();
    return [map.island1, map.island2].map(isCalled);
  };
  GameData.setBigID = 1;
  setOut(1, 22);
  expect(await called()).toEqual([true, false]);
  // At 23 island 1 is finished as far as progress goes, yet it keeps calling while its levels
  // aren't won. Once they are, the call passes to island 2.
  setOut(1, 23);
  expect([await called(), await called('0,7,3,1')]).toEqual([
    [true, false],
    [false, true],
  ]);
  // Who has gone back to an island is called away once all of it is done.
  setOut(2, 5);
  GameData.setBigID = 1;
  expect([await called(), await called('0,7,3,1')]).toEqual([
    [true, false],
    [false, true],
  ]);
  // Shared by all tests, so the chosen island is put back.
  GameData.setBigID = 0;
});

it('calls on the player to stay where the words of an island are harder than any so far', () => {
  const isCalledOn = (bigId: number) => {
    const dialog = new IslandConfirmDialog({ bigId });
    dialog.popup();
    const { sureBtn, cancelBtn } = dialog;
    // The recommended answer is the right-hand button, so its place tells which way the dialog
    // leans.
    const isRight = sureBtn.x > cancelBtn.x;
    const isCalling = (button: typeof sureBtn) => button.skin.includes('green') && isCalled(button);
    // Exactly one button may be green and have the hand, and it has to be the one on the right.
    expect([sureBtn, cancelBtn].map(isCalling)).toEqual([isRight, !isRight]);
    return isRight;
  };
  setOut(2, 5);
  GameData.setBigID = 1;
  // With progress on island 2, going to 2 is encouraged, and 3 and 7 are advised against.
  expect([2, 3, 7].map(isCalledOn)).toEqual([true, false, false]);
  // The island being learnt counts as well as progress: with 5 chosen, island 4 is no longer too
  // hard although progress is still on 2, but 6 is.
  GameData.setBigID = 5;
  expect([1, 4, 6].map(isCalledOn)).toEqual([true, true, false]);
  GameData.setBigID = 0;
});

it('lets the player leave while an island is on its way', async () => {
  const map = new WorldMap();
  map.popup();
  tap(map.island1);
  line.answer({ Data: levelsOf(1) });
  // The states have arrived but the island isn't open yet. Leaving now must win, so a second later
  // no screen is left, neither map nor island.
  tap(map.returnBtn);
  await step(1000);
  expect(screens.screens).toEqual([]);
});

it('keeps the deep sea shut until the sixth island is done', () => {
  const alert = vi.spyOn(Tool, 'alert').mockImplementation(() => {});
  // One step short of the end: 34 keeps the sea grey and the tap brings a message, while 35 opens
  // it.
  setOut(6, 34);
  const map = new WorldMap();
  map.popup();
  tap(map.island7);
  expect(alert).toHaveBeenCalledTimes(1);
  expect(map.island7.gray).toBe(true);
  map.close();
  setOut(6, 35);
  const later = new WorldMap();
  // Building the map is enough to carry progress over from the end of island 6 to book 7 with
  // nothing done; it hasn't been popped up.
  expect([later.island7.gray, GameData.nowBigID, GameData.nowSmallID]).toEqual([false, 7, 0]);
  later.close();
});

it('only records another island when the map is there to choose one', async () => {
  // Opened with 2, the map is there to choose an island and not to travel. A tap asks first, and
  // the answer records the choice and closes the map without asking for any levels.
  const map = new WorldMap(2);
  map.popup();
  tap(map.island3);
  await step(500);
  const question = screens.find('IslandConfirmDialog') as never as { sureBtn: Dialog };
  tap(question.sureBtn);
  expect(line.sent()).toEqual([{ Path: 'WordGame.SetCurrentBigId', BigId: 3 }]);
  expect(map.isClose).toBe(true);
});

it("marks the player's island while the server has not told which one is learnt", () => {
  setOut(3, 5);
  // Undefined means that the choice isn't known yet. The mark then falls back to the island of the
  // player's progress, 3.
  GameData.setBigID = undefined;
  const map = new WorldMap(2);
  expect(map.posImg.x).toBe(map.island3.x);
  map.close();
});

it('leads to the other units of a long level by taps, and back to what is open', async () => {
  setOut(1, 1);
  const levels = levelsOf(1);
  levels[0].Micros = [{ MicroId: 1, GameModes: '0,7,3,1' }];
  // Nine units don't fit on one page: 1 to 5 come first, then 6 to 9. Eight are won, so unit 9 is
  // the open one and its page is shown at the start.
  levels[1].Micros = Array.from({ length: 9 }, (_, i) => ({
    MicroId: i + 1,
    GameModes: i < 8 ? '0,7,3,1' : '',
  }));
  const scene = new WorldIsland(1, levels);
  scene.popup();
  await step(2000);
  const view = scene.chain.viewOf(2);
  // Asks the view each time, because turning the page changes which units the tiles stand for.
  const shown = () => view?.tiles.map(({ unit }) => unit);
  expect(shown()).toEqual([6, 7, 8, 9]);
  if (view) tap(view.preBtn);
  expect(shown()).toEqual([1, 2, 3, 4, 5]);
  // A unit on an earlier page can still be chosen, and the page stays as long as its panel is
  // open.
  if (view) tap(view.tiles[0]);
  await step(500);
  expect(scene.chosen.unit?.MicroId).toBe(1);
  // Closing gives up the look back and returns to the page of unit 9, where the player has
  // something left to do.
  tap(scene.chosen.panel.closeBtn);
  expect(shown()).toEqual([6, 7, 8, 9]);
});

/*
 * Plays the world boss screen against a fake server whose answers stand in the server table under
 * their paths. open puts the first answers there and shows the dialog, answer taps an option in
 * the panel, and the assertions read the labels, the boss list and the recorded requests. An
 * answer stays until it is replaced, so a test must set the next one before the tap that asks for
 * it. The waits between taps let the animations run, because many steps of a fight follow only
 * after one.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { setScreens } from '../../../src/app/openScreen';
import { GameData } from '../../../src/core/GameData';
import { PetModule } from '../../../src/core/records/pet';
import type { GameNode } from '../../../src/engine/node';
import { screens } from '../../../src/engine/stack';
import { GameConfig } from '../../../src/features/start/GameConfig';
import { WordBossDialog } from '../../../src/features/worldBoss/WordBossDialog';
import type { WorldBossResult } from '../../../src/features/worldBoss/WorldBossResult';
import type { MeanModeView } from '../../../src/widgets/MeanModeView';
import { hearSounds, step, useFiles } from '../../support/engine';
import { isCalled } from '../../support/isCalled';
import { tap } from '../../support/player';
import { opened, standIns } from '../../support/standIn';
import { asked, sent, server, tip } from '../hub/server';

GameConfig.init();
setScreens(standIns('RewardDialog'));
useFiles({});
hearSounds();

const Words = ['tiger', 'umbrella', 'breakfast'].map((En) => ({ En, Cn: `${En}的意思` }));
/**
 * Fills up to nine bosses with 100 words each: status(0, 40) gives Boss1 0, Boss2 40 and the
 * others 100. A 0 is kept, as ?? replaces just what is missing.
 */
const status = (...left: number[]) =>
  Object.fromEntries(Array.from({ length: 9 }, (_, i) => [`Boss${i + 1}`, left[i] ?? 100]));
/**
 * LastNum is what is left of the boss, SubmitNum how many answers the player has already given.
 */
const game = (BossNo: number, LastNum = 100, SubmitNum = 0) => ({
  BossNo,
  LastNum,
  SubmitNum,
  RecFlag: 0,
  Words,
});
const told = (Game: ReturnType<typeof game>) => ({ Data: { Game, RankList: [], JoinAwards: { Coin: 10 } } });
const answered = (Game: ReturnType<typeof game>, DamageNum = 0) => ({ Data: { Game, DamageNum } });

/** The screen as it stands after the server has told of its bosses. */
async function open(left: number[] = [], first = game(1), ChestAt?: number) {
  // The answers have to be in place before popup, since the dialog asks for them while it opens.
  const TotalWordNums = Array(9).fill(100);
  server['WorldBoss.Info'] = { Data: { TotalWordNums, BossStatus: status(...left), ChestAt } };
  server['WorldBoss.Get'] = told(first);
  const dialog = new WordBossDialog();
  dialog.popup();
  await step(400);
  return dialog;
}

const panelOf = (dialog: WordBossDialog) =>
  dialog.stageBox.child<MeanModeView>('MeanModeView') as MeanModeView;

/** Taps on the meaning of the word, or on another one, once the panel has come down. */
async function answer(dialog: WordBossDialog, right: boolean) {
  // The meaning is built from the word itself, so the shown word tells which option is right. For
  // a wrong answer the first option that doesn't match is tapped. The wait afterwards brings up
  // the next word.
  const panel = panelOf(dialog);
  const isRight = ({ optionTxt }: { optionTxt: { text: string } }) =>
    optionTxt.text === `${panel.wordTxt.text}的意思`;
  tap(panel.answerList.shownCells.find((cell) => isRight(cell) === right) as GameNode);
  await step(1000);
}

// The list of requests and the tip mock are shared by the whole file. The list is emptied in
// place, because the server helper goes on writing to the same array.
beforeEach(() => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  GameData.userInfoModule = { coin: 5, diamond: 7 } as typeof GameData.userInfoModule;
  GameData.StaminaRecovery = { Stamina: 9, StaminaLimit: 90 } as typeof GameData.StaminaRecovery;
  GameData.petModuleList = [new PetModule({ PetModelId: 102, PetLevel: 1 })];
  asked.length = 0;
  tip.mockClear();
});
// A screen left open would keep its timers and be found by the next test, so they are closed in
// reverse order and given time to go.
afterEach(async () => {
  for (const screen of screens.screens.reverse()) screen.close();
  await step(400);
});

// Boss 3 is the one to fight: not beaten, with 40 words left, but not locked either, unlike those
// after it. Fifty tries less 8 leave 42, and a debug build has one more.
it('opens with the boss to fight, and looks locked where others come first', async () => {
  const dialog = await open([0, 0, 40], game(3, 40, 8));
  const cells = dialog.bossList.shownCells;
  expect(cells.map(({ passedBox, lockIcon }) => [passedBox.visible, lockIcon.visible]).slice(0, 5)).toEqual([
    [true, false],
    [true, false],
    [false, false],
    [false, true],
    [false, true],
  ]);
  expect([dialog.selectBoss, dialog.remainWord.text, dialog.remainTxt.text]).toEqual([
    3,
    '剩余单词量:40',
    `剩余挑战次数：${GameData.IS_DEBUG ? 43 : 42}`,
  ]);
});

// The 51 answers of the last case use up even the extra try of a debug build, so the hand points
// at the way back in either build.
it.each([
  ['at the chest that waits, with a hand there', game(1, 0, 8), 1, 'rewardBox'],
  ['at the fight, without a hand', game(2), undefined, 'nobody'],
  ['without tries at the fight, with a hand at the way back', game(2, 40, 51), undefined, 'closeBtn'],
])('opens %s', async (_, first, chestAt, to) => {
  const dialog = await open([0, 40], first, chestAt);
  const called = (['rewardBox', 'startBtn', 'closeBtn'] as const).find((name) => isCalled(dialog[name]));
  expect([dialog.selectBoss, called ?? 'nobody']).toEqual([first.BossNo, to]);
});

it('starts no fight and opens no chest with what the server told of another boss', async () => {
  const dialog = await open([0], game(2));
  // Without an answer for boss 1 the dialog still holds the game of boss 2 after the tap on the
  // first cell. Neither the chest nor the start may use it, and no tip is shown.
  server['WorldBoss.Get'] = undefined;
  tap(dialog.bossList.shownCells[0]);
  await step(100);
  tap(dialog.rewardBox);
  tap(dialog.startBtn);
  await step(600);
  expect([panelOf(dialog).visible, sent('WorldBoss.RecAwards'), tip.mock.calls]).toEqual([false, [], []]);
});

// Answers are counted in rounds of three. Right, wrong, right makes two hits, shown as -2. The
// label is then cleared, so that it stays empty through the round of three wrong ones, where the
// pet doesn't strike. One more answer afterwards proves that the panel is back, which makes 3 + 3
// + 1 = 7 requests.
it('lets the pet strike with the words that were known of three, and the boss when none was', async () => {
  const dialog = await open();
  tap(dialog.startBtn);
  await step(600);
  for (const [right, SubmitNum] of [
    [true, 1],
    [false, 2],
    [true, 3],
  ] as const) {
    server['WorldBoss.Submit'] = answered(game(1, 98, SubmitNum));
    await answer(dialog, right);
  }
  await step(500);
  expect([dialog.flyHpTxt.text, dialog.remainWord.text]).toEqual(['-2', '剩余单词量:98']);
  await step(1500);
  dialog.flyHpTxt.text = '';
  for (const right of [false, false, false]) await answer(dialog, right);
  await step(2500);
  expect([dialog.flyHpTxt.text, panelOf(dialog).y]).toEqual(['', 0]);
  await answer(dialog, true);
  expect(sent('WorldBoss.Submit')).toHaveLength(7);
  expect(sent('WorldBoss.Submit')[0]).toMatchObject({ BossNo: 1, CostTime: 0 });
});

it("doesn't take a tap for an answer that was meant for the word before", async () => {
  const dialog = await open();
  tap(dialog.startBtn);
  server['WorldBoss.Submit'] = answered(game(1, 100, 1));
  const { answerList, timeTxt } = panelOf(dialog);
  await step(9000);
  // After nine seconds the clock is low, so the next 10s marks the moment the following word
  // appears. Small steps are needed to tap right then; that tap must be dropped, which leaves the
  // timeout as the single answer.
  while (timeTxt.text !== '10s') await step(20);
  tap(answerList.shownCells[0]);
  await step(600);
  expect(sent('WorldBoss.Submit')).toMatchObject([{ Answer: 'timeout' }]);
});

// The counterpart of the test above: ignoring early taps must not go so far that a player who taps
// without pause is never heard. The right option is looked up each time, as the word changes in
// between.
it('hears the right answers of a finger that never rests', async () => {
  const dialog = await open();
  tap(dialog.startBtn);
  server['WorldBoss.Submit'] = answered(game(1, 100, 1));
  const { answerList, wordTxt } = panelOf(dialog);
  for (let taps = 0; taps < 30; taps++) {
    await step(150);
    tap(
      answerList.shownCells.find(({ optionTxt }) => optionTxt.text === `${wordTxt.text}的意思`) as GameNode,
      150,
    );
  }
  expect(sent('WorldBoss.Submit').length).toBeGreaterThan(2);
});

// One word is left, so a single right answer beats the boss. The new Info and Get are set before
// the chest is tapped, because closing the reward leads on to boss 2 with them. The chest is asked
// for once, and for boss 1.
it('celebrates the fall of a boss, opens its chest, and leads to the next one', async () => {
  const dialog = await open([1], game(1, 1));
  tap(dialog.startBtn);
  await step(600);
  server['WorldBoss.Submit'] = answered(game(1, 0, 1), 37);
  server['WorldBoss.Get'] = told(game(1, 0, 1));
  await answer(dialog, true);
  await step(1500);
  const result = screens.dialogs.at(-1) as WorldBossResult;
  expect([result.desTxt.text, result.myHurtTxt.text]).toEqual(['成功击败獠牙叉猪兽', '我贡献了37点伤害']);
  tap(result.rewardBtn);
  await step(1000);
  expect([dialog.newFlag.visible, dialog.bossList.shownCells[0].passedBox.visible]).toEqual([true, true]);
  expect(dialog.bossAniBox.children).toMatchObject([{ ani: 'lie' }]);
  server['WorldBoss.RecAwards'] = { Data: { Awards: { Coin: 500 } } };
  server['WorldBoss.Info'] = { Data: { TotalWordNums: Array(9).fill(100), BossStatus: status(0) } };
  server['WorldBoss.Get'] = told(game(2));
  tap(dialog.rewardBox);
  await step(400);
  expect([opened()?.given, dialog.newFlag.visible]).toEqual([[{ Coin: 500 }], false]);
  opened()?.close();
  await step(400);
  expect([dialog.selectBoss, sent('WorldBoss.RecAwards')]).toEqual([
    2,
    [{ Path: 'WorldBoss.RecAwards', BossNo: 1 }],
  ]);
});

// Outside of debug the limit is 50, and 49 answers are already given. The fight ends after one
// more, although its round of three isn't full.
it('ends with the fiftieth answer, and starts no other fight', async () => {
  GameData.IS_DEBUG = false;
  const dialog = await open([], game(1, 100, 49));
  tap(dialog.startBtn);
  await step(600);
  server['WorldBoss.Submit'] = answered(game(1, 99, 50));
  server['WorldBoss.Get'] = told(game(1, 99, 50));
  await answer(dialog, true);
  await step(4000);
  expect([dialog.remainTxt.text, panelOf(dialog).visible]).toEqual(['剩余挑战次数：0', false]);
  tap(dialog.startBtn);
  expect(tip).toHaveBeenLastCalledWith('挑战次数已经用完！');
});

// A refusal takes the panel away, and the next start has to bring it down to y 0 again rather than
// leave it where it went.
it('comes back to the choice when the server refuses an answer', async () => {
  const dialog = await open();
  tap(dialog.startBtn);
  await step(600);
  server['WorldBoss.Submit'] = { Code: 500, Msg: '稍后再试' };
  await answer(dialog, true);
  await step(1200);
  expect(panelOf(dialog).visible).toBe(false);
  tap(dialog.startBtn);
  await step(600);
  expect([panelOf(dialog).visible, panelOf(dialog).y]).toEqual([true, 0]);
});

it('offers the bosses of the new week once an answer to one of the old was refused', async () => {
  const dialog = await open([0], game(2));
  // All nine bosses are whole again, as in a new week, while the dialog still shows boss 2 with
  // the first one beaten. The refusal makes it ask anew: boss 1 is no longer passed, boss 2 is
  // locked and can't be started.
  server['WorldBoss.Info'] = { Data: { TotalWordNums: Array(9).fill(100), BossStatus: status() } };
  server['WorldBoss.Submit'] = { Code: 500, Msg: '请先打败前面的BOSS！' };
  tap(dialog.startBtn);
  await step(600);
  await answer(dialog, true);
  await step(1200);
  const [first, second] = dialog.bossList.shownCells;
  expect([first.passedBox.visible, second.lockIcon.visible, dialog.startBtn.gray]).toEqual([
    false,
    true,
    true,
  ]);
  tap(dialog.startBtn);
  await step(600);
  expect(panelOf(dialog).visible).toBe(false);
});

// The blow beats the boss, so depending on the delay the screen is closed at a different point of
// what follows. The four seconds afterwards let left-over timers fire; none may log an error, open
// a screen or keep the battle flag.
it.each([300, 900, 1500, 2200])('can be left %i ms after a blow began', async (ms) => {
  const dialog = await open();
  tap(dialog.startBtn);
  await step(600);
  server['WorldBoss.Submit'] = answered(game(1, 0, 1));
  await answer(dialog, true);
  await step(ms);
  const errors = vi.spyOn(console, 'error').mockImplementation(() => {});
  for (const screen of screens.screens.reverse()) screen.close();
  await step(4000);
  expect([screens.screens.length, errors.mock.calls, GameData.inBattle]).toEqual([0, [], false]);
});

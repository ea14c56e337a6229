/*
 * Opens the review planning screen against a scripted server: a test puts the player's data into
 * `GameData`, opens the screen, and then answers its requests by path. What is checked is the
 * screen's texts and buttons, the requests that went out, and the dialogs recorded in `openings`.
 * `own` has to come before `open`, since the screen is built from that data, and `line` is made
 * anew for each test.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { setScreens } from '../../../src/app/openScreen';
import { Tool } from '../../../src/app/Tool';
import { GameData } from '../../../src/core/GameData';
import { ReviewMain } from '../../../src/features/review/plan/ReviewMain';
import { DebugManager } from '../../../src/net/DebugManager';
import { openLine } from '../../service/line';
import { step } from '../../support/engine';
import { isCalled } from '../../support/isCalled';
import { leaveGame } from '../../support/leaveGame';
import { tap } from '../../support/player';
import { openings, standIns } from '../../support/standIn';

let line: ReturnType<typeof openLine>;

/**
 * Hands back the same `extend` object that it gives to `GameData`, so a test can change the
 * player's tickets or totals after the screen is open.
 */
function own(RaffleNum: number, TotalNum: number, RecStatus = {}) {
  const extend = { RaffleNum, RaffleData: { TotalNum, RecStatus } };
  GameData.userInfoModule = { accountId: 7, coin: 5, extend } as never;
  GameData.StaminaRecovery = { Stamina: 9, StaminaLimit: 90 } as typeof GameData.StaminaRecovery;
  return extend;
}

beforeEach(() => {
  line = openLine();
  setScreens(standIns('RewardDialog'));
});
afterEach(() => leaveGame(line));

function open() {
  const main = new ReviewMain();
  main.popup();
  return main;
}

it('counts what waits today, and nothing where nothing waits', () => {
  own(0, 0);
  const main = open();
  const due = (NextTime: string, Num: number) => ({ NextTime, Source: 1, Num });
  const told = { CurrentDay: '2026-03-05' };
  // Two entries share the current day, so 3 + 4 gives the 7 below; the 9 of the next day must stay
  // out of the sum.
  line.answer(
    { ...told, Data: [due('2026-03-05', 3), due('2026-03-05', 4), due('2026-03-06', 9)] },
    'Memo.Nums',
  );
  line.answer({ Data: { ErrorNum: 12 } }, 'WordGame.ErrorNum');
  expect([main.reviewNumTxt.text, main.reviewPoint.visible, main.wrongNumTxt.text]).toEqual([
    '7',
    true,
    '12',
  ]);
  line.answer({ ...told, Data: [due('2026-03-06', 9)] }, 'Memo.Nums');
  line.answer({ Data: { ErrorNum: 0 } }, 'WordGame.ErrorNum');
  expect([main.reviewPoint.visible, main.wrongPoint.visible]).toEqual([false, false]);
});

it('calls to the words that are due before it calls to a draw', () => {
  own(100, 0);
  const main = open();
  const { reviewBtn, drawBtn10 } = main;
  const called = () => [reviewBtn, drawBtn10].filter(isCalled);
  const day = '2026-03-05';
  const tell = (Data: unknown[]) => line.answer({ CurrentDay: day, Data }, 'Memo.Nums');
  expect(called()).toEqual([]);
  // The 100 tickets would pay for ten draws, yet the due words win. Before this answer neither
  // button is called to, as the screen can't know yet which applies.
  tell([{ NextTime: day, Source: 1, Num: 3 }]);
  expect(called()).toEqual([reviewBtn]);
  tell([]);
  expect(called()).toEqual([drawBtn10]);
});

it('spends tickets once a draw, and pays nothing for a refused one', async () => {
  const tip = vi.spyOn(Tool, 'tip').mockImplementation(() => {});
  // 99 tickets are one short of ten draws at 100, but enough for a single one at 10. That leaves
  // 89, the number in the later answer.
  const owned = own(99, 290);
  const main = open();
  tap(main.drawBtn10);
  expect(tip.mock.calls).toEqual([['抽奖券不足，复习单词可以增加抽奖券哦！']]);
  expect([main.drawBtn1, main.drawBtn10].map(({ gray }) => gray)).toEqual([false, true]);
  expect([main.costTxt1.text, main.costTxt10.text]).toEqual(['消耗：10', '99/100']);
  const draws = () => line.sent('Account.Raffle').length;
  tap(main.drawBtn1);
  // Comes while the first draw is still unanswered, so it must not send a second request.
  tap(main.drawBtn1);
  line.answer({ Code: 500, Msg: '稍后再试', Data: { Coin: 5 } }, 'Account.Raffle');
  await step(500);
  expect([draws(), openings, main.stoneTxt.text]).toEqual([1, [], '99']);
  tap(main.drawBtn1);
  line.answer({ RaffleNum: 89, Data: { Props: [] } }, 'Account.Raffle');
  // Has to be replaced before the spread below, which copies the new total into the answer.
  owned.RaffleData = { TotalNum: 300, RecStatus: {} };
  line.answer({ Data: { ...owned } }, 'Account.RaffleInfo');
  await step(6000);
  expect([draws(), openings, main.stoneTxt.text, main.numTxt.text]).toEqual([
    2,
    [['RewardDialog', { Props: [] }]],
    '89',
    '30',
  ]);
});

it('lights chests that can be openings, and opens each once', async () => {
  // 650 draws pass the marks 300 and 600 but not 1000, and 300 is already taken. A taken chest and
  // one out of reach look alike: gray, without light.
  own(0, 650, { 300: 1 });
  const main = open();
  const looks = () =>
    [main.reward300, main.reward600, main.reward1000].map((chest) => [
      chest.gray,
      chest.child('light')?.visible,
    ]);
  expect(looks()).toEqual([
    [true, false],
    [false, true],
    [true, false],
  ]);
  tap(main.reward600);
  tap(main.reward600);
  line.answer({ Data: { Coin: 9 } }, 'Account.RecRaffleNumAward');
  await step(500);
  expect([line.sent('Account.RecRaffleNumAward').length, openings]).toEqual([
    1,
    [['RewardDialog', { Coin: 9 }]],
  ]);
  expect(looks()[1]).toEqual([true, false]);
});

it('leaves its visit in the trail of error reports', async () => {
  own(0, 0);
  open().close();
  await step(500);
  // The newest entry stands first, so leaving comes before entering.
  expect(DebugManager.actionList.slice(0, 2)).toEqual([
    expect.stringMatching('^退出复习规划界面'),
    expect.stringMatching('^进入复习规划界面'),
  ]);
});

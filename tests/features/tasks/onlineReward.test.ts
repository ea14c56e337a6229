/*
 * Checks the dialog for online gifts: the countdown, the claim and the change to the next gift.
 * The dialog is built with the moment at which its time is up, and with a gift if it shall only
 * show one. `GameData.OnlineAwardState` is shared between dialog and hub and rises by one with
 * each granted claim, so each test sets it where it matters. The server's answers are laid into
 * `server` by name and can be changed between two taps.
 */
import { expect, it, vi } from 'vitest';
import { setScreens } from '../../../src/app/openScreen';
import { GameData } from '../../../src/core/GameData';
import { screens } from '../../../src/engine/stack';
import { wallClock } from '../../../src/engine/time/clock';
import { NewMainViewUI } from '../../../src/features/hub/NewMainViewUI';
import { OnlineReward } from '../../../src/features/hub/player/OnlineReward';
import { GameConfig } from '../../../src/features/start/GameConfig';
import { OnlineRewardDialog } from '../../../src/features/tasks/OnlineRewardDialog';
import { TestDis } from '../../../src/net/TestDis';
import { SCREENS } from '../../../src/screens';
import { hearSounds, step, useFiles } from '../../support/engine';
import { tap } from '../../support/player';
import { sent, server } from '../hub/server';

GameConfig.init();
setScreens(SCREENS);
useFiles({});
hearSounds();

/**
 * Coins and one kind of item make two cells, 'x100' and 'x2'.
 */
const gift = { Coin: 100, Props: [{ PropID: 110, Change: 2 }] };
server['OnlineAward.Get'] = { Data: gift };

it('only shows a gift that was claimed before', async () => {
  const dialog = new OnlineRewardDialog(0, gift);
  dialog.popup();
  await step(400);
  expect(dialog.showList.shownCells.map(({ countTxt }) => countTxt.text)).toEqual(['x100', 'x2']);
  tap(dialog.sureBtn);
  // With a gift handed in, the button only closes: no claim is sent.
  expect([dialog.isClose, sent('OnlineAward.Rec')]).toEqual([true, []]);
});

it('lets the player claim one gift after the other until none is left', async () => {
  GameData.OnlineAwardState = 1;
  const told = vi.fn();
  TestDis.AddNotice('update_onlineRec', {}, told);
  // A moment on the clock, not a length: two seconds from now, so after 2500 ms the gift stands in
  // place of the countdown.
  const dialog = new OnlineRewardDialog(wallClock.now() + 2000);
  dialog.popup();
  await step(2500);
  expect([dialog.mainSp.visible, dialog.rewardSp.visible]).toEqual([false, true]);

  server['OnlineAward.Rec'] = { Code: 500, Msg: '稍后再试' };
  tap(dialog.sureBtn);
  await step(100);
  // A refused claim leaves the state and the gift as they were, so the same button can try again.
  expect([GameData.OnlineAwardState, dialog.rewardSp.visible]).toEqual([1, true]);
  server['OnlineAward.Rec'] = { Data: gift };
  tap(dialog.sureBtn);
  await step(100);
  // The granted claim raises the state to 2 and starts the next wait, of 15 minutes.
  expect([GameData.OnlineAwardState, dialog.remainTimeTxt.text, dialog.mainSp.visible]).toEqual([
    2,
    '15:00',
    true,
  ]);

  // 901 seconds are those 15 minutes and one second more.
  await step(901_000);
  tap(dialog.sureBtn);
  await step(100);
  // State 3 ends the row of gifts and closes the dialog. Three claims were sent but two notices
  // told, as the refused one gives none.
  expect([GameData.OnlineAwardState, dialog.isClose, told.mock.calls.length]).toEqual([3, true, 2]);
});

it('shows a gift that comes after the dialog was closed', async () => {
  GameData.OnlineAwardState = 0;
  const dialog = new OnlineRewardDialog(wallClock.now() + 1000);
  dialog.popup();
  await step(1500);
  tap(dialog.sureBtn);
  // Closed while the claim is on its way; the dialog found below was therefore opened by the
  // answer.
  dialog.close();
  await step(400);
  expect([GameData.OnlineAwardState, screens.dialogs.map(({ name }) => name)]).toEqual([
    1,
    ['OnlineRewardDialog'],
  ]);
});

it('shows the time of its button, however long it took to load', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  screens.closeAll();
  const load = () =>
    new Promise<typeof OnlineRewardDialog>((loaded) =>
      wallClock.after(2_600, () => loaded(OnlineRewardDialog), screens),
    );
  setScreens({ OnlineRewardDialog: { load } });
  GameData.OnlineAwardState = 1;
  const hub = new NewMainViewUI();
  new OnlineReward(hub).start();
  await step(4_700);
  hub.onLineReward.emit('click');
  // Longer than the 2.6 seconds of loading, so the dialog is there when it is looked up.
  await step(3_000);
  const dialog = screens.find('OnlineRewardDialog') as OnlineRewardDialog;
  // Three rounds, one for each letter. Looking every 400 ms compares both texts at different
  // points within a second, so a shift of less than one second can show too.
  for (const _ of 'abc') {
    await step(400);
    expect(dialog.remainTimeTxt.text).toBe(hub.onLineTimeTxt.text);
  }
});

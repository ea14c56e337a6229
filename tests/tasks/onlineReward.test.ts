/*
 * Plays through the dialog for online rewards with the server's side replaced: claims are answered
 * from a queue of replies, and a request for the gift is answered by a message. The tests tap the
 * dialog's button and look at GameData, at what the dialog shows and at the notices sent.
 */
import { expect, it, vi } from 'vitest';
import { GameData } from '../../src/core/GameData';
import { MessageManager } from '../../src/net/MessageManager';
import { TestDis } from '../../src/net/TestDis';
import { PbServiceManager } from '../../src/service/PbServiceManager';
import { OnlineRewardDialog } from '../../src/tasks/OnlineRewardDialog';
import { Tool } from '../../src/util/Tool';
import { GameConfig } from '../../src/view/GameConfig';
import { hearSounds, step, useFiles } from '../support/engine';
import { tap } from '../support/player';

GameConfig.init();
useFiles({});
hearSounds();

const { accountService } = PbServiceManager;
const gift = { Coin: 100, Props: [{ PropID: 110, Change: 2 }] };
/**
 * Taken from the front, one for each claim. The callback runs at once, so a test can look at the
 * result right after its tap.
 */
const replies: object[] = [];
const claim = vi
  .spyOn(accountService, 'onlineAwardRec')
  .mockImplementation((done) => done(replies.shift() as never));
vi.spyOn(accountService, 'onlineAwardGet').mockImplementation(() =>
  MessageManager.sendMessage('OnlineAward_Get', gift),
);
vi.spyOn(Tool, 'tip').mockImplementation(() => {});

// Here the button just closes the dialog; no claim is sent.
it('only shows a gift that was claimed before', async () => {
  const dialog = new OnlineRewardDialog(0, gift);
  dialog.popup();
  await step(400);
  expect(dialog.showList.array).toMatchObject([{ countTxt: { text: 'x100' } }, { countTxt: { text: 'x2' } }]);
  tap(dialog.sureBtn);
  expect([dialog.isClose, claim.mock.calls.length]).toEqual([true, 0]);
});

it('lets the player claim one gift after the other until none is left', async () => {
  GameData.OnlineAwardState = 1;
  const told = vi.fn();
  TestDis.AddNotice('update_onlineRec', {}, told);
  const dialog = new OnlineRewardDialog(2);
  dialog.popup();
  await step(2500);
  expect([dialog.mainSp.visible, dialog.rewardSp.visible]).toEqual([false, true]);

  // The refused claim comes first: after Code 500 the state stays 1 and the gift stays on view, so
  // the next tap can try again.
  replies.push({ Code: 500 }, { Code: 200, Data: gift }, { Code: 200, Data: gift });
  tap(dialog.sureBtn);
  expect([GameData.OnlineAwardState, dialog.rewardSp.visible]).toEqual([1, true]);
  tap(dialog.sureBtn);
  expect([GameData.OnlineAwardState, dialog.remainTimeTxt.text, dialog.mainSp.visible]).toEqual([
    2,
    '15:00',
    true,
  ]);

  // 901 seconds, one more than the 15:00 shown, so the countdown is surely over before the last
  // claim.
  await step(901_000);
  tap(dialog.sureBtn);
  // Three taps claimed, but the 2 notices match the two replies with Code 200.
  expect([GameData.OnlineAwardState, dialog.isClose, told.mock.calls.length]).toEqual([3, true, 2]);
});

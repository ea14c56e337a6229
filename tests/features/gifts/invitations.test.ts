import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { setScreens } from '../../../src/app/openScreen';
import { Tool } from '../../../src/app/Tool';
import { GameData } from '../../../src/core/GameData';
import { page } from '../../../src/engine/page';
import { drawBy } from '../../../src/engine/snapshot';
import { InviteeRewardDialog } from '../../../src/features/gifts/InviteeRewardDialog';
import { ShareGiftDialog } from '../../../src/features/gifts/ShareGiftDialog';
import { ShareToFriendDialog } from '../../../src/features/gifts/ShareToFriendDialog';
import { PbHttp } from '../../../src/net/PbHttp';
import { openLine } from '../../service/line';
import { step } from '../../support/engine';
import { leaveGame } from '../../support/leaveGame';
import { tap } from '../../support/player';
import { openings, standIns } from '../../support/standIn';

let line: ReturnType<typeof openLine>;

beforeEach(() => {
  line = openLine();
  setScreens(standIns('RewardDialog'));
  GameData.userInfoModule = { accountId: 7, roleId: 102 } as never;
  GameData.accountInfoModule = { accountId: 7, realName: '小明', StudyWord: 120 } as never;
  GameData.DressUp = {};
});
afterEach(() => leaveGame(line));

/**
 * Friends who wait carry the status as a string and those paid for as a number, so both spellings
 * must count. The last entry, with status '0', must not: 3 waiting and 1 paid give four
 * registered.
 */
const friends = (waiting: number, paid: number) => [
  ...Array(waiting).fill({ status: '1', inviter_reward_status: 0 }),
  ...Array(paid).fill({ status: 1, inviter_reward_status: 1 }),
  { status: '0', inviter_reward_status: 0 },
];

// The offer is 30000 gold and 10 chips for each waiting friend, up to ten: 3 give 90000 and 12
// give 300000. With nobody waiting it shows the amount for one. With ten already paid, two more
// waiting friends can't be claimed for.
it.each([
  [0, 0, '金币30000+万能碎片x10', ['0', '0', '0'], false],
  [3, 1, '金币90000+万能碎片x30', ['4', '30000', '10'], true],
  [12, 0, '金币300000+万能碎片x100', ['12', '0', '0'], true],
  [2, 10, '金币30000+万能碎片x10', ['12', '300000', '100'], false],
])('%i friends who wait and %i who were paid for', async (waiting, paid, offer, sums, canClaim) => {
  const dialog = new ShareGiftDialog();
  dialog.popup();
  line.answer({ invite_data: friends(waiting, paid) });
  await step(50);
  const { registSuccTxt, rewardGoldTxt, rewardChipTxt, inviteRewardTxt, getRewardBtn, inviteBtn } = dialog;
  expect(inviteRewardTxt.text).toBe(offer);
  expect([registSuccTxt, rewardGoldTxt, rewardChipTxt].map(({ text }) => text)).toEqual(sums);
  expect([getRewardBtn.visible, inviteBtn.visible]).toEqual([canClaim, !canClaim]);
});

it('claims for ten friends at most, once', async () => {
  const dialog = new ShareGiftDialog();
  dialog.popup();
  line.answer({ invite_data: friends(12, 0) });
  await step(50);
  tap(dialog.getRewardBtn);
  tap(dialog.getRewardBtn);
  // The first request is the one sent on opening, so it is cut off. Two taps before the answer
  // must leave a single claim.
  expect(line.sent().slice(1)).toEqual([{ Path: 'InviterReward.ClaimReward', rewardType: 100 }]);
  line.answer();
  await step(50);
  expect(openings).toEqual([['RewardDialog', { Coin: 300_000, Props: [{ PropID: 20, Change: 100 }] }]]);
  // Two of the twelve are still unpaid, but the limit of ten is reached, so the button for
  // inviting comes back.
  expect([dialog.rewardGoldTxt.text, dialog.rewardChipTxt.text, dialog.inviteBtn.visible]).toEqual([
    '300000',
    '100',
    true,
  ]);
});

it('saves the card as a file, not before the hero stands on it and its code is there or has failed', async () => {
  let fail = () => {};
  vi.spyOn(PbHttp, 'request').mockImplementation((_url, _method, _body, _done, failed) => {
    fail = () => failed?.('timeout');
  });
  // The drawing is replaced by a text with its measures, which lets the size of the card be
  // checked without a real image.
  drawBy(async ({ width, height }) => `data:image/png;${width}x${height}`);
  const save = vi.spyOn(page, 'save');
  const dialog = new ShareToFriendDialog();
  dialog.popup();
  expect([dialog.toFriendBtn.visible, dialog.wordsTxt.text]).toEqual([false, '120个单词']);
  tap(dialog.saveImgBtn);
  await step(50);
  expect(save).not.toHaveBeenCalled();
  // A failed code settles one of the two conditions. The hero isn't dressed yet, so the next tap
  // still saves nothing.
  fail();
  tap(dialog.saveImgBtn);
  await step(50);
  expect(save).not.toHaveBeenCalled();
  dialog.roleBox.childAt(0)?.emit('dressed');
  tap(dialog.saveImgBtn);
  await step(50);
  expect(save.mock.calls).toEqual([['share.png', 'data:image/png;500x461']]);
});

it.each([
  ['http://localhost:8700/?inviter_id=7', true],
  ['http://192.168.1.5:8700/?inviter_id=7', false],
  [undefined, false],
])('says when no phone can open the code: %s', (url, isSaid) => {
  // The request is answered at once, within popup, so no step is needed before the text is read.
  vi.spyOn(PbHttp, 'request').mockImplementation((_address, _way, _body, done) =>
    done?.(JSON.stringify({ Code: 200, data: 'AA', url })),
  );
  const dialog = new ShareToFriendDialog();
  dialog.popup();
  expect(dialog.onlyHereTxt.visible).toBe(isSaid);
});

it('welcomes who was invited; after a refusal the gift can be tried again', async () => {
  const tip = vi.spyOn(Tool, 'tip').mockImplementation(() => {});
  const dialog = new InviteeRewardDialog();
  dialog.popup();
  tap(dialog.getRewardBtn);
  line.answer({ Code: 500, Msg: '稍后再试' });
  await step(50);
  expect(dialog.isClose).toBe(false);
  tap(dialog.getRewardBtn);
  line.answer({ isSuccess: true });
  await step(50);
  // All calls are compared, so the refusal must not have added a tip of its own here.
  expect([tip.mock.calls, dialog.isClose]).toEqual([[['奖励领取成功，快去背包查看吧！']], true]);
});

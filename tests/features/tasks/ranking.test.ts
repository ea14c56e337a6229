/*
 * Checks the ranking dialog with answers that come in an order chosen by the test. `openLine`
 * holds the requests open until `line.answer` names one of them, so the test can switch the tab
 * first and let the earlier ranking arrive late. The cells are then read for places, faces and the
 * state of friendship, which changes again when the list of friends comes in. The player is
 * account 7.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { Tool } from '../../../src/app/Tool';
import { GameData } from '../../../src/core/GameData';
import { RankingDialog } from '../../../src/features/tasks/ranking/RankingDialog';
import { openLine } from '../../service/line';
import { step } from '../../support/engine';
import { leaveGame } from '../../support/leaveGame';
import { tap } from '../../support/player';

let line: ReturnType<typeof openLine>;
beforeEach(() => {
  line = openLine();
  GameData.accountInfoModule = { accountId: 7 } as never;
});
afterEach(() => leaveGame(line));

/**
 * The account follows the place unless given, so `row(5, 7)` is the player on place 5.
 */
const row = (Rid: number, AccountId = Rid) => ({
  Rid,
  AccountId,
  RealName: `小${Rid}`,
  Level: 5,
  Num: 300 - Rid,
  Ce: 9000,
  HeadPortrait: 'http://elsewhere',
  ModelId: 1102,
  AvatarBox: '',
});

it('shows the chosen ranking, though the answer to the one before comes later, and asks for friendship once', async () => {
  const tip = vi.spyOn(Tool, 'tip').mockImplementation(() => {});
  const dialog = new RankingDialog();
  dialog.popup();
  tap(dialog.fightRankBtn);
  // The first ranking answers after the tab was changed, so its rows must not appear.
  line.answer({ Data: { MyRank: row(99, 7), RankList: [row(1), row(4)] } }, 'Report.WordNumRank');
  await step(20);
  expect(dialog.rankList.length).toBe(0);
  line.answer({ Data: { MyRank: row(100, 7), RankList: [row(1), row(4), row(5, 7)] } }, 'Report.CeRank');
  await step(20);
  const [first, fourth, own] = dialog.rankList.shownCells;
  // The first place has no number as text, the fourth has. The own place of 100 counts as
  // unplaced.
  expect([first.rankTxt.text, fourth.rankTxt.text, dialog.selfRankTxt.text]).toEqual(['', '4', '未上榜']);
  expect([first.wordTxt.text, first.nameTxt.text]).toEqual(['战力：9000', '小1 Lv5']);
  // Model 1102 becomes face 102 in spite of the portrait address, and an empty box falls back to
  // 800.
  expect([first.faceImg.skin, first.headBox.skin]).toEqual([
    expect.stringContaining('/102.png'),
    expect.stringContaining('/800.png'),
  ]);
  expect(dialog.rankList.shownCells.map(({ ownFrame }) => ownFrame.visible)).toEqual([false, false, true]);
  expect([dialog.selfNameTxt.text, dialog.slefWordTxt.text]).toEqual(['小100 Lv5', '战力：9000']);
  expect(dialog.myHeadBox.skin).toContain('/800.png');
  tap(own.addBtn);
  expect(tip.mock.calls).toEqual([['不能添加自己']]);
  tap(fourth.addBtn);
  // The second tap must not send another request: the list below holds one.
  tap(fourth.addBtn);
  expect(line.sent('MyFriend.ApplyTo')).toEqual([expect.objectContaining({ FriendId: 4 })]);
  line.answer({ Data: [{ FriendId: 1 }] }, 'MyFriend.ListCompress');
  await step(20);
  // The friends arrive after the rows and change only the first; the fourth was asked but is no
  // friend yet.
  expect(dialog.rankList.shownCells.map(({ addTxt }) => addTxt.text)).toEqual([
    '已是好友',
    '添加好友',
    '我自己',
  ]);
  // Already a friend, so the tap sends nothing and the count stays at one.
  tap(first.addBtn);
  expect(line.sent('MyFriend.ApplyTo')).toHaveLength(1);
});

/*
 * Drives the friends dialog through its tabs: the list with the card beside it, the search and
 * recommendations, and the requests of others. The server is a table from path to answer which the
 * cases change as they go, while asked and tip collect what was sent and shown. An answer has to
 * be in the table before the tap or message that needs it. Slides take time, so the steps between
 * taps are part of what is checked.
 */
import { beforeEach, expect, it } from 'vitest';
import { openScreen, setScreens } from '../../../src/app/openScreen';
import { GameData } from '../../../src/core/GameData';
import { screens } from '../../../src/engine/stack';
import { FriendsDialog } from '../../../src/features/friends/FriendsDialog';
import { GameConfig } from '../../../src/features/start/GameConfig';
import { TestDis } from '../../../src/net/TestDis';
import { hearSounds, step, useFiles } from '../../support/engine';
import { tap } from '../../support/player';
import { opened, openings, standIns } from '../../support/standIn';
import { asked, sent, server, tell, tip } from '../hub/server';

GameConfig.init();
useFiles({});
hearSounds();
setScreens(standIns('FriendTalkDialog', 'TaskDialog'));

const OWN = 1;
const face = (name: string) => ({ RealName: name, HeadPortrait: '', ModelId: 101, AvatarBox: '' });
const friend = (FriendId: number, more = {}) => ({
  ...face(`F${FriendId}`),
  FriendId,
  Ltmsg: '在线',
  Ce: 9700,
  MedalSet: '',
  UnReadNum: 0,
  RoleId: 102,
  WingId: 0,
  BigId: 1,
  SmallId: 1,
  ...more,
});
beforeEach(async () => {
  // Screens are closed and given time to go before the records are emptied, so nothing from their
  // closing counts for the next case.
  for (const screen of screens.screens) screen.close();
  await step(500);
  asked.length = 0;
  tip.mockClear();
  GameData.accountInfoModule = { accountId: OWN } as typeof GameData.accountInfoModule;
  GameData.userInfoModule = { accountId: OWN, roleId: 101 } as typeof GameData.userInfoModule;
  // Only these four paths are set back to empty lists. Other entries stay from case to case, so a
  // case that relies on one sets it first.
  Object.assign(server, {
    'MyFriend.ListCompress': { Data: [] },
    'MyFriend.ApplyListCompress': { Data: [] },
    'MyFriend.Recommend': { Data: [] },
    'SysMsg.List': { Data: [] },
  });
});

async function open(answers: Record<string, unknown[]> = {}) {
  // The dialog asks for its lists as it opens, so the answers are entered before popup.
  for (const [path, Data] of Object.entries(answers)) server[path] = { Data };
  const dialog = new FriendsDialog();
  dialog.popup();
  await step(500);
  return dialog;
}

it('opens the card of a friend beside the list, and leads to chat and house', async () => {
  // Opened underneath to show at the end that a visit to a house closes other screens too, not
  // just the friends.
  const achievements = await openScreen('TaskDialog', 1);
  // Six medals, of which the row has room for five.
  const medals = '10401,2,3,4,5,6';
  const friends = [friend(2, { UnReadNum: 3, MedalSet: medals }), friend(3, { UnReadNum: 1 })];
  const dialog = await open({ 'MyFriend.ListCompress': friends });
  const badges = () => dialog.friendList.shownCells.map(({ newMsgBox }) => newMsgBox.visible);
  expect(badges()).toEqual([true, true]);
  expect(dialog.friendList.cellAt(0)?.medalList.length).toBe(5);
  // Where the card rests when it is out of sight; the later positions are measured against it.
  const hidden = dialog.infoBox.x;
  tap(dialog.friendList.shownCells[0]);
  await step(400);
  expect(dialog.infoBox.x).toBeGreaterThan(hidden + 300);
  expect([dialog.fname.text, badges()]).toEqual(['F2', [false, true]]);
  const beside = dialog.friendList.width;
  // On the way back the list stays narrow while the card is still moving. After 100 the card is
  // partly out and the width unchanged; after 400 it is gone and the list wide again. Widening at
  // once would put the rows under the card.
  tap(dialog.backBtn);
  await step(100);
  expect([dialog.infoBox.x > hidden, dialog.friendList.width]).toEqual([true, beside]);
  await step(300);
  expect([dialog.infoBox.x, dialog.friendList.width > beside]).toEqual([hidden, true]);
  tap(dialog.friendList.shownCells[0]);
  await step(1000);

  tap(dialog.talkBtn);
  await step(500);
  expect(openings.at(-1)).toMatchObject(['FriendTalkDialog', { FriendId: 2 }]);
  // The badge of friend 2 went when the card opened. This notice, sent from outside the dialog,
  // clears the one of friend 3.
  TestDis.Emit('hideNoRead', friends[1]);
  expect(badges()).toEqual([false, false]);
  opened()?.close();
  await step(500);

  const visited: number[] = [];
  TestDis.AddNotice('changeHouse', visited, (id) => visited.push(id));
  tap(dialog.houseBtn);
  expect([visited, dialog.isClose, achievements?.isClose]).toEqual([[2], true, true]);
});

it('ends a friendship with one tap; the card goes with it, and who was asked before may be asked again', async () => {
  // Player 3 is both a friend and recommended, so one case can follow the request and the end of
  // the friendship.
  const dialog = await open({
    'MyFriend.ListCompress': [friend(2), friend(3)],
    'MyFriend.Recommend': [{ ...face('F3'), FriendId: 3, Ltmsg: '在线' }],
  });
  // The button is taken from the shown cells each time, so its state is read after the tab was
  // drawn again.
  const addBtn = async () => {
    tap(dialog.tab2);
    await step(100);
    return dialog.recommendList.shownCells[0].addBtn;
  };
  server['MyFriend.ApplyTo'] = { Msg: '申请已发送' };
  tap(await addBtn());
  await step(100);
  expect((await addBtn()).disabled).toBe(true);
  tap(dialog.tab1);
  await step(100);
  tap(dialog.friendList.shownCells[1]);
  server['MyFriend.Del'] = {};
  // Whoever taps on the row once more means no button that has come out over its end.
  await step(700);
  // Too early at 700 after the tap on the row, so nothing is sent. Another 300 later the same tap
  // counts.
  tap(dialog.deleteBtn);
  expect(sent('MyFriend.Del')).toEqual([]);
  await step(300);
  // Changed before the tap, so that a list fetched after the deletion no longer has friend 3.
  server['MyFriend.ListCompress'] = { Data: [friend(2)] };
  const out = dialog.infoBox.x;
  tap(dialog.deleteBtn);
  await step(100);
  expect(sent('MyFriend.Del')).toMatchObject([{ FriendId: 3 }]);
  expect([dialog.friendList.length, dialog.infoBox.x < out]).toEqual([1, true]);
  // Ending the friendship also lifts the mark that this player was asked already, which had
  // disabled the button.
  expect((await addBtn()).disabled).toBe(false);
});

it('leads who has no friend yet to others', async () => {
  const dialog = await open();
  tap(dialog.findBtn);
  await step(100);
  expect(dialog.titleTxt.text).toBe('添加好友');
});

it('finds a player by number, asks once, and never the player', async () => {
  const dialog = await open({ 'MyFriend.Recommend': [{ ...face('R'), FriendId: 5, Ltmsg: '在线' }] });
  tap(dialog.tab2);
  await step(100);
  const search = async (text: string) => {
    dialog.searchTxt.text = text;
    tap(dialog.searchBtn);
    await step(100);
  };
  const profile = (AccountId: number) => ({ UserInfo: { ...face(`P${AccountId}`), AccountId, Extend: {} } });

  server['Account.Info'] = { Code: 500 };
  await search('77');
  // A blank search gets the same tip without a question to the server, hence two tips and one
  // request.
  await search(' ');
  expect(tip.mock.calls).toEqual([['未找到用户'], ['未找到用户']]);
  expect(sent('Account.Info')).toHaveLength(1);
  // The answer to what was looked for before comes late.
  server['Account.Info'] = undefined;
  await search('8');
  server['Account.Info'] = profile(9);
  await search('9');
  expect(dialog.resultBox.shownCells.map(({ idTxt }) => idTxt.text)).toEqual(['ID:9']);
  // The search uses the path for account data, and a stranger's profile must not replace the
  // player's own.
  expect(GameData.accountInfoModule.accountId).toBe(OWN);

  server['MyFriend.ApplyTo'] = { Msg: '申请已发送' };
  const [found] = dialog.resultBox.shownCells;
  const [recommended] = dialog.recommendList.shownCells;
  // The second tap on the found player sends nothing, while the recommended one is asked
  // independently: 9, then 5.
  for (const button of [found.addBtn, found.addBtn, recommended.addBtn]) tap(button);
  await step(100);
  expect(sent('MyFriend.ApplyTo').map(({ FriendId }) => FriendId)).toEqual([9, 5]);
  expect(tip).toHaveBeenLastCalledWith('申请已发送');
  // The player can be found by the own number, but adding is refused with a tip.
  server['Account.Info'] = profile(OWN);
  await search(`${OWN}`);
  tap(dialog.resultBox.shownCells[0].addBtn);
  expect(tip).toHaveBeenLastCalledWith('不能添加自己');
});

it('lights up when somebody asks for friendship, and takes one answer', async () => {
  const dialog = await open();
  expect(dialog.newMsg.visible).toBe(false);
  // The new request is in the table before the server tells of it, because the message only makes
  // the dialog fetch the list.
  server['MyFriend.ApplyListCompress'] = { Data: [{ ...face('A'), Id: 40, accountid: 4 }] };
  tell('MyFriend.Apply');
  await step(100);
  expect(dialog.newMsg.visible).toBe(true);
  tap(dialog.tab3);
  await step(100);
  // The row is kept from before the answer. The list is emptied next, so the light can go out once
  // the request is settled.
  const [row] = dialog.msgList.shownCells;
  server['MyFriend.ApplyListCompress'] = { Data: [] };
  server['MyFriend.ApplyStatus'] = {};
  tap(row.receiveBtn);
  // Accepting and then ignoring the same request sends only the first choice, Status 1.
  tap(row.ignoeBtn);
  await step(100);
  expect(sent('MyFriend.ApplyStatus')).toMatchObject([{ Id: 40, Status: 1 }]);
  expect([dialog.newMsg.visible, dialog.msgList.length]).toEqual([false, 0]);
});

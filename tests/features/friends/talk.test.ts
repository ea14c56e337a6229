/*
 * Follows a talk made of stickers: whose talk is shown, on which side each sticker stands, what is
 * sent and which time labels appear. Questions for messages are answered by hand, so an answer can
 * arrive after the player turned to another friend. Opening the dialog asks for the talk of the
 * first friend, and a case answers it with tell when it needs to. The clock is set before each
 * case because labels depend on the present day.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { GameData } from '../../../src/core/GameData';
import { stickers } from '../../../src/core/tables/stickers';
import { screens } from '../../../src/engine/stack';
import { wallClock } from '../../../src/engine/time/clock';
import { FriendTalkDialog } from '../../../src/features/friends/talk/FriendTalkDialog';
import { inOrder } from '../../../src/features/friends/talk/talkTimes';
import { GameConfig } from '../../../src/features/start/GameConfig';
import type { Friend } from '../../../src/net/protocol/friends';
import { openLine } from '../../service/line';
import { hearSounds, step, useFiles } from '../../support/engine';
import { tap } from '../../support/player';

GameConfig.init();
useFiles({});
hearSounds();

const OWN = 1;
let line: ReturnType<typeof openLine>;

const friend = (FriendId: number, UnReadNum = 0) => ({
  FriendId,
  UnReadNum,
  RealName: `F${FriendId}`,
  HeadPortrait: '',
  ModelId: 101,
  AvatarBox: '',
  Ltmsg: '在线',
  Ce: 1,
  MedalSet: '',
  RoleId: 101,
  WingId: 0,
  BigId: 1,
  SmallId: 1,
});
const said = (AccountId: number, Message: number, CreateTime = '2026-03-05 10:09:00') => ({
  AccountId,
  Message,
  CreateTime,
});
const asked = () => line.sent('MyFriend.MsgList');

/**
 * Friend 3 starts with 4 unread messages. The list of friends is answered here, but the talk of
 * the first one is still open on return.
 */
async function open(friends: Friend[] = [friend(2), friend(3, 4)]) {
  const dialog = new FriendTalkDialog(friends[0]);
  dialog.popup();
  line.answer({ Data: friends }, 'MyFriend.ListCompress');
  await step(500);
  return dialog;
}
/**
 * A sticker is known by the number in the file name of its picture.
 */
const shown = (dialog: FriendTalkDialog) =>
  dialog.talkList.shownCells.map(({ bqIcon }) => /(\d+)\.png/.exec(bqIcon.skin)?.[1]);
const tell = async (...Data: ReturnType<typeof said>[]) => {
  line.answer({ Data }, 'MyFriend.MsgList');
  await step();
};

beforeEach(() => {
  line = openLine();
  // Months count from 0, so this is noon on 5 March, the day on which said places its messages by
  // default.
  wallClock.setNow(new Date(2026, 2, 5, 12).getTime());
  GameData.accountInfoModule = { accountId: OWN } as typeof GameData.accountInfoModule;
  GameData.userInfoModule = { accountId: OWN, roleId: 101 } as typeof GameData.userInfoModule;
});
afterEach(async () => {
  for (const screen of screens.screens) screen.close();
  await step(500);
  line.end();
  vi.restoreAllMocks();
});

it('shows the own stickers at the right and those of the friend at the left, the newest below', async () => {
  const dialog = await open();
  // The server lists the newest first and the dialog turns that round: 100 and 5 come in, 5 and
  // 100 are shown.
  await tell(said(OWN, 100), said(2, 5));
  const [theirs, own] = dialog.talkList.shownCells;
  expect(shown(dialog)).toEqual(['5', '100']);
  expect(theirs.bqIcon.x).toBeGreaterThan(theirs.faceBox.x);
  expect(own.bqIcon.x).toBeLessThan(own.faceBox.x);
});

it('shows the friend who was tapped last, whatever comes late, and asks once', async () => {
  const dialog = await open();
  const badges = () => dialog.friendList.shownCells.map(({ noReadBox }) => noReadBox.visible);
  expect(badges()).toEqual([false, true]);
  const [, other] = dialog.friendList.shownCells;
  tap(other);
  // The repeated tap asks nothing, so the questions are for 2 and 3. The badge goes at the tap,
  // without waiting for the answer.
  tap(other);
  expect([asked().map(({ FriendId }) => FriendId), badges()]).toEqual([
    [2, 3],
    [false, false],
  ]);
  // This answers the older question, for friend 2. It must fill neither the talk of friend 3 nor
  // bring up the invitation, as nothing is known of that talk yet.
  await tell(said(2, 5));
  expect([shown(dialog), dialog.silenceBox.visible]).toEqual([[], false]);
  await tell(said(3, 6));
  expect(shown(dialog)).toEqual(['6']);
});

it('invites to say something only where nothing was said', async () => {
  const dialog = await open();
  await tell();
  expect(dialog.silenceBox.visible).toBe(true);
  tap(dialog.friendList.shownCells[1]);
  // Changing to another friend hides the invitation until an answer shows that the talk is empty.
  expect(dialog.silenceBox.visible).toBe(false);
  await tell(said(3, 6));
  expect(dialog.silenceBox.visible).toBe(false);
});

it('sends a sticker once, and takes another one after a refusal', async () => {
  const dialog = await open();
  const sent = () =>
    line.sent().flatMap(({ Path, Message }) => (Path === 'MyFriend.MsgSend' ? [Message] : []));
  // The two buttons fill the same list with different stickers, 35 here and 27 below.
  tap(dialog.bqBtn);
  expect(dialog.selectList.length).toBe(35);
  tap(dialog.sendBtn);
  expect(dialog.selectList.length).toBe(27);
  tap(dialog.selectList.shownCells[1]);
  // Tapped while the first sticker is still on its way, so it is not sent.
  tap(dialog.selectList.shownCells[2]);
  expect(sent()).toEqual([101]);
  line.answer({ Code: 500, Msg: '你们还不是好友哦~' }, 'MyFriend.MsgSend');
  await step();
  expect([line.tips, dialog.bqSelectBox.visible]).toEqual([['你们还不是好友哦~'], false]);
  tap(dialog.bqBtn);
  tap(dialog.selectList.shownCells[0]);
  expect(sent()).toEqual([101, stickers.pictures[0]]);
  const before = asked().length;
  // Word of a new message makes the dialog fetch the talk once more.
  line.answer({}, 'MyFriend.RecMessage');
  expect(asked().length).toBe(before + 1);
});

it('labels the first of several stickers that follow each other, by the day in Shanghai', () => {
  // In Shanghai it is twenty past midnight on 5 March, while it is still 4 March in UTC. A label
  // made by the wrong zone would get the day wrong.
  wallClock.setNow(Date.parse('2026-03-05T00:20+08:00'));
  const times = ['2026-03-04 09:00:00', '2026-03-05 00:09:00', '2026-03-05 00:13:00', '2026-03-05 00:19:00'];
  const talk = inOrder(times.map((time) => said(2, 1, time)).reverse());
  // 9:00 lies on the day before and gets its date. 0:13 follows 0:09 by four minutes and has no
  // label; 0:19 comes six minutes after that and has one again.
  expect(talk.map(({ time }) => time)).toEqual(['3月4日 9:00', '0:09', undefined, '0:19']);
});

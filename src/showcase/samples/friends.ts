/*
 * Shows the friends dialog, its tabs and a talk with one friend. Friends are made through the
 * service by applying to the islanders, and the tab is clicked after that. Samples that need a
 * filled list listen for the message that brings it, or wait a while and send one themselves. A
 * talk needs the whole friend record, which `friend` fetches from the list.
 */
import { openScreen } from '../../app/openScreen';
import { release } from '../../engine/owner';
import { clock } from '../../engine/time/clock';
import { MessageManager } from '../../net/MessageManager';
import type { Friend } from '../../net/protocol/friends';
import { PbServiceManager } from '../../service/PbServiceManager';

const { friendService } = PbServiceManager;

/** They live on the isles and say yes at once. */
const ISLANDERS = [9001, 9002, 9003, 9004, 9005, 9006];

async function open(tab: 'tab1' | 'tab2' | 'tab3' | 'tab4' = 'tab1') {
  // One after another and before the dialog opens, so that its first list already holds them all.
  for (const FriendId of ISLANDERS) await friendService.friendApplyTo(samples, { FriendId });
  const dialog = await openScreen('FriendsDialog');
  dialog?.[tab].emit('click', undefined as never);
  return dialog;
}

async function card() {
  const dialog = await open();
  // The tap hangs on the message, as the list has no cells before it arrives; each further list
  // message taps again.
  if (dialog) MessageManager.addMessage('MyFriend_List', dialog, () => dialog.friendList.onCellTap?.(0, ''));
}

async function letter() {
  const dialog = await open('tab4');
  if (dialog) MessageManager.addMessage('SysMsg_List', dialog, () => dialog.emailList.onCellTap?.(0, ''));
}

/** The server has no requests: nobody else plays here. */
async function requests() {
  const dialog = await open('tab3');
  const applicants = ['阳光小雨', '乐乐爱英语', '勇敢的大熊猫宝宝'].map((RealName, i) => ({
    Id: i,
    accountid: 10_010 + i,
    RealName,
    HeadPortrait: '',
    ModelId: 101 + i,
    AvatarBox: 800 + i,
  }));
  const show = () => MessageManager.sendMessage('MyFriend_ApplyList', applicants);
  // Waits 600 ms so that the server's own empty answer comes first and doesn't wipe these three.
  if (dialog) clock.after(600, show, dialog);
}

/** As the server tells of one of them, clothes and all. */
const friend = (id: number) =>
  new Promise<Friend | undefined>((resolve) => {
    // An owner of its own, so that `release` takes away this one handler and nothing else. The
    // handler is added before the list is asked for, or a quick answer would be lost.
    const asker = {};
    MessageManager.addMessage('MyFriend_List', asker, (friends) => {
      release(asker);
      // Gives undefined when the list is missing or lacks this id, and `talk` then opens no
      // dialog.
      resolve(friends?.find(({ FriendId }) => FriendId === id));
    });
    friendService.friendList(asker);
  });

async function talk(show?: 'bqBtn' | 'sendBtn') {
  const [FriendId] = ISLANDERS;
  await friendService.friendApplyTo(samples, { FriendId });
  // Sent in turn, so that the messages keep this order in the talk.
  for (const Message of [1, 105, 18]) await friendService.friendMsgSend(samples, { FriendId, Message });
  const other = await friend(FriendId);
  const dialog = other && (await openScreen('FriendTalkDialog', other));
  if (show) dialog?.[show].emit('click', undefined as never);
}

export const samples = {
  noFriends: () => openScreen('FriendsDialog'),
  FriendsDialog: () => open(),
  friendCard: card,
  addFriends: () => open('tab2'),
  friendRequests: requests,
  friendLetter: letter,
  FriendTalkDialog: () => talk(),
  friendStickers: () => talk('bqBtn'),
  friendWords: () => talk('sendBtn'),
};

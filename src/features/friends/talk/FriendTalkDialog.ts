/*
 * Shows a talk held in stickers with one friend, and a list from which another can be chosen.
 * `refresh` runs at the start and on every 'MyFriend_RecMessage': it fetches the talk of
 * `selectFriend` and asks for the friends, who arrive through 'MyFriend_List'. A sticker that was
 * sent isn't added to the talk here; `send` fetches the talk again instead. `awaited` and
 * `isSending` keep further taps from repeating a request that is still running.
 */
import { fitDialog } from '../../../app/fit';
import { GameData } from '../../../core/GameData';
import { stickers } from '../../../core/tables/stickers';
import { assign } from '../../../engine/assign';
import type { Image } from '../../../engine/image';
import { showAvatar } from '../../../figures/avatar';
import { MessageManager } from '../../../net/MessageManager';
import type { Friend } from '../../../net/protocol/friends';
import { TestDis } from '../../../net/TestDis';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { rowSkin } from '../rows';
import { FriendTalkDialogUI, SIDES, TALK_HEIGHT } from './FriendTalkDialogUI';
import { inOrder, type Said } from './talkTimes';

const { friendService } = PbServiceManager;

/** Friends tell each other something with stickers: there is nothing to write. */
export class FriendTalkDialog extends FriendTalkDialogUI {
  private friends: Friend[] = [];
  /** The friend whose talk is on its way. */
  private awaited?: number;
  private isSending = false;
  private shownStickers = stickers.pictures;

  constructor(private selectFriend: Friend) {
    super();
    this.name = 'FriendTalkDialog';
    fitDialog(this);
    this.closeBtn.on('click', this.close, this);
    this.bqBtn.on('click', this.pick, this, stickers.pictures);
    this.sendBtn.on('click', this.pick, this, stickers.words);
    this.hotAreaBox.on('click', this.showPicker, this, false);
    this.friendList.onCellTap = (index) => this.select(this.friends[index]);
    MessageManager.addMessage('MyFriend_List', this, (friends) => this.showFriends(friends ?? []));
    MessageManager.addMessage('MyFriend_RecMessage', this, this.refresh);
    // The requests start only now, when the listeners for their messages are set.
    this.refresh();
  }

  /** The list comes after the talk, which counts as read then. */
  private refresh() {
    this.fetch();
    friendService.friendList(this);
  }

  // ---- friends

  private showFriends(friends: Friend[]) {
    this.friends = friends;
    this.friendList.show(friends, (cell, friend) => {
      const isSelected = friend.FriendId === this.selectFriend.FriendId;
      showAvatar(cell.faceImg, cell.headBox, friend);
      cell.realName.text = friend.RealName;
      cell.stateTxt.text = friend.Ltmsg;
      cell.bgImg.skin = rowSkin(isSelected);
      // The selected friend's talk is open, so it shows no unread mark, whatever number the list
      // brought.
      cell.noReadBox.visible = friend.UnReadNum > 0 && !isSelected;
      cell.noReadTxt.text = `未读${friend.UnReadNum}`;
    });
  }

  private select(friend: Friend) {
    if (this.awaited === friend.FriendId) return;
    // Tapping the friend already chosen keeps the talk in view while it is fetched again; only a
    // change empties it.
    if (friend.FriendId !== this.selectFriend.FriendId) this.clearTalk();
    this.selectFriend = friend;
    // Set on the entry at hand, so that the mark goes at the next redraw without asking for the
    // list again.
    friend.UnReadNum = 0;
    TestDis.Emit('hideNoRead', friend);
    this.friendList.refresh();
    this.fetch();
  }

  // ---- what was said

  private async fetch() {
    const { FriendId } = this.selectFriend;
    this.awaited = FriendId;
    const answer = await friendService.friendMsgList(this, { FriendId });
    // Another friend was chosen meanwhile.
    if (this.selectFriend.FriendId !== FriendId) return;
    // Reached only when the answer belongs to the friend still chosen; otherwise `awaited` is left
    // to the newer request. Without an answer the talk stays as it was.
    this.awaited = undefined;
    if (answer) this.showTalk(inOrder(answer.Data));
  }

  /** Whether anything was said with another friend isn't known yet. */
  private clearTalk() {
    this.talkList.show([], () => {});
    this.showSilence(false);
  }

  /** The invitation stands in the middle or below, never twice. */
  private showSilence(isSilent: boolean) {
    this.silenceBox.visible = isSilent;
    this.inviteTxt.visible = !isSilent;
  }

  private showTalk(talk: Said[]) {
    this.showSilence(!talk.length);
    this.talkList.show(talk, (cell, { AccountId, Message, time }) => {
      const isOwn = AccountId === GameData.userInfoModule.accountId;
      const { face, sticker } = SIDES[isOwn ? 'own' : 'friend'];
      showAvatar(cell.faceImg, cell.headBox, isOwn ? undefined : this.selectFriend);
      cell.faceBox.x = face;
      assign(cell.bqIcon, { x: sticker, skin: stickerSkin(Message) });
      cell.timeBox.visible = !!time;
      cell.timeTxt.text = time ?? '';
      // A time with a month in it is a longer text and gets a ground 150 wide instead of 76.
      assign(cell.timeBox.child<Image>('ground') as Image, { width: time?.includes('月') ? 150 : 76 });
    });
    this.talkList.scrollToIndex(talk.length - 1);
  }

  // ---- stickers

  /** The button of the stickers that are shown already hides them. */
  private pick(offered: number[]) {
    // Compares the arrays themselves, so the buttons must pass the very lists that are kept in
    // `shownStickers`. With the pictures open, the button for the words changes the content and
    // leaves the picker open.
    const isShown = this.bqSelectBox.visible && this.shownStickers === offered;
    this.shownStickers = offered;
    this.showPicker(!isShown);
    if (isShown) return;
    this.selectList.show(offered, (cell, number) => {
      cell.bqIcon.skin = stickerSkin(number);
    });
    this.selectList.scrollValue = 0;
    this.selectList.onCellTap = (index) => this.send(offered[index]);
  }

  /**
   * Uses `alpha` on the silence box because its `visible` tells whether the talk is empty, and
   * that must outlast the picker. The talk changes its height here, so it is scrolled to its last
   * entry again.
   */
  private showPicker(isShown: boolean) {
    this.bqSelectBox.visible = this.hotAreaBox.visible = isShown;
    // Half of it would look out above the stickers.
    this.silenceBox.alpha = isShown ? 0 : 1;
    this.talkList.height = isShown ? TALK_HEIGHT.abovePicker : TALK_HEIGHT.alone;
    this.talkList.scrollToIndex(this.talkList.length - 1);
  }

  private async send(Message: number) {
    // Lets one sticker through at a time; taps during the request are dropped, not queued.
    if (this.isSending) return;
    this.isSending = true;
    const { FriendId } = this.selectFriend;
    await friendService.friendMsgSend(this, { FriendId, Message });
    this.isSending = false;
    this.showPicker(false);
    this.fetch();
  }
}

/**
 * Sticker 12 gives img/friend/12.png. The same number travels as `Message`, so the talk and the
 * picker draw from the same pictures.
 */
const stickerSkin = (number: number) => `img/friend/${number}.png`;

/*
 * Keeps the latest list of friends and the selected one, draws the rows, and fills the card at the
 * side. A request made by ask is answered through the message MyFriend_List, which leads to show;
 * other messages make it ask again. A tap goes through select, which redraws the rows, fills the
 * card and opens the side panel. The buttons for talking, visiting and deleting then work on
 * selectFriend and do nothing without one. Since rows recognise the selection by object, show has
 * to find it again in each new list.
 */
import { lockWhile } from '../../app/lockWhile';
import { oneOver } from '../../app/oneOver';
import { openScreen } from '../../app/openScreen';
import { GameData } from '../../core/GameData';
import { outfitOf } from '../../core/rules/outfit';
import { screens } from '../../engine/stack';
import { showAvatar } from '../../figures/avatar';
import { Person } from '../../figures/Person';
import { PetSkeleton } from '../../figures/PetSkeleton';
import { MessageManager } from '../../net/MessageManager';
import type { Friend } from '../../net/protocol/friends';
import { TestDis } from '../../net/TestDis';
import { PbServiceManager } from '../../service/PbServiceManager';
import { MEDAL_STEP, showMedals } from '../../widgets/medalRow';
import { CENTER, type FriendsDialogUI, WORN } from './FriendsDialogUI';
import { type FriendCell, fitRow, ROW, rowSkin } from './rows';
import type { SidePanel } from './SidePanel';

const { friendService } = PbServiceManager;

/** The friends, and a card for the one that was tapped. */
export class Friends {
  private friends: Friend[] = [];
  private selectFriend?: Friend;
  /**
   * Needs ui to be assigned already, as it is a parameter property read by a field.
   */
  private readonly openOne = oneOver(this.ui);

  constructor(
    private readonly ui: FriendsDialogUI,
    private readonly side: SidePanel,
    private readonly deleted: (id: number) => void,
  ) {
    ui.talkBtn.visible = !GameData.isZozezePlat;
    ui.talkBtn.on('click', () => this.talk(), ui);
    ui.houseBtn.on('click', () => this.visit(), ui);
    ui.deleteBtn.on('click', () => this.delete(), ui);
    // Reads this.friends at the time of the tap, so the handler stays right after a new list.
    ui.friendList.onCellTap = (index) => this.select(this.friends[index]);
    MessageManager.addMessage('MyFriend_List', ui, (friends) => this.show(friends ?? []));
    MessageManager.addMessage('MyFriend_Accept', ui, this.ask, this);
    // While the talk with a friend is open, it asks for the list.
    MessageManager.addMessage('MyFriend_RecMessage', ui, () => ui.frame.visible && this.ask());
    TestDis.AddNotice('hideNoRead', ui, (friend) => this.read(friend));
  }

  ask() {
    friendService.friendList(this.ui);
  }

  private show(friends: Friend[]) {
    const { ui, side, selectFriend: before } = this;
    this.friends = friends;
    // The new list may hold other objects for the same players, so the selection is matched by
    // FriendId. Without this the row would lose its mark.
    this.selectFriend = friends.find(({ FriendId }) => FriendId === before?.FriendId);
    // The selected friend is no longer in the list, so a card that is open for them is closed.
    if (before && !this.selectFriend && ui.roleInfoBox.visible) side.hide();
    ui.noFriendsBox.visible = !friends.length;
    ui.friendList.show(friends, (cell, friend) => this.draw(cell, friend));
  }

  private draw(cell: FriendCell, friend: Friend) {
    const isSelected = friend === this.selectFriend;
    showAvatar(cell.faceImg, cell.headBox, friend);
    cell.realName.text = friend.RealName;
    cell.stateTxt.text = friend.Ltmsg;
    cell.ceTxt.text = `${friend.Ce}`;
    cell.bgImg.skin = rowSkin(isSelected);
    // The selected row shows no count, even when messages are unread.
    cell.newMsgBox.visible = friend.UnReadNum > 0 && !isSelected;
    cell.newMsgTxt.text = `${friend.UnReadNum}`;
    showMedals(cell.medalList, friend.MedalSet);
    // The row width comes from the side panel, so rows have to be drawn again when that changes.
    fitRow(cell, this.side.rowWidth);
    // The card of the friend has them as well.
    cell.medalBox.visible = this.side.rowWidth === ROW.width;
  }

  private select(friend: Friend) {
    const { ui } = this;
    this.selectFriend = friend;
    ui.friendList.refresh();
    ui.fname.text = friend.RealName;
    ui.fstate.text = friend.Ltmsg;
    showMedals(ui.wornList, friend.MedalSet);
    // Moves the box left by half the width of its medals, which centres them: three medals shift
    // it by 1.5 steps at the scale WORN. The list must be filled first, as its length is used
    // here.
    ui.wornBox.x = CENTER - (ui.wornList.length * MEDAL_STEP * WORN) / 2;
    this.showFigures(friend);
    this.side.open('friend');
  }

  /**
   * Only the first pet is drawn, and without one petBox stays empty. What remains in worn goes to
   * outfitOf for the clothes.
   */
  private showFigures({ RoleId, WingId, Pets: [pet] = [], ...worn }: Friend) {
    const { roleBox, petBox } = this.ui;
    // The figures of the friend selected before must go, or the new ones would be added on top of
    // them.
    roleBox.destroyChildren();
    petBox.destroyChildren();
    roleBox.addChild(new Person({ RoleId, WingId, DressUp: outfitOf(worn) }, 0.7));
    if (pet) petBox.addChild(new PetSkeleton(pet.PetModelId, pet.PetLevel, 0.6, 1, false));
  }

  private read({ FriendId }: Friend) {
    // Compares ids, as the friend passed in may come from an earlier list. The count is changed in
    // the shown objects, so the rows need only a refresh and no request.
    for (const friend of this.friends) if (friend.FriendId === FriendId) friend.UnReadNum = 0;
    this.ui.friendList.refresh();
  }

  // ---- what to do with the selected one

  private async talk() {
    const { ui, selectFriend } = this;
    if (!selectFriend) return;
    this.read(selectFriend);
    const talk = await this.openOne(() => openScreen('FriendTalkDialog', selectFriend));
    // If no dialog comes back, the frame must stay visible, since nothing would bring it back.
    if (!talk) return;
    // Two frames of nearly the same size would look like one with a fault.
    ui.frame.visible = false;
    talk.closeHandler = () => {
      ui.frame.visible = true;
    };
  }

  /** All screens close: tasks or achievements, from which some players come here, would cover the friend's house. */
  private visit() {
    if (!this.selectFriend) return;
    TestDis.Emit('changeHouse', this.selectFriend.FriendId);
    screens.closeAll();
  }

  private async delete() {
    const { ui, selectFriend } = this;
    if (!selectFriend) return;
    const { FriendId } = selectFriend;
    // The callback hears of the deletion only after a successful answer. The card closes and the
    // list is asked for in either case, so the rows follow what the server holds.
    if (await lockWhile(ui.deleteBtn, friendService.friendDel(ui, { FriendId }))) this.deleted(FriendId);
    this.side.hide();
    this.ask();
  }
}

/*
 * Finds players by number, lists recommended ones, and sends requests for friendship to either.
 * `ask` fills the recommendations, `search` puts one found player above them, and both lists are
 * drawn and tapped through `showIn`. They share the set `asked`, so a player who stands in both
 * shows the same state of the button.
 */
import { Tool } from '../../app/Tool';
import { GameData } from '../../core/GameData';
import { showAvatar } from '../../figures/avatar';
import { MessageManager } from '../../net/MessageManager';
import type { Recommended } from '../../net/protocol/friends';
import { PbServiceManager } from '../../service/PbServiceManager';
import { type FriendsDialogUI, RECOMMENDED } from './FriendsDialogUI';
import { ROW, type StrangerCell } from './rows';

const { accountService, friendService } = PbServiceManager;

/** The recommended players make room for the one that was found. */
const ROOM = ROW.height + 8;

type Stranger = Omit<Recommended, 'Ltmsg'> & { Ltmsg?: string };

/** Whom the player may ask to be a friend. */
export class Strangers {
  private readonly asked = new Set<number>();
  /** The number that was looked for last. */
  private wanted = '';

  constructor(private readonly ui: FriendsDialogUI) {
    ui.searchBtn.on('click', () => this.search(), ui);
    MessageManager.addMessage('MyFriend_ApplyTo', ui, ({ Msg }) => Msg && Tool.tip(Msg));
  }

  async ask() {
    this.showFound();
    const answer = await friendService.RecommendList(this.ui);
    if (!answer) return;
    this.showIn(this.ui.recommendList, answer.Data);
    this.ui.nobodyBox.visible = !answer.Data.length;
  }

  private async search() {
    const { ui } = this;
    const AccountId = ui.searchTxt.text.trim();
    this.wanted = AccountId;
    this.showFound();
    // An empty field sends no request and ends at the tip below.
    const answer = AccountId && (await accountService.accountInfo(ui, { AccountId }));
    // A slow answer to an earlier search is dropped: if 12 is looked for and then 34, `wanted` is
    // '34' when the answer for 12 comes.
    if (this.wanted !== AccountId) return;
    const found = answer ? answer.UserInfo : undefined;
    if (found) this.showFound({ ...found, FriendId: found.AccountId });
    else Tool.tip('未找到用户');
  }

  private showFound(found?: Stranger) {
    const { resultBox, recommendBox, recommendList } = this.ui;
    this.showIn(resultBox, found ? [found] : []);
    // With a player found, the recommendations move from y 108 to 238 and shrink from 384 to 254,
    // so their lower edge stays in place.
    const room = found ? ROOM : 0;
    recommendBox.y = resultBox.y + room;
    recommendList.height = RECOMMENDED - room;
  }

  private showIn(list: FriendsDialogUI['resultBox'], strangers: Stranger[]) {
    list.show(strangers, (cell, stranger) => this.draw(cell, stranger));
    // Set together with the content, so that `index` points into the array that is shown.
    list.onCellTap = (index, hit) => hit === 'addBtn' && this.add(strangers[index].FriendId);
  }

  /** One request is enough, unless it was refused. */
  private async add(FriendId: number) {
    const { ui, asked } = this;
    if (FriendId === GameData.userInfoModule.accountId) return Tool.tip('不能添加自己');
    // Entered before the request, so that the button is disabled while the answer is awaited.
    // Without a good answer the number is taken out again.
    asked.add(FriendId);
    this.refresh();
    if (await friendService.friendApplyTo(ui, { FriendId })) return;
    asked.delete(FriendId);
    this.refresh();
  }

  /** A player who was a friend may be asked again. */
  forget(id: number) {
    this.asked.delete(id);
  }

  private refresh() {
    this.ui.resultBox.refresh();
    this.ui.recommendList.refresh();
  }

  private draw(cell: StrangerCell, stranger: Stranger) {
    const { FriendId, RealName, Ltmsg = '' } = stranger;
    showAvatar(cell.faceImg, cell.headBox, stranger);
    cell.realName.text = RealName;
    cell.idTxt.text = `ID:${FriendId}`;
    cell.stateTxt.text = Ltmsg;
    cell.addBtn.disabled = this.asked.has(FriendId);
    cell.addTxt.text = this.asked.has(FriendId) ? '已申请' : '加好友';
  }
}

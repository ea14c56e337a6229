/*
 * Shows the letters of the system in a list, opens one in the side panel and claims its gifts.
 * `ask` only sends the request; the letters come back through the 'SysMsg_List' message to `show`,
 * which keeps them in `letters`. A letter's `RecFlag` decides its dot, its faded gifts and the
 * claim button: 0 means that gifts wait, 1 that they were claimed. After a new list or a claim,
 * `showDot` sets the dot of the tab and calls `changed`.
 */
import { lockWhile } from '../../app/lockWhile';
import { Tool } from '../../app/Tool';
import { assign } from '../../engine/assign';
import type { RewardList } from '../../kit/rewards';
import { fitText } from '../../kit/runTime/fitText';
import { MessageManager } from '../../net/MessageManager';
import type { Mail } from '../../net/protocol/mail';
import { PbServiceManager } from '../../service/PbServiceManager';
import type { Next } from '../../widgets/leadBack';
import { drawReward, type RewardItem, rewardItems } from '../../widgets/rewards/rewardCells';
import { enclosed } from './enclosed';
import { CENTER, type FriendsDialogUI } from './FriendsDialogUI';
import { fitRow, NARROW, rowSkin } from './rows';
import type { SidePanel } from './SidePanel';

const { friendService } = PbServiceManager;

const IN_A_ROW = 3;
/** So many gifts have room between the sender and the time. */
const SEEN_OUTSIDE = 4;
/** How many signs of a letter can be read in its row, by the width of that. */
const START = { wide: 26, narrow: 12 };

/** Between the picture and the gifts. */
const NAME = 126;

/**
 * A run of spaces or line breaks becomes one space, so the start fits on one line. With `most` 12,
 * a text of 12 signs stays whole, and one of 15 becomes 12 signs and the ellipsis.
 */
function startOf(text: string, most: number) {
  const line = text.replace(/\s+/g, ' ');
  return line.length > most ? `${line.slice(0, most)}…` : line;
}

/** Letters from the system, and what lies in them. */
export class Letters {
  private letters: Mail[] = [];
  private selectMsg?: Mail;

  constructor(
    private readonly ui: FriendsDialogUI,
    private readonly side: SidePanel,
    private readonly changed: () => void,
  ) {
    ui.reciveBtn.on('click', () => this.claim(), ui);
    ui.emailList.onCellTap = (index) => this.open(this.letters[index]);
    MessageManager.addMessage('SysMsg_List', ui, (letters) => this.show(letters ?? []));
  }

  ask() {
    friendService.sysMsgList(this.ui);
  }

  /** Gifts in the open letter, or in one that the player still has to find. */
  next(): Next {
    const { newSysMsg, msgInfoBox, awardBox, reciveBtn } = this.ui;
    // Without the dot no letter holds unclaimed gifts, and there is nothing to lead to.
    if (!newSysMsg.visible) return;
    const canClaim = this.side.isOut && msgInfoBox.visible && awardBox.visible && !reciveBtn.disabled;
    return canClaim ? reciveBtn : 'callsItself';
  }

  private show(letters: Mail[]) {
    const { ui, selectMsg: before } = this;
    this.letters = letters;
    // The new list brings its own objects, so the open letter is found again by `Id`. If it is
    // gone, nothing stays selected.
    this.selectMsg = letters.find(({ Id }) => Id === before?.Id);
    ui.noLettersBox.visible = !letters.length;
    ui.emailList.show(letters, (cell, letter) => {
      cell.realName.text = letter.FromName;
      fitText(cell.realName, NAME);
      cell.stateTxt.text = letter.createtime;
      // Read inside the drawing, because `SidePanel` changes the width first and then refreshes
      // this list.
      const { rowWidth } = this.side;
      fitRow(cell, rowWidth);
      cell.stateTxt.x = rowWidth - 50;
      cell.startTxt.text = startOf(letter.Content, rowWidth === NARROW ? START.narrow : START.wide);
      cell.giftList.alpha = letter.RecFlag === 1 ? 0.4 : 1;
      cell.giftList.show(rewardItems(enclosed(letter.Awards)).slice(0, SEEN_OUTSIDE), ({ icon }, gift) => {
        icon.skin = gift.icon;
      });
      cell.bgImg.skin = rowSkin(letter === this.selectMsg);
      cell.canRecIcon.visible = letter.RecFlag === 0;
    });
    this.showDot();
  }

  private showDot() {
    this.ui.newSysMsg.visible = this.letters.some(({ RecFlag }) => RecFlag === 0);
    this.changed();
  }

  private open(letter: Mail) {
    const { ui } = this;
    this.selectMsg = letter;
    ui.emailList.refresh();
    ui.fromTxt.text = letter.FromName;
    ui.msgTxt.text = letter.Content;
    ui.msgPanel.scrollTo();
    ui.timeTxt.text = letter.createtime;
    const awards = rewardItems(enclosed(letter.Awards));
    ui.awardBox.visible = awards.length > 0;
    showAwards(ui.awardList, awards);
    this.showClaim(letter);
    this.side.open('letter');
  }

  private showClaim({ RecFlag }: Mail) {
    const { reciveBtn, reciveTxt } = this.ui;
    assign(reciveBtn, { disabled: RecFlag === 1 });
    reciveTxt.text = RecFlag === 1 ? '已领取' : '领取';
  }

  /** Another letter may be open when the answer comes. */
  private async claim() {
    const { ui, selectMsg: letter } = this;
    if (!letter) return;
    const answer = await lockWhile(ui.reciveBtn, friendService.sysMsgRecAwards(ui, { Id: letter.Id }));
    if (answer) {
      Tool.tip('奖励领取成功');
      // The list may have been replaced during the request, so the flag is set by `Id` on the
      // letters held now, not just on the one captured before.
      for (const each of this.letters) if (each.Id === letter.Id) each.RecFlag = 1;
    }
    ui.emailList.refresh();
    if (this.selectMsg) this.showClaim(this.selectMsg);
    this.showDot();
  }
}

/** Up to three awards in a row; more of them are smaller, in two rows. */
function showAwards(list: RewardList, awards: RewardItem[]) {
  const scale = awards.length > IN_A_ROW ? 0.52 : 0.8;
  // 4 awards give max(3, 2) = 3 columns, and 7 give max(3, 4) = 4, so there are never more than
  // two rows.
  const columns = Math.max(Math.min(awards.length, IN_A_ROW), Math.ceil(awards.length / 2));
  assign(list, { scaleX: scale, scaleY: scale, repeatX: columns });
  list.show(awards, drawReward);
  // The scale isn't part of `width`, so it is multiplied in: a list 300 wide at 0.8 would start at
  // 192 − 120 = 72.
  list.x = CENTER - (list.width * scale) / 2;
}

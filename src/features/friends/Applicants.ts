/*
 * Shows the players who ask for friendship and sends the answer to each. Lists arrive as messages,
 * whether this class asked for them or not, and show draws the latest one. While an answer is on
 * its way, the player's Id stays in answered, and both buttons of that row are disabled.
 */
import { Tool } from '../../app/Tool';
import { showAvatar } from '../../figures/avatar';
import { MessageManager } from '../../net/MessageManager';
import type { Applicant } from '../../net/protocol/friends';
import { PbServiceManager } from '../../service/PbServiceManager';
import type { FriendsDialogUI } from './FriendsDialogUI';

const { friendService } = PbServiceManager;

/**
 * The keys are the names of the buttons in a row, so the name that was hit leads straight to the
 * status to send.
 */
const ANSWERS = { receiveBtn: 1, ignoeBtn: 2 } as const;

/** Players who want to be friends: each is accepted or ignored. */
export class Applicants {
  /** Players whose answers are on the way. */
  private readonly answered = new Set<number>();

  constructor(private readonly ui: FriendsDialogUI) {
    MessageManager.addMessage('MyFriend_ApplyList', ui, (applicants) => this.show(applicants ?? []));
    MessageManager.addMessage('MyFriend_Apply', ui, this.ask, this);
  }

  ask() {
    friendService.friendApplyList(this.ui);
  }

  private show(applicants: Applicant[]) {
    const { ui, answered } = this;
    ui.newMsg.visible = applicants.length > 0;
    ui.noRequestsBox.visible = !applicants.length;
    ui.msgList.show(applicants, (cell, applicant) => {
      showAvatar(cell.faceImg, cell.headBox, applicant);
      cell.realName.text = applicant.RealName;
      cell.idTxt.text = `ID:${applicant.accountid}`;
      cell.receiveBtn.disabled = cell.ignoeBtn.disabled = answered.has(applicant.Id);
    });
    ui.msgList.onCellTap = (index, hit) => {
      if (hit === 'receiveBtn' || hit === 'ignoeBtn') this.answer(applicants[index], ANSWERS[hit]);
    };
  }

  private async answer({ Id }: Applicant, Status: 1 | 2) {
    const { ui, answered } = this;
    answered.add(Id);
    ui.msgList.refresh();
    const told = await friendService.friendApplyStatus(ui, { Id, Status });
    if (told?.Msg) Tool.tip(told.Msg);
    // Removed even when the request failed: a player who is still in the next list can then be
    // answered again.
    answered.delete(Id);
    this.ask();
    // An accepted player should appear among the friends too, so that list is asked for as well.
    friendService.friendList(ui);
  }
}

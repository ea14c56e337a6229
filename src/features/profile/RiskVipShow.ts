/*
 * Lists the levels handed to it, in their given order, and hides the scroll bar where the list has
 * one.
 */
import { fitDialog } from '../../app/fit';
import type { AdventurerLevel } from '../../core/tables/adventurerLevels';
import { RiskVipShowUI } from './RiskVipShowUI';
import { showPrivilege } from './showPrivilege';

/** The privileges that the player has already. */
export class RiskVipShow extends RiskVipShowUI {
  constructor(levels: readonly AdventurerLevel[]) {
    super();
    this.name = 'RiskVipShow';
    fitDialog(this);
    this.closeBtn.on('click', this.close, this);
    if (this.previlegeList.scrollBar) this.previlegeList.scrollBar.barVisible = false;
    // showPrivilege fills the rows directly, so each row must have a medalImg and a vipTxt.
    this.previlegeList.show(levels, showPrivilege);
  }
}

/*
 * Lists who came by and what they did, in a panel that folds at a tap on its head. `ask` fetches
 * the events and fills the list, while folding only hides it. Both end in `draw`, which works out
 * arrow, list and height from `isOpen` and the number of lines.
 */
import type { HouseEvent } from '../../../net/protocol/house';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { deedOf, visitTime } from '../../../widgets/space/visits';
import { heightFor, type VisitLine } from './layout/visitBox';
import type { MyHouseViewUI } from './MyHouseViewUI';

/** Visitors and their deeds in the player's own house. The list folds up. */
export class VisitLog {
  private isOpen = true;

  /** `visit` shows the house of this account. */
  constructor(
    private readonly ui: MyHouseViewUI,
    private readonly visit: (accountId: number) => void,
  ) {
    ui.msgHotArea.on('click', this.fold, this);
    this.draw();
  }

  async ask() {
    const answer = await PbServiceManager.houseService.EventLogs(this.ui);
    // Without an answer the former lines stay.
    if (!answer) return;
    const visits = answer.Data ?? [];
    // The handler is renewed with the list, so that line i and visits[i] are the same visit.
    this.ui.msgList.onCellTap = (i, part) => part === 'visitBtn' && this.visit(visits[i].accountid);
    this.ui.msgList.show(visits, tell);
    this.draw();
  }

  showFor(isSelf: boolean) {
    this.ui.msgBox.visible = isSelf;
  }

  private fold() {
    this.isOpen = !this.isOpen;
    this.draw();
  }

  private draw() {
    const { msgList, msgArrow, msgPanel, msgBox } = this.ui;
    msgArrow.visible = msgList.length > 0;
    msgArrow.rotation = this.isOpen ? -90 : 90;
    msgList.visible = this.isOpen;
    // A folded list counts as empty, which leaves just the head.
    msgPanel.height = msgBox.height = heightFor(this.isOpen ? msgList.length : 0);
  }
}

function tell(line: VisitLine, event: HouseEvent) {
  line.timeTxt.text = visitTime(event);
  const { text, color } = deedOf(event);
  line.msgTxt.runs = [{ text: event.RealName, color }, { text }];
}

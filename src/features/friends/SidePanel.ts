import { clock } from '../../engine/time/clock';
import { stopTweens, tween } from '../../engine/time/tween';
import { type FriendsDialogUI, SIDE_X } from './FriendsDialogUI';
import { AROUND_ROWS, NARROW, ROW } from './rows';

/** The player has seen what has come out. */
const SETTLED = 1000;

/** Lies hidden under the list, which makes room when it comes out at its right with a friend or a letter. */
export class SidePanel {
  /** How wide the rows beside it are. */
  rowWidth = ROW.width;

  /** `changed` hears when it has come out or gone in. */
  constructor(
    private readonly ui: FriendsDialogUI,
    private readonly changed: () => void,
  ) {
    ui.backBtn.on('click', this.slideBack, this);
  }

  get isOut() {
    return this.rowWidth === NARROW;
  }

  open(page: 'friend' | 'letter') {
    const { roleInfoBox, msgInfoBox } = this.ui;
    roleInfoBox.visible = page === 'friend';
    msgInfoBox.visible = page === 'letter';
    if (!this.isOut) {
      // Its buttons come out over the end of the row that was tapped: a second tap there means the row.
      roleInfoBox.mouseEnabled = false;
      clock.after(SETTLED, this.settle, this);
    }
    this.makeRoom(NARROW);
    this.slide(SIDE_X.out);
  }

  private settle() {
    this.ui.roleInfoBox.mouseEnabled = undefined;
  }

  /** Puts the panel away without sliding. */
  hide() {
    stopTweens(this.ui.infoBox);
    this.ui.infoBox.x = SIDE_X.in;
    this.makeRoom(ROW.width);
  }

  /** The list grows only when the panel is in, as it would cover the panel before. */
  private slideBack() {
    this.slide(SIDE_X.in, () => this.makeRoom(ROW.width));
  }

  private slide(x: number, done?: () => void) {
    tween(this.ui.infoBox, { x }, 300, { ease: 'quadOut', done });
  }

  private makeRoom(rowWidth: number) {
    this.rowWidth = rowWidth;
    const { panel, page, ribbon, closeBtn, friendList, emailList } = this.ui;
    const width = rowWidth + AROUND_ROWS;
    panel.width = width;
    page.width = width - 36;
    ribbon.x = width / 2;
    closeBtn.x = width - 8;
    for (const list of [friendList, emailList]) {
      list.width = rowWidth + 16;
      list.refresh();
    }
    this.changed();
  }
}

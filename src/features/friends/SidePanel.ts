import { stopTweens, tween } from '../../engine/time/tween';
import { type FriendsDialogUI, SIDE_X } from './FriendsDialogUI';
import { AROUND_ROWS, NARROW, ROW } from './rows';

const SLIDE = { ms: 300, ease: 'quadOut' } as const;

/** Lies hidden under the list, which makes room when it comes out at its right with a friend or a letter. */
export class SidePanel {
  private isOut = false;

  constructor(private readonly ui: FriendsDialogUI) {
    ui.backBtn.on('click', this.hide, this);
  }

  open(page: 'friend' | 'letter') {
    const { roleInfoBox, msgInfoBox } = this.ui;
    roleInfoBox.visible = page === 'friend';
    msgInfoBox.visible = page === 'letter';
    this.slide(true);
  }

  hide() {
    this.slide(false);
  }

  /** How wide the rows beside it are. */
  get rowWidth() {
    return this.isOut ? NARROW : ROW.width;
  }

  private slide(out: boolean) {
    if (out === this.isOut) return;
    this.isOut = out;
    const { infoBox } = this.ui;
    stopTweens(infoBox);
    if (out) tween(infoBox, { x: SIDE_X.out }, SLIDE.ms, { ease: SLIDE.ease });
    else infoBox.x = SIDE_X.in;
    this.makeRoom();
  }

  private makeRoom() {
    const { panel, page, ribbon, closeBtn, friendList, emailList } = this.ui;
    const width = this.rowWidth + AROUND_ROWS;
    panel.width = width;
    page.width = width - 36;
    ribbon.x = width / 2;
    closeBtn.x = width - 8;
    for (const list of [friendList, emailList]) {
      list.width = this.rowWidth + 16;
      list.refresh();
    }
  }
}

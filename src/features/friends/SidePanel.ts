import { stopTweens, tween } from '../../engine/time/tween';
import { FRAME_X, type FriendsDialogUI, SIDE_X } from './FriendsDialogUI';

const SLIDE = { ms: 300, ease: 'quadOut' } as const;

/** Lies hidden under the list and comes out at its right, with a friend or a letter. */
export class SidePanel {
  private isOut = false;

  constructor(private readonly ui: FriendsDialogUI) {
    ui.backBtn.on('click', () => this.slide(false), ui);
  }

  open(page: 'friend' | 'letter') {
    const { roleInfoBox, msgInfoBox } = this.ui;
    roleInfoBox.visible = page === 'friend';
    msgInfoBox.visible = page === 'letter';
    this.slide(true);
  }

  /** At once. */
  hide() {
    this.slide(false, 0);
  }

  private slide(out: boolean, ms: number = SLIDE.ms) {
    if (out === this.isOut) return;
    this.isOut = out;
    const { frame, infoBox } = this.ui;
    const to = out ? 'out' : 'in';
    for (const [node, x] of [
      [frame, FRAME_X[to]],
      [infoBox, SIDE_X[to]],
    ] as const) {
      stopTweens(node);
      if (ms) tween(node, { x }, ms, { ease: SLIDE.ease });
      else node.x = x;
    }
  }
}

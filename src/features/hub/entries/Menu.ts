import { closeElsewhere } from '../../../app/closeElsewhere';
import { assign } from '../../../engine/assign';
import { tappedOnce } from '../../../engine/pointer';
import { stage } from '../../../engine/stage';
import { clock } from '../../../engine/time/clock';
import { tween } from '../../../engine/time/tween';
import { SoundUtil } from '../../../sound/SoundUtil';
import type { NewMainViewUI } from '../NewMainViewUI';

const FOLD_MS = 500;
/** How much of the folded menu shows: the button that unfolds it. */
const SHOWN = 34;
const TOP = 138;

/** The entries that fold out from the right edge. */
export class Menu {
  private folding = false;
  private folded = true;

  constructor(private readonly ui: NewMainViewUI) {
    ui.menuBtn.on('click', this.fold, this);
    // The open menu hides buildings that the player may look for next.
    closeElsewhere(ui, 'up', [ui.otherGroup], () => this.folded || this.fold());
  }

  fit() {
    const { ui } = this;
    const { x: left, y: top, width } = stage.rectIn(ui);
    const right = left + width;
    assign(ui.otherGroup, { x: this.placeX, y: top + TOP });
    assign(ui.kefuBtn, { x: right - 46, y: top + TOP + 140 });
    assign(ui.aboutBtn, { x: right - 46, y: top + TOP + 215 });
  }

  /** While the menu is folded, its button tells that something new waits in it. */
  showNews() {
    this.ui.menuNews.visible = this.folded && this.ui.newMsgPoint.visible;
  }

  private get placeX() {
    const { x, width } = stage.rectIn(this.ui);
    const setting = x + width - 46;
    return this.folded ? setting - SHOWN : setting - this.ui.otherGroup.width;
  }

  private fold() {
    if (this.folding) return;
    tappedOnce();
    this.folding = true;
    this.folded = !this.folded;
    this.showNews();
    SoundUtil.playLocalSound('sound/foldpanel.wav');
    const { otherGroup, menuBtn } = this.ui;
    const done = () => {
      menuBtn.scaleX *= -1;
    };
    tween(otherGroup, { x: this.placeX }, FOLD_MS, { ease: 'backIn', done });
    clock.after(FOLD_MS, this.settle, this);
  }

  private settle() {
    this.folding = false;
  }
}

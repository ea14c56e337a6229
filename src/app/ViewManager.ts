import type { Screen, View } from '../engine/screen';
import { screens } from '../engine/stack';

/** Full-screen views over the hub. The hub hides under each of them; nobody counts how many are open. */
export const ViewManager = {
  /** The hub, once it is there. */
  mainview: undefined as Screen | undefined,

  addView(view: View, hideHub = true) {
    view.show();
    const { mainview } = this;
    if (!hideHub || !mainview) return;
    mainview.visible = false;
    view.once('removed', () => (mainview.visible = true), mainview);
  },

  /** Part of a view's own `close`, which also ends it. */
  removeView(view: Screen, showHub = true) {
    const wasVisible = !!this.mainview?.visible;
    view.removeSelf();
    if (this.mainview) this.mainview.visible = showHub || wasVisible;
  },

  /** Each dialog closes by its own `close`. */
  closeAllDialog: () => screens.closeAll(),
};

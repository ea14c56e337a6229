import type { Screen, View } from '../engine/screen';
import { screens } from '../engine/stack';

/** Full-screen views over the hub. The hub hides under each of them; nobody counts how many are open. */
export const ViewManager = {
  /** The hub, once it is there. */
  mainview: undefined as Screen | undefined,

  addView(view: View, hideHub = true) {
    view.show();
    if (hideHub && this.mainview) this.mainview.visible = false;
  },

  /** Part of a view's own `close`, which also ends it. */
  removeView(view: Screen, showHub = true) {
    view.removeSelf();
    if (showHub && this.mainview) this.mainview.visible = true;
  },

  /** Each dialog closes by its own `close`. */
  closeAllDialog: () => screens.closeAll(),
};

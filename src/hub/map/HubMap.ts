import { stage } from '../../engine/stage';
import type { NewMainViewUI } from '../../ui/common/NewMainViewUI';
import { designScale } from '../../util/fit';

/** The island, which is moved and zoomed by hand, and what always moves on it. */
export class HubMap {
  constructor(private readonly ui: NewMainViewUI) {}

  /** The window has another shape. */
  fit() {
    const scale = designScale();
    Object.assign(this.ui.sky, { width: stage.width / scale, height: stage.height / scale });
  }

  /** Comes down to the island, once the player is known. */
  zoomIn() {}
}

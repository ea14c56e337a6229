import { assign } from '../../../engine/assign';
import type { WorldIslandUI } from './WorldIslandUI';

/** The signs in the lower right corner: the way to the next level, and to the words of the island. */
export class Signs {
  constructor(private readonly scene: WorldIslandUI) {}

  show(visible: boolean) {
    const { detailBtn, skipBtn, totalExportBtn, lookWordBtn, countBox } = this.scene;
    for (const sign of [detailBtn, skipBtn, totalExportBtn, lookWordBtn, countBox]) sign.visible = visible;
  }

  /** `right` and `bottom`: the corner of the stage in the units of the scene. */
  fit(right: number, bottom: number) {
    const { detailBtn, skipBtn, totalExportBtn, lookWordBtn, countBox } = this.scene;
    for (const sign of [detailBtn, skipBtn]) sign.x = right - 72;
    for (const sign of [totalExportBtn, lookWordBtn]) sign.x = right - 228;
    assign(countBox, { x: right - 204, y: bottom - 292 });
    for (const sign of [detailBtn, totalExportBtn]) sign.y = bottom - 250;
    for (const sign of [skipBtn, lookWordBtn]) sign.y = bottom - 106;
  }
}

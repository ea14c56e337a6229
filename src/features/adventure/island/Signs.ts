import type { WorldIslandUI } from './WorldIslandUI';

/** The signs in the lower right corner: the way to the next level, and to the words of the island. */
export class Signs {
  constructor(private readonly scene: WorldIslandUI) {}

  show(visible: boolean) {
    const { detailBtn, skipBtn, totalExportBtn, lookWordBtn, totalWordBox } = this.scene;
    for (const sign of [detailBtn, skipBtn, totalExportBtn, lookWordBtn, totalWordBox])
      sign.visible = visible;
  }

  /** `right` and `bottom`: the corner of the stage in the units of the scene. */
  fit(right: number, bottom: number) {
    const { detailBtn, skipBtn, totalExportBtn, lookWordBtn, totalWordBox } = this.scene;
    for (const sign of [detailBtn, skipBtn]) sign.x = right - 62;
    for (const sign of [totalExportBtn, lookWordBtn]) sign.x = right - 172;
    totalWordBox.x = right - 329;
    for (const sign of [detailBtn, totalExportBtn, totalWordBox]) sign.y = bottom - 250;
    for (const sign of [skipBtn, lookWordBtn]) sign.y = bottom - 106;
  }
}

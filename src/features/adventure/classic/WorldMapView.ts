/*
 * Turns the shared world map into the older one, where islands open one after another up to
 * passBarrier. A tap opens the island's map of levels, or another screen for the deep sea, and a
 * closed island only gives a message.
 */
import { oneOver } from '../../../app/oneOver';
import { openScreen } from '../../../app/openScreen';
import { Tool } from '../../../app/Tool';
import { GameData } from '../../../core/GameData';
import { DEEP_SEA } from '../../../core/rules/islandProgress';
import type { GameNode } from '../../../engine/node';
import { WorldMap } from '../WorldMap';
import { beginGuide } from './classicGuide';

/** The sea as it was travelled before: from island to island, each leading to its map of levels. */
export class WorldMapView extends WorldMap {
  private readonly openOne = oneOver(this);

  constructor() {
    super();
    this.name = 'WorldMapView';
    this.olderBtn.visible = false;
  }

  /** One island opens the next. */
  protected override isOpen(island: number) {
    // With a passBarrier of 3, islands 1 to 3 are open and 4 is closed.
    return island <= this.passBarrier;
  }

  protected override get current() {
    return this.passBarrier;
  }

  protected override guide() {
    beginGuide(this.island1);
  }

  protected override onIslandClick({ name }: GameNode) {
    const island = Number(name);
    // During the guide other islands stay silent, and the guide is left standing.
    if (GameData.isInGuide && island > 1) return;
    Tool.closeGuide();
    if (!this.isOpen(island)) Tool.alert('请先通关前置关卡');
    else if (island === DEEP_SEA) this.openOne(() => openScreen('SevenIsland'));
    else this.openOne(() => openScreen('SmallLevelView', island));
  }
}

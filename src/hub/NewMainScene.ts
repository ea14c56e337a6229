import { GameData } from '../core/GameData';
import { release } from '../engine/owner';
import { stage } from '../engine/stage';
import { NewMainViewUI } from '../ui/common/NewMainViewUI';
import { fitScreen } from '../util/fit';
import { ViewManager } from '../util/ViewManager';
import { HubMap } from './map/HubMap';
import { HubSpace } from './space/HubSpace';

/**
 * The player's island, to which all roads lead back. Each area of it is a class of its own, made here with the layout;
 * areas don't know each other. What one tells the others goes through this scene, and what it registers under itself
 * ends with the scene.
 */
export class NewMainScene extends NewMainViewUI {
  private readonly map: HubMap;
  private readonly space: HubSpace;

  constructor() {
    super();
    this.name = 'MainView';
    ViewManager.mainview = this;
    this.map = new HubMap(this);
    this.space = new HubSpace(this, () => {});
    stage.on('resize', this.onResize, this);
    this.onResize();
    this.space.visit(GameData.userInfoModule.accountId);
  }

  private get areas() {
    return [this.map, this.space];
  }

  private onResize() {
    fitScreen(this);
    for (const area of this.areas) area.fit();
  }

  override destroy() {
    for (const area of this.areas) release(area);
    super.destroy();
  }
}

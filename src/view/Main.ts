import { startEngine } from '../engine/browser/start';
import { loadAtlasMap, loadVersions } from '../engine/load/load';
import { openScene } from '../engine/scene';
import { GameConfig } from './GameConfig';

/** Brings the engine up and opens the start scene, whose script takes over. */
export class Main {
  constructor() {
    startEngine().then(() => loadVersions(() => this.onVersionLoaded()));
  }

  private onVersionLoaded() {
    loadAtlasMap(() => this.onConfigLoaded());
  }

  private onConfigLoaded() {
    openScene(GameConfig.startScene);
  }
}

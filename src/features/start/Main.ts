import { Tool } from '../../app/Tool';
import { GameData } from '../../core/GameData';
import { isChannel } from '../../core/isChannel';
import { startEngine } from '../../engine/browser/start';
import { loadAtlasMap, loadVersions } from '../../engine/load/load';
import { page } from '../../engine/page';
import { openScene } from '../../engine/scene';
import { wallClock } from '../../engine/time/clock';
import { DebugManager } from '../../net/DebugManager';
import { PbSocket } from '../../net/PbSocket';
import { reloadRenewed } from '../../net/shell';
import { GameConfig } from './GameConfig';

const POLL_DEVICE_EVERY = 60_000;

/** Brings the engine up and opens the start scene, whose script takes over. */
export class Main {
  private readonly engine: Promise<void>;

  constructor() {
    this.hearErrors();
    // The versions are asked for first: they arrive while the engine gets ready, which takes the page's whole
    // attention.
    loadVersions(() => this.onVersionLoaded());
    this.engine = startEngine();
  }

  /** Players' errors are reported, and their console stays clean. Debug builds leave both to the developer. */
  private hearErrors() {
    if (GameData.IS_DEBUG) return;
    DebugManager.init();
    if (!import.meta.env.DEV) console.log = () => {};
  }

  private onVersionLoaded() {
    loadAtlasMap(() => this.engine.then(() => this.onConfigLoaded()));
  }

  private onConfigLoaded() {
    this.openDebugAids();
    page.hasUnsaved = () => PbSocket.hasUnsaved;
    page.on('online', () => PbSocket.networkIsBack(), this);
    page.on('renewed', reloadRenewed, this);
    openScene(GameConfig.startScene);
    if (Tool.hasNativeShell()) wallClock.every(POLL_DEVICE_EVERY, this.pollDevice, this);
    else this.holdPage();
  }

  /** Children swipe over the edge of the screen. */
  private holdPage() {
    page.holdBack(() => Tool.tip('再返回一次，就离开词屿啦'));
  }

  private async openDebugAids() {
    const details = GameConfig.debug || page.parameter('debug') === 'true';
    if (!details && !GameConfig.stat) return;
    const { openDebugPanel } = await import('../../engine/browser/debugPanel');
    openDebugPanel({ details });
  }

  /** The answers warn the player when the device runs out of room. Two stores do that themselves. */
  private pollDevice() {
    if (isChannel('ZOZEZE', 'RONGYAO')) return;
    Tool.getDeviceDiskInfo();
    Tool.getDeviceMemoryInfo();
  }
}

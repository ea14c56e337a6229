/*
 * Shows a loading overlay with a bar and a running pet, and gathers the figures for an error
 * report. `show` clears the times and byte figures and starts a timer, `updateProgress` takes in
 * what the loader tells, and `close` cancels the timer. If the timer fires first, `report` sends
 * the figures and leaves the overlay open.
 */
import { LEVEL } from '../../engine/stack';
import { stage } from '../../engine/stage';
import { wallClock } from '../../engine/time/clock';
import { DebugManager } from '../../net/DebugManager';
import { coverStage, fitScreen } from '../fit';
import type { LoadInfo } from './loadMeter';
import { SmallLoadingUI } from './SmallLoadingUI';
import { type Stall, stallText, UNKNOWN_FILE } from './stallReport';

const STALLED = 80_000;
const BAR = 500;

/**
 * Covers the game while the files of a screen are loaded, and reports when that hangs. The whole run has only one
 * overlay.
 */
export class SmallLoading extends SmallLoadingUI {
  currentLoadingFile = UNKNOWN_FILE;
  totalFilesCount = 0;
  loadedFilesCount = 0;
  totalFilesSize = 0;
  loadedFilesSize = 0;
  /** Bytes a second. */
  downloadSpeed = 0;
  showTime = 0;
  /** 0 until progress was told. */
  firstUpdateTime = 0;
  lastUpdateTime = 0;
  lastLoadedSize = 0;

  constructor() {
    super();
    this.name = 'SmallLoading';
    this.level = LEVEL.loading;
    this.reusable = true;
    this.popupEffect = null;
    this.closeEffect = null;
    stage.on('resize', this.onResize, this);
    this.pet.url = 'newspine/unlimit/pet/huli01.sk';
  }

  override show() {
    this.firstUpdateTime = this.lastUpdateTime = this.lastLoadedSize = 0;
    this.downloadSpeed = this.totalFilesSize = this.loadedFilesSize = 0;
    this.showTime = wallClock.now();
    this.showPart(0);
    this.onResize();
    this.pet.play('run', { loop: true });
    this.popup();
    // Counted from `show` and not put off by progress, so a load that is slow but still moving is
    // reported too.
    wallClock.after(STALLED, this.report, this);
  }

  hide() {
    this.close();
  }

  /** A load whose overlay was closed, in any way, no longer hangs. */
  override close() {
    this.pet.stop();
    wallClock.cancel(this.report, this);
    super.close();
  }

  updateProgress(progress: number, fileName = '', info: Partial<LoadInfo> = {}) {
    // Has to come before `ownSpeed`, which would otherwise measure the first span from time 0.
    this.noteFirstUpdate();
    this.showPart(progress);
    if (fileName) this.currentLoadingFile = fileName;
    // A figure the loader leaves out keeps its last value; a 0 that it tells is taken over.
    this.totalFilesCount = info.total ?? this.totalFilesCount;
    this.loadedFilesCount = info.loaded ?? this.loadedFilesCount;
    this.totalFilesSize = info.totalSize ?? this.totalFilesSize;
    this.loadedFilesSize = info.loadedSize ?? this.loadedFilesSize;
    this.downloadSpeed = info.downloadSpeed ?? this.ownSpeed();
  }

  /** The pet runs along with the bar. */
  private showPart(part: number) {
    this.percentTxt.text = `马上就好… ${Math.floor(100 * part)}%`;
    // `report` reads the progress back from this width: at 0.5 the bar is 250 wide, and 250 / 500
    // is 0.5 again.
    this.bar.width = BAR * part;
    this.pet.x = this.bar.x + this.bar.width;
  }

  private noteFirstUpdate() {
    if (this.firstUpdateTime) return;
    this.firstUpdateTime = this.lastUpdateTime = wallClock.now();
    this.lastLoadedSize = 0;
  }

  /** For loads that tell bytes but no speed. */
  private ownSpeed() {
    const elapsed = wallClock.now() - this.lastUpdateTime;
    const growth = this.loadedFilesSize - this.lastLoadedSize;
    // After a second or less, or without new bytes, the old speed stands. The marks stay too, so
    // the next call measures over the longer span.
    if (elapsed <= 1000 || growth <= 0) return this.downloadSpeed;
    this.lastUpdateTime = wallClock.now();
    this.lastLoadedSize = this.loadedFilesSize;
    const sample = (growth / elapsed) * 1000;
    // The first sample counts in full, later ones by a fifth, so the speed doesn't jump. 300,000
    // bytes in 1500 ms are a sample of 200,000; after a speed of 100,000 that gives 120,000.
    return this.downloadSpeed ? 0.8 * this.downloadSpeed + 0.2 * sample : sample;
  }

  private report() {
    // Without any update there is no delay to tell, and the report carries -1 for it.
    const hasReceivedUpdate = this.firstUpdateTime > 0;
    const stall: Stall = {
      currentFile: this.currentLoadingFile,
      totalFiles: this.totalFilesCount,
      loadedFiles: this.loadedFilesCount,
      totalFilesSize: this.totalFilesSize,
      loadedFilesSize: this.loadedFilesSize,
      downloadSpeed: this.downloadSpeed,
      progress: this.bar.width / BAR,
      showTimeMs: wallClock.now() - this.showTime,
      hasReceivedUpdate,
      updateDelayMs: hasReceivedUpdate ? this.firstUpdateTime - this.showTime : -1,
    };
    DebugManager.reportError(stallText(stall), '网络异常', { ...stall });
  }

  private onResize() {
    // This stretches the background to the stage's shape, so `coverStage` must follow to give it
    // back its own proportions.
    fitScreen(this);
    coverStage(this.bg);
  }
}

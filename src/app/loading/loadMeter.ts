import { random } from '../../engine/random';
import { wallClock } from '../../engine/time/clock';

/** What is told about a load on its way. */
export interface LoadInfo {
  /** Files in all, and done. */
  total: number;
  loaded: number;
  /** Bytes in all, and done. */
  totalSize: number;
  loadedSize: number;
  /** Bytes a second; absent until there was time to measure. */
  downloadSpeed?: number;
}

const BYTES_OF_A_FILE = 300 * 1024;
const SLOWEST = 10 * 1024;
const FASTEST = 5 * 1024 * 1024;
const KEPT_SAMPLES = 8;

/**
 * Counts one load and estimates its speed. The speed is meant to be looked at: it is smoothed, moves a little and
 * stays between two bounds.
 */
export class LoadMeter {
  readonly info: LoadInfo;
  private samples: number[] = [];
  private last = { part: 0, size: 0, time: wallClock.now() };

  constructor(total: number) {
    this.info = { total, loaded: 0, totalSize: 0, loadedSize: 0 };
  }

  /** `bytes` are those of all files as far as known, 0 when nothing is. */
  update(part: number, bytes: number): LoadInfo {
    const { info, last } = this;
    info.loaded = Math.floor(part * info.total);
    info.totalSize = bytes || info.totalSize || BYTES_OF_A_FILE * info.total;
    const elapsed = wallClock.now() - last.time;
    if (elapsed <= 100) return info;
    info.loadedSize = Math.floor(part * info.totalSize);
    if (part <= last.part) return info;
    const rate = ((info.loadedSize - last.size) / elapsed) * 1000;
    if (rate > 0) info.downloadSpeed = this.speed(rate, elapsed);
    this.last = { part, size: info.loadedSize, time: wallClock.now() };
    return info;
  }

  private speed(rate: number, elapsed: number) {
    const sample = Math.min(rate, FASTEST) * (elapsed < 200 ? 0.7 : 1);
    this.samples = [...this.samples, sample].slice(-KEPT_SAMPLES);
    const mean = weightedMean(withoutExtremes(this.samples));
    const before = this.info.downloadSpeed;
    if (!before) return mean;
    const speed = (0.9 * before + 0.1 * mean) * (0.95 + 0.1 * random());
    if (speed < SLOWEST) return SLOWEST + 5120 * random();
    return speed > FASTEST ? FASTEST * (0.9 + 0.1 * random()) : speed;
  }
}

/** Of more than four samples the lowest and the highest don't count. */
const withoutExtremes = (samples: number[]) =>
  samples.length > 4 ? [...samples].sort((a, b) => a - b).slice(1, -1) : samples;

/** Later values weigh more. */
function weightedMean(values: number[]) {
  const weights = (values.length * (values.length + 1)) / 2;
  return values.reduce((sum, value, at) => sum + value * (at + 1), 0) / weights;
}

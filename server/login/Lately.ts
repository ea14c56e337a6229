import { HOUR_MS } from '../rules/day';
import { printOf } from '../store/secrets';

/**
 * What has happened lately: each thing at most so often in a `time`, also all at once. Then there is room for one more
 * each time that one is forgotten: nobody waits for the clock to strike. What must never be more in a day is counted by an
 * `Allowance`.
 */
export class Lately {
  /** When all that was noted of a thing is forgotten. What was noted last stands last. */
  private readonly until = new Map<string, number>();
  private readonly pause: number;

  constructor(
    private readonly now: () => number,
    most = 1,
    private readonly time = HOUR_MS,
  ) {
    this.pause = time / most;
  }

  has = (...thing: unknown[]) => this.left(keyOf(thing)) > 0;

  isRoomFor = (...thing: unknown[]) => this.left(keyOf(thing)) <= this.time - this.pause;

  /** False when there is no room for it. */
  note(...thing: unknown[]) {
    if (!this.isRoomFor(...thing)) return false;
    const key = keyOf(thing);
    const until = this.now() + this.left(key) + this.pause;
    this.until.delete(key);
    this.until.set(key, until);
    for (const oldest of this.until.keys()) {
      if (this.left(oldest)) break;
      this.until.delete(oldest);
    }
    return true;
  }

  /** In milliseconds. */
  private left(key: string) {
    const left = (this.until.get(key) ?? 0) - this.now();
    // A clock that was ahead tells nothing.
    return left > 0 && left <= this.time ? left : 0;
  }
}

/** No password lies in memory. */
const keyOf = (thing: unknown[]) => printOf(JSON.stringify(thing));

const HOUR_MS = 3_600_000;

/**
 * So many in an hour, also all at once. Then there is room for one more each time that one is forgotten: nobody waits for the
 * clock to strike. What must never be more in a day is counted by an `Allowance`.
 */
export class Hourly {
  /** When all that was counted of a thing is forgotten. What was counted last stands last. */
  private readonly until = new Map<string, number>();
  private readonly pause: number;

  constructor(
    most: number,
    private readonly now: () => number,
  ) {
    this.pause = HOUR_MS / most;
  }

  isLeft = (thing: string) => this.busy(thing) <= HOUR_MS - this.pause;

  take(thing: string) {
    if (!this.isLeft(thing)) return false;
    const until = this.now() + this.busy(thing) + this.pause;
    this.until.delete(thing);
    this.until.set(thing, until);
    for (const oldest of this.until.keys()) {
      if (this.busy(oldest)) break;
      this.until.delete(oldest);
    }
    return true;
  }

  /** In milliseconds. */
  busy(thing: string) {
    const left = (this.until.get(thing) ?? 0) - this.now();
    // A clock that was ahead tells nothing.
    return left > 0 && left <= HOUR_MS ? left : 0;
  }
}

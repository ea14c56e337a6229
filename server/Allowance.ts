export const minuteOf = (now: number) => Math.floor(now / 60_000);

/** Of more, what was taken least is forgotten until half is left: else whatever comes next would be forgotten at once. */
const MANY = 100_000;

/**
 * How often something can be had each minute, hour or day, from one place and in all, so that nobody fills the log or the
 * memory with it. Half is kept for places that haven't asked yet: a stranger may have many, but leaves something to
 * others.
 */
export class Allowance {
  private counted?: number | string;
  private readonly taken = new Map<string, number>();

  constructor(
    private readonly each: number,
    private readonly all: number,
    /** The minute, hour or day that it is: each begins anew. */
    private readonly period: () => number | string = () => minuteOf(Date.now()),
  ) {}

  /** Whether there is more for this place before the next one begins. Each thing that is asked for is counted apart. */
  isLeft(place: string, thing = '') {
    const period = this.period();
    if (period !== this.counted) this.taken.clear();
    this.counted = period;
    const [taken = 0, total = 0] = [this.taken.get(`${thing} ${place}`), this.taken.get(thing)];
    return taken < this.each && total < (taken ? this.all / 2 : this.all);
  }

  /** False when nothing is left. */
  take(place: string, thing = '') {
    if (!this.isLeft(place, thing)) return false;
    if (this.taken.size > MANY)
      for (let few = 1; this.taken.size > MANY / 2; few++)
        for (const [counted, times] of this.taken) if (times <= few) this.taken.delete(counted);
    for (const counted of [`${thing} ${place}`, thing])
      this.taken.set(counted, (this.taken.get(counted) ?? 0) + 1);
    return true;
  }
}

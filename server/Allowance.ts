const MINUTE_MS = 60_000;

/**
 * How often something can be had each minute, from one place and in all, so that nobody fills the log or the memory with
 * it. Half is kept for places that haven't asked yet: a stranger may have many, but leaves something to others.
 */
export class Allowance {
  private minute = 0;
  private total = 0;
  private readonly taken = new Map<string, number>();

  constructor(
    private readonly each: number,
    private readonly all: number,
    private readonly now = Date.now,
  ) {}

  /** False when there is no more for this place until the next minute. */
  take(place: string) {
    const minute = Math.floor(this.now() / MINUTE_MS);
    if (minute !== this.minute) {
      this.minute = minute;
      this.total = 0;
      this.taken.clear();
    }
    const taken = this.taken.get(place) ?? 0;
    if (taken >= this.each || this.total >= (taken ? this.all / 2 : this.all)) return false;
    this.taken.set(place, taken + 1);
    this.total++;
    return true;
  }
}

/** Lines of the log that tell what others have sent, by their places or accounts. */
export const logLines = new Allowance(20, 200);

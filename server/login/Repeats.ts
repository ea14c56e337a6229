import { printOf } from '../store/secrets';

const KEPT_MS = 2 * 60_000;

/**
 * What was accepted a moment ago. A code opens an account only once: where the answer was lost, the same device may ask the
 * same again for a while, and is let in all the same.
 */
export class Repeats {
  private readonly answered = new Map<string, number>();

  constructor(private readonly now: () => number) {}

  keep(...asked: string[]) {
    const now = this.now();
    for (const [other, at] of this.answered) if (!isFresh(at, now)) this.answered.delete(other);
    this.answered.set(keyOf(asked), now);
  }

  has(...asked: string[]) {
    const at = this.answered.get(keyOf(asked));
    return at !== undefined && isFresh(at, this.now());
  }
}

/** A clock that was ahead tells nothing. */
const isFresh = (at: number, now: number) => at <= now && at > now - KEPT_MS;

/** No password lies in memory. */
export const keyOf = (asked: string[]) => printOf(JSON.stringify(asked));

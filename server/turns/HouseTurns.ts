import type { EventEmitter } from 'node:events';
import { type Guest, guest, type Turns } from './Turns';

/**
 * In ms: each turn of a house comes so much later than the one before, and never so late that strangers come first. A class
 * doesn't notice, but a thousand who ask behind one network address at one moment keep nobody elsewhere waiting.
 */
const [NEXT, LATEST] = [0.03, 40];

interface Waiting extends Guest {
  place: () => number;
}

/** A house has as many turns as those behind one network address ask for. Each goes to whoever is first there by then. */
export class HouseTurns {
  private last = 0;
  private readonly waiting = new Set<Waiting>();

  constructor(private readonly turns: Turns) {}

  /** Whether the next turn would come as if there had been none before. */
  isFree = (now: number) => this.last <= now && !this.waiting.size;

  /** Whoever asks at `now` has a `place` after that, which changes with what they take meanwhile. */
  next(place: () => number, now: number, visitor?: EventEmitter) {
    this.last = Math.min(Math.max(this.last + NEXT, now), now + LATEST);
    this.turns.next(place() - now + this.last).then(this.give);
    return new Promise<void>((begin) => {
      this.waiting.add(Object.assign(guest(begin, visitor), { place }));
    });
  }

  private give = () => {
    let first: Waiting | undefined;
    let least = Number.POSITIVE_INFINITY;
    for (const each of this.waiting) {
      const place = each.place();
      if (!each.begin) this.waiting.delete(each);
      else if (place < least) [first, least] = [each, place];
    }
    if (!first) return;
    this.waiting.delete(first);
    first.begin?.();
  };
}

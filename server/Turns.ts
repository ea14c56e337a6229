import type { EventEmitter } from 'node:events';
import { setImmediate } from 'node:timers/promises';

/** So long one after the other has a turn, before the game hears what has come in meanwhile. */
const TURN_MS = 4;
/** Who has a share of the time gets at most so much at once, in ms. */
const MOST_MS = 40;

interface Waiting {
  place: number;
  /** Nothing when they have gone. */
  begin?: () => void;
}

/** For work that is short, but that many ask for at once: in the order in which they ask, unless they name a place. */
export class Turns {
  private waiting: Waiting[] = [];
  /** Somebody has a turn, or waits for one. */
  isAtWork = false;
  /** When the game has to hear others first. */
  private end = Number.POSITIVE_INFINITY;
  private begunAt = 0;

  /** `share` is the part of the time that this line gets also where all others together take long. */
  constructor(private readonly share = 0) {}

  /**
   * Done when the caller may do a piece of work: the smaller the place, the sooner. Once the `visitor` has gone it never
   * comes, and what they have asked for isn't held: else thousands who ask and go would fill the memory.
   */
  next = (place = 0, visitor?: EventEmitter) =>
    new Promise<void>((begin) => {
      const leave = () => {
        asker.begin = undefined;
      };
      const asker: Waiting = {
        place,
        begin() {
          visitor?.off('close', leave);
          begin();
        },
      };
      visitor?.once('close', leave);
      this.lineUp(asker);
      if (!this.isAtWork) this.workOff();
    });

  private lineUp(newcomer: Waiting) {
    let [from, to] = [0, this.waiting.length];
    while (from < to) {
      const middle = (from + to) >> 1;
      if (this.waiting[middle].place > newcomer.place) to = middle;
      else from = middle + 1;
    }
    this.waiting.splice(from, 0, newcomer);
  }

  private async workOff() {
    this.isAtWork = true;
    // Straight from an event, a tick would come before the work that is to be done by then.
    await undefined;
    while (this.waiting.length) {
      while (performance.now() > this.end) await setImmediate();
      if (this.end === Number.POSITIVE_INFINITY) {
        const now = performance.now();
        this.end = now + Math.max(TURN_MS, Math.min(this.share * (now - this.begunAt), MOST_MS));
        this.begunAt = now;
        setImmediate().then(this.hearOthers);
      }
      const asker = this.waiting.shift();
      if (!asker?.begin) {
        // Thousands may have gone, and would take long to leave a long line one by one.
        this.waiting = this.waiting.filter(({ begin }) => begin);
        continue;
      }
      asker.begin();
      // It comes once all is done that has nothing to wait for.
      await new Promise<void>((done) => process.nextTick(done));
    }
    this.isAtWork = false;
  }

  private hearOthers = () => {
    this.end = Number.POSITIVE_INFINITY;
  };
}

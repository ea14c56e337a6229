import type { EventEmitter } from 'node:events';
import { setImmediate } from 'node:timers/promises';

/** So long there is one turn after the other, before the game hears what has come in meanwhile. */
const TURN_MS = 4;
/** Who has a share of the time gets at most so much at once, in ms. */
const MOST_MS = 40;

interface Waiting {
  place: number;
  /** Nothing when they have gone. */
  begin?: () => void;
}

/** Where somebody waits. One thread does the work of all lines: with times of their own, ten would take most of it. */
const lines = new Set<Turns>();
let isAtWork = false;

/** For work that is short, but that many ask for at once: in the order in which they ask, unless they name a place. */
export class Turns {
  private waiting: Waiting[] = [];

  /** `share` is the part of the time that all lines with one get together, also where the others take long. */
  constructor(readonly share = 0) {}

  /** Somebody has a turn, or waits for one, in whatever line. */
  get isAtWork() {
    return isAtWork;
  }

  /**
   * Done when the caller may do a piece of work: the smaller the place, the sooner. Once the `visitor` has gone it never
   * comes, and what they have asked for isn't held: else thousands who ask and go would fill the memory. `left` hears of it.
   */
  next = (place = 0, visitor?: EventEmitter, left?: () => void) =>
    new Promise<void>((begin) => {
      const leave = () => {
        asker.begin = undefined;
        left?.();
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
      lines.add(this);
      if (!isAtWork) workOff();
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

  /** Done once the first one who is still there has had their turn. */
  async giveTurn() {
    // Thousands may have gone, and would take long to leave a long line one by one.
    if (!this.waiting[0]?.begin) this.waiting = this.waiting.filter(({ begin }) => begin);
    const asker = this.waiting.shift();
    if (!this.waiting.length) lines.delete(this);
    asker?.begin?.();
    // It comes once all is done that has nothing to wait for.
    await new Promise<void>((done) => process.nextTick(done));
  }
}

async function workOff() {
  isAtWork = true;
  // Straight from an event, a tick would come before the work that is to be done by then.
  await undefined;
  for (let begunAt = performance.now(), lasted = 0; ; ) {
    await workRound(begunAt, lasted);
    if (!lines.size) break;
    await setImmediate();
    lasted = performance.now() - begunAt;
    begunAt += lasted;
  }
  isAtWork = false;
}

/** Every line has a turn, and more as long as there is time. Then the game hears what has come in meanwhile. */
async function workRound(begunAt: number, lasted: number) {
  let shared = 0;
  for (let turns = 0, before = -1; turns > before; ) {
    const isFirst = before < 0;
    before = turns;
    for (const line of [...lines]) {
      const now = performance.now();
      const isOver = now - begunAt > TURN_MS && shared >= Math.min(line.share * lasted, MOST_MS);
      if (isOver && !isFirst) continue;
      await line.giveTurn();
      turns++;
      if (line.share) shared += performance.now() - now;
    }
  }
}

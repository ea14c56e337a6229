import type { EventEmitter } from 'node:events';
import { setImmediate } from 'node:timers/promises';

/**
 * Whose turn it is, and where to begin to read:
 *
 * - `Turns`: short work on the one thread that answers everybody; `inPieces` is for a long answer
 * - `FairTurns`: the same for who may ask without end. `PlayersFirst` has them for requests, `FrameTurns` for what comes on
 *   game lines, and `HouseTurns` shares them out behind one network address
 * - `FairPlaces`, `AmongEquals` and `speech/pauses`: who comes when in the lines for long work that others do
 */

/** So long there is one turn after the other, before the game hears what has come in meanwhile. */
const TURN_MS = 4;
/** Lines with a share of the time get at most so much at once, in ms: else who comes in meanwhile would make it ever longer. */
const MOST_SHARED = 10;

/** Somebody who waits. */
export interface Guest {
  /** Nothing when they have gone. */
  begin?: () => void;
}

/** Once the `visitor` has gone, what they have asked for isn't held: thousands who ask and go would fill the memory. */
export function guest(begin: () => void, visitor?: EventEmitter): Guest {
  const leave = () => {
    own.begin = undefined;
  };
  const own: Guest = {
    begin() {
      visitor?.off('close', leave);
      begin();
    },
  };
  visitor?.once('close', leave);
  return own;
}

interface Waiting extends Guest {
  place: number;
}

/** Where somebody waits, the line first that has waited longest for a turn. */
const lines = new Set<Turns>();
let isAtWork = false;

/** Somebody has a turn, or waits for one. */
export const isBusy = () => isAtWork;

/** For work that is short, but that many ask for at once: in the order in which they ask, unless they name a place. */
export class Turns {
  private waiting: Waiting[] = [];

  /** `share` is the part of the time that all lines with one get together, up to `MOST_SHARED` at once. */
  constructor(readonly share = 0) {}

  /** Done when the caller may do a piece of work: the smaller the place, the sooner. It never comes once the `visitor` has gone. */
  next = (place = 0, visitor?: EventEmitter) =>
    new Promise<void>((begin) => {
      this.lineUp(Object.assign(guest(begin, visitor), { place }));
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
    lines.delete(this);
    if (this.waiting.length) lines.add(this);
    asker?.begin?.();
    // It comes once all is done that has nothing to wait for.
    await new Promise<void>((done) => process.nextTick(done));
  }
}

/**
 * What is done before the game hears others. One thread does the work of all lines: with times of their own, ten would take
 * most of it. A turn that comes while nobody waits is a part of the same round.
 */
class Round {
  isOver = false;
  readonly begunAt = performance.now();
  private readonly served = new Set<Turns>();
  private shared = 0;

  /** `lasted`: how long the round before took, with all that is no turn. */
  constructor(private readonly lasted: number) {
    setImmediate().then(() => {
      this.isOver = true;
    });
  }

  /** Every line has a turn, and more as long as there is time. */
  next() {
    const isTime = performance.now() - this.begunAt <= TURN_MS;
    for (const line of lines) {
      const isShare = this.shared < Math.min(line.share * this.lasted, MOST_SHARED);
      if (isTime || isShare || !this.served.has(line)) return line;
    }
  }

  async serve(line: Turns) {
    const begunAt = performance.now();
    this.served.add(line);
    await line.giveTurn();
    if (line.share) this.shared += performance.now() - begunAt;
  }
}

let round: Round | undefined;

async function workOff() {
  isAtWork = true;
  // Straight from an event, a tick would come before the work that is to be done by then.
  await undefined;
  while (lines.size) {
    if (!round || round.isOver) round = new Round(performance.now() - (round?.begunAt ?? 0));
    const line = round.next();
    if (line) await round.serve(line);
    else await setImmediate();
  }
  isAtWork = false;
}

const pieces = new Turns();

/** Gives what one long answer waits for between its pieces: others go on meanwhile. */
export function inPieces() {
  let begunAt = performance.now();
  return async () => {
    if (performance.now() - begunAt < TURN_MS) return;
    await pieces.next();
    begunAt = performance.now();
  };
}

import type { EventEmitter } from 'node:events';
import { Turns } from './Turns';

/** What takes longer, in ms, may be a pause of the machine. */
const MOST_MS = 8;
/** Little work goes on after its turn, as that of a file on its way. */
const LEAST_MS = 0.2;
/** Of the time in which somebody rests. Children hardly ever take more, and who asks all the time never rests. */
const FORGIVEN = 0.003;
/** Who has waited comes before others who have taken so much less, as a part of that time: nobody waits for ever. */
const PATIENCE = 0.01;

/** Of the time, for those who play, in each line where they wait. */
export const FOR_PLAYERS = 0.25;

interface Asker {
  /** In ms, what they took while others waited and haven't rested for since. What they still wait for counts as the most. */
  taken: number;
  restsSince: number;
}

/** For those who may ask again and again: who has taken less comes sooner, however many others there are. */
export class FairTurns {
  private readonly turns: Turns;
  private readonly askers = new WeakMap<object, Asker>();

  constructor(share?: number) {
    this.turns = new Turns(share);
  }

  /** It never comes once the `visitor` has gone. */
  async next(who: object, visitor?: EventEmitter) {
    const askedAt = performance.now();
    const asker = this.askers.get(who) ?? { taken: 0, restsSince: askedAt };
    this.askers.set(who, asker);
    const taken = Math.max(asker.taken - FORGIVEN * (askedAt - asker.restsSince), 0);
    asker.taken = taken + MOST_MS;
    asker.restsSince = askedAt;
    const isAlone = !this.turns.isAtWork;
    await this.turns.next(taken + PATIENCE * askedAt, visitor);
    const begunAt = performance.now();
    // Not only at the end: what they ask next may follow before.
    asker.taken -= MOST_MS;
    process.nextTick(() => {
      asker.restsSince = performance.now();
      if (!isAlone) asker.taken += Math.min(Math.max(asker.restsSince - begunAt, LEAST_MS), MOST_MS);
    });
  }
}

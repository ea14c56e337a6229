import type { EventEmitter } from 'node:events';
import { Turns } from './Turns';

/** In ms. What takes longer may be a pause of the machine, and whoever asks for the first time may ask for as much. */
const MOST_MS = 16;
/** Of the time in which somebody rests. Players rest far longer than they are answered, and who asks all the time never does. */
const FORGIVEN = 0.01;

interface Asker {
  /** In ms, what they took while others waited and haven't rested for since. What they still wait for counts as the most. */
  taken: number;
  restsSince: number;
}

/** For those who may ask again and again: who has taken less comes sooner, however many others there are. */
export class FairTurns {
  private readonly turns = new Turns();
  private readonly askers = new WeakMap<object, Asker>();

  /** It never comes once the `visitor` has gone. */
  async next(who: object, visitor?: EventEmitter) {
    const askedAt = performance.now();
    const asker = this.askers.get(who) ?? { taken: MOST_MS, restsSince: askedAt };
    this.askers.set(who, asker);
    const place = Math.max(asker.taken - FORGIVEN * (askedAt - asker.restsSince), 0);
    asker.taken = place + MOST_MS;
    asker.restsSince = askedAt;
    const isAlone = !this.turns.isAtWork;
    await this.turns.next(place, visitor);
    const begunAt = performance.now();
    process.nextTick(() => {
      asker.restsSince = performance.now();
      asker.taken -= isAlone ? MOST_MS : Math.max(MOST_MS - (asker.restsSince - begunAt), 0);
    });
  }
}

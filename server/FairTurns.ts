import type { EventEmitter } from 'node:events';
import { isBusy, Turns } from './Turns';

/** What takes longer, in ms, may be a pause of the machine. */
const MOST_MS = 8;
/** Little work goes on after its turn, as that of a file on its way. */
const LEAST_MS = 0.2;
/**
 * Of the time in which somebody rests. Children hardly ever take more, and who asks all the time never rests. But a script can
 * take turns with a thousand names, each of which rests meanwhile: to strangers, little is forgiven.
 */
const [FORGIVEN, FORGIVEN_STRANGER] = [0.003, 0.00001];
/** In ms: so much later, or more, come all who haven't studied. */
export const STRANGER = 250;
/** Who has waited comes before others who have taken so much less, as a part of that time: nobody waits for ever. */
const PATIENCE = 0.01;

/**
 * In ms: each who asks behind a network address comes so much later than the one before, and never as late as strangers.
 * A class doesn't notice, but a thousand who ask there at one moment keep nobody elsewhere waiting.
 */
const NEXT = 0.1;

/** Of the time, for all that is done at once for those who play. */
export const FOR_PLAYERS = 0.5;

/** Before those are forgotten who have rested for long enough. */
const MANY = 1000;

interface Asker {
  /** In ms, what they took while others waited and haven't rested for since. */
  taken: number;
  restsSince: number;
  /** As if they had taken so many ms more. */
  later: number;
  /** So many of their questions wait. Each counts as little work: a page asks for twenty files at once. */
  waiting: number;
}

const takenBy = ({ taken, restsSince, later }: Asker, now: number) =>
  Math.max(taken - (later >= STRANGER ? FORGIVEN_STRANGER : FORGIVEN) * (now - restsSince), 0);

/** For those who may ask again and again: who has taken less comes sooner, however many others there are. */
export class FairTurns {
  private readonly turns: Turns;
  private readonly named = new Map<string, Asker>();
  private readonly nameless = new WeakMap<object, Asker>();
  private most = MANY;
  private mostHouses = MANY;
  /** The place of the last one who has asked in each house. */
  private readonly houses = new Map<unknown, number>();

  constructor(share?: number) {
    this.turns = new Turns(share);
  }

  /** It never comes once the `visitor` has gone. Who comes `later` waits as if they had taken so many ms more. */
  async next(who: object | string, visitor?: EventEmitter, later = 0, house?: unknown) {
    const askedAt = performance.now();
    const asker = this.askerOf(who, askedAt);
    asker.later = later;
    asker.taken = takenBy(asker, askedAt);
    asker.restsSince = askedAt;
    const ahead = asker.taken + later + LEAST_MS * asker.waiting++;
    const leave = () => {
      asker.waiting--;
    };
    const isAlone = !isBusy();
    await this.turns.next(ahead + this.placeIn(house, PATIENCE * askedAt), visitor, leave);
    const begunAt = performance.now();
    leave();
    process.nextTick(() => {
      asker.restsSince = performance.now();
      if (!isAlone) asker.taken += Math.min(Math.max(asker.restsSince - begunAt, LEAST_MS), MOST_MS);
    });
  }

  private placeIn(house: unknown, now: number) {
    if (!house) return now;
    if (this.houses.size > this.mostHouses) {
      for (const [other, last] of this.houses) if (last <= now) this.houses.delete(other);
      this.mostHouses = 2 * this.houses.size + MANY;
    }
    const last = this.houses.get(house) ?? 0;
    const place = Math.min(Math.max(last + NEXT, now), now + STRANGER / 2);
    this.houses.set(house, place);
    return place;
  }

  private askerOf(who: object | string, now: number) {
    if (this.named.size > this.most) this.forget(now);
    const askers = (typeof who === 'string' ? this.named : this.nameless) as Map<unknown, Asker>;
    const asker = askers.get(who) ?? { taken: 0, restsSince: now, later: 0, waiting: 0 };
    askers.set(who, asker);
    return asker;
  }

  /** Who has rested counts as somebody new. */
  private forget(now: number) {
    for (const [name, asker] of this.named)
      if (!asker.waiting && !takenBy(asker, now)) this.named.delete(name);
    this.most = 2 * this.named.size + MANY;
  }
}

import { EventEmitter } from 'node:events';
import type { Connection } from './http/Connection';
import { MINUTE_MS } from './rules/day';
import { isBusy, Turns } from './Turns';

/** What takes longer, in ms, may be a pause of the machine. */
const MOST_MS = 4;
/** Little work goes on after its turn, as that of a file on its way. */
const LEAST_MS = 0.2;
/**
 * Of the time in which somebody rests. Children hardly ever take more, and who asks all the time never rests. But a script can
 * take turns with a thousand names, each of which rests meanwhile: to strangers, little is forgiven.
 */
const [FORGIVEN, FORGIVEN_STRANGER] = [0.001, 0.00001];
/**
 * In ms: who hasn't studied yet waits as if they had taken so much more, and a browser without a player, a little longer. It
 * holds back accounts that a script has just opened, not those with which it has also played. A thousand that never stop
 * asking wait for some 20 seconds: with less, they would come before a class by then.
 */
const [STRANGER, NOBODY] = [80, 87];
/** So much less for each minute that a player has studied or, once they have, all who play at the same address. */
const MINUTE = 1.6;
/** Who has waited comes before others who have taken so much less, as a part of that time: nobody waits for ever. */
const PATIENCE = 0.0033;

/**
 * In ms: each turn of a house comes so much later than the one before, and never as late as strangers. A class doesn't
 * notice, but a thousand who ask behind one network address at one moment keep nobody elsewhere waiting.
 */
const NEXT = 0.03;

/** Of the time, for all that is done at once for those who play. */
export const FOR_PLAYERS = 0.5;

/** Before those are forgotten who have rested for long enough. */
const MANY = 1000;

/** Who asks, as far as it is known. */
type Who = Pick<Connection, 'asker'> & Partial<Pick<Connection, 'player' | 'played'>>;

interface Asker {
  /** In ms, what they took while others waited and haven't rested for since. */
  taken: number;
  restsSince: number;
  /** As if they had taken so many ms more. */
  later: number;
  /** So many of their questions wait. Each counts as little work: a page asks for twenty files at once. */
  waiting: number;
}

function laterOf({ player, played = 0 }: Who) {
  if (!player) return NOBODY;
  const { minutes } = player.standing;
  const studied = minutes && Math.max(minutes, played / MINUTE_MS);
  return Math.max(STRANGER - MINUTE * studied, 0);
}

const takenBy = ({ taken, restsSince, later }: Asker, now: number) =>
  Math.max(taken - (later >= STRANGER ? FORGIVEN_STRANGER : FORGIVEN) * (now - restsSince), 0);

interface Waiting {
  asker: Asker;
  /** Besides what they have taken by now. */
  place: number;
  /** Ends their turn when it emits 'close'. */
  turn: EventEmitter;
  begin: () => void;
}

const placeOf = ({ asker, place }: Waiting) => asker.taken + place;

/** Those who wait behind one network address. */
interface House {
  /** The place of the last turn that somebody there has asked for. */
  last: number;
  waiting: Waiting[];
}

/** For those who may ask again and again: who has taken less comes sooner, however many others there are. */
export class FairTurns {
  private readonly turns: Turns;
  private readonly named = new Map<string, Asker>();
  private readonly nameless = new WeakMap<object, Asker>();
  private most = MANY;
  private mostHouses = MANY;
  private readonly houses = new Map<unknown, House>();

  constructor(share?: number) {
    this.turns = new Turns(share);
  }

  /**
   * It never comes once the `visitor` has gone. Those of a `house` share its turns. `known`: what
   * the answer takes besides, in ms.
   */
  async next(who: Who, visitor?: EventEmitter, house?: unknown, known = 0) {
    const askedAt = performance.now();
    const asker = this.askerOf(who.asker, askedAt);
    asker.later = laterOf(who);
    asker.taken = takenBy(asker, askedAt) + known;
    asker.restsSince = askedAt;
    const ahead = asker.later + LEAST_MS * asker.waiting++;
    const leave = () => {
      asker.waiting--;
    };
    const isAlone = !isBusy();
    const patience = PATIENCE * askedAt;
    if (house) await this.turnIn(this.houseAt(house, patience), asker, ahead, patience, visitor, leave);
    else await this.turns.next(asker.taken + ahead + patience, visitor, leave);
    const begunAt = performance.now();
    leave();
    process.nextTick(() => {
      asker.restsSince = performance.now();
      if (!isAlone) asker.taken += Math.min(Math.max(asker.restsSince - begunAt, LEAST_MS), MOST_MS);
    });
  }

  private houseAt(name: unknown, now: number) {
    if (this.houses.size > this.mostHouses) {
      for (const [other, { last, waiting }] of this.houses)
        if (last <= now && !waiting.length) this.houses.delete(other);
      this.mostHouses = 2 * this.houses.size + MANY;
    }
    const house = this.houses.get(name) ?? { last: 0, waiting: [] };
    this.houses.set(name, house);
    return house;
  }

  /** The turns of a house come in their order, and each goes to whoever is first there by then. */
  private turnIn(
    house: House,
    asker: Asker,
    ahead: number,
    now: number,
    visitor?: EventEmitter,
    left?: () => void,
  ) {
    const { waiting } = house;
    house.last = Math.min(Math.max(house.last + NEXT, now), now + STRANGER / 2);
    return new Promise<void>((begin) => {
      const turn = new EventEmitter();
      const leave = () => {
        waiting.splice(waiting.indexOf(own), 1);
        own.turn.emit('close');
        left?.();
      };
      const own: Waiting = {
        asker,
        place: ahead + now,
        turn,
        begin() {
          visitor?.off('close', leave);
          begin();
        },
      };
      visitor?.once('close', leave);
      waiting.push(own);
      this.turns.next(asker.taken + ahead + house.last, turn).then(() => {
        const first = waiting.reduce((one, other) => (placeOf(other) < placeOf(one) ? other : one));
        // Whose turn it was gets the one of who was first.
        const owner = waiting.find((each) => each.turn === turn);
        if (owner) owner.turn = first.turn;
        waiting.splice(waiting.indexOf(first), 1);
        first.begin();
      });
    });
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

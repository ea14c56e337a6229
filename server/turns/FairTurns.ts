import type { EventEmitter } from 'node:events';
import type { Connection } from '../http/Connection';
import { HouseTurns } from './HouseTurns';
import { Remembered } from './Remembered';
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
 * has to be more than `PATIENCE` gives for 20 seconds: so long, a thousand accounts that never stop asking wait for a turn, and
 * would come before a class by then.
 */
const [STRANGER, NOBODY] = [80, 87];
/** So much less for each minute that a player has studied or, once they have, all who play at the same address. */
const MINUTE = 1.6;
/** Who has waited comes before others who have taken so much less, as a part of that time: nobody waits for ever. */
const PATIENCE = 0.0033;

/** Of the time, for all that is done at once for those who play. */
export const FOR_PLAYERS = 0.5;

/** Who asks, as far as it is known. */
type Who = Pick<Connection, 'asker'> & Partial<Pick<Connection, 'player' | 'played'>>;

interface Asker {
  /** In ms, what they took while others waited and haven't rested for since. */
  taken: number;
  restsSince: number;
  /** As if they had taken so many ms more. */
  later: number;
}

function laterOf({ player, played = 0 }: Who) {
  if (!player) return NOBODY;
  const { minutes } = player.standing;
  const studied = minutes && Math.max(minutes, played);
  return Math.max(STRANGER - MINUTE * studied, 0);
}

const newcomer = (): Asker => ({ taken: 0, restsSince: performance.now(), later: 0 });

function takenBy({ taken, restsSince, later }: Asker) {
  const forgiven = later >= STRANGER ? FORGIVEN_STRANGER : FORGIVEN;
  return Math.max(taken - forgiven * (performance.now() - restsSince), 0);
}

/** For those who may ask again and again: who has taken less comes sooner, however many others there are. */
export class FairTurns {
  private readonly turns: Turns;
  private readonly named = new Remembered<string, Asker>(newcomer, (asker) => !takenBy(asker));
  private readonly nameless = new WeakMap<object, Asker>();
  private readonly houses = new Remembered<unknown, HouseTurns>(
    () => new HouseTurns(this.turns),
    (house) => house.isFree(PATIENCE * performance.now()),
  );

  constructor(share?: number) {
    this.turns = new Turns(share);
  }

  /**
   * It never comes once the `visitor` has gone. Those of a `house` share its turns. `known`: what the answer takes besides, in
   * ms.
   */
  async next(who: Who, visitor?: EventEmitter, house?: unknown, known = 0) {
    const isAlone = !isBusy();
    const asker = this.askerOf(who.asker);
    asker.later = laterOf(who);
    // What they ask for counts as little work until it is done: a page asks for twenty files at once.
    asker.taken = takenBy(asker) + (isAlone ? 0 : LEAST_MS + known);
    asker.restsSince = performance.now();
    const now = PATIENCE * asker.restsSince;
    const place = () => now + asker.later + asker.taken;
    await (house ? this.houses.of(house).next(place, now, visitor) : this.turns.next(place(), visitor));
    const begunAt = performance.now();
    process.nextTick(() => {
      asker.restsSince = performance.now();
      const took = Math.min(asker.restsSince - begunAt, MOST_MS);
      if (!isAlone) asker.taken += Math.max(took - LEAST_MS, 0);
    });
  }

  private askerOf(who: object | string) {
    if (typeof who === 'string') return this.named.of(who);
    const asker = this.nameless.get(who) ?? newcomer();
    this.nameless.set(who, asker);
    return asker;
  }
}

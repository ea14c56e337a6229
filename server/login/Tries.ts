import { type Need, NOW, SoonestFirst } from '../../content/pack/soonestFirst';
import { HOUR_MS, MINUTE_MS } from '../rules/day';
import { Refusal } from '../socket/Refusal';

/** Whoever has mistyped goes on at once. */
const FREE = 2;
const LONGEST_MS = 5 * MINUTE_MS;
/** After so long without a wrong try, the waits begin anew. */
const FORGIVEN_MS = HOUR_MS;
const MOST_KNOWN = 10;
/** More than a class that shares an account. Thousands can come while one try is judged, and would fill the memory. */
const MOST_WAITING = 100;
/** More than anybody has learnt. */
const MOST_WORDS = 100_000;

/** Is told the place in line. */
type IsRight = (place: number) => boolean | Promise<boolean>;

const tooSoon = (seconds: number) => new Refusal(`为了保护账号，请${seconds}秒后再试`, 400);

/** After so many wrong tries in a row. */
const waitAfter = (wrong: number) =>
  wrong > FREE ? Math.min(1000 * 2 ** (wrong - FREE - 1), LONGEST_MS) : 0;

class Count {
  private wrong = 0;
  private since = 0;
  /** A try begins when the one before is judged, so nobody saves a wait by trying all at once. */
  private line?: SoonestFirst;

  /** `place`: in the line of those whose password is reckoned. It is when the last try was judged, once one was. */
  constructor(private place: number) {}

  async take(isRight: IsRight, now: () => number, needs: readonly Need[]) {
    this.line ??= new SoonestFirst(1);
    const { line } = this;
    if (line.length >= MOST_WAITING) line.forgetAbsent();
    if (line.length >= MOST_WAITING) throw tooSoon(1);
    return line.take(needs, async () => {
      const waited = now() - this.since;
      const seconds = Math.ceil((waitAfter(this.wrong) - waited) / 1000);
      // A clock that was set back in between tells nothing.
      if (waited >= 0 && seconds > 0) throw tooSoon(seconds);
      // Nor does one that was ahead. And who has mistyped keeps the place in line.
      const isOwner = await isRight(Math.min(this.place, now()));
      if (isOwner || this.wrong >= FREE) this.place = now();
      if (isOwner) {
        this.wrong = 0;
        return true;
      }
      if (waited > FORGIVEN_MS) this.wrong = 0;
      this.wrong++;
      this.since = now();
      const wait = waitAfter(this.wrong);
      // Thousands may have tried meanwhile. One by one, they would take long to refuse.
      if (wait) line.giveUp(tooSoon(wait / 1000));
      return false;
    });
  }
}

/**
 * The tries to open one account, or to prove one phone number. From the third wrong one on, the next waits, each time
 * twice as long. The devices and places that the owner comes from have waits of their own: neither a stranger elsewhere
 * nor a classmate on another device keeps anybody out. Only on a device that is new there an owner may have to wait for
 * the guesses of others: who guesses can be a new device each time.
 */
export class Tries {
  private readonly strangers: Count;
  private readonly known = new Map<string, Count>();

  constructor(
    private readonly now: () => number,
    /** Where the owner was seen, the last place first. */
    before: string[] = [],
    /** Who has learnt most comes first until a try was judged: a script has many accounts, but they know little. */
    words = 0,
  ) {
    this.strangers = new Count(-words);
    // No guess at somebody who knows more comes before an owner at home.
    for (const place of before.toReversed()) this.known.set(place, new Count(-words * MOST_WORDS));
  }

  knows(place: string) {
    return this.known.has(place);
  }

  get knowsMany() {
    return this.known.size >= MOST_KNOWN;
  }

  /** The owner was seen there. */
  know(...places: string[]) {
    for (const place of places) {
      const own = this.known.get(place) ?? new Count(this.now());
      this.known.delete(place);
      this.known.set(place, own);
      const [oldest] = this.known.keys();
      if (this.known.size > MOST_KNOWN) this.known.delete(oldest);
    }
  }

  /** The first of the places that is known counts. Fails with `GivenUp` for whom nobody waits any more. */
  take(places: string[], isRight: IsRight, needs = NOW) {
    const [own = this.strangers] = places.flatMap((place) => this.known.get(place) ?? []);
    return own.take(isRight, this.now, needs);
  }
}

/** Somebody who needs something. */
export interface Need {
  /** How soon: the smaller, the sooner. It may move up while they wait. */
  place: number;
  /** They have gone, or give way to all others. */
  isAbsent?: boolean;
}

/** For somebody who waits for nothing else. */
export const NOW: readonly Need[] = [{ place: 0 }];

/** For somebody who goes after so many milliseconds. */
export function waitingFor(time: number, place: number): Need {
  const end = performance.now() + time;
  return {
    place,
    get isAbsent() {
      return performance.now() >= end;
    },
  };
}

export const isWanted = (needs: readonly Need[]) => needs.some(({ isAbsent }) => !isAbsent);
const soonest = (needs: readonly Need[]) =>
  needs.reduce((least, { place }) => Math.min(least, place), Number.POSITIVE_INFINITY);

/** All who need the same, as one. More may join them. */
export const together = (needs: readonly Need[]): Need => ({
  get place() {
    return soonest(needs);
  },
  get isAbsent() {
    return !isWanted(needs);
  },
});

/** All who wanted this have gone. */
export class GivenUp extends Error {}

/** Only made once: an error notes where, which takes long. */
export const GIVEN_UP = new GivenUp();

interface Waiting {
  /** The same picture can belong to several files. */
  needs: readonly Need[];
  begin: () => void;
  giveUp: (reason: Error) => void;
}

/** Lets only so much be made at once, and chooses what comes next only when there is room for it. */
export class SoonestFirst {
  private waiting: Waiting[] = [];

  constructor(private room: number) {}

  /** So many wait. */
  get length() {
    return this.waiting.length;
  }

  take<Result>(needs: readonly Need[], work: () => Promise<Result> | Result): Promise<Result> {
    return new Promise((done, giveUp) => {
      this.waiting.push({ needs, begin: () => this.carryOut(work).then(done, giveUp), giveUp });
      this.goOn();
    });
  }

  /** There is room for more, or for less. */
  add(room: number) {
    this.room += room;
    this.goOn();
  }

  /** Ends what waits, or only some of it. */
  giveUp(reason: Error, isMeant = (_needs: readonly Need[]) => true) {
    this.waiting = this.waiting.filter(({ needs, giveUp }) => {
      if (!isMeant(needs)) return true;
      giveUp(reason);
      return false;
    });
  }

  forgetAbsent() {
    this.giveUp(GIVEN_UP, (needs) => !isWanted(needs));
  }

  private async carryOut<Result>(work: () => Promise<Result> | Result) {
    try {
      return await work();
    } finally {
      this.add(1);
    }
  }

  private goOn() {
    if (this.room <= 0) return;
    this.forgetAbsent();
    while (this.room > 0 && this.waiting.length) {
      const places = this.waiting.map(({ needs }) => soonest(needs));
      const first = places.indexOf(places.reduce((least, place) => Math.min(least, place), Infinity));
      this.room--;
      this.waiting.splice(first, 1)[0].begin();
    }
  }
}

/** What several may ask for while it is being made: it is made once, for all of them. */
export class OnceForAll<Made> {
  private readonly running = new Map<string, { needs: Need[]; made: Promise<Made> }>();

  /** `make` hears of all who need the same, also of those that come while it waits. */
  get(name: string, need: Need, make: (needs: readonly Need[]) => Promise<Made>) {
    const running = this.running.get(name);
    if (running) {
      running.needs.push(need);
      return running.made;
    }
    const needs = [need];
    const made = make(needs).finally(() => this.running.delete(name));
    this.running.set(name, { needs, made });
    return made;
  }
}

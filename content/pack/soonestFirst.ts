/** Somebody who needs something. */
export interface Need {
  /** How soon: the smaller, the sooner. It may move up while they wait. */
  place: number;
  /** They have gone, or haven't come yet. */
  isAbsent?: boolean;
}

/** For somebody who waits for nothing else. */
export const NOW: readonly Need[] = [{ place: 0 }];

export const isWanted = (needs: readonly Need[]) => needs.some(({ isAbsent }) => !isAbsent);

/** All who wanted this have gone. It is told as their broken lines are. */
export class GivenUp extends Error {
  readonly code = 'ECONNRESET';
}

interface Waiting {
  /** The same picture can belong to several files. */
  needs: readonly Need[];
  begin: () => void;
  giveUp: (reason: GivenUp) => void;
}

const placeOf = ({ needs }: Waiting) => Math.min(...needs.map(({ place }) => place));

/** Lets only so much be made at once, and chooses what comes next only when there is room for it. */
export class SoonestFirst {
  private waiting: Waiting[] = [];

  constructor(private room: number) {}

  get isAwaited() {
    return this.waiting.length > 0;
  }

  async take<Result>(needs: readonly Need[], work: () => Promise<Result> | Result): Promise<Result> {
    if (this.room) this.room--;
    else
      await new Promise<void>((begin, giveUp) => {
        this.waiting.push({ needs, begin, giveUp });
      });
    try {
      return await work();
    } finally {
      this.pass();
    }
  }

  private pass() {
    const all = this.waiting;
    this.waiting = all.filter(({ needs }) => isWanted(needs));
    for (const { needs, giveUp } of all) if (!isWanted(needs)) giveUp(new GivenUp());
    const places = this.waiting.map(placeOf);
    const first = places.indexOf(places.reduce((least, place) => Math.min(least, place), Infinity));
    if (first < 0) this.room++;
    else this.waiting.splice(first, 1)[0].begin();
  }
}

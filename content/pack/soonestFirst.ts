/** How soon something is needed: the smaller its place, the sooner. It may move up while it waits. */
export interface Need {
  place: number;
}

interface Waiting {
  /** The same picture can belong to several files. */
  needs: readonly Need[];
  begin: () => void;
}

const placeOf = ({ needs }: Waiting) => Math.min(...needs.map(({ place }) => place));

/** Lets only so much be made at once, and chooses what comes next only when there is room for it. */
export class SoonestFirst {
  private readonly waiting: Waiting[] = [];

  constructor(private room: number) {}

  async take<Result>(needs: readonly Need[], work: () => Promise<Result> | Result): Promise<Result> {
    if (this.room) this.room--;
    else await new Promise<void>((begin) => this.waiting.push({ needs, begin }));
    try {
      return await work();
    } finally {
      this.pass();
    }
  }

  private pass() {
    const places = this.waiting.map(placeOf);
    const first = places.indexOf(places.reduce((least, place) => Math.min(least, place), Infinity));
    if (first < 0) this.room++;
    else this.waiting.splice(first, 1)[0].begin();
  }
}

import { availableParallelism } from 'node:os';

/** Something to be made. The smaller its place, the sooner its turn comes; it may move up while it waits. */
export interface Wish {
  place: number;
}

interface Waiting {
  /** The same picture can belong to several files. */
  wishes: readonly Wish[];
  begin: () => void;
}

const placeOf = ({ wishes }: Waiting) => Math.min(...wishes.map(({ place }) => place));

/** Lets only so much be made at once, and chooses what comes next only when there is room for it. */
export class Turns {
  private readonly waiting: Waiting[] = [];

  constructor(private room = availableParallelism()) {}

  async take<Result>(wishes: readonly Wish[], work: () => Promise<Result> | Result): Promise<Result> {
    if (this.room) this.room--;
    else await new Promise<void>((begin) => this.waiting.push({ wishes, begin }));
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

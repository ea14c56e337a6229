import { setImmediate } from 'node:timers/promises';
import type { MadeBefore } from './cache';
import { placeOf } from './need';
import type { Made } from './pictures';
import { roomHere } from './room';
import { type Need, SoonestFirst } from './soonestFirst';

/** So many files are begun at a time: enough to keep all cores busy, and few enough for the memory. */
const BEGUN = 50;

interface Work {
  need: Need;
  /** Done once all its files are made. They are made once, however often somebody asks. */
  carryOut: () => Promise<unknown>;
}

/**
 * All that is to be made, in the order in which players need it. Nothing begins before all is known: the first players
 * wait for the names of the files.
 */
export class Plan {
  private readonly queue = new SoonestFirst(roomHere());
  private readonly all: Work[] = [];
  private readonly byPath = new Map<string, Work>();

  constructor(private readonly madeBefore: MadeBefore) {}

  /** `make` gives these files. */
  add(paths: string[], make: (made: Made) => Promise<unknown>) {
    const need = { place: Math.min(...paths.map(placeOf)) };
    const made: Made = {
      get: (from, make) =>
        this.madeBefore.get(from, (needs) => this.queue.take(needs, () => make(needs)), need),
    };
    let making: Promise<unknown> | undefined;
    const carryOut = () => {
      making ??= make(made);
      return making;
    };
    const work = { need, carryOut };
    this.all.push(work);
    for (const path of paths) this.byPath.set(path, work);
  }

  async carryOut() {
    const inOrder = this.all.sort((a, b) => a.need.place - b.need.place).values();
    const goOn = async () => {
      for (const work of inOrder) {
        await work.carryOut();
        // Players ask for files meanwhile.
        await setImmediate();
      }
    };
    await Promise.all(Array.from({ length: BEGUN }, goOn));
  }

  /** Somebody waits for this file, so it comes before all that nobody has asked for. Done once it is made. */
  async hurry(path: string) {
    const work = this.byPath.get(path);
    if (!work) return;
    work.need.place = 0;
    // Its turn may be far away.
    await work.carryOut();
  }
}

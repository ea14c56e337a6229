import type { ServerResponse } from 'node:http';
import type { Need } from '../../content/pack/soonestFirst';
import { deviceIn } from '../http/devices';
import { placeOf } from '../http/visitors';

/** So many children may play behind one network address. */
const CLASS = 50;

/** Who waits for little comes before who waits for much. */
export class FairPlaces {
  /** For how much each device waits, and how many devices of a house do. */
  private readonly waiting = new Map<string, number>();

  /** How long one thing takes, in ms: whoever comes later waits for those who came so much sooner. */
  constructor(private readonly takes: number) {}

  /** Has `work` done for a visitor, as long as they are there. */
  async wait<T>(response: ServerResponse, work: (need: Need) => Promise<T>): Promise<T> {
    const house = placeOf(response.req);
    const device = `${house} ${deviceIn(response.req)}`;
    const ahead = this.of(device) + this.of(house) / CLASS;
    const need: Need = { place: performance.now() + ahead * this.takes };
    response.once('close', () => {
      need.isAbsent = true;
    });
    if (!this.of(device)) this.add(house, 1);
    this.add(device, 1);
    try {
      return await work(need);
    } finally {
      this.add(device, -1);
      if (!this.of(device)) this.add(house, -1);
    }
  }

  private of = (name: string) => this.waiting.get(name) ?? 0;

  private add(name: string, change: number) {
    const count = this.of(name) + change;
    if (count) this.waiting.set(name, count);
    else this.waiting.delete(name);
  }
}

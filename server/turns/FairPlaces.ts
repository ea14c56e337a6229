import type { ServerResponse } from 'node:http';
import type { Need } from '../../content/pack/soonestFirst';
import { connectionOf } from '../http/Connection';
import { whileThere } from '../http/exchange';
import { equalsOf } from './amongEquals';

/** Behind one network address, what a whole class waits for counts as much as what one device does. */
const CLASS = 50;

/** Who waits: a device with its wishes, a house with its devices, or all houses where about as much was played. */
interface Group {
  name: string;
  waiting: number;
  within?: Group;
}

/**
 * Who waits for little comes before who waits for much. Houses wait only for those where about as much was played: however
 * many strangers come, they wait for each other, and not those who play.
 */
export class FairPlaces {
  private readonly groups = new Map<string, Group>();

  /** For how many minutes they have studied who play in a house. */
  constructor(private readonly playedIn: (house: string) => number) {}

  /**
   * Has `work` done for a visitor, as long as they are there. It never `takes` more milliseconds than told, or strangers
   * would soon have waited long enough to come before who plays.
   */
  async wait<T>(response: ServerResponse, takes: number, work: (need: Need) => Promise<T>): Promise<T> {
    // Who has gone already is let go below.
    const { house: asked, device: name, player } = connectionOf(response.req) ?? {};
    const address = typeof asked === 'string' ? asked : '';
    // A script can be thousands of browsers at the same address. Those in which somebody has played wait apart from them.
    const house = this.group(
      player ? `${address} players` : address,
      this.group(`${equalsOf(this.playedIn(address))}`),
    );
    // Made-up names don't count: a script would have another one with each wish.
    const device = this.group(`${address} ${name}`, house);
    const ahead = device.waiting + house.waiting / CLASS + (house.within?.waiting ?? 0);
    this.add(device, 1);
    try {
      return await whileThere(response, performance.now() + ahead * takes, work);
    } finally {
      this.add(device, -1);
    }
  }

  /** Somebody waits. */
  get areTaken() {
    return this.groups.size > 0;
  }

  private group = (name: string, within?: Group): Group =>
    this.groups.get(name) ?? { name, waiting: 0, within };

  /** A group waits in the next larger one as long as somebody in it does. */
  private add(group: Group, change: number) {
    const { name, within } = group;
    if (!group.waiting) {
      this.groups.set(name, group);
      if (within) this.add(within, 1);
    }
    group.waiting += change;
    if (group.waiting) return;
    this.groups.delete(name);
    if (within) this.add(within, -1);
  }
}

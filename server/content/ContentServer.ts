import type { ServerResponse } from 'node:http';
import { join } from 'node:path';
import type { Drawing } from '../../content/art/drawing';
import { MadeBefore } from '../../content/pack/cache';
import { atMost } from '../atMost';
import { send } from '../http/exchange';
import { Turns } from '../Turns';
import type { Item } from './items';

const MOST_WAITING = 30;

/** What draws and speaks is loaded for the first who asks: the server starts sooner. */
const loadItems = () => import('./items');

/** Voices and pictures that the game asks for by rule. Each is made once, from its name alone. */
export class ContentServer {
  private readonly made: MadeBefore;
  private readonly next = atMost(2);
  private readonly unkept = new Turns(MOST_WAITING);

  constructor(cache: string) {
    this.made = new MadeBefore(join(cache, 'content'));
  }

  async answer(path: string, response: ServerResponse) {
    const { itemAt } = await loadItems();
    const item = itemAt(path);
    if (!item) return send(response, 404, 'text/plain', 'There is no such file');
    send(response, 200, item.type, await this.get(item));
  }

  /** A picture for one visitor, which isn't kept. Gives nothing when too many ask. */
  picture = (draw: () => Drawing) =>
    this.unkept.take(this, async () => {
      const { pictureOf } = await loadItems();
      return pictureOf(draw).make();
    });

  private get = ({ from, make }: Item) => this.made.get(from, () => this.next(make));
}

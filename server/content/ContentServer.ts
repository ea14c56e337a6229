import type { ServerResponse } from 'node:http';
import { join } from 'node:path';
import { setImmediate } from 'node:timers/promises';
import type { Drawing } from '../../content/art/drawing';
import { MadeBefore } from '../../content/pack/cache';
import { type Need, SoonestFirst } from '../../content/pack/soonestFirst';
import { send } from '../http/exchange';
import { FairPlaces } from './FairPlaces';
import { itemAt, pictureOf } from './items';

/** So long it is told for one visitor after the other what they ask for, before others have their turn. */
const TURN_MS = 10;

/** Voices and pictures that the game asks for by rule. Each is made once, from its name alone. */
export class ContentServer {
  private readonly made: MadeBefore;
  private readonly places = new FairPlaces(50);
  private readonly looking = new SoonestFirst(1);
  private turnSince = 0;

  constructor(cache: string) {
    this.made = new MadeBefore(join(cache, 'content'));
  }

  async answer(path: string, response: ServerResponse) {
    const found = await this.places.wait(response, (need) => this.find(path, need));
    if (!found) return send(response, 404, 'text/plain', 'There is no such file');
    send(response, 200, found.type, found.content);
  }

  /** A picture for one visitor, which isn't kept. */
  picture = (response: ServerResponse, draw: () => Drawing) =>
    this.places.wait(response, (need) => pictureOf(draw).make([need]));

  private async find(path: string, need: Need) {
    const item = await this.looking.take([need], async () => {
      if (performance.now() - this.turnSince > TURN_MS) {
        await setImmediate();
        this.turnSince = performance.now();
      }
      return itemAt(path);
    });
    return item && { type: item.type, content: await this.made.get(item.from, item.make, need) };
  }
}

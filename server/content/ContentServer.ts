import { readFile } from 'node:fs/promises';
import type { ServerResponse } from 'node:http';
import { join } from 'node:path';
import { setTimeout } from 'node:timers/promises';
import { hash, MadeBefore, writeWhole } from '../../content/pack/cache';
import { packingTurn } from '../../content/pack/paths';
import { type Need, OnceForAll, SoonestFirst, together } from '../../content/pack/soonestFirst';
import { isTaken } from '../../content/pack/turn.mjs';
import { send } from '../http/exchange';
import type { FairPlaces } from '../turns/FairPlaces';
import { Turns } from '../turns/Turns';
import { type Item, itemAt } from './items';
import { stampOfSources, wordFiles } from './wordFiles';

/** One voice or picture, in ms, also on a busy machine. */
const TAKES = 500;

/** Pictures get their pixels in threads that read files as well. */
const AT_WORK = 2;

/** More than a school asks for in a day. */
const MOST_KNOWN = 20_000;
/** Only scripts ask by longer addresses, and never twice. */
const LONGEST = 500;

/** In ms. So long it rests who gives way to others. */
const PAUSE = 200;

interface Known {
  type: string;
  key: string;
}

interface Found {
  type: string;
  content: Uint8Array;
}

/** Voices and pictures that the game asks for by rule. Each is made once, from its name alone. */
export class ContentServer {
  private readonly made: MadeBefore;
  private readonly pictures = new SoonestFirst(AT_WORK);
  /** What a sound says leads to what was made before: nobody waits for that behind what is still being made. */
  private readonly lookups = new SoonestFirst(1);
  private readonly turns = new Turns();
  /** Under which hash each address is kept. To find it out anew, a picture has to be drawn. */
  private readonly known = new Map<string, Known>();
  /** The same for what was made ahead. However much others ask for, it stays. */
  private ahead = new Map<string, Known>();
  /** What is being made: a whole class asks for the same at once. */
  private readonly asked = new OnceForAll<Found | undefined>();

  constructor(
    private readonly cache: string,
    private readonly places: FairPlaces,
  ) {
    this.made = new MadeBefore(join(cache, 'content'));
  }

  async answer(path: string, response: ServerResponse) {
    const found = await this.places.wait(response, TAKES, (need) => this.find(path, need));
    if (!found) return send(response, 404, 'text/plain', 'There is no such file');
    send(response, 200, found.type, found.content);
  }

  /** A picture for one visitor, which isn't kept. */
  draw = <Picture>(response: ServerResponse, draw: () => Promise<Picture>) =>
    this.places.wait(response, TAKES, (need) => this.pictures.take([need], draw));

  /**
   * Makes what all lessons show and say before anybody asks for it, one after the other, and only while nobody waits for
   * anything else. The next start finds noted what is there.
   */
  async makeAhead() {
    const list = join(this.cache, 'content/words.json');
    const stamp = await stampOfSources();
    const before = await readFile(list, 'utf8')
      .then(JSON.parse)
      .catch(() => {});
    const noted = new Map<string, Known>(before?.known);
    if (before?.stamp === stamp) {
      this.ahead = noted;
      return;
    }
    for (const path of wordFiles()) {
      while (this.places.areTaken || (await isTaken(packingTurn))) await setTimeout(PAUSE);
      // Who asks for it has it tried again, and hears what is wrong.
      await this.find(path, { place: Infinity }).catch(() => {});
      const known = this.known.get(path);
      if (known) this.ahead.set(path, known);
    }
    writeWhole(list, JSON.stringify({ stamp, known: [...this.ahead] }));
    const keys = new Set(Array.from(this.ahead.values(), ({ key }) => key));
    for (const { key } of noted.values()) if (!keys.has(key)) await this.made.remove(key);
  }

  private async find(path: string, need: Need) {
    return this.before(path) ?? this.asked.get(path, need, (needs) => this.make(path, needs));
  }

  private before(path: string) {
    const known = this.ahead.get(path) ?? this.known.get(path);
    const content = known && this.made.read(known.key);
    return content && { type: known.type, content };
  }

  private async make(path: string, needs: readonly Need[]) {
    const look = async () => {
      await this.turns.next();
      return itemAt(path);
    };
    if (!/^(sounds|musics)\//.test(path))
      return this.pictures.take(needs, async () => this.contentOf(path, await look(), needs));
    return this.contentOf(path, await this.lookups.take(needs, look), needs);
  }

  private async contentOf(path: string, item: Item | undefined, needs: readonly Need[]) {
    if (!item) return;
    const { type, from, make } = item;
    const content = await this.made.get(from, make, together(needs));
    if (this.known.size >= MOST_KNOWN) this.known.clear();
    if (path.length < LONGEST) this.known.set(path, { type, key: hash(...from) });
    return { type, content };
  }
}

import type { IncomingMessage, ServerResponse } from 'node:http';
import { join } from 'node:path';
import type { Made } from '../../content/files';
import { files } from '../../content/films';
import { MadeBefore } from '../../content/pack/cache';
import { Makers } from '../../content/pack/makers';
import { symbolVideos } from '../../src/core/rules/symbolVideos';

/** Where films lie; every name there is a film. The game's own addresses may leave out the first slash. */
export const FILMS = /^\/?(?:assets\/(?:videos|phonics)|common\/mp4)\/(.+)\.mp4$/;

/** The page of a word asks for the film of a phonetic symbol by the symbol itself, "symbol/ʌ", not by its number. */
const BY_SYMBOL = new Map(
  symbolVideos.map(({ phonetic, url }) => [`symbol/${phonetic}`, `symbol/${url.replace('.mp4', '')}`]),
);

/** Stands in for films that nobody has written. */
const GENERAL = 'welcome';

/** A second worker would need 200 MB more: too much for a server of 2 GB. */
const MAKERS = 1;
/** Nobody waits for the end of a long film to see a short one. */
const IN_TURNS = 2;
/** After this time without work they go, and their memory with them. */
const REST = 60_000;

/** A player who has just opened a list waits for its pictures first. */
const LIST_COMES = 1000;

/**
 * The films of courses, lessons, dialogs and books. Making one takes seconds, so the film that a child will look at
 * next is made before they ask, one at a time, and only while nobody waits for another. All others are made when they
 * are first asked for.
 */
export class Films {
  private readonly known = files() as Record<string, Made>;
  private readonly made: MadeBefore;
  private readonly makers = new Makers(
    MAKERS,
    new URL('../../content/films/worker.mjs', import.meta.url),
    REST,
    IN_TURNS,
  );

  private readonly foreseen = new Set<string>();
  private readonly ahead: string[] = [];
  private starting?: NodeJS.Timeout;
  /** Films that somebody waits for. */
  private awaited = 0;
  private isAhead = false;

  constructor(cache: string) {
    this.made = new MadeBefore(join(cache, 'films'));
  }

  /** Tells which films somebody is about to look at, by their addresses, the next one first. */
  soonNeeded(...addresses: (string | undefined)[]) {
    this.makeAhead(addresses.flatMap((address = '') => FILMS.exec(address)?.[1] ?? []));
  }

  /** Browsers ask for parts of a film, so that it starts at once and can be wound. */
  async answer(address: string, request: IncomingMessage, response: ServerResponse) {
    const name = BY_SYMBOL.get(address) ?? address;
    const isKnown = Object.hasOwn(this.known, name);
    const content = await this.awaitedFilm(isKnown ? name : GENERAL);
    if (isKnown) this.makeAhead(this.nextOf(name));
    const headers = {
      'Content-Type': 'video/mp4',
      'Accept-Ranges': 'bytes',
      'Access-Control-Allow-Origin': '*',
      'X-Content-Type-Options': 'nosniff',
    };
    const end = (status: number, part: Uint8Array, more = {}) => {
      response.writeHead(status, { ...headers, 'Content-Length': part.length, ...more });
      response.end(request.method === 'HEAD' ? undefined : part);
    };
    const range = partOf(request.headers.range, content.length);
    if (!range) return end(200, content);
    const [first, last] = range;
    if (first > last) return end(416, Buffer.alloc(0), { 'Content-Range': `bytes */${content.length}` });
    end(206, content.subarray(first, last + 1), {
      'Content-Range': `bytes ${first}-${last}/${content.length}`,
    });
  }

  /** The film that follows in the folder of this one. */
  private nextOf(name: string) {
    const names = Object.keys(this.known);
    const next = names[names.indexOf(name) + 1];
    return next?.split('/')[0] === name.split('/')[0] ? [next] : [];
  }

  /** The newest wishes come first: older ones may have been given up. */
  private makeAhead(names: string[]) {
    const others = names.filter((name) => Object.hasOwn(this.known, name) && !this.foreseen.has(name));
    for (const name of others) this.foreseen.add(name);
    this.ahead.unshift(...others);
    this.goOnSoon();
  }

  private goOnSoon() {
    clearTimeout(this.starting);
    if (this.ahead.length) this.starting = setTimeout(() => this.goOn(), LIST_COMES).unref();
  }

  private async goOn() {
    if (this.awaited || this.isAhead) return;
    const name = this.ahead.shift();
    if (!name) return;
    this.isAhead = true;
    // When the player asks for the film, it is tried again, and they hear what is wrong.
    await this.film(name).catch(() => {});
    this.isAhead = false;
    this.goOn();
  }

  private async awaitedFilm(name: string) {
    this.awaited++;
    try {
      return await this.get(name);
    } finally {
      this.awaited--;
      this.goOnSoon();
    }
  }

  private async get(name: string): Promise<Uint8Array> {
    try {
      return await this.film(name);
    } catch (error) {
      if (name === GENERAL) throw error;
      console.error(`The film ${name} could not be made:`, error);
      return this.get(GENERAL);
    }
  }

  private async film(name: string) {
    return this.made.get([this.known[name].from], () => this.makers.make({ folder: 'films', path: name }));
  }
}

/** "bytes=100-199", "bytes=100-" or, for the end of the file, "bytes=-100". Without a range it is the whole file. */
function partOf(range: string | undefined, length: number) {
  const [, from = '', to = ''] = /^bytes=(\d*)-(\d*)$/.exec(range ?? '') ?? [];
  if (!from && !to) return;
  const last = from && to ? Math.min(Number(to), length - 1) : length - 1;
  return [from ? Number(from) : Math.max(length - Number(to), 0), last];
}

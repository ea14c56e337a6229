import type { ServerResponse } from 'node:http';
import { join } from 'node:path';
import { setImmediate, setTimeout } from 'node:timers/promises';
import type { Made } from '../../content/files';
import { files } from '../../content/films';
import { MadeBefore } from '../../content/pack/cache';
import type { Job } from '../../content/pack/maker';
import { Makers } from '../../content/pack/makers';
import { GivenUp, type Need } from '../../content/pack/soonestFirst';
import { symbolVideos } from '../../src/core/rules/symbolVideos';
import { logFor } from '../log';
import type { FairPlaces } from '../turns/FairPlaces';
import { sendPart } from './sendPart';

/** Where films lie; every name there is a film. The game's own addresses may leave out the first slash. */
export const FILMS = /^\/?(?:assets\/(?:videos|phonics)|common\/mp4)\/(.+)\.mp4$/;

/** The page of a word asks for the film of a phonetic symbol by the symbol itself, "symbol/ʌ", not by its number. */
const BY_SYMBOL = new Map(
  symbolVideos.map(({ phonetic, url }) => [`symbol/${phonetic}`, `symbol/${url.replace('.mp4', '')}`]),
);

/** Stands in for films that nobody has written. */
const GENERAL = 'welcome';

/** A second worker would need 200 MB more. */
const MAKERS = 1;
/** Nobody waits for the end of a long film to see a short one. */
const IN_TURNS = 2;
/** After this time without work they go, and their memory with them. */
const REST = 60_000;

/** One film, in ms, also on a busy machine. */
const TAKES = 60_000;

/** A player who has just opened a list waits for its pictures first. */
const LIST_COMES = 1000;

/**
 * The films of courses, lessons, dialogs and books. Making one takes seconds, so the film that a child will look at
 * next is made before they ask, one at a time, and only while nobody waits for another. On the web all others follow;
 * at home they are made when they are first asked for.
 */
export class Films {
  private readonly known = files() as Record<string, Made>;
  private readonly made: MadeBefore;
  private readonly makers = new Makers<Job>({
    script: new URL('../../content/pack/maker.ts', import.meta.url),
    packages: ['@echogarden/espeak-ng-emscripten', '@mediabunny/aac-encoder', 'h264-mp4-encoder'],
    atMost: MAKERS,
    inTurns: IN_TURNS,
    rest: REST,
  });

  private readonly there = new Set<string>();
  private ahead: string[] = [];
  private isAhead = false;
  /** Films that somebody waits for. */
  private awaited = 0;
  /** Of the film that is made ahead. It gives way to these. */
  private readonly later: Need = { place: Infinity };
  private tidied?: Promise<void>;

  constructor(
    cache: string,
    private readonly places: FairPlaces,
  ) {
    this.made = new MadeBefore(join(cache, 'films'));
  }

  /** Has all films made, one after the other. After a change of the content, that takes about half an hour. */
  makeAll = () => this.makeAhead([...this.ahead, ...Object.keys(this.known)]);

  /** Tells which films somebody is about to look at, by their addresses, the next one first. */
  soonNeeded(...addresses: (string | undefined)[]) {
    this.makeAhead(addresses.flatMap((address = '') => FILMS.exec(address)?.[1] ?? []));
  }

  /** Browsers ask for parts of a film, so that it starts at once and can be wound. */
  async answer(address: string, response: ServerResponse) {
    const name = BY_SYMBOL.get(address) ?? address;
    const isKnown = Object.hasOwn(this.known, name);
    // Who leaves may come back for it.
    if (isKnown) this.makeAhead([name, ...this.nextOf(name)]);
    const film = await this.awaitedFilm(isKnown ? name : GENERAL, response);
    await sendPart(response, 'video/mp4', film);
  }

  /** The film that follows in the folder of this one. */
  private nextOf(name: string) {
    const names = Object.keys(this.known);
    const next = names[names.indexOf(name) + 1];
    return next?.split('/')[0] === name.split('/')[0] ? [next] : [];
  }

  /** The newest wishes come first: older ones may have been given up. */
  private async makeAhead(names: string[]) {
    const wanted = names.filter((name) => Object.hasOwn(this.known, name) && !this.there.has(name));
    if (wanted.length) this.ahead = [...new Set([...wanted, ...this.ahead])];
    if (this.isAhead) return;
    this.isAhead = true;
    while (this.ahead.length) {
      await setTimeout(LIST_COMES, undefined, { ref: false });
      // On a full disk, all would be made for nothing.
      if (this.later.isAbsent || this.made.isStuck) continue;
      const [name] = this.ahead;
      try {
        await this.film(name, this.later);
        this.there.add(name);
      } catch (error) {
        if (error instanceof GivenUp) continue;
        // When a player asks for the film, it is tried again.
        logFor('', `The film ${name} could not be made ahead:`, error);
      }
      this.ahead = this.ahead.filter((each) => each !== name);
    }
    this.isAhead = false;
  }

  private async awaitedFilm(name: string, response: ServerResponse) {
    this.awaited++;
    this.later.isAbsent = true;
    try {
      return await this.places.wait(response, TAKES, (need) => {
        response.once('close', () => this.makers.makeRoom());
        return this.get(name, need);
      });
    } finally {
      this.later.isAbsent = --this.awaited > 0;
    }
  }

  private async get(name: string, need: Need): Promise<Blob> {
    try {
      return await this.film(name, need);
    } catch (error) {
      if (name === GENERAL || error instanceof GivenUp) throw error;
      logFor('', `The film ${name} could not be made:`, error);
      return this.get(GENERAL, need);
    }
  }

  private film(name: string, need: Need) {
    const make = (needs: readonly Need[]) => {
      this.tidied ??= this.tidy().catch((error) => console.error('Old films were not removed:', error));
      return this.makers.make({ folder: 'films', path: name }, needs);
    };
    return this.made.open([this.known[name].from], make, need);
  }

  /** Films are made anew after a change of the content. Nobody asks for the older ones any more. */
  private async tidy() {
    for (const { from } of Object.values(this.known)) {
      this.made.expect(from);
      await setImmediate();
    }
    await this.made.sweep();
  }
}

import type { IncomingMessage, ServerResponse } from 'node:http';
import { join } from 'node:path';
import type { Made } from '../../content/files';
import { files } from '../../content/films';
import { MadeBefore } from '../../content/pack/cache';
import { Makers } from '../../content/pack/makers';

/** Where films lie; every name there is one. */
export const FILMS = /^\/(?:assets\/(?:videos|phonics)|common\/mp4)\/(.+)\.mp4$/;

/** Stands in for films that nobody has written. */
const GENERAL = 'welcome';

/** Those who make films need much memory: after this time without work they go. */
const REST = 60_000;

/** The films of courses, lessons, dialogs and books. Each is made when it is first asked for, which takes seconds. */
export class Films {
  private readonly known = files() as Record<string, Made>;
  private readonly made: MadeBefore;
  private readonly makers = new Makers(2);
  private resting?: NodeJS.Timeout;
  private readonly prepared = new Set<string>();

  constructor(cache: string) {
    this.made = new MadeBefore(join(cache, 'films'));
  }

  /** Players ask for parts of a film, so that it starts at once and can be wound. */
  async answer(name: string, request: IncomingMessage, response: ServerResponse) {
    const isKnown = Object.hasOwn(this.known, name);
    const content = await this.get(isKnown ? name : GENERAL);
    if (isKnown) this.prepareNext(name);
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

  /** While a child looks at a film, the next one of its folder is made. */
  private prepareNext(name: string) {
    const names = Object.keys(this.known);
    const next = names[names.indexOf(name) + 1];
    if (next?.split('/')[0] !== name.split('/')[0] || this.prepared.has(next)) return;
    this.prepared.add(next);
    this.get(next).catch(() => {});
  }

  private async get(name: string): Promise<Uint8Array> {
    try {
      return await this.made.get([this.known[name].from], () => this.make(name));
    } catch (error) {
      if (name === GENERAL) throw error;
      console.error(`The film ${name} could not be made:`, error);
      return this.get(GENERAL);
    }
  }

  private async make(path: string) {
    clearTimeout(this.resting);
    const film = await this.makers.make({ folder: 'films', path });
    this.resting = setTimeout(() => this.makers.close(), REST).unref();
    return film;
  }
}

/** "bytes=100-199", "bytes=100-" or, for the end of the file, "bytes=-100". Others ask for the whole. */
function partOf(range: string | undefined, length: number) {
  const [, from = '', to = ''] = /^bytes=(\d*)-(\d*)$/.exec(range ?? '') ?? [];
  if (!from && !to) return;
  const last = from && to ? Math.min(Number(to), length - 1) : length - 1;
  return [from ? Number(from) : Math.max(length - Number(to), 0), last];
}

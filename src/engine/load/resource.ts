import { Texture } from 'pixi.js';
import type { AtlasFile } from '../formats';
import { warn } from '../log';
import type { Owner } from '../owner';
import { Atlas } from './atlas';
import { files } from './files';
import { fileOf, resolutionOf } from './names';
import { markOpaque } from './opaque';
import { Picture } from './picture';

export type Kind = 'atlas' | 'image' | 'json' | 'font' | 'bytes' | 'sound';

/** The kind of a file by its ending. For other endings the word of the caller counts. */
const KINDS: Record<string, Kind> = {
  atlas: 'atlas',
  png: 'image',
  jpg: 'image',
  jpeg: 'image',
  webp: 'image',
  json: 'json',
  sk: 'json',
  ani: 'json',
  part: 'json',
  scene: 'json',
};

export const kindOf = (path: string, otherwise: Kind = 'bytes') =>
  path.startsWith('data:image/') ? 'image' : (KINDS[path.split('.').pop() ?? ''] ?? otherwise);

/** One file in memory, or on its way there, and who uses it. */
export class Resource {
  /** Parsed JSON, a texture, an atlas, or bytes. Nothing while it loads, and when it is missing. */
  content: unknown;
  loading = true;
  /** Bytes, as far as known. */
  size = 0;
  /** Loads that were not freed yet. */
  loads = 0;
  /** Nodes that show this file, or a part of it. */
  readonly viewers = new Set<Owner>();
  readonly ready: Promise<void>;

  constructor(
    readonly path: string,
    kind: Kind,
  ) {
    this.ready = this.open(kind).then((content) => {
      this.content = content;
      this.loading = false;
    });
  }

  get missing() {
    return !this.loading && this.content === undefined;
  }

  get pictures(): Picture[] {
    const { content } = this;
    if (content instanceof Atlas) return content.pictures;
    return content instanceof Texture ? [content.source] : [];
  }

  /** Done once it is there, and seen where nodes have waited for it. */
  async arrival() {
    await this.ready;
    if (this.viewers.size) await Promise.all(this.pictures.map((picture) => picture.show()));
  }

  /** Gives back the memory of pictures. Their files stay. */
  unload() {
    for (const picture of this.pictures) picture.unload();
  }

  private async open(kind: Kind): Promise<unknown> {
    try {
      if (kind === 'image') return await this.single();
      const bytes = await this.read(this.path);
      if (kind !== 'json' && kind !== 'atlas') return bytes;
      const json = JSON.parse(new TextDecoder().decode(bytes));
      return kind === 'atlas' ? await this.atlas(json) : json;
    } catch {
      warn(`File missing or broken: ${this.path.slice(0, 200)}`);
    }
  }

  private async read(path: string) {
    let told = 0;
    const bytes = await files.read(fileOf(path), (size) => {
      this.size += size - told;
      told = size;
    });
    if (!bytes) throw new Error('missing');
    this.size += bytes.length - told;
    return bytes;
  }

  private async single() {
    const file = await this.read(this.path);
    const texture = new Texture({ source: await this.decode(this.path, file) });
    markOpaque(texture, file);
    return texture;
  }

  private async picture(path: string) {
    return this.decode(path, await this.read(path));
  }

  private async decode(path: string, file: Uint8Array) {
    const resolution = resolutionOf(path);
    return new Picture(path.slice(0, 200), await files.picture(file, resolution), resolution);
  }

  private async atlas(file: AtlasFile) {
    const pages = await Promise.all(
      file.pages.map((page) => this.picture(page).catch(() => warn(`Picture missing or broken: ${page}`))),
    );
    return new Atlas(
      file,
      pages.map((page) => page ?? undefined),
    );
  }
}

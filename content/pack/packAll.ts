import sharp from 'sharp';
import type { AtlasMap } from '../../src/engine/formats';
import type { Drawing, Pictures } from '../art/drawing';
import { pictures as drawn } from '../art/pictures';
import { placeholder } from '../art/placeholder';
import { type Content, type Files, isMade } from '../files';
import { fitsAtlas, makeAtlas } from './atlas';
import { MadeBefore } from './cache';
import { packFonts } from './fonts';
import { namedIn, type Wishes } from './inputs';
import { Makers } from './makers';
import { Output } from './output';
import { type Rendered, render, webp } from './pictures';
import { filesOf, sourceFolders } from './sources';

const JSON_FILES = /\.(json|sk|ani|part|scene)$/;

interface Packing {
  target: string;
  cache: string;
  wishes: Wishes;
  /** Tests hand in their own pictures. */
  pictures?: Record<string, Pictures>;
  sources?: Record<string, Files>;
  fonts?: boolean;
}

/** Packs everything. Each broken thing is named in one line, and the rest goes on. */
export async function packAll(packing: Packing) {
  const packer = new Packer(packing);
  await packer.run();
  return packer;
}

class Packer {
  readonly problems: string[] = [];
  /** Pictures that something names and nobody has drawn. */
  undrawn: string[] = [];
  private readonly output: Output;
  private readonly made: MadeBefore;
  private readonly makers = new Makers();
  private readonly atlases: AtlasMap = {};
  private readonly names: Set<string>;

  constructor(private readonly packing: Packing) {
    this.output = new Output(packing.target);
    this.made = new MadeBefore(packing.cache);
    this.names = new Set(packing.wishes.names);
  }

  get summary() {
    const { paths } = this.output;
    const told = (what: string, names: string[]) => (names.length ? `, ${what} for ${names.join(', ')}` : '');
    const missing = (this.packing.wishes.files ?? []).filter((path) => !paths.includes(path));
    return `Packed ${paths.length} files${told('placeholders', this.undrawn)}${told('nothing', missing)}`;
  }

  async run() {
    const { wishes, fonts = true } = this.packing;
    const sources = this.packing.sources ?? (await this.readSources());
    const tables = this.withPlaceholders(
      this.packing.pictures ?? drawn,
      Object.assign({}, ...Object.values(sources)),
    );
    const work: Promise<unknown>[] = Object.entries(tables).map(([folder, table]) =>
      this.addFolder(folder, table),
    );
    for (const [folder, files] of Object.entries(sources))
      for (const [path, content] of Object.entries(files))
        work.push(this.attempt(path, () => this.addFile(folder, path, content)));
    if (fonts) work.push(this.attempt('fonts', () => packFonts(wishes, this.output, this.made)));
    await Promise.all(work);
    await this.addEmptyAtlases();
    await this.makers.close();
    // Folders are done in any order, but the same content shall give the same file.
    const inOrder = Object.entries(this.atlases).sort(([a], [b]) => (a < b ? -1 : 1));
    this.output.add('fileconfig.json', JSON.stringify(Object.fromEntries(inOrder)));
    await this.output.finish();
    await this.made.sweep();
  }

  /** Names what went wrong in one line. */
  private async attempt<T>(path: string, work: () => Promise<T>): Promise<T | undefined> {
    try {
      return await work();
    } catch (error) {
      const reason = error instanceof Error ? error.message : String(error);
      this.problems.push(`Skipped ${path}: ${reason.split('\n')[0]}`);
    }
  }

  private async readSources() {
    const sources: Record<string, Files> = {};
    for (const folder of sourceFolders())
      sources[folder] = (await this.attempt(`content/${folder}`, () => filesOf(folder))) ?? {};
    return sources;
  }

  private async addFile(folder: string, path: string, content: Content) {
    if (typeof content === 'function')
      return this.addPicture(await this.draw(path, content as () => Drawing), path);
    if (isMade(content)) {
      const bytes = await this.made.get(['made 2', content.from], () => this.makers.make({ folder, path }));
      return this.output.add(path, bytes);
    }
    const plain = typeof content === 'string' || content instanceof Uint8Array;
    const written = plain ? content : JSON.stringify(content);
    if (!written) throw new Error('it has no content');
    if (typeof written === 'string' && JSON_FILES.test(path)) JSON.parse(written);
    this.output.add(path, written);
  }

  private draw(path: string, picture: () => Drawing) {
    return render(path.slice(path.lastIndexOf('/') + 1), picture, this.made);
  }

  private async addPicture({ content, quality, scale }: Rendered, path: string) {
    const file = await this.made.get(['single 3', String(quality), content], () =>
      webp(sharp(content), quality),
    );
    this.output.add(path, file, { scale, ending: '.webp' });
  }

  private async addFolder(folder: string, table: Pictures) {
    const pictures = await Promise.all(
      Object.entries(table).map(([name, picture]) => {
        const path = `img/${folder}/${name}`;
        return this.attempt(path, () => this.draw(path, picture));
      }),
    );
    const whole = pictures.filter((picture) => picture !== undefined);
    const small = whole.filter(fitsAtlas);
    const file = `res/atlas/img/${folder}.atlas`;
    const { atlas, pages } = await makeAtlas(`img/${folder}`, small, this.made);
    for (const { name } of small) this.atlases[`img/${folder}/${name}`] = file;
    this.output.add(file, JSON.stringify(atlas));
    for (const [path, page] of Object.entries(pages))
      this.output.add(path, page, { scale: 2, ending: '.webp' });
    for (const picture of whole)
      if (!fitsAtlas(picture)) await this.addPicture(picture, `img/${folder}/${picture.name}`);
  }

  /** The drawn pictures, and a placeholder for each that code or a file names and nobody drew. */
  private withPlaceholders(tables: Record<string, Pictures>, files: Files) {
    const all = Object.fromEntries(Object.entries(tables).map(([folder, table]) => [folder, { ...table }]));
    const plain = Object.values(files).filter((content) => !isMade(content));
    for (const name of namedIn(JSON.stringify(plain))) this.names.add(name);
    for (const name of this.names) {
      const [, folder, file] = /^img\/(.+)\/([^/]+)$/.exec(name) ?? [];
      if (!folder || name in files || all[folder]?.[file]) continue;
      all[folder] ??= {};
      all[folder][file] = () => placeholder(name);
      this.undrawn.push(name);
    }
    return all;
  }

  /** Screens load atlases that hold nothing yet. */
  private async addEmptyAtlases() {
    const there = new Set(this.output.paths);
    const empty = JSON.stringify({ pages: [], frames: {} });
    for (const path of this.names)
      if (path.endsWith('.atlas') && !there.has(path)) this.output.add(path, empty);
  }
}

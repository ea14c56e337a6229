import { existsSync } from 'node:fs';
import { join } from 'node:path';
import type { AtlasMap, VersionFile } from '../../src/engine/formats';
import type { Drawing, Pictures } from '../art/drawing';
import { pictures as drawn } from '../art/pictures';
import { placeholder } from '../art/placeholder';
import { type Content, type Files, isMade } from '../files';
import { slipTold } from '../slips';
import { fitsAtlas, layOut, makeAtlas } from './atlas';
import { MadeBefore, writeWhole } from './cache';
import { type Cut, type Face, fontFaces, styleSheet } from './fonts';
import { homeScreen } from './homeScreen';
import { namedIn, type Wishes } from './inputs';
import type { Job } from './maker';
import { Makers } from './makers';
import { atlasOf } from './need';
import { nameBefore, Output } from './output';
import { paintApart } from './painters';
import { FONTS } from './paths';
import { type Made, type Rendered, render, type Sketch, sketch } from './pictures';
import { Plan } from './plan';
import { filesOf, sourceFolders } from './sources';

/** The first screens are written in so many fonts. */
const CUTTERS = 3;

/** Each of them takes 230 MB, and seconds to begin: more would hardly be done sooner. */
const SPEAKERS = 2;

/** After so many milliseconds without work they go, and their memory with them. */
const REST = 5000;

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
  await packer.prepare();
  await packer.pack();
  return packer;
}

export class Packer {
  readonly problems: string[] = [];
  /** Pictures that something names and nobody has drawn. */
  undrawn: string[] = [];
  private readonly output: Output;
  private readonly made: MadeBefore;
  private readonly makers = new Makers<Job>({
    script: new URL('./maker.ts', import.meta.url),
    packages: ['@echogarden/espeak-ng-emscripten'],
    atMost: SPEAKERS,
    rest: REST,
  });
  private readonly cutters = new Makers<Cut>({
    script: new URL('./cutter.mjs', import.meta.url),
    atMost: CUTTERS,
    rest: REST,
  });
  private readonly plan: Plan;
  private readonly atlases: AtlasMap = {};
  private faces: Face[] = [];
  /** What code and files name. */
  private readonly names: Set<string>;
  /** Names for files whose versions aren't known yet. */
  readonly early: VersionFile = {};

  constructor(private readonly packing: Packing) {
    this.output = new Output(packing.target);
    this.made = new MadeBefore(packing.cache);
    this.plan = new Plan(this.made);
    this.names = new Set(packing.wishes.names);
  }

  /** Everything that was written. */
  get files() {
    return [...this.output.wanted];
  }

  /** What something names and nobody has made. */
  get lacking() {
    const { paths } = this.output;
    const missing = (this.packing.wishes.files ?? []).filter((path) => !paths.includes(path));
    const told = (what: string, names: string[]) => (names.length ? [`${what} for ${names.join(', ')}`] : []);
    return [...told('placeholders', this.undrawn), ...told('nothing', missing)];
  }

  get summary() {
    return [`Packed ${this.output.paths.length} files`, ...this.lacking].join(', ');
  }

  /** Reads what there is to pack. From then on all files are known, of which hardly any is made. */
  async prepare() {
    const { wishes, fonts = true } = this.packing;
    const sources = this.packing.sources ?? (await this.readSources());
    const tables = this.withPlaceholders(
      this.packing.pictures ?? drawn,
      Object.assign({}, ...Object.values(sources)),
    );
    for (const [folder, table] of Object.entries(tables)) this.addFolder(folder, table);
    for (const [folder, files] of Object.entries(sources))
      for (const [path, content] of Object.entries(files))
        this.attempt(path, () => this.addFile(folder, path, content));
    if (fonts) this.faces = fontFaces(wishes, this.cutters);
    for (const { path, name, make } of this.faces)
      this.later({ [path]: 1 }, async (made) =>
        this.output.add(path, await make(made), { name, alone: true }),
      );
    this.addEmptyAtlases();
    this.addAtlasMap();
    for (const path of Object.keys(homeScreen)) this.early[path] = path;
  }

  async pack() {
    await this.plan.carryOut();
    await Promise.all([this.makers.close(), this.cutters.close()]);
    this.addAtlasMap();
    const plain: Record<string, string | Uint8Array> = {};
    for (const [path, make] of Object.entries(homeScreen)) plain[path] = await make();
    if (this.faces.length) plain[FONTS] = this.fontStyles();
    await this.output.finish(plain);
    await this.made.sweep();
  }

  /** For pages that open before all is packed: fonts have names without versions until they are made. */
  declareFonts({ isAlone }: { isAlone: boolean }) {
    const file = join(this.packing.target, FONTS);
    // Another packer will know better names.
    if (isAlone || !existsSync(file)) writeWhole(file, this.fontStyles());
  }

  private fontStyles = () => styleSheet(this.faces, (path) => this.output.fileOf(path));

  /** The content of a path, for somebody who waits for it. */
  async contentOf(path: string) {
    if (Object.hasOwn(homeScreen, path)) return homeScreen[path]();
    await this.plan.hurry(path);
    return this.output.contentOf(path);
  }

  /** Plans what gives these paths, each with the scale of its picture. */
  private later(paths: Record<string, number>, make: (made: Made) => Promise<unknown>) {
    const names = Object.keys(paths);
    this.plan.add(names, (made) => this.attempt(names[0], () => make(made)));
    for (const [path, scale] of Object.entries(paths)) this.early[path] = nameBefore(path, scale);
  }

  /** Names what went wrong in one line. */
  private async attempt<T>(path: string, work: () => Promise<T> | T): Promise<T | undefined> {
    try {
      return await work();
    } catch (error) {
      this.tell(path, error);
    }
  }

  private tell(path: string, error: unknown) {
    const reason = slipTold(error) ?? (error instanceof Error ? error.message : String(error));
    this.problems.push(`Skipped ${path}: ${reason.split('\n')[0]}`);
  }

  private async readSources() {
    const sources: Record<string, Files> = {};
    for (const folder of sourceFolders())
      sources[folder] = (await this.attempt(`content/${folder}`, () => filesOf(folder))) ?? {};
    return sources;
  }

  private addFile(folder: string, path: string, content: Content) {
    if (typeof content === 'function')
      return this.addPicture(path, sketch(path.slice(path.lastIndexOf('/') + 1), content as () => Drawing));
    if (isMade(content))
      return this.later({ [path]: 1 }, async (made) => {
        const { from } = content;
        const spoken = await made.get(['made 2', from], (needs) => this.makers.make({ folder, path }, needs));
        this.output.add(path, spoken, { from });
      });
    const plain = typeof content === 'string' || content instanceof Uint8Array;
    const written = plain ? content : JSON.stringify(content);
    if (!written) throw new Error('it has no content');
    if (typeof written === 'string' && JSON_FILES.test(path)) JSON.parse(written);
    this.addNow(path, written);
  }

  private addNow(path: string, content: string | Uint8Array) {
    this.output.add(path, content);
    this.early[path] = path;
  }

  private addPicture(path: string, picture: Sketch) {
    const { quality, scale } = picture;
    this.later({ [path]: scale }, async (made) => {
      const { content } = await render(picture, made);
      const file = await made.get(['single 3', String(quality), content], () =>
        paintApart('single', content, quality),
      );
      this.output.add(path, file, { scale, ending: '.webp' });
    });
  }

  private addFolder(folder: string, table: Pictures) {
    const pictures = Object.entries(table).flatMap(([name, picture]) => {
      try {
        return sketch(name, picture);
      } catch (error) {
        this.tell(`img/${folder}/${name}`, error);
        return [];
      }
    });
    for (const picture of pictures)
      if (!fitsAtlas(picture)) this.addPicture(`img/${folder}/${picture.name}`, picture);
    this.addAtlas(folder, pictures.filter(fitsAtlas));
  }

  private addAtlas(folder: string, pictures: Sketch[]) {
    const home = `img/${folder}`;
    const file = atlasOf(folder);
    for (const { name } of pictures) this.atlases[`${home}/${name}`] = file;
    const pages = layOut(home, pictures).map(({ path }) => [path, 2]);
    this.later({ [file]: 1, ...Object.fromEntries(pages) }, async (made) => {
      const paint = async (picture: Sketch) => {
        const path = `${home}/${picture.name}`;
        const rendered = await this.attempt(path, () => render(picture, made));
        if (!rendered) delete this.atlases[path];
        return rendered;
      };
      const painted = await Promise.all(pictures.map(paint));
      const whole = painted.filter((picture): picture is Rendered => !!picture);
      const { atlas, pages } = await makeAtlas(home, whole, made);
      this.output.add(file, JSON.stringify(atlas));
      for (const [path, page] of Object.entries(pages))
        this.output.add(path, page, { scale: 2, ending: '.webp' });
    });
  }

  /** Folders come in any order, but the same content shall give the same file. */
  private addAtlasMap() {
    const inOrder = Object.entries(this.atlases).sort(([a], [b]) => (a < b ? -1 : 1));
    this.addNow('fileconfig.json', JSON.stringify(Object.fromEntries(inOrder)));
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
  private addEmptyAtlases() {
    const empty = JSON.stringify({ pages: [], frames: {} });
    for (const path of this.names)
      if (path.endsWith('.atlas') && !(path in this.early)) this.addNow(path, empty);
  }
}

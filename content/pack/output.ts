import { existsSync } from 'node:fs';
import { mkdir, readdir, rm, rmdir, writeFile } from 'node:fs/promises';
import { dirname, extname, join } from 'node:path';
import type { VersionFile } from '../../src/engine/formats';
import { hash } from './cache';

/** Pictures drawn at twice the design size say so in their name, which the game reads. */
interface Kind {
  scale?: number;
  /** What the content is, when the path says something else. */
  ending?: string;
}

/** Writes files under names that carry a version, and removes what is no longer wanted. */
export class Output {
  private readonly versions: VersionFile = {};
  private readonly wanted = new Set<string>();
  private readonly made = new Set<string>();

  constructor(private readonly folder: string) {}

  get paths() {
    return Object.keys(this.versions);
  }

  async add(path: string, content: Uint8Array | string, { scale, ending = extname(path) }: Kind = {}) {
    const base = path.slice(0, path.length - extname(path).length);
    const file = `${base}${scale === 2 ? '@2x' : ''}.${hash(content).slice(0, 8)}${ending}`;
    this.versions[path] = file;
    await this.write(file, content);
    return file;
  }

  /** For the few files that are asked for by a fixed name. */
  async addPlain(file: string, content: Uint8Array | string) {
    await this.write(file, content, true);
  }

  async finish() {
    const sorted = Object.fromEntries(Object.entries(this.versions).sort(([a], [b]) => (a < b ? -1 : 1)));
    await this.addPlain('version.json', JSON.stringify(sorted));
    await this.sweep('');
  }

  private async write(file: string, content: Uint8Array | string, always = false) {
    this.wanted.add(file);
    const target = join(this.folder, file);
    if (!always && existsSync(target)) return;
    const folder = dirname(target);
    if (!this.made.has(folder)) await mkdir(folder, { recursive: true });
    this.made.add(folder);
    await writeFile(target, content);
  }

  private async sweep(folder: string) {
    const entries = await readdir(join(this.folder, folder), { withFileTypes: true });
    for (const entry of entries) {
      const path = folder ? `${folder}/${entry.name}` : entry.name;
      if (entry.isDirectory()) await this.sweep(path);
      else if (!this.wanted.has(path)) await rm(join(this.folder, path));
    }
    if (folder) await rmdir(join(this.folder, folder)).catch(() => {});
  }
}

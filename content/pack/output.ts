import { statSync } from 'node:fs';
import { readdir, rm, rmdir } from 'node:fs/promises';
import { extname, join } from 'node:path';
import { setImmediate } from 'node:timers/promises';
import type { VersionFile } from '../../src/engine/formats';
import { hash, writeWhole } from './cache';

/** Pictures drawn at twice the design size say so in their name, which the game reads. */
interface Kind {
  scale?: number;
  /** What the content is, when the path says something else. */
  ending?: string;
  /** What the file is called, before its version, when the path says something else. */
  name?: string;
  /** Something else names the file too, so it is there even when another file has the same content. */
  alone?: boolean;
  /** What it was made from gives the version where the content differs each time, as that of spoken sounds does. */
  from?: string;
}

/** The name of a file whose content, and with it the version, isn't known yet. */
export function nameBefore(path: string, scale?: number) {
  const ending = extname(path);
  return scale === 2 ? `${path.slice(0, path.length - ending.length)}@2x${ending}` : path;
}

interface Packed {
  file: string;
  content: Uint8Array | string;
  /** Equal for paths that can share a file. */
  same: string;
}

/** Writes files under names that carry a version, equal ones once, and removes what is no longer wanted. */
export class Output {
  private readonly packed = new Map<string, Packed>();
  /** All files that were written, or were there. */
  readonly wanted = new Set<string>();

  constructor(private readonly folder: string) {}

  get paths() {
    return [...this.packed.keys()];
  }

  contentOf(path: string) {
    return this.packed.get(path)?.content;
  }

  fileOf(path: string) {
    return this.packed.get(path)?.file ?? path;
  }

  add(path: string, content: Uint8Array | string, kind: Kind = {}) {
    const { scale, ending = extname(path), name, alone, from } = kind;
    const base = name ?? path.slice(0, path.length - extname(path).length);
    const version = hash(from ?? content);
    const size = scale === 2 ? '@2x' : '';
    const file = `${base}${size}.${version.slice(0, 8)}${ending}`;
    this.packed.set(path, { file, content, same: alone ? path : `${size}${version}${ending}` });
  }

  /** `plain` are the few files that are asked for by a fixed name. They name others, and come once those are there. */
  async finish(plain: Record<string, Uint8Array | string> = {}) {
    const versions: VersionFile = {};
    const shared = new Map<string, string>();
    // Paths come in any order, but the same content shall give the same files.
    for (const [path, { file, content, same }] of [...this.packed].sort(([a], [b]) => (a < b ? -1 : 1))) {
      if (!shared.has(same)) {
        shared.set(same, file);
        this.write(file, content);
        // Players ask for files meanwhile.
        await setImmediate();
      }
      versions[path] = shared.get(same) ?? file;
    }
    for (const [file, content] of Object.entries({ ...plain, 'version.json': JSON.stringify(versions) }))
      this.write(file, content, true);
    await this.sweep('');
  }

  private write(file: string, content: Uint8Array | string, always = false) {
    this.wanted.add(file);
    const target = join(this.folder, file);
    const size = statSync(target, { throwIfNoEntry: false })?.size;
    if (always || size !== Buffer.byteLength(content)) writeWhole(target, content);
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

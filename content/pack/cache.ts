import { createHash } from 'node:crypto';
import {
  existsSync,
  mkdirSync,
  openAsBlob,
  readFileSync,
  renameSync,
  unlinkSync,
  writeFileSync,
} from 'node:fs';
import { readdir, readFile, rm } from 'node:fs/promises';
import { dirname, join, relative } from 'node:path';
import { rootFolder } from './paths';
import { type Need, OnceForAll } from './soonestFirst';

export const hash = (...parts: (string | Uint8Array)[]) => {
  const sum = createHash('sha256');
  for (const part of parts) sum.update(part).update('\0');
  return sum.digest('hex').slice(0, 20);
};

/** Changes whenever a file in these folders or a package does. It is read bit by bit: a running game goes on meanwhile. */
export async function stampOf(...folders: string[]) {
  const sum = createHash('sha256').update(await readFile(join(rootFolder, 'package-lock.json')));
  for (const folder of folders) {
    const entries = await readdir(join(rootFolder, folder), { recursive: true, withFileTypes: true });
    const files = entries
      .filter((entry) => entry.isFile() && !entry.name.startsWith('.'))
      .map(({ parentPath, name }) => join(parentPath, name));
    for (const file of files.sort()) sum.update(relative(rootFolder, file)).update(await readFile(file));
  }
  return sum.digest('hex');
}

/** Windows refuses to move what a virus scanner or a reader holds, which they do for a moment. */
export function move(from: string, to: string, tries = 100) {
  try {
    renameSync(from, to);
  } catch (error) {
    if (!tries || !/EPERM|EBUSY/.test(`${error}`)) throw error;
    Atomics.wait(new Int32Array(new SharedArrayBuffer(4)), 0, 0, 10);
    move(from, to, tries - 1);
  }
}

/** A file appears whole or not at all, also when the disk is full, this process is killed, or another writes the same one. */
export function writeWhole(file: string, content: string | Uint8Array) {
  const draft = `${file}.${process.pid}`;
  try {
    mkdirSync(dirname(file), { recursive: true });
    writeFileSync(draft, content);
    move(draft, file);
  } catch (error) {
    if (existsSync(draft)) unlinkSync(draft);
    throw Object.assign(error as Error, { message: `${file} can't be written: ${(error as Error).message}` });
  }
}

type Make = (needs: readonly Need[]) => Promise<Uint8Array> | Uint8Array;

/**
 * Keeps what was made, under a hash of everything it was made from. It reads and writes at once: the threads that would do
 * so beside the packer draw pictures, and a page would wait for them.
 */
export class MadeBefore {
  private readonly folder: string;
  private readonly asked = new Set<string>();
  /** Only files that are being made are kept here; finished ones lie on the disk: all of them would fill the memory. */
  private readonly running = new OnceForAll<Uint8Array>();

  /** The disk took nothing the last time. */
  isStuck = false;
  /** What the disk didn't take: only the last one, as browsers ask for a film piece by piece. */
  private unkept?: { key: string; content: Blob };

  constructor(cache: string) {
    this.folder = join(cache, 'made');
  }

  /** `make` hears of all who need the same content, also of those that come while it waits. */
  get(from: (string | Uint8Array)[], make: Make, need: Need = { place: 0 }): Promise<Uint8Array> {
    const key = hash(...from);
    this.asked.add(key);
    return this.running.get(key, need, (needs) => this.readOrMake(key, () => make(needs)));
  }

  /** As `get`, but the content stays on the disk: whoever looks at a part of it reads only that. */
  async open(from: (string | Uint8Array)[], make: Make, need?: Need): Promise<Blob> {
    const key = hash(...from);
    const before = await this.find(key);
    if (before) return before;
    const made = await this.get(from, make, need);
    const kept = await this.find(key);
    if (kept) return kept;
    if (this.unkept?.key !== key) this.unkept = { key, content: new Blob([Buffer.from(made)]) };
    return this.unkept.content;
  }

  private async find(key: string) {
    if (this.unkept?.key === key) return this.unkept.content;
    try {
      return await openAsBlob(join(this.folder, key));
    } catch {
      // It isn't there.
    }
  }

  /** What lies on the disk under this hash. */
  read(key: string) {
    try {
      return readFileSync(join(this.folder, key));
    } catch {
      // It isn't there.
    }
  }

  /** Somebody may ask for this later: `sweep` leaves it alone. */
  expect(...from: (string | Uint8Array)[]) {
    this.asked.add(hash(...from));
  }

  /** Removes files that nobody asked for this time. What can't be removed now goes another time. */
  async sweep() {
    for (const key of await readdir(this.folder).catch(() => []))
      if (!this.asked.has(key)) await this.remove(key);
  }

  remove = (key: string) => rm(join(this.folder, key), { force: true }).catch(() => {});

  private async readOrMake(key: string, make: () => Promise<Uint8Array> | Uint8Array) {
    const before = this.read(key);
    if (before) return before;
    const content = await make();
    this.store(join(this.folder, key), content);
    return content;
  }

  private store(file: string, content: Uint8Array) {
    try {
      writeWhole(file, content);
      this.isStuck = false;
    } catch (error) {
      if (!this.isStuck) console.warn((error as Error).message);
      this.isStuck = true;
    }
  }
}

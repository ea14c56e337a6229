import { existsSync, mkdirSync, readdirSync, readFileSync, renameSync } from 'node:fs';
import { open, rename, rm } from 'node:fs/promises';
import { join } from 'node:path';

const ENDING = '.json';

/**
 * One JSON file for each record. A file is replaced whole and the one before it is kept, so neither a crash in
 * the middle of a write nor a damaged file costs more than the last change.
 */
export class RecordFolder<T> {
  private readonly waiting = new Map<string, Promise<void>>();
  private readonly writing = new Map<string, Promise<void>>();
  private readonly written = new Map<string, string>();

  constructor(private readonly folder: string) {
    mkdirSync(folder, { recursive: true });
  }

  load(): T[] {
    const names = readdirSync(this.folder)
      .filter((name) => name.endsWith(ENDING) || name.endsWith(`${ENDING}.old`))
      .map((name) => name.replace(/\.old$/, ''));
    return [...new Set(names)].flatMap((name) => this.read(name) ?? []);
  }

  private read(name: string): T | undefined {
    for (const file of [join(this.folder, name), join(this.folder, `${name}.old`)]) {
      if (!existsSync(file)) continue;
      try {
        return JSON.parse(readFileSync(file, 'utf8')) as T;
      } catch {
        console.error(`${file} is damaged. It was set aside, and the one before it is tried.`);
        renameSync(file, `${file}.damaged`);
      }
    }
  }

  /** Done once the record is on the disk as it is now. Changes that come while it waits go out with it. */
  save(id: number, record: T) {
    const name = `${id}${ENDING}`;
    const waiting = this.waiting.get(name);
    if (waiting) return waiting;
    const turn = (this.writing.get(name) ?? Promise.resolve()).then(() => {
      this.waiting.delete(name);
      const written = this.write(name, JSON.stringify(record));
      this.writing.set(
        name,
        written.catch(() => {}),
      );
      return written;
    });
    this.waiting.set(name, turn);
    return turn;
  }

  /** Takes the record from the disk, with what was still to be written. */
  async remove(id: number) {
    const name = `${id}${ENDING}`;
    await this.waiting.get(name);
    await this.writing.get(name);
    this.written.delete(name);
    const file = join(this.folder, name);
    for (const each of [file, `${file}.old`]) await rm(each, { force: true });
  }

  /** Done once everything that was saved is on the disk, as far as that takes it. */
  async settle() {
    await Promise.allSettled(this.waiting.values());
    await Promise.all(this.writing.values());
  }

  private async write(name: string, text: string) {
    if (this.written.get(name) === text) return;
    const file = join(this.folder, name);
    const fresh = await open(`${file}.new`, 'w', 0o600);
    try {
      await fresh.writeFile(text);
      await fresh.sync();
    } finally {
      await fresh.close();
    }
    if (existsSync(file)) await rename(file, `${file}.old`);
    await rename(`${file}.new`, file);
    this.written.set(name, text);
  }
}

import { join } from 'node:path';
import { setImmediate, setTimeout } from 'node:timers/promises';
import { Database, inUse } from './Database';
import type { NEW_PASSWORDS } from './newPasswords';
import { readOldFiles } from './oldFiles';
import { changesOf, type Parts, recordOf } from './parts';

type Kind = 'accounts' | 'players' | 'numbers' | 'worldBoss' | typeof NEW_PASSWORDS;

/** Before a full disk is tried again. */
const PAUSE_MS = 3000;

interface Kept {
  kind: Kind;
  id: number;
  /** None once it is removed. */
  record?: object;
  /** As it stands on the disk. */
  parts: Parts;
}

/**
 * The records of this server. Of each only the parts are written that have changed. What is saved at one moment, as a
 * friendship for both friends, is kept together or not at all.
 */
export class Store {
  /** Nothing can be written, as on a full disk. */
  isStuck = false;
  private isClosed = false;
  private readonly database: Database;
  private readonly all = new Map<string, Kept>();
  private readonly waiting = new Set<Kept>();
  private next?: Promise<void>;
  private last = Promise.resolve();
  private recovering?: Promise<void>;

  constructor(private readonly folder: string) {
    this.database = new Database(folder);
    if (!this.database.isShared) return;
    // Two servers would give the same numbers to different players, and each would undo what the other keeps.
    this.database.close();
    throw inUse(folder);
  }

  /** By number. Before anything of a kind was saved here, it comes from the files of older servers. */
  load<T extends object>(kind: Kind): Map<number, T> {
    const ids = this.database.ids(kind);
    if (!ids.size) return readOldFiles(join(this.folder, kind));
    return new Map(Array.from(ids, (id) => [id, this.read<T>(kind, id)]));
  }

  /** A record that was saved before. */
  read<T extends object>(kind: Kind, id: number): T {
    const kept = this.kept(kind, id);
    for (const part of this.database.partsOf(kind, id)) kept.parts.set(part, undefined);
    const record = recordOf<T>(kept.parts, (part) => {
      const text = this.database.read(kind, id, part);
      kept.parts.set(part, text);
      return text;
    });
    kept.record = record;
    return record;
  }

  /** A record that another process may have written since the last look. */
  readAnew<T extends object>(kind: Kind, id: number): T | undefined {
    return this.database.partsOf(kind, id).length ? this.read(kind, id) : undefined;
  }

  /**
   * Done once the record is on the disk as it is now. What could not be written stays in line, and goes out with what is
   * saved next.
   */
  save(kind: Kind, id: number, record?: object): Promise<void> {
    if (this.isClosed) return this.last;
    const kept = this.kept(kind, id);
    kept.record = record;
    this.waiting.add(kept);
    return this.writeSoon();
  }

  remove(kind: Kind, id: number) {
    // A player whose account is gone may still be there: what was never read is read while it can be.
    Object.values(this.kept(kind, id).record ?? this.read(kind, id));
    return this.save(kind, id);
  }

  /** Done once everything that was saved is on the disk, as far as that takes it. Nothing is kept any more. */
  async close() {
    this.isClosed = true;
    await this.next?.catch(() => {});
    await this.last;
    await this.database.close();
  }

  private kept(kind: Kind, id: number) {
    const name = `${kind} ${id}`;
    const kept: Kept = this.all.get(name) ?? { kind, id, parts: new Map() };
    this.all.set(name, kept);
    return kept;
  }

  /** Done once the disk has taken what it refused before. */
  recovery() {
    this.recovering ??= this.tryAgain().finally(() => {
      this.recovering = undefined;
    });
    return this.recovering;
  }

  private async tryAgain() {
    while (this.isStuck && !this.isClosed) {
      await setTimeout(PAUSE_MS, undefined, { ref: false });
      await this.writeSoon().catch(() => {});
    }
  }

  private writeSoon() {
    this.next ??= this.last
      // All that belongs to this moment has its time to come.
      .then(() => setImmediate())
      .then(() => {
        this.next = undefined;
        const written = this.write([...this.waiting]);
        this.last = written.catch(() => {});
        return written;
      });
    return this.next;
  }

  private async write(saved: Kept[]) {
    this.waiting.clear();
    const changes = saved.flatMap(({ kind, id, record, parts }) => {
      const changed = record
        ? changesOf(record, parts)
        : new Map(Array.from(parts.keys(), (part) => [part, undefined]));
      return Array.from(changed, ([part, text]) => ({ kind, id, part, text }));
    });
    try {
      if (changes.length) await this.database.write(changes);
    } catch (error) {
      for (const kept of saved) this.waiting.add(kept);
      if (!this.isStuck) console.error('The disk takes nothing more, so players wait until it does.');
      this.isStuck = true;
      this.recovery();
      throw error;
    }
    this.isStuck = false;
    for (const { kind, id, part, text } of changes) this.kept(kind, id).parts.set(part, text);
    for (const { kind, id, record } of saved) if (!record) this.all.delete(`${kind} ${id}`);
  }
}

import { join } from 'node:path';
import { setImmediate, setTimeout } from 'node:timers/promises';
import { type Change, Database, inUse } from './Database';
import type { NEW_PASSWORDS } from './newPasswords';
import { readOldFiles } from './oldFiles';
import { changesOf, type Parts, recordOf, wasRead } from './parts';
import { movesOf } from './places';

type Kind = 'accounts' | 'players' | 'numbers' | 'worldBoss' | typeof NEW_PASSWORDS;

/** Before a full disk is tried again. */
const PAUSE_MS = 3000;

/** No disk would take the record: it can't be turned into text. */
export class Unwritable extends Error {}

interface Saved {
  kind: Kind;
  id: number;
  /** None once it is removed. */
  record?: object;
}

/**
 * The records of this server. Of each only the parts are written that have changed. What is saved at one moment, as a
 * friendship for both friends, is kept together or not at all. A record is held until it is written, and no longer.
 */
export class Store {
  /** Nothing can be written, as on a full disk. */
  isStuck = false;
  isClosed = false;
  private readonly database: Database;
  /** Records that the disk has as they were here. */
  private readonly written = new WeakSet<object>();
  private readonly waiting = new Map<string, Saved>();
  /** Gives the numbers whose records can't be written. */
  private next?: Promise<Set<number>>;
  private last: Promise<unknown> = Promise.resolve();
  private recovering?: Promise<void>;

  constructor(private readonly folder: string) {
    this.database = new Database(folder);
    if (!this.database.isServed) return;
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
  read = <T extends object>(kind: Kind, id: number): T =>
    recordOf(this.database.partsOf(kind, id), (part) => this.database.read(kind, id, part));

  /** A short record that another process may have written since the last look. */
  readAnew = <T>(kind: Kind, id: number): T | null => JSON.parse(this.database.read(kind, id, ''));

  /** Who stands in one of the orders that follow from what is kept of players, the lowest number first, with what is told. */
  *inOrder(order: string) {
    for (const { id, part, text } of this.database.all(order))
      yield { id: Number(part), number: id, told: JSON.parse(text) as number[] };
  }

  /** How many stand there before a player with this number. */
  countBefore = (order: string, number: number, player: number) =>
    this.database.countBefore(order, number, `${player}`);

  /**
   * Done once the record is on the disk as it is now. What could not be written stays in line, and goes out with what is
   * saved next.
   */
  async save(kind: Kind, id: number, record?: object) {
    if (this.isClosed) return void (await this.last);
    this.waiting.set(`${kind} ${id}`, { kind, id, record });
    const unwritable = await this.writeSoon();
    if (unwritable.has(id)) throw new Unwritable();
  }

  remove = (kind: Kind, id: number) => this.save(kind, id);

  /** Done once everything that was saved is on the disk, as far as that takes it. Nothing is kept any more. */
  async close() {
    this.isClosed = true;
    await this.next?.catch(() => {});
    await this.last;
    await this.database.close();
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
        const written = this.write(new Map(this.waiting));
        this.last = written.catch(() => {});
        return written;
      });
    return this.next;
  }

  private async write(saved: Map<string, Saved>) {
    this.waiting.clear();
    const unwritable = new Set<number>();
    const noted = Array.from(saved.values()).flatMap((each) => {
      try {
        return { ...each, changes: this.changesOf(each) };
      } catch (error) {
        console.error(`${each.kind} ${each.id} can't be written:`, error);
        unwritable.add(each.id);
        return [];
      }
    });
    // What an account was told goes with what its player has.
    const notes = noted.filter(({ id }) => !unwritable.has(id));
    const changes = notes.flatMap((note) => note.changes);
    try {
      if (changes.length) await this.database.write(changes);
    } catch (error) {
      // What was saved again meanwhile is newer.
      for (const [name, each] of saved) if (!this.waiting.has(name)) this.waiting.set(name, each);
      if (!this.isStuck) console.error('The disk takes nothing more, so players wait until it does.');
      this.isStuck = true;
      this.recovery();
      throw error;
    }
    this.isStuck = false;
    for (const { record } of notes) if (record) this.written.add(record);
    return unwritable;
  }

  /** What has to be written. */
  private changesOf({ kind, id, record }: Saved) {
    const read = (part: string) => this.database.read(kind, id, part);
    const kept = new Set(this.database.partsOf(kind, id));
    const changed: Parts = record
      ? changesOf(record, kept, read)
      : new Map(Array.from(kept, (part) => [part, undefined]));
    const changes: Change[] = Array.from(changed, ([part, text]) => ({ kind, id, part, text }));
    if (kind === 'players') {
      // What was brought into another form may come from a server that knew no places.
      const isPlaced = record && (this.written.has(record) || wasRead(record));
      const others = isPlaced ? [] : Array.from(kept, (part) => [part, read(part)] as const);
      changes.push(...movesOf(this.database, id, record && new Map([...others, ...changed])));
    }
    return changes;
  }
}

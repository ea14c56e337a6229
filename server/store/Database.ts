import { existsSync, mkdirSync, statfsSync } from 'node:fs';
import { mkdir, open as openFile } from 'node:fs/promises';
import { join } from 'node:path';
import { open, type RootDatabase } from 'lmdb';
import { Trouble } from '../settings';
import { isWhole, markClosed } from './wholeness';

/** Grows when older servers could not read any more what this one writes. */
const FORMAT = 3;
const FORMAT_KEY = ['format', 0, ''];

/** Commands beside the server leave their process here, so that nobody takes them for another server. */
const GUESTS = 'guests';

/** The bytes that the first accounts need. */
const FIRST_ROOM = 1_000_000;

/** What is read where nothing was kept. */
export const NOTHING = 'null';

type Key = [kind: string, id: number, part: string];

export interface Change {
  kind: string;
  id: number;
  part: string;
  /** None takes the part away. */
  text?: string;
}

/** Texts on the disk, by kind, number and part. */
export class Database {
  private readonly path: string;
  private readonly texts: RootDatabase<string>;

  constructor(
    folder: string,
    private readonly isGuest = false,
  ) {
    this.path = join(folder, 'records');
    this.texts = openIn(this.path);
    const format = this.readFormat(folder);
    if (format > FORMAT)
      throw new Trouble(`${this.path} 来自更新版本的词屿，请启动新版本
${this.path} was written by a newer version of this game: start that one`);
    if (format < FORMAT) this.texts.putSync(FORMAT_KEY, `${FORMAT}`);
    this.signIn();
  }

  private signIn() {
    const own: Key = [GUESTS, process.pid, ''];
    try {
      if (this.isGuest) this.texts.putSync(own, 'true');
      // A guest who was killed may have had this number.
      else if (this.texts.doesExist(own)) this.texts.removeSync(own);
    } catch {
      // A full disk can still be copied to another one.
    }
  }

  private readFormat(folder: string) {
    try {
      return Number(this.texts.get(FORMAT_KEY) ?? 0);
    } catch (error) {
      // In another container, a server can have the number of this process. Then nothing can be read here.
      if (this.readers().includes(process.pid)) throw inUse(folder);
      throw error;
    }
  }

  /** The processes that have it open. Those that were killed don't count. */
  private readers() {
    this.texts.readerCheck();
    return Array.from(this.texts.readerList().matchAll(/^ *(\d+) /gm), ([, id]) => Number(id));
  }

  private others() {
    return this.readers().filter((id) => id !== process.pid);
  }

  /** Whether another server uses it. */
  get isServed() {
    const guests = this.ids(GUESTS);
    return this.others().some((id) => !guests.has(id));
  }

  /** The numbers of all records of a kind. */
  ids(kind: string) {
    const keys = this.texts.getKeys({ start: [kind], end: [kind, Infinity] }) as Iterable<Key>;
    return new Set(Array.from(keys, ([, id]) => id));
  }

  partsOf(kind: string, id: number) {
    const keys = this.texts.getKeys({ start: [kind, id], end: [kind, id + 1] }) as Iterable<Key>;
    return Array.from(keys, ([, , part]) => part);
  }

  read = (kind: string, id: number, part: string) => this.texts.get([kind, id, part]) ?? NOTHING;

  /** All texts of a kind, by number, then by part. They are read one after the other, as they are taken. */
  all(kind: string): Iterable<{ id: number; part: string; text: string }> {
    const entries = this.texts.getRange({ start: [kind], end: [kind, Infinity] });
    return entries.map(({ key, value }) => ({ id: (key as Key)[1], part: (key as Key)[2], text: value }));
  }

  /** How many texts of a kind come before this one. */
  countBefore = (kind: string, id: number, part: string) =>
    this.texts.getKeysCount({ start: [kind], end: [kind, id, part] });

  /** Done once all of it is on the disk. When it fails, nothing is. */
  async write(changes: Change[]) {
    // As long as a backup that was killed counts as a reader, no room is used again.
    this.texts.readerCheck();
    try {
      await this.texts.batch(() => {
        for (const { kind, id, part, text } of changes)
          if (text === undefined) this.texts.remove([kind, id, part]);
          else this.texts.put([kind, id, part], text);
      });
    } catch (error) {
      // The library tells the reason apart, and a promise that fails unheard would end the server.
      (error as { commitError?: Promise<never> }).commitError?.catch(() => {});
      throw error;
    }
  }

  /** A copy of this moment; those who write don't wait for it. */
  async copyTo(folder: string) {
    const path = join(folder, 'records');
    await mkdir(path, { recursive: true, mode: 0o700 });
    await this.texts.backup(path, true);
    const file = await openFile(join(path, 'data.mdb'), 'r+');
    await file.chmod(0o600);
    await file.sync();
    await file.close();
  }

  async close() {
    if (this.isGuest) await this.texts.remove([GUESTS, process.pid, '']).catch(() => {});
    const isLast = !this.others().length;
    await this.texts.close();
    if (isLast) await markClosed(this.path);
  }
}

export const inUse = (folder: string) =>
  new Trouble(`词屿已经在运行，正在使用 ${folder}。先结束它，或者换一个文件夹：CIYU_DATA=FOLDER
Another game server uses ${folder}. Stop it, or name another folder: CIYU_DATA=FOLDER`);

/** For commands that run beside the server: they open what is there, and begin nothing. */
export function openKept(folder: string) {
  if (existsSync(join(folder, 'records'))) return new Database(folder, true);
  throw new Trouble(`${folder} 里没有账号。账号在别处的话，请指定文件夹：CIYU_DATA=FOLDER
${folder} holds no accounts. Where they are elsewhere, name their folder: CIYU_DATA=FOLDER`);
}

function openIn(path: string): RootDatabase<string> {
  try {
    mkdirSync(path, { recursive: true, mode: 0o700 });
    const { bavail, bsize } = statfsSync(path);
    if (!existsSync(join(path, 'data.mdb')) && bavail * bsize < FIRST_ROOM)
      throw new Trouble(`磁盘满了 / The disk has no room for ${path}`);
    if (!isWhole(path))
      throw new Trouble(`${path} 已损坏，请换上备份
${path} is damaged: put a backup in its place`);
    // A batch is kept whole, and it is on the disk when it is done. Accounts are for the owner only.
    const safe = { eventTurnBatching: false, overlappingSync: false, permissionsMode: 0o600 };
    return open({ path, encoding: 'string', ...safe });
  } catch (error) {
    if (error instanceof Trouble) throw error;
    throw new Trouble(`打不开 / ${path} can't be opened: ${(error as Error).message}`);
  }
}

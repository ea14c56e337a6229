import { NOTHING } from './Database';
import { AS_READ, freeze, GrowingField, isGrowing } from './GrowingField';

/**
 * A record as texts: its long fields each under its name, all others together under "". A growing field has several, under
 * "review", "review 1", "review 2". Among changes, what is gone has no text.
 */
export type Parts = Map<string, string | undefined>;

type Read = (part: string) => string;

/** Short fields cost less together than a place of their own each, until they are as long as this. */
const MOST_TOGETHER = 4000;
const LONG = 500;

const nameOf = (field: string, piece: number) => (piece ? `${field} ${piece}` : field);

export const fieldOf = (part: string) => part.split(' ', 1)[0];

/** What isn't any more as it was kept. `kept` names the parts that there were. */
export function changesOf(record: object, kept: Set<string>, read: Read): Parts {
  const now = partsNow(record, kept);
  const changes: Parts = new Map();
  for (const [part, text] of now)
    if (text !== AS_READ && !(kept.has(part) && text === read(part))) changes.set(part, text);
  for (const part of kept)
    if (!now.has(part) && !isUnread(record, fieldOf(part))) changes.set(part, undefined);
  return changes;
}

/** All parts of a record, but for the fields that nobody has asked for. Those that were long stay so. */
function partsNow(record: object, kept: Set<string>) {
  const fields = record as Record<string, unknown>;
  const long = new Set(Array.from(kept, fieldOf).filter(Boolean));
  const short: Record<string, unknown> = {};
  for (const name of Object.keys(fields)) {
    if (long.has(name)) continue;
    short[name] = fields[name];
    // A rule that holds for years of play holds from the first day.
    if (isGrowing(name)) freeze(Object.values(fields[name] ?? {}));
  }
  let together = JSON.stringify(short);
  if (together.length >= MOST_TOGETHER) {
    for (const [name, value] of Object.entries(short)) {
      if ((JSON.stringify(value)?.length ?? 0) < LONG) continue;
      long.add(name);
      delete short[name];
    }
    together = JSON.stringify(short);
  }
  const parts = new Map([['', together]]);
  for (const field of long) {
    if (isUnread(record, field)) continue;
    for (const [piece, text] of textsOf(fields, field).entries()) parts.set(nameOf(field, piece), text);
  }
  return parts;
}

/** The texts of a long field, one for each piece. */
function textsOf(fields: Record<string, unknown>, name: string) {
  const value = fields[name];
  if (value === undefined) return [];
  if (!isGrowing(name)) return [JSON.stringify(value)];
  const field = GrowingField.of(fields, value as Record<string, unknown>);
  fields[name] = field.entries;
  return field.texts();
}

/** Where the fields of a record come from that nobody has asked for yet. */
const sources = new WeakMap<object, Read>();
/** Records share them: thousands are loaded. */
const unread = new Map<string, PropertyDescriptor>();

/** Most players of a server aren't there: their long fields are read when somebody asks for them. */
export function recordOf<T extends object>(parts: string[], read: Read): T {
  const record = JSON.parse(read(''));
  sources.set(record, read);
  for (const field of new Set(parts.map(fieldOf))) {
    if (!field) continue;
    if (!unread.has(field)) unread.set(field, unreadField(field));
    Object.defineProperty(record, field, unread.get(field) as PropertyDescriptor);
  }
  return record;
}

/** Whether a record is the one that was read, and not what somebody has made of it. */
export const wasRead = (record: object) => sources.has(record);

export const isUnread = (record: object, name: string) =>
  !!Object.getOwnPropertyDescriptor(record, name)?.get;

function readField(record: object, name: string) {
  const read = sources.get(record) as Read;
  const texts = [read(name)];
  if (!isGrowing(name)) return JSON.parse(texts[0]);
  for (let text = read(nameOf(name, 1)); text !== NOTHING; text = read(nameOf(name, texts.length)))
    texts.push(text);
  return GrowingField.read(record, texts).entries;
}

function unreadField(name: string): PropertyDescriptor {
  const own = { enumerable: true, configurable: true };
  const put = (record: object, value: unknown) =>
    Object.defineProperty(record, name, { ...own, value, writable: true });
  return {
    ...own,
    get() {
      const value = readField(this, name);
      put(this, value);
      return value;
    },
    set(value) {
      put(this, value);
    },
  };
}

import { NOTHING } from './Database';
import { freeze, GrowingField, isGrowing } from './GrowingField';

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
const pieceOf = (part: string) => Number(part.split(' ')[1] ?? 0);

/** What isn't any more as it was kept. `kept` names the parts that there were. */
export function changesOf(record: object, kept: Set<string>, read: Read): Parts {
  const fields = record as Record<string, unknown>;
  const changes: Parts = new Map();
  const note = (part: string, text: string | undefined) => {
    if (!kept.has(part) || text !== read(part)) changes.set(part, text);
  };
  const long = new Map<string, ReturnType<typeof textsOf>>();
  for (const part of kept) {
    const field = fieldOf(part);
    if (!field || isUnread(record, field)) continue;
    const texts = long.get(field) ?? textsOf(fields, field);
    long.set(field, texts);
    if (pieceOf(part) >= texts.length) changes.set(part, undefined);
  }
  const short: Record<string, unknown> = {};
  for (const name of Object.keys(fields)) {
    if (kept.has(name)) continue;
    short[name] = fields[name];
    // A rule that holds for years of play holds from the first day.
    if (isGrowing(name)) freeze(Object.values(fields[name] ?? {}));
  }
  let together = JSON.stringify(short);
  if (together.length >= MOST_TOGETHER) {
    for (const [name, value] of Object.entries(short)) {
      if ((JSON.stringify(value)?.length ?? 0) < LONG) continue;
      long.set(name, textsOf(fields, name));
      delete short[name];
    }
    together = JSON.stringify(short);
  }
  note('', together);
  for (const [field, texts] of long)
    for (const [piece, text] of texts.entries()) if (text) note(nameOf(field, piece), text);
  return changes;
}

/** The texts of a long field, one for each piece, but none for those that are as they were read. */
function textsOf(fields: Record<string, unknown>, name: string): (string | undefined)[] {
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

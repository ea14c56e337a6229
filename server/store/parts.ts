/**
 * A record as texts: its long fields each under its name, all others together under "". What nobody has asked for yet has
 * no text; among changes, that is what is gone.
 */
export type Parts = Map<string, string | undefined>;

/** Short fields cost less together than a place of their own each, until they are as long as this. */
const MOST_TOGETHER = 4000;
const LONG = 500;

/** The parts of a record that aren't any more as they were kept. */
export function changesOf(record: object, kept: Parts): Parts {
  const fields = record as Record<string, unknown>;
  const changes: Parts = new Map();
  const note = (name: string, text: string | undefined) => {
    if (text !== kept.get(name)) changes.set(name, text);
  };
  for (const name of kept.keys())
    if (name && !isUnread(record, name)) note(name, JSON.stringify(fields[name]));
  const short: Record<string, unknown> = {};
  for (const name of Object.keys(fields)) if (!kept.has(name)) short[name] = fields[name];
  const together = JSON.stringify(short);
  if (together.length < MOST_TOGETHER) note('', together);
  else {
    for (const [name, value] of Object.entries(short)) {
      const text = JSON.stringify(value);
      if (!text || text.length < LONG) continue;
      note(name, text);
      delete short[name];
    }
    note('', JSON.stringify(short));
  }
  return changes;
}

/** Where the fields of a record come from that nobody has asked for yet. */
const sources = new WeakMap<object, (name: string) => unknown>();
/** Records share them: thousands are loaded. */
const unread = new Map<string, PropertyDescriptor>();

/** Most players of a server aren't there: their long fields are read when somebody asks for them. */
export function recordOf<T extends object>(parts: string[], read: (name: string) => string): T {
  const record = JSON.parse(read(''));
  sources.set(record, (name) => JSON.parse(read(name)));
  for (const name of parts.filter(Boolean)) {
    if (!unread.has(name)) unread.set(name, unreadField(name));
    Object.defineProperty(record, name, unread.get(name) as PropertyDescriptor);
  }
  return record;
}

export const isUnread = (record: object, name: string) =>
  !!Object.getOwnPropertyDescriptor(record, name)?.get;

function unreadField(name: string): PropertyDescriptor {
  const own = { enumerable: true, configurable: true };
  const put = (record: object, value: unknown) =>
    Object.defineProperty(record, name, { ...own, value, writable: true });
  return {
    ...own,
    get() {
      const value = sources.get(this)?.(name);
      put(this, value);
      return value;
    },
    set(value) {
      put(this, value);
    },
  };
}

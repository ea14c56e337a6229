/** More records and lists than any request has. */
const MOST_PARTS = 1000;
/** More entries than any list has. Thousands of frames that have five times as many would each take 20 ms. */
const MOST_ENTRIES = 5000;

/** Reads what a client has written. Thousands of lists within lists would keep all others waiting, so they are no JSON. */
export function readPlain(text: string): unknown {
  if (
    text.split(/[[{]/, MOST_PARTS).length === MOST_PARTS ||
    text.split(',', MOST_ENTRIES).length === MOST_ENTRIES
  )
    throw new SyntaxError('Too many records and lists');
  return JSON.parse(text);
}

/** More than any login has. */
const MOST_TEXTS = 50;

/** The texts and numbers of a record that has to wait: thousands of names and lists would fill the memory meanwhile. */
export const textsIn = (record: Record<string, unknown>) =>
  Object.fromEntries(
    Object.entries(record)
      .slice(0, MOST_TEXTS)
      .map(([name, value]) => [name, text(value)]),
  );

/** Part of a text that a client has written, to be kept: otherwise Node would keep the whole text with it. */
export const apart = (part: string) => Buffer.from(part).toString();

/** A text that a client has written, whatever else may stand there. */
export const text = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : '';

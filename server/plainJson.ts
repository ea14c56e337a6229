/** More records and lists than any request has. */
const MOST_PARTS = 1000;

/** Reads what a client has written. Thousands of lists within lists would keep all others waiting, so they are no JSON. */
export function readPlain(text: string): unknown {
  if (text.split(/[[{]/, MOST_PARTS).length === MOST_PARTS)
    throw new SyntaxError('Too many records and lists');
  return JSON.parse(text);
}

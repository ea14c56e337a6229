import { MINUTE_MS } from '../rules/day';

/** Children also listen, look and think. Who records for more than this part of the time owes pauses. */
const SPEAKING = 0.25;
/**
 * In ms. So much is forgiven, but no more than the time since somebody began to read: rows of words are read with short
 * pauses, and some words again and again.
 */
const FORGIVEN = 2 * MINUTE_MS;
/** In ms: nobody owes more. */
const MOST_OWED = 5 * MINUTE_MS;

interface Reader {
  since: number;
  /** When they will have made all pauses that they owe. */
  pausedAt: number;
}

const readers = new WeakMap<object, Reader>();

/** When it is a recording's turn, which is so many ms long: who reads aloud without end comes after children. */
export function turnOf(reader: object, length: number) {
  const now = performance.now();
  const owed = length / SPEAKING;
  const { since, pausedAt } = readers.get(reader) ?? { since: now, pausedAt: now };
  const paused = Math.max(pausedAt, now) + owed;
  readers.set(reader, { since, pausedAt: Math.min(paused, now + MOST_OWED) });
  const forgiven = Math.min(now - since, FORGIVEN);
  // A long recording takes longer to judge, and gives way to all that come meanwhile.
  return { place: Math.max(paused - forgiven, now + owed), isRestless: paused >= now + MOST_OWED };
}

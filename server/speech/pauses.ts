import type { Account } from '../Accounts';
import { MINUTE_MS } from '../rules/day';

/** Children also listen, look and think. Who records for more than this part of the time owes pauses. */
const SPEAKING = 0.25;
/**
 * In ms. So much is forgiven: rows of words are read with short pauses, and films are dubbed sentence after sentence. Who
 * has studied for less has less forgiven: scripts open hundreds of accounts.
 */
const FORGIVEN = 4 * MINUTE_MS;
/** In ms: so long the game records a word. */
const WORD = 3000;
/** In ms: nobody owes more. */
const MOST_OWED = 5 * MINUTE_MS;

/** In ms: what was said by then may come late, all at once. */
const MOST_LATE = MINUTE_MS;

interface Reader {
  /** When they will have made all pauses that they owe. */
  pausedAt: number;
  /** When they could have said all that has come. */
  saidAt: number;
}

const readers = new WeakMap<object, Reader>();

/**
 * When it is a recording's turn, which is so many ms long: who reads aloud without end comes after children. No child sends
 * more than can be said in the time.
 */
export function turnOf(reader: Pick<Account, 'standing'>, length: number) {
  const now = performance.now();
  const owed = length / SPEAKING;
  const { pausedAt = now, saidAt = 0 } = readers.get(reader) ?? {};
  const paused = Math.max(pausedAt, now) + owed;
  const said = Math.max(saidAt, now - MOST_LATE) + length;
  readers.set(reader, {
    pausedAt: Math.min(paused, now + MOST_OWED),
    saidAt: Math.min(said, now + MOST_OWED),
  });
  const forgiven = Math.min(reader.standing.minutes * MINUTE_MS, FORGIVEN);
  // A long recording takes longer to judge, and gives way to all that come meanwhile. None is much quicker than a word.
  const least = now + Math.max(length, WORD) / SPEAKING;
  return { place: Math.max(paused - forgiven, least), isMoreThanSaid: said > now };
}

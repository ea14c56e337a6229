import { DAY_MS, dayOf } from './day';

/** A word on its way into long memory. */
export interface Reviewed {
  /** How often the word was known in a row. */
  readonly step: number;
  /** The day on which it is asked again. */
  readonly due: string;
  /** The day that was planned, while the clock says that it is too far away. */
  readonly planned?: string;
  /** Where it was learnt first: an island, or `ELSEWHERE`. */
  readonly island: number;
}

/** Days after it was learnt on which a word is asked again; after the last one it stays. */
const DAYS = [1, 2, 4, 7, 15, 30, 90];
const PAUSES = DAYS.map((day, i) => day - (DAYS[i - 1] ?? 0));

const inDays = (now: number, days: number) => dayOf(now + days * DAY_MS);

export const firstReview = (island: number, now: number): Reviewed => ({
  step: 0,
  due: inDays(now, PAUSES[0]),
  island,
});

/** A word that is known for good is asked no more, unless it is missed some day. */
export const isKnown = ({ step }: Reviewed) => step >= PAUSES.length;

/**
 * No word waits longer than its pause. One that is due later was reviewed while the server's clock was ahead, and comes
 * sooner now. Or the clock is behind now: `planned` keeps the day, which counts again once the clock is right.
 */
function withPause(word: Reviewed, latest: string): Reviewed {
  const { step, due, planned = due, island } = word;
  if (planned <= latest) return word.planned ? { step, due: planned, island } : word;
  return due > latest ? { step, due: latest, planned, island } : word;
}

/** The words that are still to be asked, each in time. */
export function toReview(review: Record<string, Reviewed>, now: number) {
  const latest = PAUSES.map((days) => inDays(now, days));
  return Object.entries(review).flatMap(([word, kept]): [string, Reviewed][] => {
    if (isKnown(kept)) return [];
    const each = withPause(kept, latest[kept.step]);
    if (each !== kept) review[word] = each;
    return [[word, each]];
  });
}

/**
 * A day's reviews at most: five sets, which take some seven minutes. With fewer, who does them all would forget more
 * than before.
 */
export const DAILY = 50;

/**
 * Gives each word the day on which it is asked. What is too much for a day moves on to the next one that has room. Every
 * second day begins with the words that came due last: they are still half known. The days between begin with those that
 * have waited longest, so that no word waits for ever. `asked` words were reviewed today.
 */
export function spread<T extends { due: string }>(words: readonly T[], now: number, asked: number) {
  const today = dayOf(now);
  const days = [{ day: today, room: DAILY - asked }];
  const order = (Date.parse(today) / DAY_MS) % 2 ? 1 : -1;
  let [i, due] = [0, ''];
  return words
    .toSorted((a, b) => (a.due < b.due ? order : a.due > b.due ? -order : 0))
    .map((word) => {
      // A day that was full stays so for all that are due together.
      if (word.due !== due) [i, due] = [0, word.due];
      while (days[i].day < word.due || days[i].room <= 0) {
        i++;
        days[i] ??= { day: inDays(now, i), room: DAILY };
      }
      days[i].room--;
      // With the day behind the word, copying it takes twenty times as long.
      return { day: days[i].day, ...word };
    });
}

export function afterReview({ step, island }: Reviewed, right: boolean, now: number): Reviewed {
  if (!right) return firstReview(island, now);
  const next = step + 1;
  return { step: next, due: inDays(now, PAUSES[next] ?? 0), island };
}

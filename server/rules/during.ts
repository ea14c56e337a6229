/** How many other periods are remembered. */
const MOST = 2;

interface Counts {
  /** Counts of other periods that the clock has shown, the last one first. */
  others?: object[];
  /** The later period that these counts belong to, if the clock was set back in it. */
  of?: string;
}

/**
 * Counts of a day, a week or a month; `none` is how each period begins. The counts of other periods are laid aside, so
 * that a clock that leaps for a while takes nothing away. A clock that is set back opens nothing anew: the counts go on,
 * also once it is right again.
 *
 * `end` is given what a period has left, and may still change it: what was earned and not taken is due then. What it
 * marks as taken stays so, whenever the clock shows that period again.
 */
export function during<Name extends string, T extends Record<Name, string> & Counts>(
  counts: T,
  name: Name,
  period: string,
  none: Partial<T>,
  end?: (left: T) => void,
): T {
  const { [name]: last, others = [], of: own = last } = counts;
  if (last === period) return counts;
  const kept = Object.keys(none).map((key) => [key, counts[key as keyof T]]);
  const left = { ...Object.fromEntries(kept), [name]: own } as T;
  if (last) end?.(left);
  const all = [left, ...(others as T[]).filter((each) => each[name] !== own)];
  const known = all.find((each) => each[name] === period);
  const isSetBack = !known && period < last;
  return Object.assign(counts, none, isSetBack ? structuredClone(left) : known, {
    [name]: period,
    others: all.filter((each) => each !== known).slice(0, MOST),
    of: isSetBack ? own : undefined,
  });
}

/** How many other periods are remembered. */
const MOST = 2;

interface Counts {
  /** Counts of other periods that the clock has shown, the last one first. */
  others?: object[];
}

/**
 * Counts of a day, a week or a month; `none` is how each period begins. The counts of other periods are laid aside, so
 * that a clock that leaps for a while takes nothing away. A clock that is set back opens nothing anew: what was used up
 * is used up in the days before, too.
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
  const last = counts[name];
  if (last === period) return counts;
  const { others = [] } = counts;
  const kept = [name, ...Object.keys(none)] as (keyof T)[];
  const left = Object.fromEntries(kept.map((key) => [key, counts[key]])) as unknown as T;
  if (last) end?.(left);
  const known = others.find((each) => (each as T)[name] === period);
  const begun = known ?? (period < last ? structuredClone(left) : {});
  const rest = others.filter((each) => each !== known);
  return Object.assign(counts, none, begun, { [name]: period, others: [left, ...rest].slice(0, MOST) });
}

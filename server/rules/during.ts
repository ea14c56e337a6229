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
 */
export function during<Name extends string, T extends Record<Name, string> & Counts>(
  counts: T,
  name: Name,
  period: string,
  none: Partial<T>,
): T {
  const last = counts[name];
  if (last === period) return counts;
  const { others = [] } = counts;
  const left = Object.fromEntries([name, ...Object.keys(none)].map((key) => [key, counts[key as keyof T]]));
  const known = others.find((each) => (each as T)[name] === period);
  const begun = known ?? (period < last ? structuredClone(left) : {});
  const rest = others.filter((each) => each !== known);
  return Object.assign(counts, none, begun, { [name]: period, others: [left, ...rest].slice(0, MOST) });
}

import type { WordMode } from '../../src/core/rules/wordMode';
import { playedAs } from './progress';

export interface UnitRecord {
  readonly times: number;
  readonly best: number;
}

/**
 * By the name of the unit and the mode, as in "cat-7", or "1-3-0-7" for a whole level: how often it was passed, and the
 * shortest time, if there is one.
 */
export type Records = Readonly<Record<string, UnitRecord>>;

/** How often each mode was passed. It is asked whenever a player comes home, and most of it never changes. */
const counted = new WeakMap<Records, Map<WordMode, number>>();

/** Names end with the mode; those of the deep sea begin with the island. */
function modeOf(name: string) {
  const parts = name.split('-').map(Number);
  return playedAs(parts[0], parts[parts.length - 1]);
}

function add(times: Map<WordMode, number>, name: string, more: number) {
  const mode = modeOf(name);
  times.set(mode, (times.get(mode) ?? 0) + more);
}

export function timesPassed(records: Records) {
  const known = counted.get(records);
  if (known) return known;
  const times = new Map<WordMode, number>();
  for (const [name, record] of Object.entries(records)) add(times, name, record.times);
  counted.set(records, times);
  return times;
}

export function keepRecord(records: Record<string, UnitRecord>, name: string, record: UnitRecord) {
  const times = counted.get(records);
  if (times) add(times, name, record.times - (records[name]?.times ?? 0));
  records[name] = record;
}

import { HIGHEST_LANDMARK } from '../../../core/rules/landmarks';

/** How far the player is with something that the next level asks for. */
export interface Goal {
  text: string;
  met: boolean;
}

export interface Upgrade {
  house: Goal;
  /** What was done since the last level. */
  done: Goal;
  /** No price on the last level. */
  price?: number;
  possible: boolean;
}

interface NextLevel {
  NeedHouseLevel: number;
  NeedCoin: number;
}

const goal = (has: number, needs: number): Goal => ({ text: `${has}/${needs}`, met: has >= needs });

const NOTHING: Goal = { text: '--', met: false };

interface Progress<Row> {
  level: number;
  done: number;
  /** How much work the level of a row takes. */
  needs: (row: Row) => number;
  house: number;
  coins: number;
}

/** What the next level of a mine or a tree takes. `rows` begin with level 1. */
export function upgradeOf<Row extends NextLevel>(
  rows: readonly Row[] = [],
  { level, done, needs, house, coins }: Progress<Row>,
): Upgrade {
  const next = rows[Math.min(level, HIGHEST_LANDMARK - 1)];
  if (!next) return { house: NOTHING, done: NOTHING, possible: false };
  const city = goal(house, next.NeedHouseLevel);
  if (level >= HIGHEST_LANDMARK) return { house: city, done: NOTHING, possible: false };
  const work = goal(done, needs(next));
  const possible = city.met && work.met && next.NeedCoin <= coins;
  return { house: city, done: work, price: next.NeedCoin, possible };
}

import { GameData } from '../../../core/GameData';
import {
  type Demand,
  demandsOf,
  HIGHEST_LANDMARK,
  isMet,
  lackOf,
  type NextLevel,
} from '../../../core/rules/landmarks';
import type { Space } from '../../../core/serverRecords';

/** How far the player is with something that the next level asks for. */
interface Counter {
  text: string;
  met: boolean;
}

export interface Upgrade {
  house: Counter;
  /** What was done since the last level. */
  done: Counter;
  /** No price on the last level. */
  price?: number;
  possible: boolean;
}

const counter = (demand: Demand): Counter => ({
  text: `${demand.has}/${demand.needs}`,
  met: isMet(demand),
});

const NOTHING: Counter = { text: '--', met: false };

/** What the next level of a mine or a tree takes. `rows` begin with level 1. */
export function upgradeOf(
  rows: readonly NextLevel[] = [],
  level: number,
  work: 'minings' | 'waterings',
  space: Space,
): Upgrade {
  const next = rows[Math.min(level, HIGHEST_LANDMARK - 1)];
  if (!next) return { house: NOTHING, done: NOTHING, possible: false };
  const { accountInfoModule, userInfoModule } = GameData;
  const demands = demandsOf(next, space, { level: accountInfoModule.level, coin: userInfoModule.coin });
  const house = counter(demands.houseLevel);
  if (level >= HIGHEST_LANDMARK) return { house, done: NOTHING, possible: false };
  return { house, done: counter(demands[work]), price: next.NeedCoin, possible: !lackOf(demands) };
}

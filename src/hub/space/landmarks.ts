import type { Space } from '../../core/serverRecords';
import { TimeFormat } from '../../text/TimeFormat';

/** How far the player is with something that the next level asks for. */
export interface Goal {
  text: string;
  met: boolean;
}

export interface Upgrade {
  house: Goal;
  /** What was done since the last level. */
  done: Goal;
  /** None on the last level. */
  price?: number;
  possible: boolean;
}

interface NextLevel {
  NeedHouseLevel: number;
  NeedCoin: number;
}

const LAST_LEVEL = 5;

const goal = (has: number, needs: number): Goal => ({ text: `${has}/${needs}`, met: has >= needs });

const NOTHING: Goal = { text: '--', met: false };

interface Progress<Row> {
  level: number;
  done: number;
  /** What has to be done for the level of a row. */
  needs: (row: Row) => number;
  house: number;
  coins: number;
}

/** What the next level of a mine or a tree takes. `rows` begin with level 1. */
export function upgradeOf<Row extends NextLevel>(
  rows: readonly Row[] = [],
  { level, done, needs, house, coins }: Progress<Row>,
): Upgrade {
  const next = rows[Math.min(level, LAST_LEVEL - 1)];
  if (!next) return { house: NOTHING, done: NOTHING, possible: false };
  const city = goal(house, next.NeedHouseLevel);
  if (level >= LAST_LEVEL) return { house: city, done: NOTHING, possible: false };
  const work = goal(done, needs(next));
  const possible = city.met && work.met && next.NeedCoin <= coins;
  return { house: city, done: work, price: next.NeedCoin, possible };
}

type MineRecord = NonNullable<Space['Mine']>;

export const MINING = {
  idle: '未开始采矿',
  usedUp: '本周采矿次数已用完',
  over: '采矿完毕',
  collect: '采矿完毕点击领取',
  running: (seconds: number) => `距采矿结束：${TimeFormat.getRemainTimeStr(seconds * 1000)}`,
};

const A_WEEK = 2;

/** Seconds until the mining ends, 0 when it is over; none when none was begun. */
export function miningLeft({ AllowedRecTime }: MineRecord, now: number) {
  if (!AllowedRecTime) return;
  return Math.max(Math.round(TimeFormat.getSeconds(AllowedRecTime) - now / 1000), 0);
}

/** What the sign over the mine says. */
export function miningText(mine: MineRecord, left: number | undefined, isSelf: boolean) {
  if (left === undefined) return mine.RecNum >= A_WEEK ? MINING.usedUp : MINING.idle;
  if (left > 0) return MINING.running(left);
  return isSelf ? MINING.collect : MINING.over;
}

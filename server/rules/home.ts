import { homeLevels } from '../../content/tables/house';
import type { PropGain } from '../../src/core/reward';
import { isSpent } from '../../src/core/rules/isSpent';
import type { Bubble } from '../../src/core/serverRecords';
import { TREE_GROWTH } from '../../src/core/tables/treeGrowth';
import { DAY_MS, dayOf, MINUTE_MS } from './day';
import { during } from './during';
import { weekOf } from './week';

/** A day's diamonds on the tree, and who has taken from them. */
type Fruit = Omit<Bubble, 'AccountId'>;

interface Visit {
  accountId: number;
  name: string;
  /** 2 watered the tree, 3 took diamonds. */
  kind: 2 | 3;
  at: number;
}

/** Mine and tree of a player, and what happened there. `done` and `watered` count towards the next level. */
export interface Home {
  mine: { level: number; done: number; week: string; times: number; endsAt?: number };
  tree: { level: number; watered: number; week: string; helped: number; fruits: Fruit[]; lastDay: string };
  magicPet?: number;
  /** The magic pet that looks for treasures, and when it is back. */
  hunt?: { pet: number; endsAt: number };
  visits: Visit[];
  /** The last day on which a neighbour came to help. */
  helpedOn?: string;
  /** The words that open a bubble, until they are answered. */
  quiz?: { ownerId: number; words: string[] };
}

export const newHome = (): Home => ({
  mine: { level: 1, done: 0, week: '', times: 0 },
  tree: { level: 1, watered: 0, week: '', helped: 0, fruits: [], lastDay: '' },
  visits: [],
});

const MOST_FRUITS = 7;
/** So many diamonds are kept, with those of the days that the clock has shown by mistake. */
const MOST_KEPT = 3 * MOST_FRUITS;
const MOST_VISITS = 20;
/** What a friend may take of a bubble that is still whole. */
const SHARE = 0.1;

export const mineRow = ({ mine }: Home) => homeLevels.MineConfigList[mine.level - 1];
export const treeRow = ({ tree }: Home) => homeLevels.TreeConfigList[tree.level - 1];

/** Counts that begin anew each Monday. */
export function thisWeeks(home: Home, now: number) {
  const week = weekOf(now);
  const { times } = during(home.mine, 'week', week, { times: 0 });
  const { helped } = during(home.tree, 'week', week, { helped: 0 });
  return { mined: times, helped };
}

export const miningMs = (home: Home) => mineRow(home).TrappersMinute * MINUTE_MS;

/** When the mining that runs ends. None takes longer than its time: the clock may have been ahead when it began. */
export function miningEnd(home: Home, now: number) {
  const { mine } = home;
  if (mine.endsAt) mine.endsAt = Math.min(mine.endsAt, now + miningMs(home));
  return mine.endsAt;
}

/** What a day in the mine brings beside soul stones: better ore on each level. */
export const oreOf = ({ mine }: Home): PropGain => ({ PropID: 40 + mine.level, Change: 3 });

/** What a can of water lets a tree grow that has no level ahead. */
const GROWTH = 10;

/** How far the tree has grown on its level: the bar of the client is full when it has water enough for the next one. */
export function growthOf({ tree: { level, watered } }: Home) {
  const next = homeLevels.TreeConfigList[level];
  const can = next ? TREE_GROWTH[level - 1] / next.NeedWaterNum : GROWTH;
  return Math.round(can * watered);
}

/**
 * Each day the tree bears diamonds; the oldest fall when there is no more room. Diamonds that ripened by a clock that
 * was ahead are hidden until their day comes, and don't grow twice.
 */
export function ripen(home: Home, now: number) {
  const { tree } = home;
  const today = dayOf(now);
  for (let back = MOST_FRUITS - 1; back >= 0; back--) {
    const Day = dayOf(now - back * DAY_MS);
    if (Day <= tree.lastDay || (!tree.lastDay && Day !== today)) continue;
    if (tree.fruits.some((fruit) => fruit.Day === Day)) continue;
    tree.fruits.push({ Day, LastDiamond: treeRow(home).Output, StealFriendIds: [] });
  }
  tree.lastDay = today;
  tree.fruits = tree.fruits.slice(-MOST_KEPT);
  return tree.fruits.filter(({ Day, LastDiamond }) => LastDiamond > 0 && Day <= today).slice(-MOST_FRUITS);
}

/** Takes what is due to this visitor: all for the owner, a share for a friend; nothing when they come too late. */
export function pick(fruit: Fruit, visitorId: number, isOwner: boolean) {
  const { LastDiamond, StealFriendIds } = fruit;
  if (LastDiamond <= 0 || isSpent(fruit, isOwner, visitorId)) return 0;
  const taken = isOwner ? LastDiamond : Math.max(1, Math.round(LastDiamond * SHARE));
  fruit.LastDiamond -= taken;
  if (!isOwner) StealFriendIds.push(visitorId);
  return taken;
}

export function noteVisit({ visits }: Home, visit: Visit) {
  visits.unshift(visit);
  visits.length = Math.min(visits.length, MOST_VISITS);
}

import { PropEnum } from '../../src/core/PbConst';
import type { Reward } from '../../src/core/reward';
import { GOAL_TOTALS, Goal } from '../../src/core/rules/weekGoals';
import { DAY_MS, dayOf } from './day';

const { WateringCan, Hoe, Prop111, Prop999 } = PropEnum;

export interface WeekGoal {
  total: number;
  /** Activity that opens the chests of the week. */
  activity: number;
  reward: Reward;
}

const goal = (id: Goal, reward: Reward): WeekGoal => ({ total: GOAL_TOTALS[id], activity: 10, reward });
const prop = (PropID: number, Change = 1) => [{ PropID, Change }];
/** All five chests of a week bring 300, so that the second adventurer's level takes two weeks. */
const privilegeCoins = (count: number) => prop(Prop999, count);

/** The ten tasks that the task list names, by their number there. */
export const weekGoals: Record<Goal, WeekGoal> = {
  [Goal.Days]: goal(Goal.Days, { Coin: 1000, Exp: 10 }),
  [Goal.Minutes]: goal(Goal.Minutes, { Coin: 1500, Props: prop(Hoe) }),
  [Goal.Meaning]: goal(Goal.Meaning, { Coin: 1500, Diamond: 10, Exp: 20 }),
  [Goal.Copy]: goal(Goal.Copy, { Coin: 1500, Diamond: 10, Exp: 20 }),
  [Goal.Compose]: goal(Goal.Compose, { Coin: 2000, Diamond: 15, Exp: 30 }),
  [Goal.Reading]: goal(Goal.Reading, { Coin: 2000, Diamond: 15, Exp: 30 }),
  [Goal.Dictation]: goal(Goal.Dictation, { Coin: 2500, Diamond: 20, Exp: 40 }),
  [Goal.Mining]: goal(Goal.Mining, { Coin: 1000, Props: prop(Hoe, 2) }),
  [Goal.Watering]: goal(Goal.Watering, { Coin: 1000, Props: prop(WateringCan, 2) }),
  [Goal.Review]: goal(Goal.Review, { Coin: 1500, Diamond: 10, Props: prop(Prop111) }),
};

/** The five chests: the activity that opens each, and what is inside. */
export const weekChests: Record<number, { activity: number; reward: Reward }> = {
  1: { activity: 20, reward: { Coin: 1000, Props: [...prop(WateringCan), ...privilegeCoins(20)] } },
  2: { activity: 40, reward: { Coin: 2000, Diamond: 10, Props: [...prop(Hoe), ...privilegeCoins(40)] } },
  3: { activity: 60, reward: { Coin: 3000, Diamond: 20, Props: [...prop(Prop111), ...privilegeCoins(60)] } },
  4: { activity: 80, reward: { Coin: 4000, Diamond: 30, Props: privilegeCoins(80) } },
  5: { activity: 100, reward: { Coin: 5000, Diamond: 50, Props: privilegeCoins(100) } },
};

/** The Monday that a week began with. */
export function weekOf(now: number) {
  const weekday = new Date(`${dayOf(now)}T00:00:00Z`).getUTCDay();
  return dayOf(now - ((weekday + 6) % 7) * DAY_MS);
}

/** The days of this week, up to today. */
export function daysOfWeek(now: number) {
  const week = Array.from({ length: 7 }, (_, ago) => dayOf(now - (6 - ago) * DAY_MS));
  return week.filter((day) => day >= weekOf(now));
}

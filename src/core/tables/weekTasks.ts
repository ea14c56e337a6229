/*
 * Builds the title, the goal text and the destination of each weekly task, keyed by goal. The
 * numbers in the texts come from `GOAL_TOTALS`, so they follow a change there. Goals that count
 * new passes in a word mode share `newPasses`, which takes the name from `wordModes`.
 */
import { GOAL_TOTALS, Goal } from '../rules/weekGoals';
import { WordMode, wordModes } from '../rules/wordMode';

/** Where the way to a task leads. */
export type TaskWay = 'worldMap' | 'mine' | 'tree' | 'review' | 'tasks';

interface Task {
  title: string;
  goal: string;
  leadsTo: TaskWay;
}

/**
 * A total of 5 gives "本周通5关新的" and then the mode's name.
 */
function newPasses(mode: WordMode, total: number): Task {
  const { name } = wordModes[mode];
  return { title: `${name}新通关`, goal: `本周通${total}关新的${name}`, leadsTo: 'worldMap' };
}

/**
 * The `Record` type asks for an entry per goal: one without its texts doesn't compile.
 */
export const WEEK_TASKS: Record<Goal, Task> = {
  [Goal.Days]: { title: '登录天数', goal: `本周登录${GOAL_TOTALS[Goal.Days]}天`, leadsTo: 'tasks' },
  [Goal.Minutes]: { title: '在线时长', goal: `本周在线${GOAL_TOTALS[Goal.Minutes]}分钟`, leadsTo: 'tasks' },
  [Goal.Meaning]: newPasses(WordMode.Meaning, GOAL_TOTALS[Goal.Meaning]),
  [Goal.Copy]: newPasses(WordMode.Copy, GOAL_TOTALS[Goal.Copy]),
  [Goal.Compose]: newPasses(WordMode.Compose, GOAL_TOTALS[Goal.Compose]),
  [Goal.Reading]: newPasses(WordMode.Reading, GOAL_TOTALS[Goal.Reading]),
  [Goal.Dictation]: newPasses(WordMode.Dictation, GOAL_TOTALS[Goal.Dictation]),
  [Goal.Mining]: { title: '本周采矿次数', goal: `本周采矿${GOAL_TOTALS[Goal.Mining]}次`, leadsTo: 'mine' },
  [Goal.Watering]: {
    title: '本周浇树次数',
    goal: `本周浇树${GOAL_TOTALS[Goal.Watering]}次`,
    leadsTo: 'tree',
  },
  [Goal.Review]: {
    title: '完成复习规划',
    goal: `完成复习规划${GOAL_TOTALS[Goal.Review]}次`,
    leadsTo: 'review',
  },
};

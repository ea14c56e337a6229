import { Goal } from '../rules/weekGoals';
import { WordMode, wordModes } from '../rules/wordMode';

/** Where the way to a task leads. */
export type TaskWay = 'worldMap' | 'mine' | 'tree' | 'review' | 'tasks';

interface Task {
  title: string;
  goal: string;
  leadsTo: TaskWay;
}

function newPasses(mode: WordMode): Task {
  const { name } = wordModes[mode];
  return { title: `${name}新通关`, goal: `本周通3关新的${name}`, leadsTo: 'worldMap' };
}

export const WEEK_TASKS: Record<Goal, Task> = {
  [Goal.Days]: { title: '登录天数', goal: '本周登录2天', leadsTo: 'tasks' },
  [Goal.Minutes]: { title: '在线时长', goal: '本周在线40分钟', leadsTo: 'tasks' },
  [Goal.Meaning]: newPasses(WordMode.Meaning),
  [Goal.Copy]: newPasses(WordMode.Copy),
  [Goal.Compose]: newPasses(WordMode.Compose),
  [Goal.Reading]: newPasses(WordMode.Reading),
  [Goal.Dictation]: newPasses(WordMode.Dictation),
  [Goal.Mining]: { title: '本周采矿次数', goal: '本周采矿2次', leadsTo: 'mine' },
  [Goal.Watering]: { title: '本周浇树次数', goal: '本周浇树2次', leadsTo: 'tree' },
  [Goal.Review]: { title: '完成复习规划', goal: '完成复习规划1次', leadsTo: 'review' },
};

/** Where the way to a task leads. */
export type TaskWay = 'worldMap' | 'mine' | 'tree' | 'review' | 'tasks';

/** What the ten tasks of each week count, by their ids. */
export enum Goal {
  Days = 1,
  Minutes = 2,
  Meaning = 3,
  Copy = 4,
  Compose = 5,
  Reading = 6,
  Dictation = 7,
  Mining = 8,
  Watering = 9,
  Review = 10,
}

export const WEEK_TASKS: Record<Goal, { title: string; goal: string; leadsTo: TaskWay }> = {
  [Goal.Days]: { title: '登录天数', goal: '登录2次', leadsTo: 'tasks' },
  [Goal.Minutes]: { title: '登陆时长', goal: '登陆时长达到40分钟', leadsTo: 'tasks' },
  [Goal.Meaning]: { title: '词意模式新通关', goal: '本周通3关新的词意模式', leadsTo: 'worldMap' },
  [Goal.Copy]: { title: '抄写模式新通关', goal: '本周通3关新的抄写模式', leadsTo: 'worldMap' },
  [Goal.Compose]: { title: '组合模式新通关', goal: '本周通3关新的组合模式', leadsTo: 'worldMap' },
  [Goal.Reading]: { title: '朗读模式新通关', goal: '本周通3关新的朗读模式', leadsTo: 'worldMap' },
  [Goal.Dictation]: { title: '拼写模式新通关', goal: '本周通3关新的拼写模式', leadsTo: 'worldMap' },
  [Goal.Mining]: { title: '本周采矿次数', goal: '本周采矿2次', leadsTo: 'mine' },
  [Goal.Watering]: { title: '本周浇树次数', goal: '本周浇树2次', leadsTo: 'tree' },
  [Goal.Review]: { title: '完成复习规划', goal: '完成复习规划1次', leadsTo: 'review' },
};

/** Where the way to a task leads. */
export type WeekGoal = 'worldMap' | 'mine' | 'tree' | 'review' | 'tasks';

/** The ten tasks of each week, by their id. */
export const WEEK_TASKS: Record<number, { title: string; goal: string; leadsTo: WeekGoal }> = {
  1: { title: '登录天数', goal: '登录2次', leadsTo: 'tasks' },
  2: { title: '登陆时长', goal: '登陆时长达到40分钟', leadsTo: 'tasks' },
  3: { title: '词意模式新通关', goal: '本周通3关新的词意模式', leadsTo: 'worldMap' },
  4: { title: '抄写模式新通关', goal: '本周通3关新的抄写模式', leadsTo: 'worldMap' },
  5: { title: '组合模式新通关', goal: '本周通3关新的组合模式', leadsTo: 'worldMap' },
  6: { title: '朗读模式新通关', goal: '本周通3关新的朗读模式', leadsTo: 'worldMap' },
  7: { title: '拼写模式新通关', goal: '本周通3关新的拼写模式', leadsTo: 'worldMap' },
  8: { title: '本周采矿次数', goal: '本周采矿2次', leadsTo: 'mine' },
  9: { title: '本周浇树次数', goal: '本周浇树2次', leadsTo: 'tree' },
  10: { title: '完成复习规划', goal: '完成复习规划1次', leadsTo: 'review' },
};

/**
 * The game's questions, each by words that only it has: around them stand names and numbers. The last one matches all
 * others, so that none is silent. `content/texts/questionLines.ts` has what is said with them.
 */
export const QUESTIONS = {
  unsaved: '成绩还没有保存',
  late: '成绩还在路上',
  unsent: '成绩没有送到',
  leaveWords: '答过的单词',
  leaveQuiz: '答完单词才能获得奖励',
  leaveFilm: '退出无法获取奖励',
  restEyes: '观看视频才可以获取奖励',
  leaveTraining: '退出训练',
  callToWar: '对手在等你',
  leaveWar: '中途退出会被判定为失败',
  leaveReview: '你真的要退出吗',
  handIn: '道题没有回答',
  testTime: '时间到了',
  letters: '完成了！',
  tryOut: '已经学完了',
  keyboard: '真正的键盘',
  reviewWords: '复习一组单词',
  island: '岛屿挑战',
  book: '词书学习',
  addBook: '添加到我的词书',
  deleteBook: '删除"',
  forget: '移出',
  takeApart: '确定要分解',
  wear: '立即穿戴',
  dress: '切换装扮',
  stamina: '增加体力',
  buyStamina: '体力购买',
  role: '切换角色',
  farewell: '就要离开你了',
  newAccount: '新账号要从头开始玩',
  logOff: '注销账号',
  logOut: '退出后不会删除任何历史数据',
  learner: '你自己在玩吗',
  update: '版本更新',
  any: '',
} as const;

export type Question = keyof typeof QUESTIONS;

export const questionOf = (text: string) =>
  (Object.keys(QUESTIONS) as Question[]).find((name) => text.includes(QUESTIONS[name])) ?? 'any';

/** What the way to a course and its page are both called. */
export const courseNames = {
  phonics: '音标拼读',
  spelling: '自然拼读',
  symbols: '音标课程',
  grammar: '语法训练',
  typing: '指法训练',
  dictionary: '翻译查词',
  test: '词汇测试',
  games: '拼读游戏',
};

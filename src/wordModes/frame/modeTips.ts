/** What to do in each word mode. */
export const C_MODEL_TIP = {
  0: '请浏览以下信息完成学习',
  7: '请选择匹配的中文释义',
  3: '请抄写一遍单词',
  1: '请按顺序点击分块完成单词拼写',
  4: '点击麦克风完成单词朗读',
  2: '请完成单词听写',
};

/** The modes that stand on the ladder at the left. */
export type LadderMode = keyof typeof C_MODEL_TIP;

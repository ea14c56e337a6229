import { WordMode } from '../../../core/rules/wordMode';

/** What to do in each word mode. */
export const C_MODEL_TIP: Record<WordMode, string> = {
  [WordMode.Study]: '请浏览以下信息完成学习',
  [WordMode.Meaning]: '请选择匹配的中文释义',
  [WordMode.Copy]: '请抄写一遍单词',
  [WordMode.Compose]: '请按顺序点击分块完成单词拼写',
  [WordMode.Reading]: '点击麦克风完成单词朗读',
  [WordMode.Dictation]: '请完成单词听写',
};

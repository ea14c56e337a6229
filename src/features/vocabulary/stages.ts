import { stageAhead } from '../../core/rules/schoolStages';

const JUDGEMENTS = [
  [180, '这是一个好开始！去单词大冒险，认识更多新单词吧。'],
  [800, '你已经认识不少单词啦，继续加油！'],
  [1900, '恭喜你的词汇量已经达到小升初，继续向着下一个目标前进吧。'],
  [Number.POSITIVE_INFINITY, '恭喜你的词汇量已经突破中考，继续向着下一个目标前进吧。'],
] as const;

export const judgementOf = (estimate: number) => JUDGEMENTS.find(([limit]) => estimate < limit)?.[1] ?? '';

/** So many new words are easily learnt in a day. */
const A_DAY = 10;

/** The next aim, and how far the player has come on the way there from nothing. */
export function nextAim(estimate: number) {
  const next = stageAhead(estimate);
  if (next.num <= estimate) return { text: '所有的目标都达到啦，你太厉害了！', share: 1 };
  const missing = next.num - estimate;
  const days = Math.ceil(missing / A_DAY);
  return {
    text: `再学${missing}个词，就达到${next.grade}啦！\n每天学${A_DAY}个，只要${days}天！`,
    share: estimate / next.num,
  };
}

interface Stage {
  grade: string;
  num: number;
  width: number;
}

const JUDGEMENTS = [
  [180, '当前词汇量储备严重不足，快去单词大冒险提升词汇量吧。'],
  [800, '当前词汇储备一般哦，还需继续努力。'],
  [1900, '恭喜你的词汇量已经达到小升初，继续向着下一个目标前进吧。'],
  [Number.POSITIVE_INFINITY, '恭喜你的词汇量已经突破中考，继续向着下一个目标前进吧。'],
] as const;

export const judgementOf = (estimate: number) => JUDGEMENTS.find(([limit]) => estimate < limit)?.[1] ?? '';

/** The stage that comes next for a player who knows so many words, and how high their bar stands in its column. */
export function standing(estimate: number, stages: readonly Omit<Stage, 'grade'>[]) {
  const next = stages.findIndex(({ num }) => num > estimate);
  const index = next < 0 ? stages.length - 1 : next;
  const { num, width } = stages[index];
  return { index, height: next < 0 ? width : (estimate / num) * width };
}

/** So many new words are easily learnt in a day. */
const A_DAY = 10;

/** The next aim, and how far the player has come on the way there from nothing. */
export function nextAim(estimate: number, stages: readonly Stage[]) {
  const next = stages.find(({ num }) => num > estimate);
  if (!next) return { text: '所有的目标都达到啦，你太厉害了！', share: 1 };
  const missing = next.num - estimate;
  const days = Math.ceil(missing / A_DAY);
  return {
    text: `再学${missing}个词，就达到${next.grade}啦！\n每天学${A_DAY}个，只要${days}天！`,
    share: estimate / next.num,
  };
}

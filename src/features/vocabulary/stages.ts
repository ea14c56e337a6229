interface Stage {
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
export function standing(estimate: number, stages: readonly Stage[]) {
  const next = stages.findIndex(({ num }) => num > estimate);
  const index = next < 0 ? stages.length - 1 : next;
  const { num, width } = stages[index];
  return { index, height: next < 0 ? width : (estimate / num) * width };
}

const BANDS = [
  [80, '成绩斐然'],
  [70, '卓有成效'],
  [60, '渐入佳境'],
] as const;

/** The line that is said of a score. The band goes by the exact score. */
export function verdict(score: number) {
  const [, text] = BANDS.find(([from]) => score >= from) ?? [0, '初展锋芒'];
  return `${text}${Math.round(score)}分`;
}

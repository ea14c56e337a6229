const BANDS = [
  [80, '成绩斐然'],
  [70, '卓有成效'],
  [60, '渐入佳境'],
  [40, '初展锋芒'],
] as const;

/** The line that is said of a score. The band goes by the exact score. Another word is nothing to be praised for. */
export function verdict(score: number) {
  const band = BANDS.find(([from]) => score >= from);
  return band ? `${band[1]}${Math.round(score)}分` : '再听一听，跟着读';
}

/** A run as the chart shows it: quicker ones stand higher, those with a mistake at the bottom. */
export interface Dot {
  x: number;
  y: number;
  isRight: boolean;
  /** Below the dot. */
  label: string;
  told: string;
}

export const CHART = { height: 298, step: 42, columns: 20 };
const SLOWEST = 120;

interface Run {
  score?: number;
  costtime: number;
  starttime?: string;
  createtime: string;
}

export function dotsOf(runs: readonly Run[], isByDay: boolean): Dot[] {
  const shown = isByDay ? [...runs].sort((a, b) => timeOf(a) - timeOf(b)) : runs;
  return shown.slice(-CHART.columns).map(({ score, costtime, starttime, createtime }, i) => {
    const isRight = score !== 0;
    const seconds = isRight ? Math.min(costtime / 1000, SLOWEST) : SLOWEST;
    const [, month, day] = createtime.split(' ')[0].split('-').map(Number);
    return {
      x: CHART.step * i,
      y: (seconds / SLOWEST) * CHART.height,
      isRight,
      label: isByDay ? `${month}/${day}` : `${i + 1}`,
      told: `日期: ${starttime || createtime}${isRight ? ` 用时:${costtime / 1000}秒` : ' 有错误'}`,
    };
  });
}

/** "2026-3-5" is later than "2026-2-28". */
const timeOf = ({ createtime }: Run) => {
  const [year, month, day] = createtime.split(/[- ]/).map(Number);
  return year * 400 + month * 31 + day;
};

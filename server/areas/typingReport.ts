/*
 * Keeps the practice runs of each typing part and reports them in two ways: the latest runs one by
 * one, or the best time of each day. Runs are stored oldest first, and both reports rely on that
 * order when they cut from the end.
 */
import { PASSED, TYPING_PARTS } from '../../src/core/rules/typing';
import { apart } from '../plainJson';
import { timeText } from '../rules/day';
import type { Answers } from '../socket/handlers';

const KEPT_RUNS = 100;
const SHOWN = 20;

/** What the player has practised on the keyboard. */
export const typingReport = {
  /** What the record chart is drawn from. */
  'Monite.GamePrizeUp'({ player, now }, { BigId, Score, StartTime, CostTime }) {
    const part = Number(BigId);
    if (TYPING_PARTS[part - 1]?.kind !== 'practice') return {};
    const { runs } = player.typing;
    // Score is held between 0 and PASSED, and a negative time becomes 0.
    const run = {
      score: Math.min(Math.max(Score, 0), PASSED),
      costtime: Math.max(CostTime, 0),
      starttime: apart(StartTime.slice(0, 20)),
      createtime: timeText(now()),
    };
    runs[part] = [...(runs[part] ?? []), run].slice(-KEPT_RUNS);
    return {};
  },

  'Report.PrizeResultList': ({ player }, { BigId }) => ({
    Data: (player.typing.runs[Number(BigId)] ?? []).slice(-SHOWN),
  }),

  'Report.PrizeDayResultList'({ player }, { BigId }) {
    const days = new Map<string, number>();
    for (const { score, costtime, createtime } of player.typing.runs[Number(BigId)] ?? []) {
      const [day] = createtime.split(' ');
      // Runs that scored 0 don't count. Times of 40 and then 35 on one day leave 35.
      if (score) days.set(day, Math.min(days.get(day) ?? costtime, costtime));
    }
    const Data = [...days].map(([createtime, costtime]) => ({ createtime, costtime }));
    return { Data: Data.slice(-SHOWN) };
  },
} satisfies Answers<'typingReport'>;

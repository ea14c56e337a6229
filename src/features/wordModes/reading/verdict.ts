import type { SpeechScore } from '../../../net/protocol/speech';
import { comfortFor, pointsOf, UNDERSTOOD } from '../../../widgets/speaking/task';

const BANDS = [
  [80, '成绩斐然'],
  [70, '卓有成效'],
  [60, '渐入佳境'],
  [UNDERSTOOD, '初展锋芒'],
] as const;

/** The line that is said of a score. The band goes by the exact score. Another word is nothing to be praised for. */
export function verdict(score: SpeechScore) {
  const points = pointsOf(score);
  const band = BANDS.find(([from]) => points >= from);
  return band ? `${band[1]}${Math.round(points)}分` : comfortFor(score);
}

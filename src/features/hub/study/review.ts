import { patiently } from '../../../app/patiently';
import { Tool } from '../../../app/Tool';
import type { View } from '../../../engine/screen';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { type Plan, reviewWords } from '../../../widgets/reviewWords';

const MOST_WORDS = 10;

/** Today's review, ten words at a time. A player who closes the entrance meanwhile doesn't want it any more. */
export async function startReview(entrance: View, plan: Plan) {
  const today = { SourceType: plan, Tomorrow: '' } as const;
  const due = await patiently(entrance, PbServiceManager.mywordService.getReviewWords, today);
  if (!due) return;
  if (!due.Data.length) return Tool.tip('今日复习任务已经完成啦~');
  await reviewWords(due.Data.slice(0, MOST_WORDS), plan);
}

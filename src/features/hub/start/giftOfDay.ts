import type { Activity } from '../../../core/serverRecords';

const LAST_DAY = 7;
const [READY, CLAIMED] = [1, 2];

/** The gift of the day: that of the first week, or the one for checking in that follows it. */
export interface DayGift {
  button: 'newbiegiftBtn' | 'dakaBtn';
  /** A reward can be claimed. */
  ready: boolean;
}

export function giftOfDay(activity?: Activity): DayGift | undefined {
  if (!activity) return undefined;
  // Days after the first one that is ready don't count yet.
  const ready = activity.ActDetails.findIndex(({ RecFlag }) => RecFlag === READY);
  const seen = ready < 0 ? activity.ActDetails : activity.ActDetails.slice(0, ready);
  const weekIsOver = seen.some(({ DetailId, RecFlag }) => DetailId === LAST_DAY && RecFlag === CLAIMED);
  return { button: weekIsOver ? 'dakaBtn' : 'newbiegiftBtn', ready: ready >= 0 };
}

import type { BookAwardStatus } from '../../../net/protocol/bookRecords';

type Award = BookAwardStatus['AwardList'][number];

/** What stands on one step of the track. */
export interface Chest {
  /** The share of the book in percent. */
  share: number;
  canClaim: boolean;
  isClaimed: boolean;
  /** Of the chests that aren't reached, the crown is seen, and whichever comes right after one that is. */
  isSeen: boolean;
}

export const CROWN = 100;

/** How much of a book is learnt, from 0 to 1. */
export const learntPart = ({ StudyNum, TotalNum }: Pick<BookAwardStatus, 'StudyNum' | 'TotalNum'>) =>
  TotalNum ? Math.min(StudyNum / TotalNum, 1) : 0;

export function chestsOf(awards: readonly Award[]): Chest[] {
  const sorted = [...awards].sort((a, b) => a.Num - b.Num);
  return sorted.map(({ Num, RecFlag }, i) => ({
    share: Num,
    canClaim: RecFlag === 1,
    isClaimed: RecFlag === 2,
    isSeen: RecFlag !== 0 || Num === CROWN || sorted[i - 1]?.RecFlag !== 0,
  }));
}

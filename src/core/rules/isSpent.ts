import type { Bubble } from '../serverRecords';

/** So many friends may take from one bubble. */
const MOST_THIEVES = 4;

/** Whether a bubble of the diamond tree has nothing more for this visitor. */
export function isSpent(
  { StealFriendIds = [] }: Pick<Bubble, 'StealFriendIds'>,
  isOwn: boolean,
  visitor: number,
) {
  return (!isOwn && StealFriendIds.length >= MOST_THIEVES) || StealFriendIds.includes(visitor);
}

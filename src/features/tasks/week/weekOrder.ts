import type { WeekBox, WeekTask, WeekTasks } from '../../../core/serverRecords';

/** Tasks that can be claimed come first, claimed ones last. */
export const inOrder = ({ Tasks }: Pick<WeekTasks, 'Tasks'>): WeekTask[] =>
  Object.values(Tasks).sort((a, b) => a.Take - b.Take || b.Finish - a.Finish || a.Id - b.Id);

/** How a chest moves: at rest, hopping because it can be opened, or open. */
export function chestClip({ Take, NeedLiveNum }: WeekBox, activity: number) {
  if (Take) return 'idle_open';
  return NeedLiveNum <= activity ? 'idle_jump' : 'idle';
}

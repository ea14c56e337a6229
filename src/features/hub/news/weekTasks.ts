import type { WeekTask, WeekTasks } from '../../../core/serverRecords';

const inOrder = ({ Tasks }: WeekTasks): WeekTask[] => Object.values(Tasks).sort((a, b) => a.Id - b.Id);

/** The first open task; when all are done, the first of all. */
export const taskToShow = (week: WeekTasks) =>
  inOrder(week).find(({ Finish, Take }) => !Finish && !Take)?.Id ?? 1;

/** A reward or a chest waits. */
export function hasReward(week: WeekTasks) {
  const tasks = inOrder(week);
  const finished = tasks.filter(({ Finish }) => Finish).length;
  const taken = tasks.filter(({ Take }) => Take).length;
  const opened = Object.values(week.Boxs).filter(({ Take }) => Take).length;
  return finished > taken || taken > opened;
}

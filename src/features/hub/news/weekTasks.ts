import type { WeekTask, WeekTasks } from '../../../core/serverRecords';
import { WEEK_TASKS } from '../../../core/tables/weekTasks';

const inOrder = ({ Tasks }: WeekTasks): WeekTask[] => Object.values(Tasks).sort((a, b) => a.Id - b.Id);

/**
 * The first open task that a way leads to, as the others get done by playing; without one the first open task, and when
 * all are done, the first of all.
 */
export function taskToShow(week: WeekTasks) {
  const open = inOrder(week).filter(({ Finish, Take }) => !Finish && !Take);
  return (open.find(({ Id }) => WEEK_TASKS[Id].leadsTo !== 'tasks') ?? open.at(0))?.Id ?? 1;
}

/** A reward or a chest waits. */
export function hasReward(week: WeekTasks) {
  const tasks = inOrder(week);
  const finished = tasks.filter(({ Finish }) => Finish).length;
  const taken = tasks.filter(({ Take }) => Take).length;
  const opened = Object.values(week.Boxs).filter(({ Take }) => Take).length;
  return finished > taken || taken > opened;
}

import type { WeekTask, WeekTasks } from '../../../core/serverRecords';
import { WEEK_TASKS } from '../../../core/tables/weekTasks';

const inOrder = ({ Tasks }: WeekTasks): WeekTask[] => Object.values(Tasks).sort((a, b) => a.Id - b.Id);

/**
 * The first open task that can be begun now, as some get done by playing, and a mine at work can't be sent to work;
 * without one the first open task, and when all are done, the first of all.
 */
export function taskToShow(week: WeekTasks, isMining = false) {
  const open = inOrder(week).filter(({ Finish, Take }) => !Finish && !Take);
  const canBegin = ({ Id }: WeekTask) => {
    const { leadsTo } = WEEK_TASKS[Id];
    return leadsTo !== 'tasks' && !(isMining && leadsTo === 'mine');
  };
  return (open.find(canBegin) ?? open.at(0))?.Id ?? 1;
}

/*
 * Claims go out as requests, a task by its number and a chest by its text id, while changes to one
 * task or the week's tasks are declared as pushes without parameters.
 */
import type { WeekBox, WeekTask, WeekTasks } from '../../core/serverRecords';
import { int, op, push, quiet, text } from './schema';

export const task = {
  /** `ResultCode` 1: the claim was granted. */
  taskRewardRequest: op(
    'Account.TaskReward',
    { TaskId: int },
    quiet<{ ResultCode: number; Task: WeekTask }>(),
  ),
  /** Opens one of the chests "1" to "5". */
  boxRewardRequest: op('Account.BoxReward', { BoxId: text }, quiet<{ ResultCode: number; Box: WeekBox }>()),
  accountTaskUpdate: push('Account.TaskUpdate', quiet<{ Data: WeekTask }>()),
  accountWeekTask: push('Account.WeekTask', quiet<{ WeekTask: WeekTasks }>()),
};

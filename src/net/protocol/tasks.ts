import type { WeekBox, WeekTask, WeekTasks } from '../../core/serverRecords';
import { elsewhere, handled, int, op, push, quiet, read, text } from './schema';

export const tasks = {
  /** `ResultCode` 1: the claim was granted. */
  taskRewardRequest: op(
    'Account.TaskReward',
    { TaskId: int },
    handled<{ ResultCode: number; Task: WeekTask }>(),
  ),
  /** Opens one of the chests "1" to "5". */
  boxRewardRequest: op('Account.BoxReward', { BoxId: text }, handled<{ ResultCode: number; Box: WeekBox }>()),
  accountTaskUpdate: push('Account.TaskUpdate', quiet<{ Data: WeekTask }>()),
  /** The tasks come by themselves, at login and with each new week. */
  weekTaskRequest: elsewhere(read('Account.WeekTask', {}, quiet<{ WeekTask: WeekTasks }>())),
};

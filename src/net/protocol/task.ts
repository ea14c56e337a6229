import type { WeekBox, WeekTask, WeekTasks } from '../../core/serverRecords';
import { int, op, push, reply, text, unused } from './schema';

export const task = {
  /** `ResultCode` 1: the claim was granted. */
  Account_TaskReward: op(
    'Account.TaskReward',
    { TaskId: int },
    reply<{ ResultCode: number; Task: WeekTask }>(),
  ),
  Account_BoxReward: op('Account.BoxReward', { BoxId: text }, reply<{ ResultCode: number; Box: WeekBox }>()),
  Account_TaskUpdate: push('Account.TaskUpdate', reply<{ Data: WeekTask }>()),
  Account_WeekTask: push('Account.WeekTask', reply<{ WeekTask: WeekTasks }>()),
  Account_CorrectWords: unused('Account.CorrectWords'),
};

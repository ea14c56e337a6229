import type { Reward } from '../../core/reward';
import type { GrowthTask, GrowthTasks } from '../../core/serverRecords';
import { dataEvent, int, named, op, push, quiet, read, reply } from './schema';

/** The growth guide, which leads to each part of the game once. */
export const growth = {
  accountMainTaskUpdate: push('Account.MainTaskUpdate', dataEvent<GrowthTask>()),

  accountNewbieTask: read('Account.NewbieTask', {}, quiet<{ NewbieTask?: GrowthTasks | null }>()),
  newbieTaskReward: named(
    'Account_NewbieTaskReward',
    op('Account.NewbieReward', { TaskId: int }, reply<{ Awards: Reward }>()),
  ),
};

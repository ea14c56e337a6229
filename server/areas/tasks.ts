/*
 * Pays out the week's tasks and chests. Both handlers take the state of the week from thisWeek,
 * check that the goal is reached and that nothing was paid for it yet, note the claim there, and
 * then pay.
 */
import type { Goal } from '../../src/core/rules/weekGoals';
import { pay } from '../player/gains';
import { activityOf, chestOf, taskOf, thisWeek } from '../player/week';
import { weekChests, weekGoals } from '../rules/week';
import type { Answers } from '../socket/handlers';
import { Refusal } from '../socket/Refusal';

const GRANTED = 1;

/** The tasks of the week, and the chests that their activity opens. */
export const tasks = {
  'Account.TaskReward'(session, { TaskId }) {
    const week = thisWeek(session);
    const goal = weekGoals[TaskId as Goal];
    if (!goal || !taskOf(session, TaskId).Finish) throw new Refusal('任务还没有完成');
    if (week.claimed.includes(TaskId)) throw new Refusal('奖励已经领取过了');
    // The claim goes in before taskOf is asked again for the reply.
    week.claimed.push(TaskId);
    week.hasPaid = true;
    pay(session, goal.reward);
    return { ResultCode: GRANTED, Task: taskOf(session, TaskId) };
  },

  'Account.BoxReward'(session, { BoxId }) {
    const { opened } = thisWeek(session);
    // Opened chests are kept as numbers, so the id must be one for includes to find it.
    const id = Number(BoxId);
    const chest = weekChests[id];
    if (!chest || activityOf(session) < chest.activity) throw new Refusal('活跃度还不够');
    if (opened.includes(id)) throw new Refusal('宝箱已经打开过了');
    opened.push(id);
    pay(session, chest.reward);
    return { ResultCode: GRANTED, Box: chestOf(session, id) };
  },
} satisfies Answers<'tasks'>;

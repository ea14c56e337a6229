/*
 * Lists growth tasks worked out from the player's state, and pays a task's awards when canClaim
 * allows it.
 */
import { pay } from '../player/gains';
import { canClaim, growthTask, growthTasks } from '../rules/growthTasks';
import type { Answers } from '../socket/handlers';
import { Refusal } from '../socket/Refusal';

/** The growth guide, which leads to each part of the game once. */
export const growth = {
  'Account.NewbieTask': ({ player }) => ({ NewbieTask: growthTasks(player) }),

  'Account.NewbieReward'(session, { TaskId }) {
    const task = growthTask(session.player, TaskId);
    if (!canClaim(task)) throw new Refusal('任务还没有完成，或者奖励已经领取过了');
    // The claim is recorded before pay, so no awards go out without a trace on the player.
    session.player.grown.push(TaskId);
    pay(session, task.Awards);
    return { Awards: task.Awards };
  },
} satisfies Answers<'growth'>;

/*
 * Pushes each growth task whose status differs between the old level and the player's present one,
 * which must be set before the call.
 */
import { growthTasks } from '../rules/growthTasks';
import type { Session } from '../socket/Session';

/** Tells of what a new level has opened. */
export function tellGrowth(session: Session, levelBefore: number) {
  const { player } = session;
  const before = growthTasks({ ...player, level: levelBefore }).Tasks;
  growthTasks(player).Tasks.forEach((task, i) => {
    if (task.Status !== before[i].Status) session.push('Account.MainTaskUpdate', { Data: task });
  });
}

/*
 * Opens the task dialog on one category of achievements, chosen after the popup, and a reward
 * preview with fixed contents that asks no server.
 */
import { TaskDialog } from '../../features/tasks/TaskDialog';
import { RewardShowDiaog } from '../../features/tasks/week/RewardShowDiaog';

/** The achievements, or one category of them. */
function achievements(type = 0) {
  const dialog = new TaskDialog(1);
  dialog.popup();
  dialog.achievements.choose(type);
}

export const samples = {
  achievements: () => achievements(),
  medals: () => achievements(6),
  chestPreview: () =>
    new RewardShowDiaog({ Coin: 2000, Diamond: 20, Props: [{ PropID: 111, Change: 1 }] }).popup(),
};

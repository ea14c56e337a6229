import { GameData } from '../../core/GameData';
import { storage } from '../../core/storage';
import { wallClock } from '../../engine/time/clock';
import { NewSettingDialog } from '../../login/settings/NewSettingDialog';

function open(tab?: number) {
  const dialog = new NewSettingDialog(tab);
  dialog.popup();
  return dialog;
}

export const samples = {
  settings: () => open(),
  settingsChart() {
    const { accountBox } = open();
    wallClock.after(600, () => accountBox.panel.scrollTo(0, 514), accountBox);
  },
  settingsGoals() {
    const { accountBox } = open();
    wallClock.after(600, () => accountBox.panel.scrollTo(0, 1300), accountBox);
  },
  settingsSound: () => open(1),
  settingsAccount() {
    storage.setItem('guideEndTime', String(wallClock.now() - 59 * 60_000));
    GameData.appVersion = '1.1';
    open(2);
  },
  settingsAccountEnd() {
    const { studySetBox } = open(2);
    studySetBox.logoffBox.visible = true;
    studySetBox.panel.scrollTo(0, 1000);
  },
};

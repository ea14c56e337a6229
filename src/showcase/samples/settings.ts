/*
 * Puts the settings dialog into states worth looking at, and asks the log-out question. Opening
 * goes through one helper that takes the tab; scrolling and clicking wait until the dialog is
 * there, while stored values are written before it opens.
 */
import { openScreen } from '../../app/openScreen';
import { GameData } from '../../core/GameData';
import { storage } from '../../core/storage';
import { clock, wallClock } from '../../engine/time/clock';
import { askToLogOut } from '../../features/login/settings/logOut';

const open = (tab?: number) => openScreen('NewSettingDialog', tab);

async function scrolled(to: number) {
  const dialog = await open();
  // The dialog owns the timer. If none opened, an empty object stands in as owner and the optional
  // chain makes the callback do nothing.
  clock.after(500, () => dialog?.accountBox.panel.scrollTo(0, to), dialog ?? {});
}

export const samples = {
  /** To players whose password this device knows, and to all others. */
  logOut: () => askToLogOut('482913'),
  logOutUnknown: () => askToLogOut(''),
  settings: () => open(),
  settingsChart: () => scrolled(514),
  settingsGoals: () => scrolled(1300),
  settingsSound: () => open(1),
  settingsAccount() {
    // 59 minutes ago, one short of an hour.
    storage.setItem('guideEndTime', String(wallClock.now() - 59 * 60_000));
    storage.setItem('guideEndAccount', String(GameData.userInfoModule.accountId));
    GameData.appVersion = '1.1';
    return open(2);
  },
  async settingsAccountEnd() {
    const dialog = await open(2);
    dialog?.studySetBox.accountSetBtn.emit('click');
    dialog?.studySetBox.panel.scrollTo(0, 1000);
  },
};

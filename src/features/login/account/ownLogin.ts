import { GameData } from '../../../core/GameData';
import { KeyConfig } from '../../../core/KeyConfig';
import { storage } from '../../../core/storage';
import { forgetPlayer } from '../../../service/knownPlayers';
import { credentialStore } from '../credentialStore';

/** Whether the login form fills in the account that is played now, and not another one. */
function isFilledIn() {
  const filledIn = storage.getItem(KeyConfig.ACCOUNT)?.toLowerCase();
  const names = [GameData.userInfoModule?.accountName, GameData.Mobile];
  return !!filledIn && names.some((name) => String(name).toLowerCase() === filledIn);
}

/** The password of the player who is logged in, as far as this device knows it. One that was chosen is told to nobody. */
export const ownPassword = {
  readMadeUp: async () => (isFilledIn() ? credentialStore.readMadeUp() : ''),
  write(password: string) {
    if (isFilledIn()) credentialStore.write(password);
  },
};

/** The player of this page doesn't get in here any more without the password. */
export async function forgetLogin() {
  forgetPlayer(GameData.LOGIN_TOKEN);
  if (isFilledIn()) await credentialStore.clear();
}

/** The account is no more, and the form doesn't name it either. */
export async function forgetAccount() {
  await forgetLogin();
  if (isFilledIn()) storage.removeItem(KeyConfig.ACCOUNT);
}

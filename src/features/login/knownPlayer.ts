import { KeyConfig } from '../../core/KeyConfig';
import { storage } from '../../core/storage';
import { LoginType } from '../../net/LoginType';
import { credentialStore } from './credentialStore';

/** Where each way in leaves the name of the player; the other ways leave none. */
const NAMED: Record<string, typeof KeyConfig.ACCOUNT | typeof KeyConfig.PHONE_NUMBER> = {
  [LoginType.ACCOUNT_PASSWORD]: KeyConfig.ACCOUNT,
  [LoginType.SMS_CODE]: KeyConfig.PHONE_NUMBER,
};

/** Who was the last to log in on this device and hasn't logged out: the token lets them in without a password. */
export function knownPlayer() {
  const token = storage.getItem(KeyConfig.LOGIN_TOKEN);
  const key = NAMED[storage.getItem(KeyConfig.LOGIN_TYPE) ?? ''];
  const name = key && storage.getItem(key);
  return token && name ? { name, token } : undefined;
}

/** Nobody gets in here any more without the password. */
export async function forgetPlayer() {
  storage.removeItem(KeyConfig.LOGIN_TOKEN);
  await credentialStore.clear();
}

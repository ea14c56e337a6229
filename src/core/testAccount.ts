import { GameData } from './GameData';

/** Test accounts see what players don't: older screens, and prizes that weren't won. */
export function isTestAccount() {
  const { testAccountMark, accountInfoModule } = GameData;
  return !!testAccountMark && !!accountInfoModule?.accountName?.includes(testAccountMark);
}

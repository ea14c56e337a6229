import { GameData } from './GameData';

/** Test accounts see more of some effects. */
export function isTestAccount() {
  const { testAccountMark, accountInfoModule } = GameData;
  return !!testAccountMark && !!accountInfoModule?.accountName?.includes(testAccountMark);
}

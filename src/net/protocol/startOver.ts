import { fleeting, op, text } from './schema';

/** Leaving the role, or the game, behind. */
export const startOver = {
  AccountDel: fleeting('Account.Del', { AccountName: text, LoginPwd: text, Mobile: text, Remark: text }),
  /** The next login begins with the story. */
  GuideReset: op('Account.GuideReset', {}),
};

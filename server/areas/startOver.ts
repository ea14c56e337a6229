import { isOpenedByPhone } from '../Accounts';
import { reportLine } from '../log';
import { LOGGED_IN, WRONG_CODE } from '../login/PhoneCodes';
import { mayStartOver } from '../player/newcomers';
import type { Answers } from '../socket/handlers';
import { Refusal } from '../socket/Refusal';

/** Leaving the role, or the game, behind. */
export const startOver = {
  /** The game that is open goes on as it is; the next login begins with the story. */
  'Account.GuideReset'({ player, now }) {
    if (!mayStartOver(player, now())) throw new Refusal('重新选择的时间已经过了，你的伙伴会一直陪着你哦~');
    player.startsOver = true;
    return {};
  },

  /** An account that was opened by phone sends the code that its phone was sent in place of a password. */
  async 'Account.Del'({ account }, { AccountName, LoginPwd, Mobile, Remark }, { accounts, codes, papers }) {
    if (account.phone && account.phone !== Mobile) throw new Refusal('手机号与账号绑定的不一致');
    if (isOpenedByPhone(account)) {
      if (!(await codes.confirm(account.phone, LoginPwd, LOGGED_IN))) throw new Refusal(WRONG_CODE);
    } else if (accounts.byLogin(AccountName) !== account || !(await accounts.isOpenedBy(account, LoginPwd)))
      throw new Refusal('账号或密码错误');
    console.log(`Account ${account.id} was deleted: ${reportLine({ msg: Remark })}`);
    await accounts.remove(account);
    await papers.tidy(account.player.paper.map(({ key }) => key));
    return {};
  },
} satisfies Answers<'startOver'>;

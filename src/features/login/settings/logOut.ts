import { showWait } from '../../../app/showWait';
import { Tool } from '../../../app/Tool';
import { whenSaved } from '../../../app/whenSaved';
import { GameData } from '../../../core/GameData';
import { phoneFault } from '../../../core/rules/accountRules';
import { storage } from '../../../core/storage';
import { page } from '../../../engine/page';
import { forgetLogin } from '../account/ownLogin';
import { tellLeft } from '../recallPlayers';

const QUESTION = '退出后不会删除任何历史数据，下次登录仍然可以使用本账号，确定要退出吗？';
/** The device has forgotten the player by then; the server hears of it at the next start. */
const PATIENCE = 3000;

/**
 * Many children have never typed the password that the game made up. They see it once more before the device forgets it;
 * all others are told how to get another one. A phone gets in with a code.
 */
function reminder(madeUp: string) {
  const { accountName } = GameData.userInfoModule;
  if (!phoneFault(String(GameData.Mobile ?? ''))) return '';
  return madeUp
    ? `\n下次要输入密码才能进来。请先记下：账号 ${accountName}，密码 ${madeUp}`
    : `\n下次要输入账号 ${accountName} 和密码。忘了密码？先点“重置密码”！`;
}

export function askToLogOut(madeUp: string) {
  const leave = () => whenSaved(leaveGame);
  const question = ['logOut', QUESTION + reminder(madeUp)] as const;
  Tool.confirmLoss(question, ['退出登录', leave], ['继续玩']).setType('退出登录');
}

/** Who only closes the page stays known. */
async function leaveGame() {
  const { LOGIN_TOKEN: LoginToken, MEMBER_TOKEN: MemberToken } = GameData;
  storage.setItem('left', JSON.stringify({ LoginToken, MemberToken }));
  await forgetLogin();
  const leave = () => {
    endWait();
    page.reload();
  };
  const endWait = showWait(leave, PATIENCE);
  tellLeft(leave);
}

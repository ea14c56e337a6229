import { dataFolder, giveUp, Trouble } from '../server/settings';
import { givePassword } from '../server/store/newPasswords';
import { newPassword } from '../src/core/rules/accountRules';

/** For a player who has forgotten theirs, and has no phone to get in with. Others play on. */
async function renew(name?: string) {
  if (!name) throw new Trouble('请写上玩家的名字 / Name the player: npm run password NAME');
  const password = newPassword();
  const player = await givePassword(dataFolder, name, password);
  console.log(
    `${player.name} 的登录名是“${player.login}”，新密码是 ${password}。旧密码和一键登录都不能用了，正在玩的会退出。
${player.name} now logs in as "${player.login}" with the password ${password}. The old one, and one tap, open nothing any more, and a game that is open ends.`,
  );
}

await renew(process.argv[2]).catch(giveUp);

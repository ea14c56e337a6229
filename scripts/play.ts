import { playingTurn } from '../content/pack/paths';
import { takeTurn } from '../content/pack/turn.mjs';
import { houseNumbers } from '../server/http/house';
import { giveUp, portIn, tellNewFolder } from '../server/settings';
import { stayOpen } from '../server/stayOpen';
import { packBeside } from './packBeside';
import { serve } from './serve';
import { terminalCode } from './terminalCode';

const isShared = process.argv.includes('share');

/** The way for tablets and phones, to type or to scan. */
function inviteHouse(port: string) {
  const [address, ...others] = houseNumbers().map((number) => `http://${number}:${port}`);
  if (!address)
    return console.log(`
这台电脑没有连上网络，别的设备进不来。
Other devices find no way here: this machine is in no network.`);
  console.log(`
家里的平板和手机打开这个地址，或者扫码：
Tablets and phones in the same house open this address, or scan it:

${address}

${terminalCode(address)}

电脑问是否允许 Node.js 接受连接时，请选“允许”，否则平板打不开。
Should this machine ask whether Node.js may take connections, allow it, or tablets find nothing.
`);
  if (others.length)
    console.log(`打不开时试试 / Should it not open, try: ${others.join(' , ')}
`);
  console.log(`地址变了，平板就不认识玩家了：请在路由器里给这台电脑固定地址。
Tablets forget their players when it changes: let the router always give this machine the same number.

demo 和 player 的密码还是 123456 时，只能在这台电脑上登录。其他人一键注册就能玩。
As long as their password is 123456, "demo" and "player" open only on this machine. Everybody else registers with one tap.`);
}

try {
  const port = portIn(process.env.PORT, 8700);
  tellNewFolder();
  const game = await serve(port, {
    live: true,
    pack: packBeside,
    reach: isShared ? 'house' : 'machine',
  });
  await takeTurn(playingTurn);
  console.log(`
词屿开好了，在浏览器里打开 / 词屿 is ready: ${game.address}
结束游戏请按 / To end it, press: Ctrl+C`);
  if (isShared) inviteHouse(new URL(game.address).port);
  stayOpen(game);
} catch (error) {
  giveUp(error);
}

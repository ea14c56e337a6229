import { houseNumbers } from '../server/http/house';
import { giveUp, portIn } from '../server/settings';
import { packBeside } from './packBeside';
import { serve } from './serve';
import { terminalCode } from './terminalCode';

const isShared = process.argv.includes('share');

/** The way for tablets and phones, to type or to scan. */
function inviteHouse(port: string) {
  const [address, ...others] = houseNumbers().map((number) => `http://${number}:${port}`);
  if (!address) return console.log('Other devices find no way here: this machine is in no network.');
  console.log(`\nTablets and phones in the same house open ${address}\n\n${terminalCode(address)}\n`);
  if (others.length) console.log(`Should that not open: ${others.join(' or ')}`);
  console.log(
    'Tablets forget their players when it changes: let the router always give this machine the same number.',
  );
  console.log('"demo" and "player" open only on this machine; everybody else registers with one tap.');
}

try {
  const port = portIn(process.env.PORT, 8700);
  const game = await serve(port, {
    live: true,
    pack: packBeside,
    reach: isShared ? 'house' : 'machine',
  });
  console.log(`词屿 is ready: ${game.address}`);
  if (isShared) inviteHouse(new URL(game.address).port);
  for (const signal of ['SIGINT', 'SIGTERM'] as const)
    process.once(signal, () => game.close().then(() => process.exit(0)));
} catch (error) {
  giveUp(error);
}

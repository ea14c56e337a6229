import type { Account, Accounts } from '../Accounts';
import { demoPlayer, meetIslanders } from './demo';
import { isIslander, islanders } from './islanders';
import { winAll } from './newcomers';

/** Their numbers are theirs, also where they aren't there. */
const [PLAYER, DEMO] = [10_001, 10_002];
/** Stands in the README, for the accounts that are there from the start. */
export const KNOWN_PASSWORD = '123456';
export const isFirst = ({ id }: Account) => id === PLAYER || id === DEMO;

/**
 * Brings in who is there from the start: the islanders, and two accounts to play with, unless they have no password.
 * "demo" has won everything, also what came later.
 */
export async function addFirst(accounts: Accounts, now: number, password?: string) {
  accounts.settle(islanders(now));
  const demo = accounts.byId(DEMO);
  if (demo?.name === 'demo') winAll(demo.player);
  if (!password || accounts.list().some((account) => !isIslander(account))) return;
  await accounts.add({ id: PLAYER, name: 'player', password });
  const own = await accounts.add({ id: DEMO, name: 'demo', password, player: demoPlayer(now) });
  if (own) for (const each of [own, ...meetIslanders(own, accounts.list(), now)]) await accounts.keep(each);
}

import type { Account, Accounts } from '../Accounts';
import type { Reach } from '../http/visitors';
import { demoPlayer, meetIslanders } from './demo';
import { isIslander, islanders } from './islanders';
import { winAll } from './newcomers';
import type { Player } from './Player';

/** Their numbers are theirs, also where they aren't there. */
const [PLAYER, DEMO] = [10_001, 10_002];
/** Stands in the README, for the accounts that are there from the start. */
export const KNOWN_PASSWORD = '123456';
export const isFirst = ({ id }: Account) => id === PLAYER || id === DEMO;

/**
 * Brings in who is there from the start: the islanders, and two accounts to play with. Whoever runs the server gives
 * these a password at any time; without one they come with the known one, before anybody else does and never on the web.
 * "demo" has won everything, also what came later.
 */
export async function addFirst(accounts: Accounts, now: number, reach: Reach, given?: string) {
  accounts.settle(islanders(now));
  const demo = accounts.byId(DEMO);
  if (demo?.name === 'demo') {
    winAll(demo.player);
    accounts.keep(demo);
  }
  const isNew = accounts.list().every(isIslander);
  const password = given || (isNew && reach !== 'web' ? KNOWN_PASSWORD : undefined);
  if (!password) return;
  await open(accounts, { id: PLAYER, name: 'player', password });
  const own = await open(accounts, { id: DEMO, name: 'demo', password, player: demoPlayer(now) });
  if (own) for (const each of [own, ...meetIslanders(own, accounts.list(), now)]) await accounts.keep(each);
}

/** Gives the account when it is new. */
async function open(
  accounts: Accounts,
  wanted: { id: number; name: string; password: string; player?: Player },
) {
  const known = accounts.byId(wanted.id);
  if (known) {
    if (!(await accounts.isOpenedBy(known, wanted.password)))
      await accounts.setPassword(known, wanted.password);
    return;
  }
  const added = await accounts.add(wanted);
  if (!added) console.warn(`"${wanted.name}" is a player who has registered, and keeps the own password`);
  return added;
}

import { setTimeout } from 'node:timers/promises';
import type { Account, Accounts } from './Accounts';
import { UP_TO_DATE } from './player/upToDate';

/** How long players are taken over before others have their turn. */
const TURN_MS = 3;

const isUpToDate = ({ lessons }: Account) =>
  lessons?.form === UP_TO_DATE.form && lessons.spelling === UP_TO_DATE.spelling;

/**
 * Keeps players anew whom an older server has kept last, in short turns while others play: before, rankings don't have
 * them. What is left when the server ends has its turn after the next start. Gives whether all are done.
 */
export async function takeOver(accounts: Accounts) {
  const left = accounts.list().filter((account) => !isUpToDate(account));
  while (left.length && accounts.isOpen) {
    const begun = performance.now();
    const kept: Promise<unknown>[] = [];
    for (let account = left.pop(); account; account = left.pop()) {
      if (!isUpToDate(account)) kept.push(accounts.keep(account));
      if (performance.now() - begun > TURN_MS) break;
    }
    await Promise.all(kept);
    await setTimeout(2 * TURN_MS);
  }
  return accounts.list().every(isUpToDate);
}

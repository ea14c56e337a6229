import { mkdirSync, mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { type Account, Accounts } from '../../server/Accounts';
import { Store } from '../../server/store/Store';

/** What stands on the disk of all accounts at this moment. A server may be at work there. */
export function keptAccounts(folder: string) {
  const store = new Store(folder);
  const accounts = new Accounts(store, Date.now)
    .list()
    .map((account): Account => JSON.parse(JSON.stringify({ ...account, player: account.player })));
  store.close();
  return accounts;
}

/** Changes what was kept, while no server is at work there. */
export async function changeAccounts(folder: string, change: (account: Account) => void) {
  const store = new Store(folder);
  const accounts = new Accounts(store, Date.now);
  for (const account of accounts.list()) {
    change(account);
    accounts.keep(account);
  }
  await store.close();
}

/** A folder as older servers have left it: accounts had a file each. */
export function folderOfBefore(accounts: Account[]) {
  const folder = mkdtempSync(join(tmpdir(), 'ciyu-'));
  mkdirSync(join(folder, 'accounts'));
  for (const account of accounts)
    writeFileSync(
      join(folder, 'accounts', `${account.id}.json`),
      JSON.stringify({ ...account, lessons: undefined }),
    );
  return folder;
}

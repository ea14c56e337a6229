import { mkdtempSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { startServer } from '../../server/main';
import type { Player } from '../../server/player/Player';

/** A folder with the accounts that every server begins with, and what these players have done before the test. */
export async function preparedFor(prepare: (player: Player) => void) {
  const folder = mkdtempSync(join(tmpdir(), 'ciyu-'));
  await (await startServer({ folder })).close();
  const accounts = join(folder, 'accounts');
  for (const name of readdirSync(accounts)) {
    const file = join(accounts, name);
    const account = JSON.parse(readFileSync(file, 'utf8'));
    prepare(account.player);
    writeFileSync(file, JSON.stringify(account));
  }
  return folder;
}

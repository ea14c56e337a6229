import { mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { startServer } from '../../server/main';
import type { Player } from '../../server/player/Player';
import { changeAccounts } from '../support/accounts';

/** A folder with the accounts that every server begins with, and what these players have done before the test. */
export async function preparedFor(prepare: (player: Player) => void) {
  const folder = mkdtempSync(join(tmpdir(), 'ciyu-'));
  await (await startServer({ folder })).close();
  await changeAccounts(folder, ({ player }) => prepare(player));
  return folder;
}

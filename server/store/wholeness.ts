import { spawnSync } from 'node:child_process';
import { accessSync, constants, existsSync, readFileSync, statSync, unlinkSync } from 'node:fs';
import { writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';

const reader = fileURLToPath(new URL('readAll.mjs', import.meta.url));

const fileIn = (folder: string) => join(folder, 'data.mdb');
/** Whoever writes into the file changes this. */
function stateOf(folder: string) {
  const { size, mtimeMs } = statSync(fileIn(folder));
  return `${size} ${mtimeMs}`;
}
const markIn = (folder: string) => join(folder, 'closed');

/** Notes that a database was closed as it should be. Without the note, as on a full disk, it is looked through later. */
export const markClosed = (folder: string) =>
  writeFile(markIn(folder), stateOf(folder), { mode: 0o600 }).catch(() => {});

/**
 * Whether a database can be read to its end. That takes a moment, so one that lies there as it was closed is trusted; after
 * a crash, or when somebody has written to it or brought it here, it is looked through. What the disk itself has lost is
 * found only after the crash that it brings.
 */
export function isWhole(folder: string) {
  if (!existsSync(fileIn(folder))) return true;
  accessSync(fileIn(folder), constants.R_OK | constants.W_OK);
  const mark = markIn(folder);
  const isAsClosed = existsSync(mark) && readFileSync(mark, 'utf8') === stateOf(folder);
  // From now on it changes, until it is closed again.
  if (existsSync(mark)) unlinkSync(mark);
  if (isAsClosed) return true;
  const { status, signal } = spawnSync(process.execPath, [reader, folder], { stdio: 'ignore' });
  return !status && !signal;
}

import { readFileSync, statSync } from 'node:fs';
import { join } from 'node:path';
import type { VersionFile } from '../../src/engine/formats';
import { hash, writeWhole } from './cache';
import { FONTS } from './paths';

/** Changes also when a file has gone or was cut off. */
function stateOf(folder: string, stamp: string) {
  const versions = readFileSync(join(folder, 'version.json'), 'utf8');
  const files = new Set([FONTS, ...Object.values(JSON.parse(versions) as VersionFile)]);
  return hash(stamp, versions, ...Array.from(files, (file) => `${statSync(join(folder, file)).size}`));
}

/** Notes that everything was packed into a folder, and what it lacks all the same. */
export const markPacked = (mark: string, folder: string, stamp: string, lacking: string) =>
  writeWhole(mark, `${stateOf(folder, stamp)}${lacking}`);

/** What the folder lacks, when everything is there as it was packed. */
export function lackingIn(mark: string, folder: string, stamp: string) {
  try {
    const [text, state] = [readFileSync(mark, 'utf8'), stateOf(folder, stamp)];
    return text.startsWith(state) ? text.slice(state.length) : undefined;
  } catch {
    return;
  }
}

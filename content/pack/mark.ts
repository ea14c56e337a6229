import { readFileSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { hash, writeWhole } from './cache';

interface Mark {
  state: string;
  files: string[];
  /** What the folder lacks although everything was packed. */
  lacking: string[];
}

/** Changes also when a file has gone or was cut off. */
const stateOf = (folder: string, stamp: string, files: string[]) =>
  hash(
    ...[stamp, readFileSync(join(folder, 'version.json'))],
    ...files.map((file) => `${statSync(join(folder, file)).size}`),
  );

/** Notes that everything was packed into a folder. */
export function markPacked(mark: string, folder: string, stamp: string, packed: Omit<Mark, 'state'>) {
  const { files, lacking } = packed;
  writeWhole(mark, JSON.stringify({ state: stateOf(folder, stamp, files), files, lacking } satisfies Mark));
}

/** What the folder lacks, when everything else is there as it was packed. */
export function lackingIn(mark: string, folder: string, stamp: string) {
  try {
    const { state, files, lacking }: Mark = JSON.parse(readFileSync(mark, 'utf8'));
    return state === stateOf(folder, stamp, files) ? lacking : undefined;
  } catch {
    return;
  }
}

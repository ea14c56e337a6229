import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { rootFolder } from './paths';

export function* filesIn(folder: string): Generator<string> {
  if (!existsSync(folder)) return;
  for (const entry of readdirSync(folder, { withFileTypes: true }).sort((a, b) =>
    a.name < b.name ? -1 : 1,
  )) {
    const path = join(folder, entry.name);
    if (entry.isDirectory()) yield* filesIn(path);
    else yield path;
  }
}

/** Pictures and atlases that a text names. */
const NAMED = /(?:img\/[^'"`\n${}*<>|]+?\.(?:png|jpg)|res\/atlas\/[^'"`\n${}*<>|]+?\.atlas)/g;

export const namedIn = (text: string) => text.match(NAMED) ?? [];

/** What the game's own code asks for. */
export function namedInCode() {
  const names = new Set<string>();
  for (const file of filesIn(join(rootFolder, 'src')))
    if (file.endsWith('.ts')) for (const name of namedIn(readFileSync(file, 'utf8'))) names.add(name);
  return [...names].sort();
}

/** Changes whenever packing would give something else. */
export function inputStamp() {
  const sum = createHash('sha256');
  for (const name of namedInCode()) sum.update(name);
  for (const folder of ['content', 'src/engine/formats.ts', 'package-lock.json'])
    for (const file of folder === 'content' ? filesIn(join(rootFolder, folder)) : [join(rootFolder, folder)])
      sum.update(file.slice(rootFolder.length)).update(readFileSync(file));
  return sum.digest('hex');
}

import { createHash } from 'node:crypto';
import { readdir, readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { rootFolder } from '../../content/pack/paths';
import { tryOutWords, words } from '../../content/words';

/** The picture and the voices of each word that is taught, in the order in which children meet them. */
export function wordFiles() {
  const names = [...new Set([...tryOutWords, ...words].map(({ word }) => word))];
  return [
    ...names.flatMap((name) => [`imgs/words/${name}.jpg`, `sounds/glossary/words/en/${name}.wav`]),
    // Who wants to hear British has to choose it.
    ...names.map((name) => `sounds/glossary/words/uk/${name}.wav`),
  ];
}

/** Changes whenever they might look or sound different. It is read bit by bit: the game goes on meanwhile. */
export async function stampOfSources() {
  const sum = createHash('sha256').update(await readFile(join(rootFolder, 'package-lock.json')));
  for (const folder of ['content', 'server', 'src']) {
    const files = await readdir(join(rootFolder, folder), { recursive: true });
    for (const file of files.filter((name) => /\.(ts|mjs|txt|json)$/.test(name)).sort())
      sum.update(file).update(await readFile(join(rootFolder, folder, file)));
  }
  return sum.digest('hex');
}

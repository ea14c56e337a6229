/*
 * Reads the spoken Chinese lines into one record while the module loads, with each part of the
 * text file as a folder.
 */
import { Unfit } from '../slips';
import { partsOf, readLines } from '../written';

function readSpoken(text: string): [name: string, said: string] {
  const [, name, said] = /^(\w+): *(.+)$/.exec(text) ?? [];
  if (!said) throw new Unfit('要写成 name: 要说的话', 'write it as name: what is said');
  return [name, said];
}

export const spokenParts = partsOf('texts/spoken.txt');

/** What is said in Chinese, by folder and name of its voice, as "guide/start". */
export const spoken: Record<string, string> = {};

for (const { name: folder, lines } of spokenParts) {
  const said = readLines(lines, readSpoken);
  for (const name of new Set(said.map(([name]) => name))) {
    // Three lines of one name become name_0 to name_2 in file order; a single line keeps the bare
    // name.
    const all = said.filter((each) => each[0] === name);
    for (const [i, [, text]] of all.entries())
      spoken[`${folder.text}/${name}${all.length > 1 ? `_${i}` : ''}`] = text;
  }
}

import { pathToFileURL } from 'node:url';
import { type Fault, slipInCode } from '../slips';
import { fileOf, writtenSlips } from '../written';
import type { Film } from './Film';
import { filmFaults } from './filmFaults';

/**
 * The film that a file in this folder exports under its own name. One that can't be read or told is named, and there is
 * none: the others play.
 */
export async function readFilm<Kind extends Film>(
  path: string,
  faultsIn: (film: Kind) => Fault[] = filmFaults,
): Promise<Kind | undefined> {
  const file = fileOf(`films/${path}.ts`);
  const name = path.slice(path.lastIndexOf('/') + 1);
  try {
    const film: Kind | undefined = (await import(/* @vite-ignore */ pathToFileURL(file).href))[name];
    const faults: Fault[] = film
      ? faultsIn(film)
      : [[`要导出一部叫“${name}”的影片`, `has to export a film named "${name}"`]];
    if (!faults.length) return film;
    writtenSlips.push(...faults.map((fault) => ({ file, fault })));
  } catch (error) {
    writtenSlips.push(slipInCode(error, file));
  }
}

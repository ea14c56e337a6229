import type { Files } from '../files';
import { isMade } from '../files';
import { filesOf } from './sources';

/** A file that a folder of the content gives. */
export interface Job {
  folder: string;
  path: string;
}

const known = new Map<string, Promise<Files>>();

/** Makes slow content for `makers.ts`. Each worker reads the sources for itself and is handed one path after the other. */
export async function make({ folder, path }: Job, givenUp?: AbortSignal) {
  if (!known.has(folder)) known.set(folder, filesOf(folder));
  const content = (await known.get(folder))?.[path];
  if (!content || !isMade(content)) throw new Error('it is not there the second time');
  const made = await content.make(givenUp);
  return typeof made === 'string' ? Buffer.from(made) : made;
}

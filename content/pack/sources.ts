import { existsSync } from 'node:fs';
import { join } from 'node:path';
import type { Files } from '../files';
import { rootFolder } from './paths';

/** Folders beside this one whose `index.ts` gives files. */
const FOLDERS = ['tables', 'scenes', 'skeletons', 'animations', 'sounds'];

/** The files that a folder gives: its `files()`, or the function with the folder's name, as `tables()`. */
export async function filesOf(folder: string): Promise<Files> {
  const module = (await import(`../${folder}/index.ts`)) as Record<
    string,
    (() => Files | Promise<Files>) | undefined
  >;
  const give = module.files ?? module[folder];
  if (!give) throw new Error('its index.ts exports no files()');
  return give();
}

export const sourceFolders = () =>
  FOLDERS.filter((folder) => existsSync(join(rootFolder, 'content', folder, 'index.ts')));

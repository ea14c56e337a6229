import { readdirSync } from 'node:fs';
import { basename, join } from 'node:path';
import { rootFolder } from '../pack/paths';
import { textFiles } from '../textFiles';

const folder = join(rootFolder, 'content', 'words', 'lessons');

export const lessonPath = (name: string): string => join(folder, name);

/** Every lesson of an island in teaching order. */
export const lessonsOf = (island: number): string[] =>
  readdirSync(folder).includes(`island${island}`) ? textFiles(join(folder, `island${island}`)) : [];

/** Those that come with the game are called "1-every-day.txt", and no school calls its books so: "3年级上册.txt". */
export const isAdded = (file: string): boolean => !/^[1-9]\d*-[a-z-]+\.txt$/.test(basename(file));

export const islands = [1, 2, 3, 4, 5, 6];

export const lessonFiles = (): string[] => islands.flatMap(lessonsOf);

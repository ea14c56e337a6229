import { readdirSync } from 'node:fs';
import { basename, join } from 'node:path';
import { rootFolder } from '../pack/paths';
import { textFiles } from '../textFiles';
import { shippedLessons } from './shippedLessons';

const folder = join(rootFolder, 'content', 'words', 'lessons');

export const lessonPath = (name: string): string => join(folder, name);

/** Every lesson of an island in teaching order. */
export const lessonsOf = (island: number): string[] =>
  readdirSync(folder).includes(`island${island}`) ? textFiles(join(folder, `island${island}`)) : [];

/** Whether somebody added these lessons to those of the game. */
export const isAdded = (file: string): boolean => !shippedLessons.has(basename(file, '.txt'));

export const islands = [1, 2, 3, 4, 5, 6];

export const lessonFiles = (): string[] => islands.flatMap(lessonsOf);

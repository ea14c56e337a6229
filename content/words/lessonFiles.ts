import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { rootFolder } from '../pack/paths';

const folder = join(rootFolder, 'content', 'words', 'lessons');
const inOrder = new Intl.Collator('en', { numeric: true }).compare;

export const lessonPath = (name: string): string => join(folder, name);

/** Every lesson of an island in teaching order, which is that of the names: "1-every-day.txt". */
export const lessonsOf = (island: number): string[] => {
  const own = join(folder, `island${island}`);
  const names = readdirSync(folder).includes(`island${island}`) ? readdirSync(own) : [];
  return names
    .filter((name) => name.endsWith('.txt'))
    .sort(inOrder)
    .map((name) => join(own, name));
};

export const islands = [1, 2, 3, 4, 5, 6];

export const lessonFiles = (): string[] => islands.flatMap(lessonsOf);

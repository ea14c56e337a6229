import { readdirSync } from 'node:fs';
import { join } from 'node:path';

const inOrder = new Intl.Collator('en', { numeric: true }).compare;

/**
 * The texts of a folder in teaching order, which is that of their names: "1-every-day.txt" comes first, a copy of it behind
 * it, and what has no number last.
 */
export const textFiles = (folder: string): string[] =>
  readdirSync(folder)
    .filter((name) => name.endsWith('.txt'))
    .map((name) => name.slice(0, -'.txt'.length))
    .sort(inOrder)
    .map((name) => join(folder, `${name}.txt`));

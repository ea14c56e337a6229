import { readdirSync } from 'node:fs';
import { join } from 'node:path';

const { compare } = new Intl.Collator('en', { numeric: true });

const COUNTED = '一二三四五六七八九';
/** Schools count their books in Chinese: 三年级上册, 四年级上册. */
const counted = (name: string) =>
  name.replace(new RegExp(`[${COUNTED}]`, 'g'), (sign) => `一${COUNTED.indexOf(sign)}`);
const inOrder = (one: string, other: string) => compare(counted(one), counted(other));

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

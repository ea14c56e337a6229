import { readdirSync } from 'node:fs';
import { join } from 'node:path';

const { compare } = new Intl.Collator('en', { numeric: true });

const DIGITS = '〇一二三四五六七八九';
/** Schools count their books in Chinese: 三年级上册, 第二十一课. */
const counted = (name: string) =>
  name.replace(/([一二三四五六七八九]?十)?([一二三四五六七八九]?)/g, (number, tens = '〇', ones) => {
    const ten = DIGITS.indexOf(tens === '十' ? '一' : tens[0]);
    return number && `一${10 * ten + DIGITS.indexOf(ones)}`;
  });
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

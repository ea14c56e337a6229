import { readdirSync } from 'node:fs';
import { join } from 'node:path';

const { compare } = new Intl.Collator('en', { numeric: true });

const DIGITS = '〇一二三四五六七八九';
/** Schools count their books in Chinese: 三年级上册, 第二十一课, 第一百零三课. */
const counted = (name: string) =>
  name.replace(
    /([一二三四五六七八九]百零?)?([一二三四五六七八九]?十)?([一二三四五六七八九]?)/g,
    (number, hundreds = '', tens = '', ones) => {
      const [hundred, ten, one] = [hundreds, tens.replace(/^十/, '一'), ones].map((figure) =>
        DIGITS.indexOf(figure.charAt(0)),
      );
      return number && `一${100 * hundred + 10 * ten + one}`;
    },
  );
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

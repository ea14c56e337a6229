/*
 * Writes empty lesson files with Chinese and English names into a temporary folder and checks the
 * order in which `textFiles` lists them, then which names `isAdded` takes for a school's own.
 */
import { mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { basename, join } from 'node:path';
import { expect, test } from 'vitest';
import { textFiles } from '../../content/textFiles';
import { isAdded, lessonFiles } from '../../content/words/lessonFiles';
import { shippedLessons } from '../../content/words/shippedLessons';

test("a school's books are taught in the order in which it counts them, and never taken for the game's own", () => {
  const folder = mkdtempSync(join(tmpdir(), 'ciyu-'));
  const own = ['1-friends-and-places.txt', '2-at-home.txt'];
  const grades = ['三年级上册.txt', '三年级下册.txt', '四年级上册.txt', '五年级上册.txt', '六年级上册.txt'];
  const numbers = '二 九 十 十一 十九 二十 二十一 三十 九十九 一百 一百零三 二百一十'.split(' ');
  const lessons = numbers.map((number) => `第${number}课.txt`);
  const books = [...grades, ...lessons];
  // Written in reverse, so the right order can't come from the order of writing. Sorting by
  // character code would fail too: 九 (9) comes before 二 (2) there.
  for (const name of [...books, ...own].toReversed()) writeFileSync(join(folder, name), '');
  const inOrder = textFiles(folder).map((file) => basename(file));
  expect(inOrder).toEqual([...own, ...books]);
  const others = ['3年级上册.txt', '1-三年级.txt', '1-animals.txt', '4-my-words.txt'];
  // `1-animals.txt` is built like one of the game's names and still counts as added, so the form
  // of a name doesn't decide it.
  expect([...inOrder, ...others].filter((name) => !isAdded(name))).toEqual(own);
  // The list of shipped lessons has to change together with the lesson files.
  expect(new Set(lessonFiles().map((file) => basename(file, '.txt')))).toEqual(shippedLessons);
});

import { mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { basename, join } from 'node:path';
import { expect, test } from 'vitest';
import { textFiles } from '../../content/textFiles';
import { isAdded } from '../../content/words/lessonFiles';

test("a school's books are taught in the order in which it counts them, and never taken for the game's own", () => {
  const folder = mkdtempSync(join(tmpdir(), 'ciyu-'));
  const own = ['1-friends.txt', '2-at-home.txt'];
  const books = ['三年级上册.txt', '三年级下册.txt', '四年级上册.txt', '五年级上册.txt', '六年级上册.txt'];
  for (const name of [...books, ...own]) writeFileSync(join(folder, name), '');
  expect(textFiles(folder).map((file) => basename(file))).toEqual([...own, ...books]);
  expect([...own, ...books, '3年级上册.txt', '1-三年级.txt'].filter((name) => !isAdded(name))).toEqual(own);
});

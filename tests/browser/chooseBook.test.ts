/*
 * Walks through the choice of a word book by lists and by search, in one page that both tests
 * share. The second test relies on the first: it reloads the page and expects the book chosen
 * there.
 */
import { afterAll, expect, test } from 'vitest';
import type { BookList } from '../../src/features/wordBooks/choose/parts';
import { click, knowScreens, openGame, shows } from './player';

const { page, complaints, visit, close } = await openGame();
afterAll(close);

test('a player chooses a word book, and goes on with it', async () => {
  await visit('studyNoBook');
  await click(page, 'StudyEntryDialog', 'bookChangeBtn');
  await click(page, 'SelectBookDialog', 'typeList.shownCells.2');
  await click(page, 'SelectBookDialog', 'editionList.shownCells.1');
  await click(page, 'SelectBookDialog', 'gradeList.shownCells.1.addBtn');
  await click(page, 'ConfirmDialog', 'okBtn');
  await page.waitForFunction(() => !screens.find('SelectBookDialog'));
  await shows(page, 'StudyEntryDialog', 'jcTxt', '词屿主题 七年级下');
  // A second visit to the dialog, now without a change: startBtn leads to the details of the book
  // just chosen.
  await click(page, 'StudyEntryDialog', 'bookChangeBtn');
  await click(page, 'SelectBookDialog', 'startBtn');
  await shows(page, 'BookDetailDialog', 'titleTxt', '词屿主题 七年级下');
  expect(complaints).toEqual([]);
});

test('finds it again after a reload, and another one by its name, and deletes that', async () => {
  await page.reload();
  await knowScreens(page);
  await shows(page, 'StudyEntryDialog', 'jcTxt', '词屿主题 七年级下');

  await click(page, 'StudyEntryDialog', 'bookChangeBtn');
  await click(page, 'SelectBookDialog', 'searchBtn');
  await click(page, 'SearchBookDialog', 'keyInput');
  // Puts the characters in as a whole, as an input method does, since no key stands for them.
  await page.keyboard.insertText('分级五');
  await shows(page, 'SearchBookDialog', 'resultTxt', '共搜索到4本词书');
  // The button's skin shows whether the book is among the player's own. The tap must be confirmed,
  // here with cancelBtn, and the skin changes some time later, hence the wait.
  const changeTo = async (skin: string) => {
    await click(page, 'SearchBookDialog', 'bookList.shownCells.0.addBtn');
    await click(page, 'ConfirmDialog', 'cancelBtn');
    await page.waitForFunction((name) => {
      const books = screens.find('SearchBookDialog')?.bookList as BookList | undefined;
      return books?.cellAt(0)?.addBtn.skin.includes(name);
    }, skin);
  };
  // First added, then taken out again, so the player is left with the books from before.
  await changeTo('reducebtn');
  await changeTo('addbtn');
  expect(complaints).toEqual([]);
});

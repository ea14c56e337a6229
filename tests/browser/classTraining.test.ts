/*
 * Plays units and word classes in the page, by taps and by keyboard, and checks what is kept of
 * them. spell and giveUp stand for a player who knows the words and one who does not, both built
 * on nextWord, which waits for a word or the result. The tests share one page and set its size
 * themselves.
 */
import type { Page } from 'playwright-core';
import { afterAll, expect, test } from 'vitest';
import type { List } from '../../src/engine/list/list';
import { click, openGame, shows } from './player';
import { nextWord, tapKey } from './spelling';

const { page, complaints, visit, close } = await openGame();
afterAll(close);

const GAME = 'BookWordView';
const nextLetters = () => nextWord(page, GAME, 'SentenceResultDialog');

/**
 * Spells up to count words, or, without a count, until an empty list of letters tells that the
 * result has come.
 */
async function spell(type: (letter: string) => Promise<void>, count = Number.POSITIVE_INFINITY) {
  for (let i = 0; i < count; i++) {
    const letters = await nextLetters();
    if (!letters.length) return;
    for (const letter of letters) await type(letter);
  }
}

/** Taps the first one of a list. */
async function choose(page: Page, screen: string, list: string) {
  // Waits until the list has cells and hangs the first one on the screen object as firstCell,
  // because click finds its target by a path from the screen. An empty list gives 0, so the wait
  // goes on.
  await page.waitForFunction(
    ([screen, list]) => {
      const cells = screens.find(screen)?.[list] as unknown as List | undefined;
      Object.assign(screens.find(screen) ?? {}, { firstCell: cells?.cellAt(0) });
      return cells?.length;
    },
    [screen, list],
  );
  await click(page, screen, 'firstCell');
}

/** Presses Enter until that counts as a mistake: one that comes too soon still means the word before. */
async function giveUp(mistakes: string) {
  const isCounted = () =>
    page.evaluate(([game, count]) => screens.find(game)?.errorTxt.text.includes(count), [GAME, mistakes]);
  // The count is looked at before each press, so none is made after the mistake has been counted,
  // which could spoil the next word.
  while (!(await isCounted())) {
    await page.keyboard.press('Enter');
    await page.waitForTimeout(100);
  }
}

test('a unit is left halfway, found where it was, and ends in the records; all by taps on a small screen', async () => {
  await page.setViewportSize({ width: 844, height: 390 });
  await visit('studyNoBook');
  await click(page, 'StudyEntryDialog', 'bookChangeBtn');
  await click(page, 'SelectBookDialog', 'classBtn');
  await click(page, 'WordsTypeDialog', 'textbookBtn');
  await choose(page, 'TextWordView', 'bookList');
  await choose(page, 'TextWordLevelView', 'unitList');
  await click(page, 'TextWordLevelView', 'commonBox');
  await click(page, GAME, 'showKey');
  // Leaves after three words; the progress must read 3 now and again on return.
  await spell((letter) => tapKey(page, GAME, letter), 3);
  await shows(page, GAME, 'progressTxt', '：3/');
  await click(page, GAME, 'returnBtn');

  await choose(page, 'TextWordLevelView', 'unitList');
  await click(page, 'TextWordLevelView', 'commonBox');
  await shows(page, GAME, 'progressTxt', '：3/');
  // The remaining words are typed on the keyboard, until spell meets the result.
  await spell((letter) => page.keyboard.type(letter));
  await click(page, 'SentenceResultDialog', 'sureBtn');

  await choose(page, 'TextWordLevelView', 'unitList');
  await shows(page, 'TextWordLevelView', 'commonTime', '秒');
  await click(page, 'TextWordLevelView', 'historyBox');
  // Exactly one record: the run that was broken off has not made one of its own.
  await page.waitForFunction(
    () => (screens.find('WordRecordDialog')?.historyList as unknown as List)?.length === 1,
  );
  expect(complaints).toEqual([]);
});

test('a class of words ends with the second mistake in the pass mode', async () => {
  await page.setViewportSize({ width: 1300, height: 700 });
  await visit('ClassifyWordView');
  await choose(page, 'ClassifyWordView', 'typewordList');
  await click(page, 'ClassifyWordView', 'passBox');
  for (const mistakes of ['01', '02']) {
    // Waits until a word can be answered; the texts '01' and '02' are the mistake counter on the
    // screen.
    await nextLetters();
    await giveUp(mistakes);
  }
  // After the second mistake this returns when the result is there, so the box for a loss can be
  // read without another wait.
  await nextLetters();
  expect(await page.evaluate(() => screens.find('SentenceResultDialog')?.loseBox.visible)).toBe(true);
  await click(page, 'SentenceResultDialog', 'sureBtn');
  await choose(page, 'ClassifyWordView', 'typewordList');
  await shows(page, 'ClassifyWordView', 'passTime', '未通关');
  // The mode for meanings opens a different screen, and it is ready when it shows a word.
  await click(page, 'ClassifyWordView', 'meanModeBox');
  await page.waitForFunction(() => screens.find('ListenAndPick')?.wordTxt.text);
  expect(complaints).toEqual([]);
});

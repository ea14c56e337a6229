import type { Page } from 'playwright-core';
import { afterAll, expect, test } from 'vitest';
import type { SpelledWord } from '../../src/core/rules/spelling/SpelledWord';
import type { List } from '../../src/engine/list/list';
import type { GameNode } from '../../src/engine/node';
import { click, knowScreens, openGame, shows } from './player';

const { address, page, complaints, close } = await openGame();
afterAll(close);

type Game = Record<string, GameNode> & { cells: { word: SpelledWord }; isHeld: boolean };

/** The letters of the next word once it can be spelled; none when the result is there. */
async function nextWord() {
  const letters = await page.waitForFunction(() => {
    if (screens.find('SentenceResultDialog')) return [];
    const { isHeld = true, cells } = (screens.find('BookWordView') ?? {}) as Partial<Game>;
    return !isHeld && cells?.word.cells.map(({ right }) => right);
  });
  return (await letters.jsonValue()) as string[];
}

async function tapKey(letter: string) {
  const { x, y } = await page.evaluate((letter) => {
    const key = (screens.find('BookWordView') as unknown as Game).keys.child(letter) as GameNode;
    return key.toStage(key.width / 2, key.height / 2);
  }, letter);
  await page.mouse.click(x, y);
}

async function spell(type: (letter: string) => Promise<void>, count = Number.POSITIVE_INFINITY) {
  for (let i = 0; i < count; i++) {
    const letters = await nextWord();
    if (!letters.length) return;
    for (const letter of letters) await type(letter);
  }
}

/** Taps the first one of a list. */
async function choose(page: Page, screen: string, list: string) {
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

test('a unit is left halfway, found where it was, and ends in the records; all by taps on a small screen', async () => {
  await page.setViewportSize({ width: 844, height: 390 });
  await page.goto(`${address}/?screen=studyNoBook`);
  await knowScreens(page);
  await click(page, 'StudyEntryDialog', 'bookChangeBtn');
  await click(page, 'SelectBookDialog', 'classBtn');
  await click(page, 'WordsTypeDialog', 'textbookBtn');
  await choose(page, 'TextWordView', 'bookList');
  await choose(page, 'TextWordLevelView', 'unitList');
  await click(page, 'TextWordLevelView', 'commonBox');
  await click(page, 'BookWordView', 'showKey');
  await spell(tapKey, 3);
  await shows(page, 'BookWordView', 'progressTxt', '：3/');
  await click(page, 'BookWordView', 'returnBtn');

  await choose(page, 'TextWordLevelView', 'unitList');
  await click(page, 'TextWordLevelView', 'commonBox');
  await shows(page, 'BookWordView', 'progressTxt', '：3/');
  await spell((letter) => page.keyboard.type(letter));
  await click(page, 'SentenceResultDialog', 'sureBtn');

  await choose(page, 'TextWordLevelView', 'unitList');
  await shows(page, 'TextWordLevelView', 'commonTime', '秒');
  await click(page, 'TextWordLevelView', 'historyBox');
  await page.waitForFunction(
    () => (screens.find('WordRecordDialog')?.historyList as unknown as List)?.length === 1,
  );
  expect(complaints).toEqual([]);
});

test('a class of words ends with the second mistake in the pass mode', async () => {
  await page.setViewportSize({ width: 1300, height: 700 });
  await page.goto(`${address}/?screen=ClassifyWordView`);
  await knowScreens(page);
  await choose(page, 'ClassifyWordView', 'typewordList');
  await click(page, 'ClassifyWordView', 'passBox');
  for (const mistakes of ['01', '02']) {
    await nextWord();
    await page.keyboard.press('Enter');
    await shows(page, 'BookWordView', 'errorTxt', mistakes);
  }
  await nextWord();
  expect(await page.evaluate(() => screens.find('SentenceResultDialog')?.loseBox.visible)).toBe(true);
  await click(page, 'SentenceResultDialog', 'sureBtn');
  await choose(page, 'ClassifyWordView', 'typewordList');
  await shows(page, 'ClassifyWordView', 'passTime', '未通关');
  await click(page, 'ClassifyWordView', 'meanModeBox');
  await page.waitForFunction(() => screens.find('ListenAndPick')?.wordTxt.text);
  expect(complaints).toEqual([]);
});

/*
 * Finishes a textbook from its last open unit to the crown, and then opens everything again to see
 * that it was kept. A script in the page first studies the other units through the game's own
 * services, which is much quicker than playing them. The test then plays the remaining unit by
 * hand, takes the reward, and visits the game anew, so that the second look can't rest on what the
 * screens still held.
 */
import { afterAll, expect, test } from 'vitest';
import type { BookDetailDialog } from '../../src/features/wordBooks/detail/BookDetailDialog';
import { click, openGame, shows, turnPage } from './player';

// The units that are learnt before take no time here, but some for the server.
let looks = 0;
/**
 * Each look at the clock adds a second to it, so that units studied within the same moment still
 * lie apart in time.
 */
const { page, complaints, visit, close } = await openGame([], { now: () => Date.now() + 1000 * looks++ });
afterAll(close);

const BOOK = { TypeName: 'primaryschool', BookName: '词屿分级', Grade: '一年级上' };

/** The book is being learnt, and all its units but the first are studied: that one brings the crown. */
const PREPARE = `
  const { mywordService } = services;
  const book = ${JSON.stringify(BOOK)};
  await mywordService.bookAdd({}, book);
  await mywordService.SetCurrentLearn({}, book);
  const { Data: units } = await mywordService.unitListStatus({}, book);
  for (const { unit: Unit } of units.slice(1)) {
    const place = { ...book, Unit, GameMode: 0 };
    const { Data } = await mywordService.unitStatus({}, place);
    for (const { Word } of JSON.parse(Data.Data)) await mywordService.GameSubmit({}, { ...place, Word, WordFlag: 0 });
  }
  globalThis.isPrepared = true;`;

test('a player studies a unit of the textbook, wins its crown, and finds all again', async () => {
  await page.setViewportSize({ width: 844, height: 390 });
  await visit('studyNoBook');
  // As a module the script may await at its top level. Adding it doesn't wait for all its
  // requests, hence the flag that it sets last.
  await page.addScriptTag({ type: 'module', content: PREPARE });
  await page.waitForFunction('globalThis.isPrepared');
  await shows(page, 'StudyEntryDialog', 'jcTxt', BOOK.Grade);
  await click(page, 'StudyEntryDialog', 'jcBtn');
  await click(page, 'BookDetailDialog', 'unitList.shownCells.0');
  await click(page, 'BookDetailDialog', 'chosen.panel.meanList.shownCells.0');
  // Turns pages until there is none left to turn.
  while (await turnPage(page));
  await click(page, 'MywordResult', 'exitBtn');
  await click(page, 'BookDetailDialog', 'chosen.panel.closeBtn');
  await click(page, 'BookDetailDialog', 'pointList.shownCells.10.rewardBox');
  await page.waitForFunction(() => screens.find('RewardDialog'));

  await visit('studyNoBook');
  // The second number must repeat the first: 12/12 passes, 11/12 keeps waiting.
  await page.waitForFunction(() =>
    /(\d+)\/\1$/.test(screens.find('StudyEntryDialog')?.jcProcessTxt.text ?? ''),
  );
  await click(page, 'StudyEntryDialog', 'jcBtn');
  // The star and the mark of the reward may arrive with different answers, so both are awaited
  // together. A screen or cell that isn't there yet only prolongs the wait.
  await page.waitForFunction(() => {
    const { unitList, pointList } = (screens.find('BookDetailDialog') ??
      {}) as unknown as Partial<BookDetailDialog>;
    const isLit = unitList?.cellAt(0)?.star1.skin === 'img/myword/star.png';
    return isLit && pointList?.cellAt(10)?.doneImg.visible;
  });
  expect(complaints).toEqual([]);
});

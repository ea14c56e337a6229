import { afterAll, expect, test } from 'vitest';
import type { BookDetailDialog } from '../../src/features/wordBooks/detail/BookDetailDialog';
import { click, openGame, shows, turnPage } from './player';

// The units that are learnt before take no time here, but some for the server.
let looks = 0;
const { page, complaints, visit, close } = await openGame([], { now: () => Date.now() + 1000 * looks++ });
afterAll(close);

const BOOK = { TypeName: 'primaryschool', BookName: '词屿分级', Grade: '一年级上' };

/**
 * The book is being learnt, and all its units but the first are studied. So is as much of the next book as is missing
 * for the first chest: one more unit opens it.
 */
const PREPARE = `
  const { mywordService } = services;
  const book = ${JSON.stringify(BOOK)};
  await mywordService.bookAdd({}, book);
  await mywordService.SetCurrentLearn({}, book);
  const wordsOf = async (book, from) => {
    const { Data: units } = await mywordService.unitListStatus({}, book);
    const words = units.slice(from).map(async ({ unit: Unit }) => {
      const place = { ...book, Unit, GameMode: 0 };
      const { Data } = await mywordService.unitStatus({}, place);
      return JSON.parse(Data.Data).map(({ Word }) => ({ ...place, Word, WordFlag: 0 }));
    });
    return (await Promise.all(words)).flat();
  };
  const { Data: current } = await mywordService.GetCurrentLearn({});
  const { Data: series } = await mywordService.BookAwardList({}, book);
  const missing = Math.max(Math.ceil(series.TotalNum / 10) - current.Total, 0);
  const next = await wordsOf({ ...book, Grade: '一年级下' }, 0);
  for (const word of [...(await wordsOf(book, 1)), ...next.slice(0, missing)]) await mywordService.GameSubmit({}, word);
  globalThis.isPrepared = true;`;

test('a player studies a unit of the textbook, opens a chest for it, and finds all again', async () => {
  await page.setViewportSize({ width: 844, height: 390 });
  await visit('studyNoBook');
  await page.addScriptTag({ type: 'module', content: PREPARE });
  await page.waitForFunction('globalThis.isPrepared');
  await shows(page, 'StudyEntryDialog', 'jcTxt', BOOK.Grade);
  await click(page, 'StudyEntryDialog', 'jcBtn');
  await click(page, 'BookDetailDialog', 'unitList.shownCells.0');
  await click(page, 'BookDetailDialog', 'chosen.panel.meanList.shownCells.0');
  while (await turnPage(page));
  await click(page, 'MywordResult', 'exitBtn');
  await click(page, 'BookDetailDialog', 'chosen.panel.closeBtn');
  await click(page, 'BookDetailDialog', 'pointList.shownCells.1.rewardBox');
  await page.waitForFunction(() => screens.find('RewardDialog'));

  await visit('studyNoBook');
  await page.waitForFunction(() =>
    /(\d+)\/\1$/.test(screens.find('StudyEntryDialog')?.jcProcessTxt.text ?? ''),
  );
  await click(page, 'StudyEntryDialog', 'jcBtn');
  await page.waitForFunction(() => {
    const { unitList, pointList } = (screens.find('BookDetailDialog') ??
      {}) as unknown as Partial<BookDetailDialog>;
    const isLit = unitList?.cellAt(0)?.star1.skin === 'img/myword/star.png';
    return isLit && pointList?.cellAt(1)?.doneImg.visible;
  });
  expect(complaints).toEqual([]);
});

/*
 * Checks the calendar of study days and the book of words due for review. The first tests call the
 * month arithmetic directly; the others open the views, answer their requests over the fake line
 * and tap cells through onCellTap. The server's time is set to 10 March 2026 before each test, and
 * that decides which days count as today or as still ahead.
 */
import { afterEach, beforeEach, expect, it } from 'vitest';
import { GameData } from '../../../src/core/GameData';
import { screens } from '../../../src/engine/stack';
import { wallClock } from '../../../src/engine/time/clock';
import { daysOf, monthAfter } from '../../../src/features/review/calendar/month';
import { ReviewBook } from '../../../src/features/review/calendar/ReviewBook';
import { StudyRecordView } from '../../../src/features/review/calendar/StudyRecordView';
import { openLine } from '../../service/line';
import { step } from '../../support/engine';
import { leaveGame } from '../../support/leaveGame';
import { tap } from '../../support/player';

let line: ReturnType<typeof openLine>;

beforeEach(() => {
  line = openLine();
  GameData.userInfoModule = { accountId: 7, roleId: 101 } as never;
  // The time of hearing is stored along with the server's time, so that the two belong together
  // and today is the 10th.
  Object.assign(GameData, { ServerTime: '2026-03-10T23:30:00+08:00', serverTimeHeard: wallClock.now() });
});
afterEach(() => leaveGame(line));

// Weeks begin on Monday: 1 June 2026 is one and needs no empty days, while 1 March 2026 is a
// Sunday and needs 6. The years 2000 and 1900 hold the leap rule for centuries, with 29 and 28
// days.
it.each([
  [2026, 6, 0, 30],
  [2026, 3, 6, 31],
  [2000, 2, 1, 29],
  [1900, 2, 3, 28],
  [2024, 12, 6, 31],
])('%i/%i begins after %i empty days and has %i', (year, month, empty, length) => {
  const days = daysOf({ year, month });
  // The grid has 42 cells for any month, as 6 empty days and 31 full ones already need 37.
  expect([days.length, days.indexOf(days.find(Boolean)), days.filter(Boolean).length]).toEqual([
    42,
    empty,
    length,
  ]);
});

it('leafs over the ends of a year', () => {
  expect([monthAfter({ year: 2025, month: 12 }, 1), monthAfter({ year: 2026, month: 1 }, -1)]).toEqual([
    { year: 2026, month: 1 },
    { year: 2025, month: 12 },
  ]);
});

it('shows the stars of the month in sight, and tells of a tapped day', async () => {
  const calendar = new StudyRecordView();
  calendar.show();
  const report = (ReportDate: string, Score: number) => ({ ReportDate, StudyNum: 12, TimeNum: 8, Score });
  const answer = async (...Data: object[]) => {
    line.answer({ Data });
    await step();
  };
  // Leafing back and forth leaves three requests open: March, February and March again.
  tap(calendar.preBtn);
  tap(calendar.nextBtn);
  await answer(report('2026-03-03', 3));
  await answer(report('2026-02-03', 1));
  // The last answer carries a time after the date and still counts for the 3rd. Its 2 stars must
  // win over the earlier 3, and the single star of February must not show in March.
  await answer(report('2026-03-03 00:00:00', 2));
  const cells = calendar.dateList.shownCells;
  const third = cells.find(({ visible, dateTxt }) => visible && dateTxt.text === '3');
  const stars = third && [third.star1, third.star2, third.star3].map(({ skin }) => skin.includes('亮'));
  expect([line.sent().map(({ ReportMonth }) => ReportMonth), stars]).toEqual([
    ['2026-03', '2026-02', '2026-03'],
    [true, true, false],
  ]);
  expect(calendar.tipsTxt.text).toBe('点一天，看看你学了多少单词吧！');
  calendar.dateList.onCellTap?.(cells.indexOf(third as never), '');
  expect([calendar.tipsTxt.text, calendar.showWordBtn.visible]).toEqual([
    '这一天你共学了12个单词，用时8分钟。',
    true,
  ]);
  // The next cell is the 4th, for which no report came.
  calendar.dateList.onCellTap?.(cells.indexOf(third as never) + 1, '');
  expect([calendar.dayTxt.text, calendar.tipsTxt.text]).toEqual([
    '3月4日',
    '这一天你没有学习哦，明天别忘记啦。',
  ]);
  // Tomorrow can't be asked for.
  const ahead = cells.findIndex(({ visible, dateTxt }) => visible && dateTxt.text === '11');
  calendar.dateList.onCellTap?.(ahead, '');
  expect(calendar.dayTxt.text).toBe('3月4日');
});

it("opens only today's words, and asks before it closes where it opened by itself", async () => {
  const book = new ReviewBook(true);
  book.popup();
  const due = (NextTime: string, Source: number, Num: number) => ({ NextTime, Source, Num });
  const Data = [due('2026-03-10', 1, 5), due('2026-03-10', 20, 2), due('2026-03-11', 1, 9)];
  line.answer({ Data, CurrentDay: '2026-03-10' }, 'Memo.Nums');
  const [today, tomorrow] = book.dateList.shownCells;
  // Tomorrow's words send nothing, and neither does index 6, since today has two sources only. The
  // one request is for the second of them, source 20.
  tomorrow.bookList.onCellTap?.(0, '');
  today.bookList.onCellTap?.(1, '');
  today.bookList.onCellTap?.(6, '');
  expect(line.sent().slice(1)).toEqual([{ Path: 'Memo.Words', ReportDate: '2026-03-10', Source: '20' }]);
  line.answer({ Data: [{ Word: 'cat', Cn: '猫', Symbol: '' }] });
  await step(500);
  // The word list has to go first, so that the book is on top when its close button is tapped.
  screens.find('WordListDialog')?.close();
  await step(500);
  tap(book.closeBtn);
  await step(500);
  expect(book.isClose).toBe(false);
  // The book was built with true, so closing it first asks; this button is the answer that lets it
  // close.
  tap((screens.find('ExitTipDialog') as unknown as { nextTimeBtn: never }).nextTimeBtn);
  expect(book.isClose).toBe(true);
});

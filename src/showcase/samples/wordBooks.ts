/*
 * Opens the details of a word book, either as the server knows it or as it would look after weeks
 * of learning. For the latter, two service methods are replaced for as long as the dialog opens,
 * so that the usual way of opening it runs on made-up answers. The service is shared, and the
 * methods are put back afterwards.
 */
import { openScreen } from '../../app/openScreen';
import { GameData } from '../../core/GameData';
import { assign } from '../../engine/assign';
import type { BookAwardStatus, BookUnitRecord } from '../../net/protocol/bookRecords';
import { PbServiceManager } from '../../service/PbServiceManager';

const BOOK = { TypeName: 'primaryschool', BookName: '词屿分级', Grade: '三年级上', Study: 39, Total: 60 };

async function book() {
  assign(GameData, { guideStep: 2026, startPoint: 'wordwar', eggState: 2 });
  // Its chests know how many words it has today.
  const chests = await PbServiceManager.mywordService.BookAwardList(samples, BOOK);
  // The total from the answer replaces the 60 of BOOK; without an answer it is undefined.
  return openScreen('BookDetailDialog', { ...BOOK, Total: chests?.Data.TotalNum });
}

/** The same book after some weeks, without the work. */
async function learntBook(StudyNum: number, opened: number, passed: string[]) {
  const { mywordService } = PbServiceManager;
  const { TypeName: typename, BookName: bookname, Grade: grade } = BOOK;
  const units = ['动物', '食物', '颜色和数字', '家', '身体', '学校', '玩乐', '天气', '大自然'];
  // Nine units, but passed may be shorter: with SOME, units 5 to 9 get no game modes at all.
  const list: BookUnitRecord[] = units.map((theme, i) => ({
    typename,
    bookname,
    grade,
    unit: `Unit ${i + 1} ${theme}`,
    GameModes: passed[i],
  }));
  // 2 for opened chests, 1 for those reached, 0 for the rest. The share is a percentage, compared
  // by multiplying instead of dividing. With 26 of 60 words and 20 opened, 10 and 20 give 2; 30
  // and 40 give 1, as 40 * 60 = 2400 is within 2600; 50 gives 0, as 3000 is not.
  const flagOf = (share: number) => (share <= opened ? 2 : share * BOOK.Total <= 100 * StudyNum ? 1 : 0);
  const AwardList = Array.from({ length: 10 }, (_, i) => ({
    Num: 10 * i + 10,
    RecFlag: flagOf(10 * i + 10),
  }));
  const awards = { StudyNum, TotalNum: BOOK.Total, AwardList } as BookAwardStatus;
  // Keeps the real methods, to be put back when the dialog has opened. It must be taken before the
  // replacement below.
  const own = { ...mywordService };
  const answer = (Data: object) => async () => ({ Path: '', Code: 200, Data });
  Object.assign(mywordService, { BookAwardList: answer(awards), unitListStatus: answer(list) });
  // Has to be awaited before the real methods return, because book and the dialog ask the service
  // while opening.
  const dialog = await book();
  Object.assign(mywordService, own);
  return dialog;
}

const SOME = ['0,7,3,1,2,4', '0,7,3,1,4', '0,7,3', '0'];

export const samples = {
  BookDetailDialog: book,
  bookOnTheWay: () => learntBook(26, 20, SOME),
  // Shares up to 90 are opened. The last one is reached but still closed, as 100 * 60 equals 100 *
  // 60.
  bookLearnt: () => learntBook(60, 90, Array(9).fill('0,7,3,1,2,4')),
  async bookUnit() {
    const dialog = await learntBook(26, 20, SOME);
    dialog?.unitList.onCellTap?.(2, '');
  },
};

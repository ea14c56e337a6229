/*
 * Shows how a player chooses word books, with the shelf filled or emptied first. The state lives
 * behind `mywordService`, so a sample that depends on it calls `haveBooks` or `haveNone` before it
 * opens the dialog. Later steps are taps and clicks on timers that belong to the dialog. The
 * search samples load their lists themselves and use the shelf as it stands.
 */
import { openScreen } from '../../app/openScreen';
import { clock } from '../../engine/time/clock';
import { SearchBookDialog } from '../../features/wordBooks/choose/SearchBookDialog';
import { PbServiceManager } from '../../service/PbServiceManager';

const { mywordService: service } = PbServiceManager;
const BOOKS = [
  { TypeName: 'primaryschool', BookName: '词屿分级', Grade: '一年级上' },
  { TypeName: 'primaryschool', BookName: '词屿主题', Grade: '三年级下' },
  { TypeName: 'middleschool', BookName: '词屿分级', Grade: '七年级上' },
  { TypeName: 'highschool', BookName: '词屿分级', Grade: '高中总词表' },
];

async function haveBooks() {
  for (const book of BOOKS) await service.bookAdd(service, book);
  // The current book must be one of those just added, so this comes after the loop.
  await service.SetCurrentLearn(service, BOOKS[1]);
}

async function haveNone() {
  // The status fields are split off, and only what is left of the record, the part in `book`,
  // names the book to delete. No answer counts as an empty shelf.
  for (const { id, is_current, Score, TotalScore, StudyWordNum, TotalWordNum, ...book } of (
    await service.bookStatus(service)
  )?.Data ?? [])
    await service.bookDel(service, book);
}

async function openType(at: number) {
  await haveBooks();
  const dialog = await openScreen('SelectBookDialog');
  // `at` counts from 0, so `openType(1)` taps the second type.
  const choose = () => dialog?.typeList.onCellTap?.(at, '');
  if (dialog) clock.after(500, choose, dialog);
}

async function search(text: string) {
  const types = (await service.getBookList(service))?.Data ?? [];
  const { GameData } = await import('../../core/GameData');
  // Filled before the dialog is built and text is written, so that a search can find the full list
  // of books.
  GameData.allBooksData = (await service.getAllBooks(service))?.Data;
  const books = (await service.bookStatus(service))?.Data ?? [];
  const dialog = new SearchBookDialog(types, books);
  dialog.popup();
  dialog.keyInput.write(text);
}

export const samples = {
  async myBooks() {
    await haveBooks();
    return openScreen('SelectBookDialog');
  },
  async chooseFirstBook() {
    await haveNone();
    return openScreen('SelectBookDialog');
  },
  schoolBooks: () => openType(1),
  async firstBook() {
    await haveNone();
    const dialog = await openScreen('SelectBookDialog');
    if (dialog) clock.after(500, () => dialog.addFirstBtn.emit('click'), dialog);
  },
  async addBook() {
    await haveNone();
    const dialog = await openScreen('SelectBookDialog');
    if (!dialog) return;
    clock.after(500, () => dialog.addFirstBtn.emit('click'), dialog);
    // Comes 700 ms after the click on `addFirstBtn`, which leaves the grade list time to fill
    // before its first cell is tapped.
    clock.after(1200, () => dialog.gradeList.onCellTap?.(0, 'addBtn'), dialog);
  },
  searchBooks: () => search('词屿三'),
  searchBooksNone: () => search('恐龙'),
  searchBooksStart: () => search(''),
};

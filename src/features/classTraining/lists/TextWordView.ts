/*
 * Fetches grades, then the books of a grade, then the units of a book, and opens the units in a
 * dialog above. The fields grade and book hold the current selection; the rows compare themselves
 * with it when drawn, and late answers are checked against it before they are used. Choosing a
 * grade clears the book, so a book always belongs to the grade that is marked. When a game closes,
 * the units are fetched again for the dialog that is still open.
 */
import { fitDialog } from '../../../app/fit';
import { openScreen } from '../../../app/openScreen';
import { coverOf, titleOf } from '../../../core/rules/bookNames';
import type { Named } from '../../../core/textbookRecords';
import type { Cell, List } from '../../../engine/list/list';
import { MessageManager } from '../../../net/MessageManager';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { SoundUtil } from '../../../sound/SoundUtil';
import { quietMusic } from '../../../sound/soundSettings';
import type { TextWordLevelView } from './TextWordLevelView';
import { type RowParts, SEEN, TextWordViewUI } from './TextWordViewUI';

type Book = Named & { num: number };

const CHOSEN = '#852e00';
const OTHERS = '#674b32';

/** Leads through grades and books to the units of a textbook. */
export class TextWordView extends TextWordViewUI {
  private grade?: Named;
  private book?: Book;
  /** The units of a book, over this screen. */
  private levelView?: TextWordLevelView;

  constructor() {
    super();
    this.name = 'TextWordView';
    fitDialog(this);
    quietMusic(this);
    this.closeBtn.on('click', this.close, this);
    // This is the message that TRAININGS names as closed for textbook units.
    MessageManager.addMessage('CLOSER_BOOKWORD_RESPONSE_MSG', this, this.refreshUnits);
    this.fetchGrades();
  }

  private async fetchGrades() {
    const answer = await PbServiceManager.wordService.gradeListRequest(this);
    const grades = answer?.Data.List ?? [];
    // The mark depends on this.grade at the time of drawing, so a refresh is enough to move it to
    // another row.
    this.gradeList.show(grades, (cell, grade) => {
      cell.nameTxt.text = grade.Name;
      mark(cell, grade === this.grade, 'z', 'k');
    });
    showBar(this.gradeList, grades.length > SEEN.grades);
    this.gradeList.onCellTap = (index) => this.chooseGrade(grades[index]);
    // The first grade is chosen without a tap, so that books appear at once. An empty or failed
    // answer leaves nothing to choose.
    if (grades.length) this.chooseGrade(grades[0]);
  }

  private async chooseGrade(grade: Named) {
    // This comes before the check for the same grade: tapping the marked grade again still unmarks
    // the book, and units on their way for it no longer open.
    this.book = undefined;
    this.bookList.refresh();
    if (grade === this.grade) return;
    this.grade = grade;
    this.gradeList.refresh();
    const answer = await PbServiceManager.wordService.bookListRequest(this, { SgId: grade.Id });
    // Another grade was tapped during the request, and its own call will fill the list.
    if (grade !== this.grade) return;
    // A failed request shows an empty list, rather than books of the grade before.
    this.showBooks(answer?.Data.List ?? []);
    // The next tap asks again.
    if (!answer) this.grade = undefined;
  }

  private showBooks(books: readonly Book[]) {
    const grade = this.grade?.Name ?? '';
    this.bookList.show(books, (cell, book) => {
      cell.coverImg.skin = coverOf(titleOf(book.Name), grade);
      cell.nameTxt.text = titleOf(book.Name);
      cell.countTxt.text = `${book.num}个单元`;
      mark(cell, book === this.book, 'zz', 'kk');
    });
    showBar(this.bookList, books.length > SEEN.books);
    this.bookList.onCellTap = (index) => this.chooseBook(books[index]);
  }

  /** Of several books that were tapped, the last one opens, and opens once. */
  private async chooseBook(book: Book) {
    SoundUtil.playLocalSound('sound/click.wav');
    this.book = book;
    this.bookList.refresh();
    const units = await this.fetchUnits(book);
    // A tap on another book or on a grade makes these units stale. A level view that is still open
    // also keeps a second one from being opened here.
    if (!units || book !== this.book || (this.levelView && !this.levelView.isClose)) return;
    this.levelView = await openScreen('TextWordLevelView', units, this.grade?.Name ?? '', book.Id, book.Name);
  }

  /** A game has been played, or left: the units behind it show how they stand now. */
  private async refreshUnits() {
    const { book, levelView } = this;
    // Without an open level view no request is sent, and units stays falsy.
    const units = book && levelView && !levelView.isClose && (await this.fetchUnits(book));
    // The dialog may have closed during the request, so it is checked again. After a failed
    // request it keeps the units it has.
    if (units && !levelView.isClose) levelView.updateView(units);
  }

  private async fetchUnits({ Id }: Book) {
    const answer = await PbServiceManager.wordService.curriculumListRequest(this, { SbId: Id });
    return answer?.Data.List;
  }
}

/** A bar says that there is more to be seen. */
function showBar({ scrollBar }: Pick<List, 'scrollBar'>, isNeeded: boolean) {
  if (scrollBar) scrollBar.barVisible = isNeeded;
}

/**
 * Serves both lists, as grade rows and book rows both have a rowImg and a nameTxt.
 */
function mark({ rowImg, nameTxt }: Cell<RowParts>, isChosen: boolean, chosen: string, other: string) {
  rowImg.skin = `img/common/${isChosen ? chosen : other}.png`;
  nameTxt.color = isChosen ? CHOSEN : OTHERS;
}

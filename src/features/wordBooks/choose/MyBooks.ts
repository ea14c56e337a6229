/*
 * Fills the part of the dialog that lists the player's own books and shows the guardian of the
 * chosen one. A fetched list is filtered, sorted and drawn, then one book is chosen, which labels
 * the start button and asks the server for the guardian. A tap or the start button leads to the
 * details of the current book, or to a question before another one takes its place. The player may
 * move on while an answer is under way, so late answers are compared with the chosen book first.
 */
import { openScreen } from '../../../app/openScreen';
import { GameDataController } from '../../../core/controller/GameDataController';
import { GameData } from '../../../core/GameData';
import { coverOf, nameOf, titleOf } from '../../../core/rules/bookNames';
import { SkeletonBox } from '../../../figures/SkeletonBox';
import { setTone } from '../../../kit/buttons';
import { fitText } from '../../../kit/runTime/fitText';
import { LEARN_ON } from '../../../kit/wording';
import { DebugManager } from '../../../net/DebugManager';
import type { WordBookRecord } from '../../../net/protocol/bookRecords';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { wordLists } from '../../../widgets/wordLists';
import { onItsWay } from '../onItsWay';
import { deleteBook, learnBook } from './changeBooks';
import { isNewBook } from './editions';
import { BAR, HP, type SelectBookDialogUI } from './SelectBookDialogUI';

const NAME_ROOM = 380;
/**
 * Takes the place of the guardian's Id when the answer holds none.
 */
const FIRST_GUARDIAN = 10006;
/** The state of a book that is out of reach by now. */
const EXPIRED = 'expire';

/**
 * A part of the whole from 0 to 1: 30 of 120 gives 0.25, 130 of 120 is cut to 1, and a whole of 0
 * gives 0 instead of dividing by it.
 */
const share = (part: number, whole: number) => (whole > 0 ? Math.min(part / whole, 1) : 0);

/** The player's own books, and the guardian of the chosen one. */
export class MyBooks {
  /** The book that is learnt stands first. */
  books: WordBookRecord[] = [];
  /**
   * May be a record of an earlier list. Each refresh brings new objects, so the list is compared
   * with it by id.
   */
  private chosen?: WordBookRecord;
  /**
   * The figure is kept with its id, so that books with the same guardian don't load it again.
   */
  private monster?: { id: number; figure: SkeletonBox };

  constructor(private readonly ui: SelectBookDialogUI) {
    // Drawing the empty list makes noBookBox visible, so it must be hidden afterwards: until the
    // server has answered nobody knows whether there are books.
    this.show([]);
    ui.noBookBox.visible = false;
    onItsWay.begin(ui.ownComingTxt);
    ui.myBookList.onCellTap = (index, part) => {
      const book = this.books[index];
      if (part === 'lookBtn') wordLists.openBook(book);
      else if (part === 'delBtn') deleteBook(book, `${titleOf(book.BookName)}${book.Grade}`);
      else this.tap(book);
    };
    ui.startBtn.on('click', this.start, this);
  }

  /** All books are learnt: the next one has to be found. */
  get areDone() {
    // Also true for an empty list.
    return this.books.every(({ IsDone }) => IsDone);
  }

  /** Where the next book stands when the one that is learnt now is done; else -1. What was begun comes first. */
  get next() {
    // Relies on the order made in show(). With a finished current book, then an untouched one,
    // then one with 12 words learnt, the result is 2; without the last it is 1. When every book is
    // done it is -1 too.
    const [current] = this.books;
    const isDone = current?.is_current === 1 && current.IsDone;
    if (!isDone) return -1;
    const begun = this.books.findIndex(({ IsDone, StudyWordNum }) => !IsDone && StudyWordNum > 0);
    return begun < 0 ? this.books.findIndex(({ IsDone }) => !IsDone) : begun;
  }

  /** A refused list changes nothing. */
  async refresh() {
    // The waiting line goes away in either case, so a refused answer doesn't leave it standing.
    const answer = await PbServiceManager.mywordService.bookStatus(this.ui);
    onItsWay.end(this.ui.ownComingTxt);
    if (answer) this.show(answer.Data ?? []);
  }

  private show(all: readonly WordBookRecord[]) {
    const { ui } = this;
    // The filter makes a new array, so sorting leaves the answer as it was. The sort is stable:
    // behind the current book the others keep the server's order.
    this.books = all
      .filter(({ TypeName }) => TypeName !== EXPIRED)
      .sort((a, b) => Number(b.is_current === 1) - Number(a.is_current === 1));
    const [first] = this.books;
    const kept = this.books.find(({ id }) => id === this.chosen?.id);
    ui.noBookBox.visible = !first;
    ui.guardianBox.visible = !!first;
    ui.startBtn.disabled = !first;
    ui.myBookList.show(this.books, (cell, book) => {
      const { BookName, Grade, TypeName, StudyWordNum, TotalWordNum } = book;
      cell.bg.skin = `img/myword/infoBg${book.id === this.chosen?.id ? '_s' : ''}.png`;
      cell.coverImg.skin = coverOf(titleOf(BookName), Grade);
      cell.nameTxt.text = nameOf(book);
      fitText(cell.nameTxt, NAME_ROOM);
      cell.starTxt.text = `已收集${book.Score}/${book.TotalScore}`;
      cell.wordTxt.text = `${StudyWordNum}/${TotalWordNum}`;
      // Nothing learnt would give a width of 0, which becomes 1. With 50 of 200 words the bar is
      // 300 * 0.25 = 75 wide.
      cell.barMask.width = BAR * share(StudyWordNum, TotalWordNum) || 1;
      cell.learningIcon.visible = book.is_current === 1;
      cell.newIcon.visible = isNewBook(BookName, TypeName === 'highschool' ? '' : Grade);
    });
    // A current book wins over what was chosen before. Without one the earlier choice is kept if
    // it is still in the list, else the first book is taken.
    if (first) this.choose(first.is_current ? first : (kept ?? first));
  }

  private choose(book: WordBookRecord) {
    const { ui } = this;
    this.chosen = book;
    // The rows take their background from the chosen book, so they are drawn again after it has
    // changed.
    ui.myBookList.refresh();
    ui.startTxt.text = book.is_current ? LEARN_ON : '切换教材';
    setTone(ui.startBtn, ui.startTxt, book.IsDone ? 'blue' : 'orange');
    this.showGuardian(book);
  }

  /**
   * Another book than the current one leads straight to the question; the current one is only
   * marked and waits for the start button.
   */
  private tap(book: WordBookRecord) {
    this.choose(book);
    if (!book.is_current) this.start();
  }

  private async start() {
    const { chosen: book, ui } = this;
    if (!book) return;
    if (book.is_current) {
      DebugManager.addAction(`选择词书：${book.BookName}${book.Grade}`);
      const opened = await openScreen('BookDetailDialog', book);
      // Words may have been learnt in there, so the list is fetched again.
      if (opened) opened.closeHandler = () => this.refresh();
      return;
    }
    // Choosing a book changes nothing on the server yet; that is left to the function given here,
    // which also closes the whole dialog.
    const question = await openScreen('IslandConfirmDialog', book, () => {
      learnBook(book, { Study: book.StudyWordNum, Total: book.TotalWordNum });
      ui.close();
    });
    // The player has tapped the book that is learnt meanwhile.
    if (book.id !== this.chosen?.id) question?.close();
  }

  // ---- the guardian

  private async showGuardian(book: WordBookRecord) {
    const { ui } = this;
    const { mywordService } = PbServiceManager;
    const [type, awards] = await Promise.all([
      mywordService.TypeNameStatus(ui, book),
      mywordService.BookAwardList(ui, book),
    ]);
    // Compares the objects, not the ids: after a refresh the same book is a new record with its
    // own request, and the older answer is dropped.
    if (book !== this.chosen) return;
    if (type) {
      const id = GameDataController.transformBookMonsterId(type.Data?.Id ?? FIRST_GUARDIAN);
      ui.bookName.text = `${titleOf(book.BookName)}(全系列)`;
      ui.monsterName.text = (GameData.monsterIdToName as Record<number, string>)[id] ?? '';
      this.showMonster(id);
    }
    // Without numbers for the series those of the answer itself are shown.
    if (awards) this.showStrength(awards.Data.Series ?? awards.Data);
  }

  private showMonster(id: number) {
    if (id === this.monster?.id) return;
    this.monster?.figure.destroy();
    const figure = this.ui.monsterBox.addChild(new SkeletonBox(`newspine/mybook/${id}.sk`, 'idle', 0.43));
    this.monster = { id, figure };
  }

  /** The words that are learnt of the whole series have weakened the guardian. */
  private showStrength({ StudyNum, TotalNum }: { StudyNum: number; TotalNum: number }) {
    const { hpBar, hpTxt } = this.ui;
    // With 50 of 200 words learnt the width is 198 * 0.75 + 1 = 149.5 and x is 48.5. The right end
    // stays at 198, so the bar shrinks from the left; the added 1 keeps a sliver when all is
    // learnt.
    hpBar.width = HP * (1 - share(StudyNum, TotalNum)) + 1;
    hpBar.x = HP - hpBar.width;
    hpTxt.text = `${StudyNum}/${TotalNum}`;
  }
}

/*
 * Runs the dialog in which the player chooses, adds, deletes and searches word books. The first
 * tab shows the own books through MyBooks, and the tabs after it open their kind of books on the
 * BookShelf. When the server reports a change, the own books are fetched first; only then are the
 * shelf and an open search dialog brought up to date, as both mark what the player has. The hand
 * is called on whenever tabs or lists change, since its aim depends on the marked tab.
 */
import { keepFit } from '../../../app/fit';
import { lockWhile } from '../../../app/lockWhile';
import { openScreen } from '../../../app/openScreen';
import { patiently } from '../../../app/patiently';
import { showHelp } from '../../../app/showHelp';
import { GameData } from '../../../core/GameData';
import { titleOf } from '../../../core/rules/bookNames';
import type { GameNode } from '../../../engine/node';
import { clock } from '../../../engine/time/clock';
import { MovingHand } from '../../../figures/MovingHand';
import { tapHere } from '../../../figures/tapHere';
import { DebugManager } from '../../../net/DebugManager';
import { MessageManager } from '../../../net/MessageManager';
import type { BookTypeRecord } from '../../../net/protocol/bookRecords';
import { TestDis } from '../../../net/TestDis';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { say } from '../../../sound/say';
import { showMoney } from '../../../widgets/showMoney';
import { wordLists } from '../../../widgets/wordLists';
import { BookShelf } from './BookShelf';
import { drawBook, type Offer, ownBook } from './card';
import { addBook, deleteBook } from './changeBooks';
import { isNewBook, isNewEdition, shownEditions, shownGrades, shownTypes } from './editions';
import { MyBooks } from './MyBooks';
import { SearchBookDialog } from './SearchBookDialog';
import { SelectBookDialogUI } from './SelectBookDialogUI';
import { showTabs } from './tabs';

const OWN_BOOKS = 0;
/**
 * The kinds stand behind the tab of the own books: types[0] is at tab 1, types[2] at tab 3.
 */
const FIRST_TYPE = 1;
/** The server needs a moment to keep a change. */
const UNTIL_KEPT = 500;
/** A zone without classes. */
const NO_CLASSES = 20;

/** The word books of the player, and all those that can be added. */
export class SelectBookDialog extends SelectBookDialogUI {
  /**
   * Empty until the server has answered, and still empty after a refused answer; hasTypes() then
   * asks again.
   */
  private types: readonly BookTypeRecord[] = [];
  /**
   * Set only while the search is open.
   */
  private searchDialog?: SearchBookDialog;
  /**
   * Reaches for the nodes of the dialog at once. That works because fields are set after super()
   * has run.
   */
  private readonly mine = new MyBooks(this);
  private readonly hand = new MovingHand(() =>
    this.typeList.selectedIndex === OWN_BOOKS ? this.nextOwn : this.shelf.next,
  );
  /**
   * Must follow the hand, whose callOn is read at once. The hand's own function looks at the shelf
   * only when it runs.
   */
  private readonly shelf = new BookShelf(this, {
    titleOf,
    editions: shownEditions,
    grades: shownGrades,
    isNew: isNewEdition,
    // As long as a book is left to learn the shelf gets undefined and calls to none of its books;
    // the hand is meant for those who have finished all.
    own: () => (this.mine.areDone ? this.mine.books : undefined),
    draw: (cell, book) => {
      const { BookName, Grade } = book;
      const [title, own] = [titleOf(BookName), ownBook(this.mine.books, book)];
      drawBook(cell, book, { label: Grade, title, own, isNew: isNewBook(BookName, Grade) });
    },
    callOn: this.hand.callOn,
    tap: (book, part) => this.change(book, part),
  });

  constructor() {
    super();
    this.name = 'SelectBookDialog';
    DebugManager.addAction('进入教材单词');
    this.classBtn.visible = GameData.ZoneId !== NO_CLASSES;
    this.addEvents();
    keepFit(this);
    showMoney(this);
    this.typeList.selectedIndex = OWN_BOOKS;
    // Shows the tab of the own books alone, so that the dialog can be used before the kinds have
    // arrived.
    this.showTypes();
    tapHere(this.addFirstBtn);
    this.callToFirst();
    this.askTypes();
  }

  /** Who has no book yet hears where to find one. */
  private async callToFirst() {
    await this.refreshOwn();
    // Whether there are books is known only after the refresh, and by then the player may have
    // gone to another tab, where the advice would be out of place.
    if (this.noBookBox.visible && this.myBookBox.visible) say('sound/aside/books/first.wav', this);
  }

  private addEvents() {
    this.closeBtn.on('click', this.close, this);
    this.myBookList.on('scroll', this.hand.callOn, this);
    this.helpBtn.on('click', showHelp, this, '教材单词');
    this.classBtn.on('click', () => openScreen('WordsTypeDialog'), this);
    this.searchBtn.on('click', this.search, this);
    this.addFirstBtn.on('click', this.addFirst, this);
    const changed = () => clock.after(UNTIL_KEPT, this.refresh, this);
    for (const change of ['BookAdd', 'BookDel', 'SetCurrentLearn'] as const)
      MessageManager.addMessage(`Classification_${change}`, this, changed);
    TestDis.AddNotice('backToEntry', this, this.close.bind(this));
  }

  private async refresh() {
    // Has to be awaited: the shelf would otherwise be drawn with the books from before the change.
    await this.refreshOwn();
    this.shelf.refresh();
    this.searchDialog?.setBookData(this.mine.books);
  }

  // ---- kinds of books

  private async askTypes() {
    const answer = await PbServiceManager.mywordService.getBookList(this);
    this.types = shownTypes(answer?.Data ?? []);
    this.showTypes();
  }

  private showTypes() {
    showTabs(this.typeList, [{ Name: '我的词书' }, ...this.types], (index) => this.turnTo(index));
    this.hand.callOn();
  }

  private async refreshOwn() {
    const { mine, myBookList } = this;
    await mine.refresh();
    // Scrolls to the row before, so that the next book has a neighbour above it: with next at 3
    // the list goes to 2. At -1 it stays where it is.
    if (mine.next > 0) myBookList.scrollToIndex(mine.next - 1);
    this.hand.callOn();
  }

  /** From a book that is learnt to the next one, or to where more of its kind are. */
  private get nextOwn(): GameNode | undefined {
    const { mine, types, typeList, myBookList } = this;
    // The first own book is the current one, if there is one, so its kind decides. If that is
    // types[1] and all books are done, the hand goes to tab 2.
    const type = types.findIndex(({ TypeName }) => TypeName === mine.books[0]?.TypeName);
    return mine.areDone && type >= 0 ? typeList.cellAt(FIRST_TYPE + type) : myBookList.cellAt(mine.next);
  }

  private turnTo(index: number) {
    const isOwn = index === OWN_BOOKS;
    this.typeList.selectedIndex = index;
    this.myBookBox.visible = isOwn;
    this.schoolBox.visible = !isOwn;
    this.hand.callOn();
    if (isOwn) return;
    this.shelf.open(this.types[index - FIRST_TYPE]);
    // The visible flag of noBookBox tells that the player has no book, even though the box around
    // it has just been hidden.
    if (this.noBookBox.visible) say('sound/aside/books/choose.wav', this);
  }

  /** Without the kinds there is nothing to choose or to search in: they may have got lost on the way. */
  private async hasTypes() {
    if (!this.types.length) await this.askTypes();
    return this.types.length > 0;
  }

  private async addFirst() {
    if (await this.hasTypes()) this.turnTo(FIRST_TYPE);
  }

  private change(book: Offer, part: string) {
    // An own book reacts to its button only, which deletes it under the BookName of the player's
    // record. Adding one closes the dialog.
    const own = ownBook(this.mine.books, book);
    if (part === 'lookBtn') wordLists.openBook(book);
    else if (!own) addBook(book, book.Grade, () => this.close());
    else if (part === 'addBtn') deleteBook({ ...book, BookName: own.BookName }, book.Grade);
  }

  // ---- search

  private async search() {
    // The button is locked until the search is open or has failed, so impatient taps don't ask for
    // the catalogue twice.
    await lockWhile(this.searchBtn, this.openSearch());
  }

  private async openSearch() {
    if (!(await this.hasTypes())) return;
    // The catalogue is kept in GameData and fetched only while it is missing there. A failed
    // request leaves it undefined, so the next tap tries again.
    GameData.allBooksData ??= (await patiently(this, PbServiceManager.mywordService.getAllBooks))?.Data;
    if (!GameData.allBooksData || this.searchDialog) return;
    this.searchDialog = new SearchBookDialog(this.types, this.mine.books);
    // Without this the check above would refuse to open the search a second time.
    this.searchDialog.closeHandler = () => {
      this.searchDialog = undefined;
    };
    this.searchDialog.popup();
  }
}

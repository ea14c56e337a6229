/*
 * Searches the catalogue in GameData while the player types and offers the hits to be looked into,
 * added or deleted. A change of the text or a tap on a tab drops the search at work and starts a
 * new one after a short pause. The catalogue is then matched slice by slice, and at the end the
 * hits are put in order, filtered by the marked kind and drawn. The list of kinds must not be
 * empty, and whoever opened the dialog has to hand on changes of the player's books.
 */
import { keepFit } from '../../../app/fit';
import { GameData } from '../../../core/GameData';
import { nameOf, titleOf } from '../../../core/rules/bookNames';
import { clock } from '../../../engine/time/clock';
import type { BookCatalogueRecord, BookTypeRecord, WordBookRecord } from '../../../net/protocol/bookRecords';
import { TestDis } from '../../../net/TestDis';
import { wordLists } from '../../../widgets/wordLists';
import { type BookHit, inOrder, matcher } from './bookSearch';
import { drawBook, type Offer, ownBook } from './card';
import { addBook, deleteBook } from './changeBooks';
import { isNewBook, isOffered } from './editions';
import { SearchBookDialogUI } from './SearchBookDialogUI';
import { showTabs } from './tabs';

/**
 * Each input starts this wait anew, so quick typing leads to one search and not to one for each
 * character.
 */
const UNTIL_TYPED = 300;
/** So many books are judged at once, so that no frame takes long. */
const SLICE = 50;
/**
 * A kind with this TypeName takes in the books of all the others.
 */
const EVERY_TYPE = 'all';

const START = '想学哪一本？写几个字就能找到！';
const NOTHING = '未搜索到匹配的词书，请换一个关键词试试吧~';

/**
 * One search on its way through the slices. It carries its own hits, so nothing of a cancelled
 * search gets into the next.
 */
interface Search {
  match: ReturnType<typeof matcher>;
  /** The player wants to see this kind of books, also when there are none. */
  staysHere: boolean;
  hits: BookHit[];
}

const isOf = ({ TypeName }: BookTypeRecord, { typename }: BookCatalogueRecord) =>
  TypeName === EVERY_TYPE || TypeName === typename;

/** Finds a word book by a few characters of its name and grade. */
export class SearchBookDialog extends SearchBookDialogUI {
  private readonly catalogue: readonly BookCatalogueRecord[];
  private found: Offer[] = [];

  constructor(
    private readonly types: readonly BookTypeRecord[],
    private myBooks: readonly WordBookRecord[],
  ) {
    super();
    this.name = 'SearchBookDialog';
    const all = Array.isArray(GameData.allBooksData) ? GameData.allBooksData : [];
    // Done once, so that the searches needn't judge again which books are offered at all.
    this.catalogue = all.filter(({ bookname }) => bookname && isOffered(bookname, types[0]));
    keepFit(this);
    this.closeBtn.on('click', this.close, this);
    this.clearBtn.on('click', this.clear, this);
    this.keyInput.on('input', this.search, this, false);
    this.typeList.selectedIndex = 0;
    // A tap on a tab is a wish for that kind, so the search must not turn to another one.
    showTabs(this.typeList, types, () => this.search(true));
    this.showFound([]);
    this.bookList.onCellTap = (index, part) => this.change(this.found[index], part);
  }

  /** The player's books have changed. */
  setBookData(books: readonly WordBookRecord[]) {
    // The cells look up the own books while they are drawn, so drawing them again is enough and
    // the search isn't repeated.
    this.myBooks = books;
    this.bookList.refresh();
  }

  private get type() {
    return this.types[this.typeList.selectedIndex];
  }

  // ---- search

  private clear() {
    this.keyInput.text = '';
    this.search(false);
  }

  /** Every search ends the one before it, also one that is at work. */
  private search(staysHere: boolean) {
    const { text } = this.keyInput;
    // Comes before the check for blank text, or else a search at work would still show its books
    // after the field was emptied.
    clock.cancel(this.judge, this);
    if (!text.trim()) return this.showFound([]);
    const search: Search = { match: matcher(text), staysHere, hits: [] };
    clock.after(UNTIL_TYPED, this.judge, this, search, 0);
  }

  private judge(search: Search, from: number) {
    const { catalogue } = this;
    const { match, staysHere, hits } = search;
    // With 120 books the slices start at 0, 50 and 100; the next start, 150, is past the end, and
    // the results are shown.
    const next = from + SLICE;
    hits.push(...catalogue.slice(from, next).flatMap((book) => match(book) ?? []));
    if (next < catalogue.length) return void clock.after(0, this.judge, this, search, next);
    const books = inOrder(hits);
    // Has to come before the filter, which reads the marked kind.
    if (!staysHere) this.turnTo(books);
    this.showFound(books.filter((book) => isOf(this.type, book)));
  }

  /** Where the marked kind has none of the books, another kind is marked. */
  private turnTo(books: readonly BookCatalogueRecord[]) {
    const holds = (type: BookTypeRecord) => books.some((book) => isOf(type, book));
    // The first kind in the order of the tabs that holds a hit. With no hits at all it is -1 and
    // the mark stays.
    const other = this.types.findIndex(holds);
    if (other >= 0 && !holds(this.type)) this.typeList.selectedIndex = other;
  }

  private showFound(books: readonly BookCatalogueRecord[]) {
    const { resultTxt, bookList, type } = this;
    resultTxt.visible = !!books.length;
    resultTxt.text = `共搜索到${books.length}本词书`;
    this.hintBox.visible = !books.length;
    this.hintTxt.text = this.keyInput.text.trim() ? NOTHING : START;
    this.found = books.map(({ bookname, grade, num }) => ({
      TypeName: type.TypeName,
      BookName: bookname,
      Grade: grade,
      words: num || 0,
    }));
    bookList.scrollValue = 0;
    bookList.show(this.found, (cell, book) => {
      const [title, own] = [titleOf(book.BookName), ownBook(this.myBooks, book)];
      const label = `${title}\n${book.Grade}`;
      drawBook(cell, book, { label, title, own, isNew: isNewBook(book.BookName, book.Grade) });
    });
  }

  // ---- what was found

  private change(found: Offer, part: string) {
    // Looking comes first, as it works for own books and others alike. An own book is deleted only
    // by its button, and under the BookName of the player's record; a tap elsewhere on it does
    // nothing.
    const own = ownBook(this.myBooks, found);
    if (part === 'lookBtn') wordLists.openBook(found);
    else if (!own) addBook(found, nameOf(found), () => this.learn());
    else if (part === 'addBtn') deleteBook({ ...found, BookName: own.BookName }, found.Grade);
  }

  private learn() {
    this.close();
    // SelectBookDialog listens for this and closes too.
    TestDis.Emit('backToEntry');
  }
}

import type { GameNode } from '../../../engine/node';
import { fitText } from '../../../kit/runTime/fitText';
import type { BookTypeRecord, WordBookRecord } from '../../../net/protocol/bookRecords';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { onItsWay } from '../onItsWay';
import { type Offer, ownBook } from './card';
import type { BookCard, BookList, EditionList } from './parts';

type Named = { Name: string };
type Part = 'addBtn' | 'lookBtn' | '';

interface Shelf extends GameNode {
  editionList: EditionList;
  gradeList: BookList;
  noBooksTxt: GameNode;
  comingTxt: GameNode;
}

/** Which books of the server's lists a dialog offers, and how. */
interface Rules {
  editions?(all: readonly Named[], type: BookTypeRecord): readonly Named[];
  grades?<Grade extends Named>(all: readonly Grade[], edition: string): readonly Grade[];
  titleOf(edition: string): string;
  isNew?(edition: string, type: BookTypeRecord): boolean;
  /** The player's books, where a hand is to call to the next one. */
  own?(): readonly WordBookRecord[] | undefined;
  draw(cell: BookCard, book: Offer): void;
  /** Another book may be `next`. */
  callOn(): void;
  tap(book: Offer, part: Part): void;
}

const NAME_ROOM = 180;

/**
 * The editions of a kind of books, and the books of the chosen edition. However fast the player chooses, the last
 * choice is shown in the end; an empty or refused list holds nothing up.
 */
export class BookShelf {
  private type?: BookTypeRecord;
  private editions: readonly Named[] = [];
  private books: Offer[] = [];
  private choice = 0;

  constructor(
    private readonly ui: Shelf,
    private readonly rules: Rules,
  ) {
    ui.editionList.onCellTap = (index) => this.choose(index);
    ui.gradeList.onCellTap = (index, part) => rules.tap(this.books[index], part as Part);
    ui.gradeList.on('scroll', rules.callOn, ui);
  }

  async open(type: BookTypeRecord) {
    if (type === this.type && this.books.length) return;
    const choice = ++this.choice;
    this.type = type;
    this.showEditions([]);
    const answer = await PbServiceManager.mywordService.schoolBook(this.ui, type);
    if (choice !== this.choice) return;
    const all = answer?.Data ?? [];
    this.showEditions(this.rules.editions?.(all, type) ?? all);
    if (this.editions.length) this.choose(0);
    else this.showBooks([]);
  }

  /** The book that comes after those of the player, else the first one that they don't have. */
  private get called() {
    const own = this.rules.own?.();
    const isNew = (book: Offer) => !!own && !ownBook(own, book);
    const last = this.books.findLastIndex((book) => !isNew(book));
    return this.books.slice(last + 1).find(isNew) ?? this.books.find(isNew);
  }

  /** What adds the called book, as long as that is in sight. */
  get next(): GameNode | undefined {
    return this.ui.gradeList.shownCells.find(({ index }) => this.books[index] === this.called)?.addBtn;
  }

  /** Draws the books again, after those of the player have changed. */
  refresh() {
    this.show();
  }

  private async choose(index: number) {
    const { type, rules } = this;
    if (!type) return;
    const choice = ++this.choice;
    this.ui.editionList.selectedIndex = index;
    this.clear();
    const address = { TypeName: type.TypeName, BookName: this.editions[index].Name };
    const answer = await PbServiceManager.mywordService.schoolGrade(this.ui, address);
    if (choice !== this.choice) return;
    const all = answer?.Data ?? [];
    const grades = rules.grades?.(all, address.BookName) ?? all;
    this.showBooks(grades.map(({ Name, Num }) => ({ ...address, Grade: Name, words: Num })));
  }

  private showEditions(editions: readonly Named[]) {
    const { ui, rules, type } = this;
    this.editions = editions;
    this.clear();
    ui.editionList.scrollValue = 0;
    ui.editionList.show(editions, (cell, { Name }, index) => {
      cell.nameTxt.text = rules.titleOf(Name);
      fitText(cell.nameTxt, NAME_ROOM);
      cell.bg.skin = `img/myword/itembg${index === ui.editionList.selectedIndex ? '_s' : ''}.png`;
      cell.newIcon.visible = !!type && !!rules.isNew?.(Name, type);
    });
  }

  /** Nobody should add a book of the edition before. */
  private clear() {
    this.fill([]);
    this.ui.noBooksTxt.visible = false;
    onItsWay.begin(this.ui.comingTxt);
  }

  private showBooks(books: Offer[]) {
    this.fill(books);
    this.ui.noBooksTxt.visible = !books.length;
    onItsWay.end(this.ui.comingTxt);
  }

  private fill(books: Offer[]) {
    this.books = books;
    this.ui.gradeList.scrollValue = 0;
    this.show();
  }

  private show() {
    const { books, called, rules } = this;
    const { gradeList } = this.ui;
    gradeList.show(books, (cell, book) => rules.draw(cell, book));
    // The row before it stays in sight.
    if (called) gradeList.scrollToIndex(Math.max(books.indexOf(called) - gradeList.repeatX, 0));
    rules.callOn();
  }
}

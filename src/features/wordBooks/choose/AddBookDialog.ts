/*
 * Offers the server's kinds of books as tabs and shows the editions and books of the marked tab on
 * a shelf. Tapping a book asks for consent first, and only a yes sends it to the server. The kinds
 * and the player's own books are asked for at the same time and may arrive in either order, so the
 * shelf is drawn again once the own books are known.
 */
import { keepFit } from '../../../app/fit';
import { Tool } from '../../../app/Tool';
import { MovingHand } from '../../../figures/MovingHand';
import type { WordBookRecord } from '../../../net/protocol/bookRecords';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { showMoney } from '../../../widgets/showMoney';
import { AddBookDialogUI } from './AddBookDialogUI';
import { BookShelf } from './BookShelf';
import { drawBook, type Offer } from './card';
import { showTabs } from './tabs';

const asItIs = (name: string) => name;

/** Adds books to those of the player, as the server lists them. The dialog beneath tells how that went. */
export class AddBookDialog extends AddBookDialogUI {
  /** After a book was added a hand leads back to its words. */
  private readonly hand = new MovingHand(() => (this.isAdded ? this.closeBtn : this.shelf.next));
  /**
   * Turns true with the first book that the server accepts, and stays so: from then on the hand
   * points to the way back.
   */
  private isAdded = false;
  /** Nothing until the server has told. */
  private own?: WordBookRecord[];
  /**
   * Has to come after the hand, whose callOn is read right here; the hand itself looks at the
   * shelf only later.
   */
  private readonly shelf = new BookShelf(this, {
    titleOf: asItIs,
    own: () => this.own,
    draw: (cell, book) => {
      drawBook(cell, book, { label: book.Grade, title: book.BookName });
      cell.lookBtn.visible = false;
      cell.addBtn.y = 86;
    },
    callOn: this.hand.callOn,
    // The tapped part of the card is ignored, so a tap anywhere on it asks the question.
    tap: (book) => this.offer(book),
  });

  constructor() {
    super();
    this.name = 'AddBookDialog';
    keepFit(this);
    this.closeBtn.on('click', this.close, this);
    showMoney(this);
    this.showTypes();
    this.askOwn();
  }

  private async askOwn() {
    // After a refused answer this stays undefined, the shelf takes no book for a new one, and none
    // is called.
    this.own = (await PbServiceManager.mywordService.bookStatus(this))?.Data;
    this.shelf.refresh();
  }

  private async showTypes() {
    const types = (await PbServiceManager.mywordService.getBookList(this))?.Data ?? [];
    showTabs(this.typeList, types, (index) => this.shelf.open(types[index]));
    if (!types.length) return;
    this.typeList.selectedIndex = 0;
    this.shelf.open(types[0]);
  }

  /**
   * The number of words is only for show and is left out of what is sent.
   */
  private offer({ words, ...book }: Offer) {
    const { mywordService } = PbServiceManager;
    const add = async () => {
      if (!(await mywordService.bookAdd(mywordService, book))) return;
      this.isAdded = true;
      this.hand.callOn();
    };
    Tool.confirm(['addBook', `确认将"${book.Grade}"添加到我的词书？`], add);
  }
}

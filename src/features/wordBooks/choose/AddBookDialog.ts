import { keepFit } from '../../../app/fit';
import { Tool } from '../../../app/Tool';
import { assign } from '../../../engine/assign';
import type { GameNode } from '../../../engine/node';
import { MovingHand } from '../../../figures/MovingHand';
import { tapFromBelow } from '../../../figures/tapHere';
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
  private readonly hand = new MovingHand();
  /** Nothing until the server has told. */
  private own?: WordBookRecord[];
  private readonly shelf = new BookShelf(this, {
    titleOf: asItIs,
    own: () => this.own,
    draw: (cell, book, isCalled) => {
      drawBook(cell, book, { label: book.Grade, title: book.BookName });
      cell.lookBtn.visible = false;
      cell.addBtn.y = 86;
      this.callTo(cell.addBtn, isCalled);
    },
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

  /** The hand stays in the card, beside the cover. After a book was added it leads back to its words. */
  private callTo(addBtn: GameNode, isNext: boolean) {
    const { hand } = this;
    if (isNext && !hand.calls(this.closeBtn))
      hand.callTo(addBtn, () => assign(tapFromBelow(addBtn), { x: 34, rotation: 20, scale: 0.8 }));
    else if (hand.calls(addBtn)) hand.callTo(undefined);
  }

  private offer({ words, ...book }: Offer) {
    const { mywordService } = PbServiceManager;
    const add = async () => {
      if (await mywordService.bookAdd(mywordService, book)) this.hand.callBack(this.closeBtn);
    };
    Tool.confirm(['addBook', `确认将"${book.Grade}"添加到我的词书？`], add);
  }
}

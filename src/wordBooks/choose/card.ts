import { coverOf, titleOf } from '../../core/rules/bookNames';
import { fitText } from '../../kit/text';
import type { Book, MyBook } from '../../net/protocol/bookRecords';
import type { BookCard } from './parts';

/** A book that is offered. */
export interface Offer extends Book {
  words: number;
}

const ROOM = 162;

/** The same book of the player: editions are told apart by the name that is read. */
export const ownBook = (books: readonly MyBook[], { BookName, Grade }: Omit<Book, 'TypeName'>) =>
  books.find((own) => titleOf(own.BookName) === titleOf(BookName) && own.Grade === Grade);

interface Look {
  /** As it is read on the card, and on the cover. */
  label: string;
  title: string;
  isNew?: boolean;
  own?: MyBook;
}

export function drawBook(
  cell: BookCard,
  { Grade, words }: Offer,
  { label, title, isNew = false, own }: Look,
) {
  cell.gradeTxt.text = label;
  fitText(cell.gradeTxt, ROOM);
  cell.wordNumTxt.text = `单词数量:${words}`;
  cell.coverImg.skin = coverOf(title, Grade);
  cell.newIcon.visible = isNew;
  cell.learningIcon.visible = own?.is_current === 1;
  cell.addBtn.skin = `img/myword/${own ? 'reducebtn' : 'addbtn_g'}.png`;
}

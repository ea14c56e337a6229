import { coverOf, titleOf } from '../../../core/rules/bookNames';
import type { Image } from '../../../engine/image';
import { has } from '../../../engine/load/load';
import { clock } from '../../../engine/time/clock';
import { fitText } from '../../../kit/runTime/fitText';
import type { Book, WordBookRecord } from '../../../net/protocol/bookRecords';
import type { BookCard } from './parts';

/** A book that is offered. */
export interface Offer extends Book {
  words: number;
}

const ROOM = 166;
const A_MOMENT = 100;

/** The same book among the player's own: editions are told apart by the name that is read. */
export const ownBook = (books: readonly WordBookRecord[], { BookName, Grade }: Omit<Book, 'TypeName'>) =>
  books.find((own) => titleOf(own.BookName) === titleOf(BookName) && own.Grade === Grade);

interface Look {
  /** The name as it is read on the card, and on the cover. */
  label: string;
  title: string;
  isNew?: boolean;
  own?: WordBookRecord;
}

/** The covers of books that only flit by while the player scrolls would keep those waiting that stay. */
function showCover(image: Image, address: string) {
  image.skin = has(address) ? address : '';
  clock.after(A_MOMENT, fetchCover, image, image, address);
}

function fetchCover(image: Image, address: string) {
  image.skin = address;
}

export function drawBook(
  cell: BookCard,
  { Grade, words }: Offer,
  { label, title, isNew = false, own }: Look,
) {
  cell.gradeTxt.text = label;
  fitText(cell.gradeTxt, ROOM);
  cell.wordNumTxt.text = `单词数量:${words}`;
  showCover(cell.coverImg, coverOf(title, Grade));
  cell.newIcon.visible = isNew;
  cell.learningIcon.visible = own?.is_current === 1;
  cell.addBtn.skin = `img/myword/${own ? 'reducebtn' : 'addbtn_g'}.png`;
}

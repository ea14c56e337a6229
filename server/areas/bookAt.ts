import type { WordBook } from '../../content/words/books';
import { unitWord } from '../../content/words/records';
import type { Word } from '../../content/words/Word';
import type { WordMode } from '../../src/core/rules/wordMode';
import type { Book } from '../../src/net/protocol/bookRecords';
import { type BookPlace, leftIn } from '../player/bookSets';
import { findBook, placeOf } from '../rules/shelf';
import { Refusal } from '../socket/Refusal';
import type { Session } from '../socket/Session';
import { refuse } from './refuse';

/** A unit as clients name it. */
export type UnitAddress = Book & { Unit: string };

/** The book that a client names. */
export const bookAt = ({ TypeName, BookName, Grade }: Book) =>
  findBook(TypeName, BookName, Grade) ?? refuse('没有这本词书');

/** The unit that a client names, for one of its modes. */
export function unitIn({ Unit, ...address }: UnitAddress, mode: WordMode): BookPlace {
  const book = bookAt(address);
  const unit = book.units.findIndex(({ name }) => name === Unit);
  if (unit < 0) throw new Refusal('没有这个单元');
  return { book, unit, mode };
}

/**
 * The unit in which a word is answered. Pages that were open when books were bound anew name it as it was, but the set
 * that they play stands where its words are now.
 */
export function answeredIn(session: Session, address: UnitAddress, mode: WordMode, word: string): BookPlace {
  const now = placeOf(bookAt(address), word);
  const place = now && { ...now, mode };
  return place && leftIn(session, place)?.words.includes(word) ? place : unitIn(address, mode);
}

export const addressOf = ({ type, edition, grade }: WordBook): Book => ({
  TypeName: type,
  BookName: edition,
  Grade: grade,
});

/** A word as books tell of it. */
export function bookWord(word: Word) {
  const { word: Word, ...rest } = unitWord(word);
  return { Word, ...rest };
}

import type { UnitWordRecord } from '../../core/wordRecords';
import { book, series } from './bookPlace';
import type {
  BookCatalogueRecord,
  BookEditionRecord,
  BookGradeRecord,
  BookTypeRecord,
  CurrentBook,
  WordBookRecord,
} from './bookRecords';
import { answerEvent, grantedAnswer, grantedData, op, read, reply, text } from './schema';

/** The word books: which there are, and those of the player. */
export const wordBooks = {
  /** The kinds of books. */
  getBookList: read('Classification.List', {}, reply<{ Data: BookTypeRecord[] }>()),
  schoolBook: read(
    'Classification.SchoolBookAll',
    { TypeName: text },
    reply<{ Data: BookEditionRecord[] }>(),
  ),
  schoolGrade: read('Classification.SchoolGrade', series, reply<{ Data: BookGradeRecord[] }>()),
  getAllBooks: read('Classification.GetAllBooksCompress', {}, reply<{ Data: BookCatalogueRecord[] }>()),
  /** The player's own books. */
  bookStatus: read('Classification.BookStatusAllCompress', {}, reply<{ Data: WordBookRecord[] }>()),
  /** `Msg` says whether the book is new to the player. */
  bookAdd: op('Classification.BookAdd', book, answerEvent<{ Msg?: string }>()),
  bookDel: op('Classification.BookDel', book, answerEvent()),
  SetCurrentLearn: op('Classification.SetCurrentLearn', book, grantedAnswer()),
  GetCurrentLearn: read('Classification.GetCurrentLearn', {}, grantedData<CurrentBook | undefined>()),
  TypeNameStatus: read(
    'Classification.TypeNameStatus',
    { TypeName: text },
    reply<{ Data: { Id: number } }>(),
  ),
  GetBookWords: read(
    'Classification.GetBookWordsCompress',
    book,
    reply<{ Data: (UnitWordRecord & { Unit: string })[] }>(),
  ),
};

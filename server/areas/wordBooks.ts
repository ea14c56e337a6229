/*
 * Lists the word books on offer and manages the player's shelf. Requests name a book by its place,
 * which bookAt turns into the book; the shelf remembers the one being learnt by its key from
 * keyOf. Adding, choosing and putting away change the shelf, while the lists combine its progress
 * with the content of the books.
 */
import { wordBooks as allBooks, editions, stages, type WordBook } from '../../content/words/books';
import { addBook, booksOn, currentBook, keyOf, progressIn, putAway, sizeOf } from '../rules/shelf';
import type { Answers } from '../socket/handlers';
import { addressOf, bookAt, bookWord } from './bookAt';
import { refuse } from './refuse';

/**
 * Callers read the stage without a check, because an unknown type ends in refuse.
 */
const stageAt = (type: string) => stages.find(({ key }) => key === type) ?? refuse('没有这类词书');

/** The word books: which there are, those of the player, and what stands in them. */
export const wordBooks = {
  'Classification.List': () => ({ Data: stages.map(({ key, name }) => ({ Name: name, TypeName: key })) }),

  'Classification.SchoolBookAll'(_session, { TypeName }) {
    // Called only to refuse an unknown type; the editions are the same for every stage.
    stageAt(TypeName);
    return { Data: editions.map((Name) => ({ Name })) };
  },

  'Classification.SchoolGrade': (_session, { TypeName, BookName }) => ({
    Data: allBooks
      .filter(({ type, edition }) => type === TypeName && edition === BookName)
      .map((each) => ({ Name: each.grade, Num: sizeOf(each) })),
  }),

  'Classification.GetAllBooksCompress': () => ({
    Data: allBooks.map((each) => ({
      typename: each.type,
      bookname: each.edition,
      grade: each.grade,
      num: sizeOf(each),
    })),
  }),

  'Classification.GetBookWordsCompress': (_session, place) => ({
    Data: bookAt(place).units.flatMap(({ name, words }) =>
      words.map((word) => ({ ...bookWord(word), options: undefined, Unit: name })),
    ),
  }),

  'Classification.TypeNameStatus': (_session, { TypeName }) => ({ Data: { Id: stageAt(TypeName).monster } }),

  /** The book being learnt comes first: lists open with it. */
  'Classification.BookStatusAllCompress'({ player }) {
    const { shelf } = player;
    // A number, not a boolean, since it serves both as the sorting weight below and as is_current
    // in the reply.
    const isCurrent = (each: WordBook) => (keyOf(each) === shelf.current ? 1 : 0);
    // The sort is stable, so the other books keep the order in which booksOn gave them.
    const own = booksOn(player).sort((a, b) => isCurrent(b) - isCurrent(a));
    return {
      Data: own.map((each) => ({
        id: each.id,
        ...addressOf(each),
        is_current: isCurrent(each),
        ...progressIn(shelf, each),
      })),
    };
  },

  'Classification.BookAdd'({ player }, place) {
    const book = bookAt(place);
    const isNew = addBook(player, book);
    // A player who has none yet wants to learn the first one.
    player.shelf.current ??= keyOf(book);
    return { Msg: isNew ? '已添加到我的词书' : '这本词书已经在我的词书里了' };
  },

  'Classification.BookDel'({ player: { shelf } }, place) {
    putAway(shelf, bookAt(place));
    return {};
  },

  'Classification.SetCurrentLearn'({ player }, place) {
    const book = bookAt(place);
    // The book is put on the shelf first, so the current key doesn't name a book that was never
    // added. Whether it was new makes no difference here.
    addBook(player, book);
    player.shelf.current = keyOf(book);
    return {};
  },

  'Classification.GetCurrentLearn'({ player: { shelf } }) {
    const current = currentBook(shelf);
    // With no book being learnt, the reply has no Data at all.
    if (!current) return {};
    const { StudyWordNum: Study, TotalWordNum: Total, IsDone } = progressIn(shelf, current);
    return { Data: { ...addressOf(current), Study, Total, IsDone } };
  },
} satisfies Answers<'wordBooks'>;

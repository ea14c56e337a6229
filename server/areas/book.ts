import { editions, stages, type WordBook, wordBooks } from '../../content/words/books';
import { unitWord, wordChunks } from '../../content/words/records';
import type { Word } from '../../content/words/Word';
import type { Book } from '../../src/net/protocol/bookRecords';
import {
  booksOn,
  currentBook,
  findBook,
  keyOf,
  passedIn,
  progressIn,
  stageOf,
  starsOf,
} from '../rules/shelf';
import type { Handlers } from '../socket/handlers';
import { Refusal } from '../socket/Refusal';

function bookAt({ TypeName, BookName, Grade }: Book): WordBook {
  const book = findBook(TypeName, BookName, Grade);
  if (!book) throw new Refusal('没有这本词书');
  return book;
}

function unitAt(place: Book & { Unit: string }) {
  const book = bookAt(place);
  const number = book.units.findIndex(({ name }) => name === place.Unit);
  if (number < 0) throw new Refusal('没有这个单元');
  return { book, number, words: book.units[number].words };
}

const addressOf = ({ type, edition, grade }: WordBook): Book => ({
  TypeName: type,
  BookName: edition,
  Grade: grade,
});

const sizeOf = ({ units }: WordBook) => units.reduce((sum, { words }) => sum + words.length, 0);

function stageAt(type: string) {
  const stage = stageOf(type);
  if (!stage) throw new Refusal('没有这类词书');
  return stage;
}

function wordOf(word: Word) {
  const { word: Word, ...rest } = unitWord(word);
  return { Word, ...rest };
}

/** The word books: which there are, those of the player, and what stands in them. */
export const book: Handlers = {
  'Classification.List': () => ({ Data: stages.map(({ key, name }) => ({ Name: name, TypeName: key })) }),

  'Classification.SchoolBookAll'(_session, { TypeName }) {
    stageAt(TypeName);
    return { Data: editions.map((Name) => ({ Name })) };
  },

  'Classification.SchoolGrade': (_session, { TypeName, BookName }) => ({
    Data: wordBooks
      .filter(({ type, edition }) => type === TypeName && edition === BookName)
      .map((each) => ({ Name: each.grade, Num: sizeOf(each) })),
  }),

  'Classification.GetAllBooksCompress': () => ({
    Data: wordBooks.map((each) => ({
      typename: each.type,
      bookname: each.edition,
      grade: each.grade,
      num: sizeOf(each),
    })),
  }),

  'Classification.GetBookWordsCompress': (_session, place) => ({
    Data: bookAt(place).units.flatMap(({ name, words }) =>
      words.map((word) => ({ ...wordOf(word), options: undefined, Unit: name })),
    ),
  }),

  'Classification.TypeNameStatus': (_session, { TypeName }) => ({ Data: { Id: stageAt(TypeName).monster } }),

  'Classification.BookStatusAllCompress': ({ player: { shelf } }) => ({
    Data: booksOn(shelf).map((each) => ({
      id: each.id,
      ...addressOf(each),
      is_current: keyOf(each) === shelf.current ? 1 : 0,
      ...progressIn(shelf, each),
    })),
  }),

  'Classification.BookAdd'({ player: { shelf } }, place) {
    const key = keyOf(bookAt(place));
    const isNew = !shelf.own.includes(key);
    if (isNew) shelf.own.push(key);
    return { Msg: isNew ? '已添加到我的词书' : '这本词书已经在我的词书里了' };
  },

  'Classification.BookDel'({ player: { shelf } }, place) {
    const key = keyOf(bookAt(place));
    shelf.own = shelf.own.filter((own) => own !== key);
    if (shelf.current === key) shelf.current = undefined;
    return {};
  },

  'Classification.SetCurrentLearn'({ player: { shelf } }, place) {
    const key = keyOf(bookAt(place));
    if (!shelf.own.includes(key)) shelf.own.push(key);
    shelf.current = key;
    return {};
  },

  'Classification.GetCurrentLearn'({ player: { shelf } }) {
    const current = currentBook(shelf);
    if (!current) return {};
    const { StudyWordNum: Study, TotalWordNum: Total } = progressIn(shelf, current);
    return { Data: { ...addressOf(current), Study, Total } };
  },

  'Classification.UnitListStatusCompress'({ player: { shelf } }, place) {
    const own = bookAt(place);
    return {
      Data: own.units.map(({ name, words }, number) => {
        const passed = passedIn(shelf, own, number);
        return {
          typename: own.type,
          bookname: own.edition,
          grade: own.grade,
          unit: name,
          ...(passed.length && { GameModes: passed.join(',') }),
          score: starsOf(passed),
          studywordnum: passed.length ? words.length : 0,
          totalwordnum: words.length,
        };
      }),
    };
  },

  'Classification.UnitStatus'(_session, { GameMode, ...place }) {
    const { book: own, words } = unitAt(place);
    const Data = JSON.stringify(words.map(wordOf));
    return { Data: { ...addressOf(own), Unit: place.Unit, GameMode, Idx: 0, RightWords: '', Data } };
  },

  'Classification.WordGroup': (_session, place) => ({ Data: unitAt(place).words.map(wordChunks) }),
};

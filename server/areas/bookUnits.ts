/*
 * Serves the units of word books: how they stand, the words of one unit for a mode, the answers
 * given in it, and the chests of the book being learnt. A client names a unit by strings; these
 * are turned into a place of book, unit index and mode, and the session's set for that place holds
 * the answers so far. A submitted answer and a reading both find their place through answeredIn
 * and are counted by answerInBook. Chests depend on the player's shelf and bookChests, and are
 * marked as opened before their reward is paid.
 */
import { bookChest } from '../../content/tables/rewards';
import { wordChunks } from '../../content/words/records';
import { WordMode } from '../../src/core/rules/wordMode';
import { WordFlag } from '../../src/net/protocol/answerFlag';
import type { Book } from '../../src/net/protocol/bookRecords';
import type { SpeechScore } from '../../src/net/protocol/speech';
import { answerInBook, type BookPlace, leftIn, lookAt, openSet } from '../player/bookSets';
import { pay } from '../player/gains';
import { type Heard, readAloud } from '../player/readAloud';
import { OPENED, openChest, trackOf, trackShown, waitingIn } from '../rules/bookChests';
import { pictured } from '../rules/drills';
import { rightOnes } from '../rules/run';
import { currentBook, passedIn, seriesProgress, sizeOf, starsOf } from '../rules/shelf';
import type { Answers } from '../socket/handlers';
import { Refusal } from '../socket/Refusal';
import type { Session } from '../socket/Session';
import { hearSent } from '../speech/hearSent';
import { judgeReading } from '../speech/judges';
import type { Reading } from '../speech/scoreReading';
import type { Upload } from '../speech/Upload';
import { addressOf, answeredIn, bookAt, bookWord, type UnitAddress, unitIn } from './bookAt';

type Series = Pick<Book, 'TypeName' | 'BookName'>;

const wordsAt = ({ book, unit }: BookPlace) => book.units[unit].words;

/** Who asks for the chests of a series means those of the book in it that is being learnt. */
function learntIn({ player: { shelf } }: Session, { TypeName, BookName }: Series) {
  // A series has no grade, so type and edition alone decide the match. When another series is
  // being learnt the result is undefined: the list of chests then comes back empty, and taking one
  // is refused.
  const book = currentBook(shelf);
  return book?.type === TypeName && book.edition === BookName ? book : undefined;
}

/** Takes a word of a book that was read aloud. */
function readInBook(session: Session, unit: UnitAddress, word: string, heard: Heard, SoundFile?: string) {
  // The place is worked out once and shared by both callbacks, so the set that is opened and the
  // answer that is counted belong to the same unit. An accepted reading counts as a right answer,
  // hence the fixed true.
  const place = answeredIn(session, unit, WordMode.Reading, word);
  return readAloud(session, word, heard, SoundFile, {
    set: () => openSet(session, place),
    accept: (read) => answerInBook(session, place, read, true),
  });
}

/**
 * An uploaded recording is first judged against the Word field by hear; count then books the
 * result under the unit that the other fields name. SoundScoreCommit ends in the same readInBook,
 * but with a score in place of a recording.
 */
export const wordOfBook: Upload<Reading, SpeechScore> = {
  hear: (file, field, reader) => judgeReading(file, field('Word'), reader),
  count(session, field, heard, SoundFile) {
    // The names in the array must keep the order of the variables on the left, since they are
    // matched by position.
    const [TypeName, BookName, Grade, Unit] = ['TypeName', 'BookName', 'Grade', 'Unit'].map(field);
    return readInBook(session, { TypeName, BookName, Grade, Unit }, field('Word'), heard, SoundFile);
  },
};

/** The units of word books: how they stand, and the word modes played in them. */
export const bookUnits = {
  'Classification.UnitListStatusCompress'(session, address) {
    const book = bookAt(address);
    // Each row carries the book's address under lower-case keys, taken from the book that was
    // found.
    const { TypeName: typename, BookName: bookname, Grade: grade } = addressOf(book);
    return {
      Data: book.units.map(({ name, words }, unit) => {
        const passed = passedIn(session.player.shelf, book, unit);
        // Words met are the answers in the Study set, or 0 when there is no such set. They show
        // only until some mode is passed: with 20 words and 5 answers studywordnum is 5, and after
        // a pass in any mode it is 20.
        const met = leftIn(session, { book, unit, mode: WordMode.Study })?.answers.length ?? 0;
        return {
          typename,
          bookname,
          grade,
          unit: name,
          Picture: pictured({ words }).word,
          ...(passed.length && { GameModes: passed.join(',') }),
          score: starsOf(passed),
          studywordnum: passed.length ? words.length : met,
          totalwordnum: words.length,
        };
      }),
    };
  },

  'Classification.UnitStatus'(session, { GameMode, Unit, ...address }) {
    // An unknown book or unit is refused here, before any set is looked at. The reply then gives
    // Idx, the number of answers so far, beside all the words of the unit and not just those still
    // to come.
    const place = unitIn({ ...address, Unit }, GameMode);
    const set = lookAt(session, place);
    return {
      Data: {
        ...addressOf(place.book),
        Unit,
        GameMode,
        Idx: set.answers.length,
        RightWords: rightOnes(set).join(','),
        Data: JSON.stringify(wordsAt(place).map(bookWord)),
      },
    };
  },

  'Classification.WordGroup': (_session, address) => ({
    Data: wordsAt(unitIn(address, WordMode.Compose)).map(wordChunks),
  }),

  'Classification.GameSubmit': (session, { GameMode, Word, WordFlag: flag, ...address }) =>
    answerInBook(session, answeredIn(session, address, GameMode, Word), Word, flag === WordFlag.Right),

  'Classification.SoundCommit': hearSent(wordOfBook),

  'Classification.SoundScoreCommit': (session, { Word, Score, ...address }) =>
    readInBook(session, address, Word, { Score }),

  'Classification.BookAwardList'(session, series) {
    const { shelf, bookChests } = session.player;
    // A total of 0 means that no book of this series was found. The totals cover the series, while
    // the chests below are those of one book.
    const Series = seriesProgress(shelf, series.TypeName, series.BookName);
    if (!Series.TotalNum) throw new Refusal('没有这套词书');
    const book = learntIn(session, series);
    // Without a learnt book in the series, the series' own progress fills the same fields and
    // AwardList is empty, so the reply keeps its shape.
    const track = book ? trackShown(book, shelf, bookChests) : { ...Series, AwardList: [] };
    return { Data: { ...track, Series } };
  },

  'Classification.RecBookAward'(session, { Num, ...series }) {
    const { shelf, bookChests } = session.player;
    const learnt = learntIn(session, series);
    if (!learnt) throw new Refusal('先选这本词书来学习吧');
    // Chests ready to be opened are looked up by their number, which leads to the book that each
    // belongs to. That book, and not learnt, is then used for opening and for the size of the
    // reward.
    const book = waitingIn(learnt, shelf, bookChests).get(Num);
    if (!book) {
      // This lookup only chooses the message. A number that isn't in the list at all gets the same
      // answer as a chest that hasn't been reached.
      const chest = trackOf(learnt, shelf, bookChests).AwardList.find((each) => each.Num === Num);
      throw new Refusal(chest?.RecFlag === OPENED ? '已经领取过了' : '学习进度还没有达到');
    }
    // The chest is marked before the payment, and the Data that is paid is also what the client is
    // told.
    openChest(book, shelf, bookChests, Num);
    const Data = bookChest(Num, sizeOf(book));
    pay(session, Data);
    return { Data };
  },
} satisfies Answers<'bookUnits'>;

import { bookChest } from '../../content/tables/rewards';
import { wordChunks } from '../../content/words/records';
import { WordMode } from '../../src/core/rules/wordMode';
import { WordFlag } from '../../src/net/protocol/answerFlag';
import type { Book } from '../../src/net/protocol/bookRecords';
import { answerInBook, type BookPlace, leftIn, lookAt } from '../player/bookSets';
import { pay } from '../player/gains';
import { readInBook } from '../player/readInBook';
import { rightOnes } from '../rules/run';
import { passedIn, seriesProgress, starsOf } from '../rules/shelf';
import type { Answers } from '../socket/handlers';
import { Refusal } from '../socket/Refusal';
import type { Session } from '../socket/Session';
import { hearSent } from '../speech/hearSent';
import { scoreReading } from '../speech/scoreReading';
import { addressOf, bookAt, bookWord, unitIn } from './bookAt';

type Series = Pick<Book, 'TypeName' | 'BookName'>;

const wordsAt = ({ book, unit }: BookPlace) => book.units[unit].words;

/** A chest for each tenth of the words. */
const SHARES = Array.from({ length: 10 }, (_, i) => 10 * (i + 1));
const [CLOSED, REACHED, OPENED] = [0, 1, 2] as const;

function chestsOf({ player }: Session, { TypeName, BookName }: Series) {
  const progress = seriesProgress(player.shelf, TypeName, BookName);
  const { StudyNum, TotalNum } = progress;
  if (!TotalNum) throw new Refusal('没有这套词书');
  const opened = player.bookChests[`${TypeName} ${BookName}`] ?? [];
  const stateOf = (share: number) =>
    opened.includes(share) ? OPENED : 100 * StudyNum >= share * TotalNum ? REACHED : CLOSED;
  return { ...progress, AwardList: SHARES.map((Num) => ({ Num, RecFlag: stateOf(Num) })) };
}

/** The units of word books: how they stand, and the word modes played in them. */
export const bookUnits = {
  'Classification.UnitListStatusCompress'(session, address) {
    const book = bookAt(address);
    const { TypeName: typename, BookName: bookname, Grade: grade } = addressOf(book);
    return {
      Data: book.units.map(({ name, words }, unit) => {
        const passed = passedIn(session.player.shelf, book, unit);
        const met = leftIn(session, { book, unit, mode: WordMode.Study })?.answers.length ?? 0;
        return {
          ...{ typename, bookname, grade, unit: name },
          ...(passed.length && { GameModes: passed.join(',') }),
          score: starsOf(passed),
          studywordnum: passed.length ? words.length : met,
          totalwordnum: words.length,
        };
      }),
    };
  },

  'Classification.UnitStatus'(session, { GameMode, Unit, ...address }) {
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
    answerInBook(session, unitIn(address, GameMode), Word, flag === WordFlag.Right),

  async 'Classification.SoundCommit'(session, { Word, AudioData, ...address }) {
    const place = unitIn(address, WordMode.Reading);
    const { Score, PhoneScore } = await hearSent(AudioData, (file) => scoreReading(file, Word));
    return readInBook(session, place, Word, Score, { PhoneScore });
  },

  'Classification.SoundScoreCommit': (session, { Word, Score, ...address }) =>
    readInBook(session, unitIn(address, WordMode.Reading), Word, Score),

  'Classification.BookAwardList': (session, series) => ({ Data: chestsOf(session, series) }),

  'Classification.RecBookAward'(session, { Num, ...series }) {
    const chest = chestsOf(session, series).AwardList.find((each) => each.Num === Num);
    if (chest?.RecFlag !== REACHED) throw new Refusal(chest?.RecFlag ? '已经领取过了' : '学习进度还没有达到');
    const { bookChests } = session.player;
    const key = `${series.TypeName} ${series.BookName}`;
    bookChests[key] = [...(bookChests[key] ?? []), Num];
    const Data = bookChest(Num);
    pay(session, Data);
    return { Data };
  },
} satisfies Answers<'bookUnits'>;

import { islandUnits } from '../../content/words';
import type { WordBook } from '../../content/words/books';
import { findWord, practisedWord, wordChunks } from '../../content/words/records';
import { ELSEWHERE } from '../../src/core/gameRecords';
import { ReviewFlag } from '../../src/net/protocol/answerFlag';
import { today } from '../player/limits';
import { advance } from '../player/week';
import { noteAnswer } from '../player/wordNotes';
import { DAY_MS, dayOf } from '../rules/day';
import { afterReview, isKnown, keepPauses, type Reviewed } from '../rules/review';
import { lastBook } from '../rules/shelf';
import { Goal } from '../rules/week';
import type { Handlers } from '../socket/handlers';
import { Refusal } from '../socket/Refusal';
import type { Session } from '../socket/Session';

const ADVENTURE = 0;

/** Words of books and those of the islands are reviewed apart. */
const isOfBooks = ({ island }: Reviewed) => island === ELSEWHERE;

const taughtOn = new Map(
  islandUnits.flatMap((units, i) => units.flat().map(({ word }) => [word, i + 1] as const)),
);
/** The calendar of reviews has a column for each island. What was met in the deep sea stands where it is taught. */
const columnOf = (word: string, reviewed: Reviewed) =>
  isOfBooks(reviewed) ? ELSEWHERE : (taughtOn.get(word) ?? reviewed.island);

/** Words that are taught no longer wait until they are taught again. */
function planned({ player, now }: Session) {
  keepPauses(Object.values(player.review), now());
  return Object.entries(player.review).filter(([word, each]) => !isKnown(each) && findWord(word));
}

/** What was not reviewed in time waits today. */
function waitsOn(due: string, today: string) {
  const isLate = due < today;
  return isLate ? today : due;
}

/** Words that are due by a day, the oldest first. */
const dueBy = (session: Session, day: string, ofBooks: boolean) =>
  planned(session)
    .filter(([, word]) => word.due <= day && isOfBooks(word) === ofBooks)
    .sort(([, a], [, b]) => (a.due < b.due ? -1 : 1));

const nameOf = (book?: WordBook) => (book ? { BookName: book.edition, Grade: book.grade } : {});

const tell = (entries: [string, Reviewed][]) =>
  entries.flatMap(([word, { due }]) => {
    const known = findWord(word);
    return known ? [{ ...practisedWord(known), NextTime: due }] : [];
  });

/** The review plan: words come back after growing pauses. */
export const review: Handlers = {
  'Memo.Nums'(session) {
    const counts = new Map<string, { NextTime: string; Source: number; Num: number }>();
    const day = dayOf(session.now());
    for (const [word, reviewed] of planned(session)) {
      const NextTime = waitsOn(reviewed.due, day);
      const Source = columnOf(word, reviewed);
      const key = `${NextTime} ${Source}`;
      const count = counts.get(key) ?? { NextTime, Source, Num: 0 };
      counts.set(key, { ...count, Num: count.Num + 1 });
    }
    const days = [...counts.values()].sort((a, b) => (a.NextTime < b.NextTime ? -1 : 1));
    return { Data: days, CurrentDay: day };
  },

  'Memo.Words': (session, { ReportDate, Source }) => ({
    Data: tell(
      planned(session).filter(
        ([word, reviewed]) =>
          waitsOn(reviewed.due, dayOf(session.now())) === ReportDate &&
          String(columnOf(word, reviewed)) === Source,
      ),
    ),
  }),

  'Memo.GetMemoPlanCompress'(session, { SourceType, Tomorrow }) {
    const day = dayOf(session.now() + (Tomorrow ? DAY_MS : 0));
    return { Data: tell(dueBy(session, day, SourceType !== ADVENTURE)) };
  },

  'Memo.TodayProgress'(session) {
    const { reviewed, reviewedInBooks = 0 } = today(session);
    const due = (ofBooks: boolean) => dueBy(session, dayOf(session.now()), ofBooks).length;
    return {
      Data: {
        ClassificationStudy: reviewedInBooks,
        ClassificationNeed: due(true),
        GameStudy: reviewed,
        GameNeed: due(false),
      },
    };
  },

  'Memo.GetLastBigIdOrBookName': ({ player }, { type }) => ({
    Data: type === ADVENTURE ? { BigId: player.island } : nameOf(lastBook(player)),
  }),

  'Memo.WordGroupCompress': (_session, { Words }) => ({
    Data: [...new Set(Words)].flatMap((word) => findWord(word) ?? []).map(wordChunks),
  }),

  'Memo.Submit'(session, { Word, Flag }) {
    const { review } = session.player;
    const now = session.now();
    if (!Object.hasOwn(review, Word) || isKnown(review[Word])) throw new Refusal('这个单词不在复习规划中');
    const right = Flag === ReviewFlag.Right;
    const wasDue = review[Word].due <= dayOf(now);
    // To be right before a word is due, as right after a mistake, proves nothing yet.
    if (right && !wasDue) return {};
    const ofBooks = isOfBooks(review[Word]);
    review[Word] = afterReview(review[Word], right, now);
    noteAnswer(session, Word, right);
    if (!wasDue) return {};
    // What was remembered in time brings a ticket for the prize machine.
    if (right) session.player.raffle.tickets++;
    const day = today(session);
    if (ofBooks) day.reviewedInBooks = (day.reviewedInBooks ?? 0) + 1;
    else day.reviewed++;
    if (!dueBy(session, dayOf(now), ofBooks).length) advance(session, Goal.Review);
    return {};
  },
};

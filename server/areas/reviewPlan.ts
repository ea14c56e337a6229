/*
 * Answers what is due for review, either as words or as numbers, and looks up word groups. Words
 * and numbers both come from dueBy, which is asked separately for books and for the adventure, so
 * the two sums can be told apart.
 */
import { findWords } from '../../content/words/findWord';
import { wordChunks } from '../../content/words/records';
import { today } from '../player/limits';
import { dueBy } from '../player/reviewPlan';
import { DAY_MS, dayOf } from '../rules/day';
import type { Answers } from '../socket/handlers';
import { tellDue } from './review';

const ADVENTURE = 0;

/** What the review plan asks for today. */
export const reviewPlan = {
  'Memo.GetMemoPlanCompress'(session, { SourceType, Tomorrow }) {
    // The day is shifted before dayOf turns it into a date, which makes the change of month or
    // year come out right.
    const day = dayOf(session.now() + (Tomorrow ? DAY_MS : 0));
    // Any SourceType but ADVENTURE asks for the words of books.
    return { Data: tellDue(dueBy(session, day, SourceType !== ADVENTURE)) };
  },

  'Memo.TodayProgress'(session) {
    // The count for books may be missing from the day's record and is then told as 0.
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

  'Memo.WordGroupCompress': (_session, { Words }) => ({
    Data: findWords([...new Set(Words)]).map(wordChunks),
  }),
} satisfies Answers<'reviewPlan'>;

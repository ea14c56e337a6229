import { islandUnits, wordsIn } from '../../content/words';
import { findWord } from '../../content/words/findWord';
import { ELSEWHERE } from '../../src/core/gameRecords';
import { Goal } from '../../src/core/rules/weekGoals';
import { dayOf } from '../rules/day';
import { afterReview, DAILY, isKnown, type Reviewed, spread, toReview } from '../rules/review';
import { Refusal } from '../socket/Refusal';
import type { Session } from '../socket/Session';
import { today } from './limits';
import { quickest, takeTime } from './pace';
import { advance } from './week';
import { noteAnswer } from './wordNotes';

/** Words of books and those of the islands are reviewed apart. */
const isOfBooks = ({ island }: Reviewed) => island === ELSEWHERE;

const taughtOn = new Map(
  islandUnits.flatMap((units, i) => wordsIn(units).map(({ word }) => [word, i + 1] as const)),
);
/**
 * The calendar of reviews has a column for each island. A word from the deep sea stands with the island that teaches
 * it.
 */
const columnOf = (word: string, reviewed: Reviewed) =>
  isOfBooks(reviewed) ? ELSEWHERE : (taughtOn.get(word) ?? reviewed.island);

/**
 * All words to come up to a day, each with the day on which it is asked, and its column in the calendar. Words that no
 * lesson teaches any longer wait until one teaches them again.
 */
export function calendarOf(session: Session, last?: string) {
  const { player, now } = session;
  const words = toReview(player.review, now())
    .filter(([word, each]) => (!last || each.due <= last) && findWord(word))
    .map(([word, each]) => ({
      word,
      due: each.due,
      ofBooks: isOfBooks(each),
      column: columnOf(word, each),
    }));
  return spread(words, now(), reviewedToday(session));
}

function reviewedToday(session: Session) {
  const { reviewed, reviewedInBooks = 0 } = today(session);
  return reviewed + reviewedInBooks;
}

/** Words that are asked by a day. Those of today keep the day on which they were due first. */
export const dueBy = (session: Session, last: string, ofBooks: boolean) =>
  calendarOf(session, last)
    .filter((each) => each.day <= last && each.ofBooks === ofBooks)
    .map(({ word, due, day }) => ({ word, due: day > dayOf(session.now()) ? day : due }));

/** Moves a word on in the plan, as it was answered. */
export function reviewWord(session: Session, word: string, right: boolean) {
  const { review, raffle } = session.player;
  const now = session.now();
  if (!Object.hasOwn(review, word)) throw new Refusal('这个单词不在复习规划中');
  const wasDue = !isKnown(review[word]) && review[word].due <= dayOf(now);
  // To be right before a word is due, as right after a mistake, proves nothing yet.
  if (right && !wasDue) return;
  const ofBooks = isOfBooks(review[word]);
  review[word] = afterReview(review[word], right, now);
  noteAnswer(session, word, right);
  if (!wasDue) return;
  // A word that was remembered in time brings a ticket for the prize machine, but only as many as a day asks.
  if (right && reviewedToday(session) < DAILY && takeTime(session, quickest(1))) raffle.tickets++;
  const day = today(session);
  if (ofBooks) day.reviewedInBooks = (day.reviewedInBooks ?? 0) + 1;
  else day.reviewed++;
  if (!dueBy(session, dayOf(now), ofBooks).length) advance(session, Goal.Review);
}

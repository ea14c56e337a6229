import { islandUnits } from '../../content/words';
import { findWord } from '../../content/words/records';
import { ELSEWHERE } from '../../src/core/gameRecords';
import { dayOf } from '../rules/day';
import { afterReview, isKnown, keepPauses, type Reviewed } from '../rules/review';
import { Goal } from '../rules/week';
import { Refusal } from '../socket/Refusal';
import type { Session } from '../socket/Session';
import { today } from './limits';
import { advance } from './week';
import { noteAnswer } from './wordNotes';

/** Words of books and those of the islands are reviewed apart. */
const isOfBooks = ({ island }: Reviewed) => island === ELSEWHERE;

const taughtOn = new Map(
  islandUnits.flatMap((units, i) => units.flat().map(({ word }) => [word, i + 1] as const)),
);
/**
 * The calendar of reviews has a column for each island. A word from the deep sea stands with the island that teaches
 * it.
 */
const columnOf = (word: string, reviewed: Reviewed) =>
  isOfBooks(reviewed) ? ELSEWHERE : (taughtOn.get(word) ?? reviewed.island);

/** Words that no lesson teaches any longer wait until one teaches them again. */
function planned({ player, now }: Session) {
  keepPauses(Object.values(player.review), now());
  return Object.entries(player.review).filter(([word, each]) => !isKnown(each) && findWord(word));
}

/**
 * All words to come, each with its day and its column in the calendar. Words that were not reviewed in time wait today.
 */
export function calendarOf(session: Session) {
  const current = dayOf(session.now());
  return planned(session).map(([word, reviewed]) => {
    const { due } = reviewed;
    const isLate = due < current;
    return { word, due, day: isLate ? current : due, column: columnOf(word, reviewed) };
  });
}

/** Words that are due by a day, the oldest first. */
export const dueBy = (session: Session, day: string, ofBooks: boolean) =>
  planned(session)
    .filter(([, word]) => word.due <= day && isOfBooks(word) === ofBooks)
    .sort(([, a], [, b]) => (a.due < b.due ? -1 : 1))
    .map(([word, { due }]) => ({ word, due }));

/** Moves a word on in the plan, as it was answered. */
export function reviewWord(session: Session, word: string, right: boolean) {
  const { review, raffle } = session.player;
  const now = session.now();
  if (!Object.hasOwn(review, word) || isKnown(review[word])) throw new Refusal('这个单词不在复习规划中');
  const wasDue = review[word].due <= dayOf(now);
  // To be right before a word is due, as right after a mistake, proves nothing yet.
  if (right && !wasDue) return;
  const ofBooks = isOfBooks(review[word]);
  review[word] = afterReview(review[word], right, now);
  noteAnswer(session, word, right);
  if (!wasDue) return;
  // A word that was remembered in time brings a ticket for the prize machine.
  if (right) raffle.tickets++;
  const day = today(session);
  if (ofBooks) day.reviewedInBooks = (day.reviewedInBooks ?? 0) + 1;
  else day.reviewed++;
  if (!dueBy(session, dayOf(now), ofBooks).length) advance(session, Goal.Review);
}

import type { SetProgress } from '../../src/net/protocol/adventure';
import { firstReview, isKnown } from '../rules/review';
import { isAnswered, isFinished, type WordSet } from '../rules/run';
import type { Session } from '../socket/Session';
import { noteAnswer } from './wordNotes';

interface Answer {
  word: string;
  right: boolean;
  /** Where the review plan says that the word was learnt. */
  source: number;
  /** Runs after the last word. */
  close(): SetProgress;
}

/** Counts the answer to a word of this set, also for the error book and the review plan. */
export function takeAnswer(session: Session, set: WordSet, { word, right, source, close }: Answer) {
  const { review } = session.player;
  if (right || !isAnswered(set, word)) noteAnswer(session, word, right);
  if (!isAnswered(set, word)) set.answers.push([word, right]);
  const isReviewed = Object.hasOwn(review, word) && (right || !isKnown(review[word]));
  if (!isReviewed) review[word] = firstReview(source, session.now());
  return isFinished(set) ? close() : {};
}

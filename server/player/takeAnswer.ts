import type { SetProgress } from '../../src/net/protocol/wordGame';
import { firstReview, isKnown } from '../rules/review';
import { isAnswered, isFinished, type WordSet } from '../rules/run';
import type { Session } from '../socket/Session';
import { noteAnswer } from './wordNotes';

/** So long after its answer a request may come a second time. */
const AGAIN_MS = 60_000;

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
  const told = closingAgain(session, set, word);
  if (told) return told;
  if (right || !isAnswered(set, word)) noteAnswer(session, word, right);
  if (!isAnswered(set, word)) set.answers.push([word, right]);
  const isReviewed = Object.hasOwn(review, word) && (right || !isKnown(review[word]));
  if (!isReviewed) review[word] = firstReview(source, session.now());
  return isFinished(set) ? close() : {};
}

/** Who has waited in vain to hear how the set ended sends the last answer again. */
function closingAgain({ now }: Session, { answers, closing }: WordSet, word: string) {
  const isAsked = !answers.length && closing?.word === word && Math.abs(now() - closing.at) < AGAIN_MS;
  return isAsked ? closing.reply : undefined;
}

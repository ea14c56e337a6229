import { GOOD_ENOUGH, MOST_MISREAD } from '../../src/core/rules/spokenWell';
import type { SetProgress } from '../../src/net/protocol/adventure';
import type { Pronunciation, SpeechScore } from '../../src/net/protocol/speech';
import type { WordSet } from '../rules/run';
import type { Session } from '../socket/Session';
import { answerWord } from './answerWord';
import { noteMistake } from './wordNotes';

/** The words that are being read, and what takes a right answer to one of them. */
interface Reading {
  set(): WordSet | undefined;
  accept(word: string): SetProgress;
}

const ofLevel = (session: Session): Reading => ({
  set: () => session.player.run,
  accept: (word) => answerWord(session, word, true),
});

/** A word that was read aloud. It is asked again until it is good enough, and only then counts. */
export function readAloud(
  session: Session,
  word: string,
  score: number,
  details?: Pronunciation,
  reading: Reading = ofLevel(session),
): SpeechScore {
  const run = reading.set();
  session.player.timesRead++;
  const accepted = score >= GOOD_ENOUGH || hasTriedEnough(run, word);
  // A word that is taken is worth something: the game holds 0 points for a miss.
  const Score = Math.min(Math.max(Math.round(score), accepted ? 1 : 0), 100);
  const judged = { Score, Result: accepted ? 1 : 0, ...(details && { Phone: details, phone: details }) };
  if (!accepted || !run?.words.includes(word)) return judged;
  delete run.misread;
  const { Data, ...progress } = closingAgain(run, word) ?? take(reading, word);
  // A player who couldn't say the word goes on, and finds it among the words to practise.
  if (score < GOOD_ENOUGH) noteMistake(session, word);
  const read = run.answers.length;
  return {
    ...judged,
    LastIndex: read,
    LastTotal: run.words.length,
    Correct: read,
    ...(progress.PassFlag && { PassFlag: progress.PassFlag, Prize: Data }),
  };
}

/**
 * A player who has waited in vain to hear how the set ended reads the last word once more, however much later. That is a
 * new recording, so no number tells that it was counted; but who begins anew reads another word first.
 */
const closingAgain = ({ answers, closing }: WordSet, word: string) =>
  !answers.length && closing?.word === word ? closing.reply : undefined;

function take({ set, accept }: Reading, word: string) {
  const reply = accept(word);
  const next = reply.PassFlag && set();
  if (next) next.closing = { word, reply };
  return reply;
}

/** Counts this try too, when the word is asked. */
function hasTriedEnough(run: WordSet | undefined, word: string) {
  if (!run?.words.includes(word)) return false;
  const times = run.misread?.word === word ? run.misread.times : 0;
  run.misread = { word, times: times + 1 };
  return times >= MOST_MISREAD;
}

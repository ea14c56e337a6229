import { GOOD_ENOUGH, MOST_MISREAD } from '../../src/core/rules/spokenWell';
import type { SetProgress } from '../../src/net/protocol/adventure';
import type { SpeechScore } from '../../src/net/protocol/speech';
import type { WordSet } from '../rules/run';
import type { Session } from '../socket/Session';
import type { Reading } from '../speech/scoreReading';
import { answerWord } from './answerWord';
import { noteMistake } from './wordNotes';

/** The words that are being read, and what takes a right answer to one of them. */
interface Place {
  set(): WordSet | undefined;
  /** Without a microphone nobody `isHeard`. */
  accept(word: string, isHeard: boolean): SetProgress;
}

/** Some phone apps tell no more than the score. */
export type Heard = Pick<Reading, 'Score'> & Partial<Reading>;

const ofLevel = (session: Session): Place => ({
  set: () => session.player.run,
  accept: (word) => answerWord(session, word, true),
});

/** Of a set that isn't open any more. */
export const LEFT: Place = { set: () => undefined, accept: () => ({}) };

/** A word that was read aloud. It is asked again until it is good enough, and only then counts. */
export function readAloud(
  session: Session,
  word: string,
  { Score: score, PhoneScore, isSilent }: Heard,
  SoundFile?: string,
  place: Place = ofLevel(session),
): SpeechScore {
  const { player } = session;
  const run = place.set();
  player.timesRead++;
  const isWell = score >= GOOD_ENOUGH;
  const accepted = isWell || hasTriedEnough(run, word, !isSilent);
  // A word that is taken is worth something: the game holds 0 points for a miss.
  const Score = Math.min(Math.max(Math.round(score), accepted ? 1 : 0), 100);
  const phone = PhoneScore && { PhoneScore, SoundFile };
  const judged = {
    Score,
    Result: accepted ? 1 : 0,
    ...(isSilent && { IsSilent: true }),
    ...(phone && { Phone: phone, phone }),
  };
  if (!accepted || !run?.words.includes(word)) return judged;
  const isHeard = isWell || !!run.misread?.isHeard;
  delete run.misread;
  const wasNoted = Object.hasOwn(player.mistakes, word);
  const { Data, ...progress } = closingAgain(run, word) ?? take(place, word, isHeard);
  // A player who couldn't say the word goes on, and finds it among the words to practise. Silence is no mistake, but
  // doesn't make up for an old one either.
  if (!isWell && (isHeard || wasNoted)) noteMistake(session, word);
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

function take({ set, accept }: Place, word: string, isHeard: boolean) {
  const reply = accept(word, isHeard);
  const next = reply.PassFlag && set();
  if (next) next.closing = { word, reply };
  return reply;
}

/** Counts this try too, when the word is asked. */
function hasTriedEnough(run: WordSet | undefined, word: string, isHeard: boolean) {
  if (!run?.words.includes(word)) return false;
  const before = run.misread?.word === word ? run.misread : undefined;
  const times = before?.times ?? 0;
  run.misread = { word, times: times + 1, isHeard: isHeard || before?.isHeard };
  return times >= MOST_MISREAD;
}

import type { Pronunciation, SpeechScore } from '../../src/net/protocol/speech';
import type { Session } from '../socket/Session';
import { answerWord } from './answerWord';

const GOOD_ENOUGH = 60;

/** A word that was read aloud. It is asked again until it is good enough, and only then counts. */
export function readAloud(
  session: Session,
  word: string,
  score: number,
  details?: Pronunciation,
): SpeechScore {
  const Score = Math.min(Math.max(Math.round(score), 0), 100);
  const accepted = Score >= GOOD_ENOUGH;
  const { run } = session.player;
  const judged = { Score, Result: accepted ? 1 : 0, ...(details && { Phone: details, phone: details }) };
  if (!accepted || !run?.words.includes(word)) return judged;
  const { Data, ...progress } = answerWord(session, word, true);
  const read = run.answers.length;
  return {
    ...judged,
    LastIndex: read,
    LastTotal: run.words.length,
    Correct: read,
    ...(progress.PassFlag && { PassFlag: progress.PassFlag, Prize: Data }),
  };
}

import type { SpeechScore } from '../../src/net/protocol/speech';
import type { Session } from '../socket/Session';
import { answerWord } from './answerWord';

const GOOD_ENOUGH = 60;

/** A word that was read aloud. It is asked again until it is good enough, and only then counts. */
export function readAloud(session: Session, word: string, score: number): SpeechScore {
  const Score = Math.min(Math.max(Math.round(score), 0), 100);
  const accepted = Score >= GOOD_ENOUGH;
  const { run } = session.player;
  if (!accepted || !run?.words.includes(word)) return { Score, Result: accepted ? 1 : 0 };
  const { Data, ...progress } = answerWord(session, word, true);
  const read = run.answers.length;
  return {
    Score,
    Result: 1,
    LastIndex: read,
    LastTotal: run.words.length,
    Correct: read,
    ...(progress.PassFlag && { PassFlag: progress.PassFlag, Prize: Data }),
  };
}

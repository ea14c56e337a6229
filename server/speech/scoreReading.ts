import type { Pronunciation } from '../../src/net/protocol/speech';
import { loudnessScore } from './loudness';
import { readWav } from './wav';

export const UNREADABLE = '录音无法识别，请重试';

/** How somebody read a text: the whole from 0 to 100, and the marks that the game shows beside it. */
export interface Reading extends Pick<Pronunciation, 'PhoneScore'> {
  Score: number;
}

/** Judges a WAV file. One that can't be read gives nothing. */
export async function scoreReading(file: Buffer, word: string): Promise<Reading | undefined> {
  const sound = readWav(file);
  if (!sound) return;
  const Score = loudnessScore(sound, word.length);
  const share = Score / 100;
  return { Score, PhoneScore: { Accuracy: Score, Fluency: share, Stress: share, Completion: share } };
}

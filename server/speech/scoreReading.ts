import type { Word } from '../../content/words';
import type { Pronunciation } from '../../src/net/protocol/speech';
import { wordNamed } from '../content/wordNamed';
import { GOOD_ENOUGH } from '../player/readAloud';
import { listen, recognise, type Speech } from './hear';
import { loudnessScore } from './loudness';
import { marksOf } from './marks';
import { readWav } from './wav';

export const UNREADABLE = '录音无法识别，请重试';

/** How somebody read a text: the whole from 0 to 100, and the marks that the game shows beside it. */
export interface Reading extends Pick<Pronunciation, 'PhoneScore'> {
  Score: number;
}

const NOTHING: Reading = { Score: 0, PhoneScore: { Accuracy: 0, Fluency: 0, Stress: 0, Completion: 0 } };
/** Logarithms of how surely a word was said: just enough, and not at all. */
const PASSES = -6;
const NOT_AT_ALL = -20;
/** Of a noise the likeliest word is only a small part, and few of its sounds are there. */
const LEAST_COVERED = 0.6;
const LEAST_COMPLETE = 0.35;

/** Judges a WAV file. One that can't be read gives nothing. */
export async function scoreReading(file: Buffer, text: string): Promise<Reading | undefined> {
  const sound = readWav(file);
  if (!sound) return;
  const word = wordNamed(text);
  if (!word) return byLoudness(loudnessScore(sound, text.length));
  const speech = listen(sound);
  return speech ? judge(speech, word) : NOTHING;
}

export function judge(speech: Speech, word: Word): Reading {
  const found = recognise(speech, word);
  const { covered, ...marks } = marksOf(found, speech.power);
  if (covered < LEAST_COVERED || marks.Completion < LEAST_COMPLETE) return NOTHING;
  const Accuracy = Math.round(accuracy(Math.log(Math.min(found.share, 1))));
  // Another word has no stress of this one, however well it was said.
  const own = Math.min(Accuracy / GOOD_ENOUGH, 1);
  // What lies above the pass has to be earned with the other marks, too.
  const whole = (marks.Completion + marks.Fluency + marks.Stress) / 3;
  const Score = Accuracy > GOOD_ENOUGH ? GOOD_ENOUGH + (Accuracy - GOOD_ENOUGH) * whole : Accuracy;
  return {
    Score: Math.round(Score),
    PhoneScore: {
      Accuracy,
      Fluency: own * marks.Fluency,
      Stress: own * marks.Stress,
      Completion: own * marks.Completion,
    },
  };
}

const accuracy = (sure: number) =>
  sure > PASSES
    ? 100 - (100 - GOOD_ENOUGH) * Math.sqrt(sure / PASSES)
    : GOOD_ENOUGH * Math.max(1 - (sure - PASSES) / (NOT_AT_ALL - PASSES), 0);

/** Sentences and single sounds aren't known here: only whether somebody spoke up. */
function byLoudness(Score: number): Reading {
  const share = Score / 100;
  return { Score, PhoneScore: { Accuracy: Score, Fluency: share, Stress: share, Completion: share } };
}

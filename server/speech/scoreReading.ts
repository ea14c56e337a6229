import type { Word } from '../../content/words';
import { wordNamed } from '../../content/words/findWord';
import { GOOD_ENOUGH } from '../../src/core/rules/spokenWell';
import type { Pronunciation } from '../../src/net/protocol/speech';
import { type Bar, barOf, compare, ENOUGH, firstBarOf } from './bar';
import { listener, type Speech } from './hear';
import { loudnessScore } from './loudness';
import { extentsOf } from './spoken';
import { readWav } from './wav';

/** How somebody read a text: the whole from 0 to 100, and the marks that the game shows beside it. */
export interface Reading extends Pick<Pronunciation, 'PhoneScore'> {
  Score: number;
  /** Nobody spoke. */
  isSilent?: boolean;
}

const NOTHING: Reading = { Score: 0, PhoneScore: { Accuracy: 0, Fluency: 0, Stress: 0, Completion: 0 } };
/** How much less sure than its bar a reading is that gets no points, as a logarithm. */
const NOT_AT_ALL = -14;
/**
 * Less sure than this it is another word, however hard the word is to hear from the game's own voice: music comes as close as
 * -10.96 to "than".
 */
const SURELY_ANOTHER = -10.8;
/** So sure a reading is worth a second look, even where less than usual of what was heard belongs to the word. */
const HARDLY_ANOTHER = -2;
/** Without high tones more words sound alike, so of a word at least so many sounds have to be heard. */
const COMPLETE_IF_NARROW = 0.5;

/** Judges a WAV file. A file that can't be read gives nothing. */
export async function scoreReading(file: Buffer, text: string): Promise<Reading | undefined> {
  const sound = readWav(file);
  if (!sound) return;
  const word = wordNamed(text);
  return word ? readingOf(word, listener(sound)) : byLoudness(loudnessScore(sound, text.length));
}

/** The best that is heard of a word, given what a recording holds for each extent. */
export async function readingOf(word: Word, listen: ReturnType<typeof listener>): Promise<Reading> {
  let best: Reading = { ...NOTHING, isSilent: true };
  for (const extent of extentsOf(word)) {
    const speech = listen(extent);
    const reading = speech && (await judge(speech, word));
    if (reading && (best.isSilent || reading.Score > best.Score)) best = reading;
    if (best.Score >= GOOD_ENOUGH) break;
  }
  return best;
}

async function judge(speech: Speech, word: Word): Promise<Reading> {
  const heard = compare(speech, word);
  if (speech.isNarrow && heard.Completion < COMPLETE_IF_NARROW) return NOTHING;
  const reading = rate(heard, firstBarOf(word));
  // Noise and quite other words needn't be compared with the game's own voice.
  const isClose = heard.sure > (heard.covered < ENOUGH.covered ? HARDLY_ANOTHER : SURELY_ANOTHER);
  return reading.Score < GOOD_ENOUGH && isClose ? rate(heard, await barOf(word)) : reading;
}

function rate({ sure, covered, ...marks }: ReturnType<typeof compare>, bar: Bar): Reading {
  if (covered < bar.covered || marks.Completion < bar.complete) return NOTHING;
  const Accuracy = Math.round(accuracy(sure, bar.sure));
  // Another word has no stress of this one, however well it was said.
  const own = Math.min(Accuracy / GOOD_ENOUGH, 1);
  // Points above the pass have to be earned with the other marks, too.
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

const accuracy = (sure: number, enough: number) =>
  sure > enough
    ? 100 - (100 - GOOD_ENOUGH) * Math.sqrt(sure / enough)
    : GOOD_ENOUGH * Math.max(1 - (sure - enough) / NOT_AT_ALL, 0);

/** Judges a word that no lesson teaches: the server hears only whether somebody spoke up. */
function byLoudness(Score: number): Reading {
  const share = Score / 100;
  const PhoneScore = { Accuracy: Score, Fluency: share, Stress: share, Completion: share };
  return { Score, PhoneScore, ...(!Score && { isSilent: true }) };
}

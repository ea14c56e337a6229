import { level, trim } from './finish';
import { read } from './reading';
import { synthesizeAs, type Voice } from './synthesizer';
import { sayAsWoman } from './woman';

export type { Voice };

export interface Speech {
  rate: number;
  samples: Float32Array;
}

/** In words a minute. */
const USUAL = 140;
/** How she speaks by herself. */
const HER_PACE = 155;
const HER_HERTZ = 172;
/** From 1 for the deepest to 100. So much more is an octave. */
const PITCH = 60;
const OCTAVE = 60;

/** How much the voice goes up and down within a sentence. */
const LIVELY = 50;
/** In Chinese that tells words apart: with less, its tones lie too close together. */
const TONES = 99;

/** How the synthesiser itself says a text. */
export async function synthesize(
  text: string,
  voice: Voice,
  wordsPerMinute = USUAL,
  pitch = PITCH,
): Promise<Speech> {
  return synthesizeAs(voice, (speaker) => {
    speaker.set_rate(wordsPerMinute);
    speaker.set_pitch(pitch);
    speaker.set_range(voice.startsWith('cmn') ? TONES : LIVELY);
    const samples: number[] = [];
    speaker.synthesize(text, (piece) => {
      for (const sample of piece) samples.push(sample / 32768);
      return false;
    });
    return finish({ rate: speaker.get_samplerate(), samples: Float32Array.from(samples) });
  });
}

const finish = ({ rate, samples }: Speech): Speech => ({
  rate,
  samples: level(trim(samples, rate), 1, rate),
});

/** Speaks a text, a little slower than people talk. Phonemes stand in double square brackets. */
export async function speak(
  text: string,
  voice: Voice,
  wordsPerMinute = USUAL,
  pitch = PITCH,
): Promise<Speech> {
  if (!voice.startsWith('en')) return synthesize(text, voice, wordsPerMinute, pitch);
  // English is only read by the synthesiser. A woman speaks it, in both accents: children understand her far better.
  return finish(
    await sayAsWoman(await read(text, voice), {
      stretch: HER_PACE / wordsPerMinute,
      hertz: HER_HERTZ * 2 ** ((pitch - PITCH) / OCTAVE),
    }),
  );
}

/** Sings a syllable on a note, about so many seconds long. */
export async function sing(text: string, hertz: number, seconds: number): Promise<Speech> {
  const words = await read(text, 'en-us');
  const sung = async (stretch: number) => finish(await sayAsWoman(words, { stretch, hertz, sings: true }));
  const { rate, samples } = await sung(1);
  return sung((seconds * rate) / samples.length);
}

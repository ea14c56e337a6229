import { level, trim } from './finish';
import { type ReadWord, sayAsWoman } from './woman';

/** A word begins, or a sound of it is said. */
interface SpeechEvent {
  type: string;
  id?: string | number;
  /** Counted from 1. */
  text_position: number;
}

/** The part of the synthesiser that we use. */
interface Synthesizer {
  set_voice(name: string): number;
  set_rate(wordsPerMinute: number): void;
  set_pitch(percent: number): void;
  set_range(percent: number): void;
  get_samplerate(): number;
  synthesize(text: string, heard: (samples: Int16Array, events: SpeechEvent[]) => boolean): void;
}

export type Voice = 'en-us' | 'en-gb-x-rp' | 'cmn' | 'cmn-man';

/** The woman's voice that fits each language best, and one for the men of the story. */
const SPEAKERS: Record<Voice, string> = {
  'en-us': 'en-us+f3',
  'en-gb-x-rp': 'en-gb-x-rp+f3',
  cmn: 'cmn+f5',
  'cmn-man': 'cmn+m2',
};

export interface Speech {
  rate: number;
  samples: Float32Array;
}

/** In words a minute. */
const USUAL = 140;
const FASTEST = 450;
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

let synthesizer: Promise<Synthesizer> | undefined;

async function start(): Promise<Synthesizer> {
  // @ts-expect-error The package brings no types.
  const { default: load } = await import('@echogarden/espeak-ng-emscripten');
  return new (await load()).eSpeakNGWorker();
}

/** How the synthesiser itself says a text. */
export async function synthesize(
  text: string,
  voice: Voice,
  wordsPerMinute = USUAL,
  pitch = PITCH,
): Promise<Speech> {
  synthesizer ??= start();
  const speaker = await synthesizer;
  speaker.set_voice(SPEAKERS[voice]);
  speaker.set_rate(wordsPerMinute);
  speaker.set_pitch(pitch);
  speaker.set_range(voice.startsWith('cmn') ? TONES : LIVELY);
  const samples: number[] = [];
  speaker.synthesize(text, (piece) => {
    for (const sample of piece) samples.push(sample / 32768);
    return false;
  });
  return finish({ rate: speaker.get_samplerate(), samples: Float32Array.from(samples) });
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

/** A lesson first looks whether a text is read as it teaches, and then has it said. */
let lastRead: { text: string; voice: Voice; words: ReadWord[] } | undefined;

async function read(text: string, voice: Voice) {
  if (lastRead?.text !== text || lastRead.voice !== voice)
    lastRead = { text, voice, words: await readAnew(text, voice) };
  return lastRead.words;
}

/** Words with their sounds, and with their letters where they have some. */
async function readAnew(text: string, voice: Voice): Promise<ReadWord[]> {
  synthesizer ??= start();
  const speaker = await synthesizer;
  speaker.set_voice(SPEAKERS[voice]);
  // Nobody listens.
  speaker.set_rate(FASTEST);
  const words: { at: number; signs: string[] }[] = [];
  speaker.synthesize(text, (_, events) => {
    for (const { type, id, text_position: at } of events) {
      if (type === 'word') words.push({ at: at - 1, signs: [] });
      // A long sign is followed by what lies behind it in the memory.
      const [sign] = type === 'phoneme' ? (/[\p{L}\p{M}]+/u.exec(`${id}`) ?? []) : [];
      if (sign) words.at(-1)?.signs.push(sign);
    }
    return false;
  });
  const written = text.toLowerCase().replace(/\[\[.*?\]\]/g, (sounds) => ' '.repeat(sounds.length));
  return words
    .map(({ at, signs }, i) => {
      const part = written.slice(at, words[i + 1]?.at);
      // Of "too much", the second word is told to begin within the first.
      const isWhole = !/[a-z]/.test(written.charAt(at - 1));
      const [letters] = (isWhole && /^[a-z' ]*/.exec(part)) || [''];
      return { letters: letters.trim(), signs, rests: /[-,.;:?!–—]\W*\s/.test(part) };
    })
    .filter(({ signs }) => signs.length);
}

/** How a voice says a text: words stand apart, and their sounds between "_". */
export const transcribe = async (text: string, voice: Voice) =>
  (await read(text, voice)).map(({ signs }) => signs.join('_')).join(' ');

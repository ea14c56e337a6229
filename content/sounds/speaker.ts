import { level, trim } from './finish';

/** A word begins, or a sound of it is said. */
interface SpeechEvent {
  type: string;
  id?: string | number;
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

const FASTEST = 450;
/** From 1 for the deepest to 100. */
const PITCH = 60;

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

/** Speaks a text, a little slower than people talk. Phonemes stand in double square brackets. */
export async function speak(
  text: string,
  voice: Voice,
  wordsPerMinute = 140,
  pitch = PITCH,
  range = voice.startsWith('cmn') ? TONES : LIVELY,
): Promise<Speech> {
  synthesizer ??= start();
  const speaker = await synthesizer;
  speaker.set_voice(SPEAKERS[voice]);
  speaker.set_rate(wordsPerMinute);
  speaker.set_pitch(pitch);
  speaker.set_range(range);
  const samples: number[] = [];
  speaker.synthesize(text, (piece) => {
    for (const sample of piece) samples.push(sample / 32768);
    return false;
  });
  const rate = speaker.get_samplerate();
  return { rate, samples: trim(level(Float32Array.from(samples), 1, rate), rate) };
}

/** The notes that an English voice holds when it doesn't go up and down: pitch, and what it gives in hertz. */
const HELD: [pitch: number, hertz: number][] = [
  [20, 133],
  [40, 160],
  [60, 197],
  [80, 247],
  [99, 306],
];

/** Sings a syllable on a note, about so many seconds long. */
export async function sing(text: string, hertz: number, seconds: number): Promise<Speech> {
  const next = Math.max(
    HELD.findIndex(([, high]) => high >= hertz),
    1,
  );
  const [[low, from], [high, to]] = [HELD[next - 1], HELD[next]];
  const pitch = Math.round(low + ((high - low) * Math.log(hertz / from)) / Math.log(to / from));
  const rate = 120;
  const spoken = await speak(text, 'en-us', rate, pitch, 0);
  const fitting = (rate * spoken.samples.length) / spoken.rate / seconds;
  return speak(text, 'en-us', Math.round(Math.min(Math.max(fitting, 80), FASTEST)), pitch, 0);
}

/** How a voice says a text: words stand apart, and their sounds between "_". */
export async function transcribe(text: string, voice: Voice): Promise<string> {
  synthesizer ??= start();
  const speaker = await synthesizer;
  speaker.set_voice(SPEAKERS[voice]);
  // Nobody listens.
  speaker.set_rate(FASTEST);
  const words: string[][] = [];
  speaker.synthesize(text, (_, events) => {
    for (const { type, id } of events) {
      if (type === 'word') words.push([]);
      // A long sign is followed by what lies behind it in the memory.
      const [sign] = type === 'phoneme' ? (/[\p{L}\p{M}]+/u.exec(`${id}`) ?? []) : [];
      if (sign) words.at(-1)?.push(sign);
    }
    return false;
  });
  return words.map((signs) => signs.join('_')).join(' ');
}

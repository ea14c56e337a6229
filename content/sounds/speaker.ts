import { level, trim } from './finish';

/** The little of the synthesiser that we use. */
interface Synthesizer {
  set_voice(name: string): number;
  set_rate(wordsPerMinute: number): void;
  set_pitch(percent: number): void;
  get_samplerate(): number;
  synthesize(text: string, heard: (samples: Int16Array) => boolean): void;
  synthesize_ipa(text: string): { ipa: string };
}

export type Voice = 'en-us' | 'en-gb-x-rp' | 'cmn';

/** The woman's voice that fits each language best. */
const SPEAKERS: Record<Voice, string> = {
  'en-us': 'en-us+f3',
  'en-gb-x-rp': 'en-gb-x-rp+f3',
  cmn: 'cmn+f3',
};

export interface Speech {
  rate: number;
  samples: Float32Array;
}

let synthesizer: Promise<Synthesizer> | undefined;

async function start(): Promise<Synthesizer> {
  // @ts-expect-error The package brings no types.
  const { default: load } = await import('@echogarden/espeak-ng-emscripten');
  return new (await load()).eSpeakNGWorker();
}

/** Speaks a text, a little slower than people talk. Phonemes stand in double square brackets. */
export async function speak(text: string, voice: Voice, wordsPerMinute = 140): Promise<Speech> {
  synthesizer ??= start();
  const speaker = await synthesizer;
  speaker.set_voice(SPEAKERS[voice]);
  speaker.set_rate(wordsPerMinute);
  speaker.set_pitch(60);
  const samples: number[] = [];
  speaker.synthesize(text, (piece) => {
    for (const sample of piece) samples.push(sample / 32768);
    return false;
  });
  const rate = speaker.get_samplerate();
  return { rate, samples: trim(level(Float32Array.from(samples), 1, rate), rate) };
}

/** How it would say a text: words stand apart, and their sounds between "_". */
export async function transcribe(text: string, voice: Voice): Promise<string> {
  synthesizer ??= start();
  const speaker = await synthesizer;
  speaker.set_voice(SPEAKERS[voice]);
  return speaker.synthesize_ipa(text).ipa.trim();
}

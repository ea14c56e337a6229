/** A word begins, or a sound of it is said. */
export interface SpeechEvent {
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

let synthesizer: Promise<Synthesizer> | undefined;

async function start(): Promise<Synthesizer> {
  // @ts-expect-error The package brings no types.
  const { default: load } = await import('@echogarden/espeak-ng-emscripten');
  return new (await load()).eSpeakNGWorker();
}

/** Has the synthesiser speak with this voice, and at once: others may be waiting to give it theirs. */
export async function synthesizeAs<Made>(voice: Voice, make: (speaker: Synthesizer) => Made): Promise<Made> {
  synthesizer ??= start();
  const speaker = await synthesizer;
  speaker.set_voice(SPEAKERS[voice]);
  return make(speaker);
}

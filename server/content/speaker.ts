import type { Sound } from '../speech/wav';

/** The little of the synthesiser that we use. */
interface Synthesizer {
  set_voice(name: string): number;
  set_rate(wordsPerMinute: number): void;
  set_pitch(percent: number): void;
  get_samplerate(): number;
  synthesize(text: string, heard: (samples: Int16Array) => boolean): void;
}

export type Voice = 'en-us' | 'en-gb-x-rp' | 'cmn';

let synthesizer: Promise<Synthesizer> | undefined;

async function start(): Promise<Synthesizer> {
  // @ts-expect-error The package brings no types.
  const { default: load } = await import('@echogarden/espeak-ng-emscripten');
  return new (await load()).eSpeakNGWorker();
}

/** Speaks a text, a little slower than people talk. Phonemes stand in double square brackets. */
export async function speak(text: string, voice: Voice, wordsPerMinute = 140): Promise<Sound> {
  synthesizer ??= start();
  const speaker = await synthesizer;
  speaker.set_voice(voice);
  speaker.set_rate(wordsPerMinute);
  speaker.set_pitch(60);
  const pieces: Int16Array[] = [];
  speaker.synthesize(text, (samples) => {
    pieces.push(samples);
    return false;
  });
  const samples = new Int16Array(pieces.reduce((sum, piece) => sum + piece.length, 0));
  let at = 0;
  for (const piece of pieces) {
    samples.set(piece, at);
    at += piece.length;
  }
  return { rate: speaker.get_samplerate(), samples };
}

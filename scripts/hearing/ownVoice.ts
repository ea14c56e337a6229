import { asSounds } from '../../content/sounds/phonemes';
import { speak, type Voice } from '../../content/sounds/speaker';
import type { Sound } from '../../server/speech/wav';

/** A single sound as the lessons say it, with a rest before and after it. */
export async function ownVoice(sounds: string, voice: Voice, pitch: number): Promise<Sound> {
  const { rate, samples } = await speak(asSounds(sounds), voice, 95, pitch);
  const rest = rate / 2;
  const padded = new Int16Array(samples.length + 2 * rest);
  for (const [i, value] of samples.entries()) padded[rest + i] = value * 32767;
  return { rate, samples: padded };
}

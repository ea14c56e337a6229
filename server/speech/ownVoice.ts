import type { Speech } from '../../content/sounds/speaker';
import type { Sound } from './wav';

/** What the game says, as a device would record it: with a silence before and after it. */
export async function ownVoice(said: Promise<Speech>): Promise<Sound> {
  const { rate, samples } = await said;
  const rest = rate / 2;
  const padded = new Int16Array(samples.length + 2 * rest);
  for (const [i, value] of samples.entries()) padded[rest + i] = value * 32767;
  return { rate, samples: padded };
}

import { speak } from '../../content/sounds/speaker';
import type { Sound } from './wav';

/** What the game's own voice says, with a silence before and after it. It takes what `speak` takes. */
export async function ownVoice(...said: Parameters<typeof speak>): Promise<Sound> {
  const { rate, samples } = await speak(...said);
  const rest = rate / 2;
  const padded = new Int16Array(samples.length + 2 * rest);
  for (const [i, value] of samples.entries()) padded[rest + i] = value * 32767;
  return { rate, samples: padded };
}

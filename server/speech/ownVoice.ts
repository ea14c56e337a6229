import { synthesize } from '../../content/sounds/speaker';
import type { Sound } from './wav';

/**
 * What the synthesiser says, with a silence before and after it. It takes what `synthesize` takes. Children hear a clearer
 * voice, but how far readers are judged right was set and measured with this one.
 */
export async function ownVoice(...said: Parameters<typeof synthesize>): Promise<Sound> {
  const { rate, samples } = await synthesize(...said);
  const rest = rate / 2;
  const padded = new Int16Array(samples.length + 2 * rest);
  for (const [i, value] of samples.entries()) padded[rest + i] = value * 32767;
  return { rate, samples: padded };
}

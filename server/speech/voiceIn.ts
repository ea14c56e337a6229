import type { Speech } from './hear';
import { HOP } from './model';
import type { Sound } from './wav';

/** What was said in a recording, without the silence around it. */
export function voiceIn({ rate, samples }: Sound, { part }: Speech): Sound {
  const [from, to] = part.map((frame) => Math.round(frame * HOP * rate));
  return { rate, samples: samples.subarray(from, to) };
}

import { speak } from '../../content/sounds/speaker';
import { asTaught } from '../../content/words/asTaught';
import { writeWav } from '../speech/wav';
import type { Speech } from './voices';

/** What `sounding` of `items.ts` has its workers make: something that is said, or the effect or the music of a path. */
export const make = (job: Speech | { path: string }) => ('text' in job ? say(job) : play(job.path));

async function say({ text, voice, taught, wordsPerMinute, pitch }: Speech) {
  const said = await asTaught(text, voice, taught);
  const { rate, samples } = await speak(said, voice, wordsPerMinute, pitch);
  return writeWav({ rate, samples: new Int16Array(samples.map((value) => value * 32767)) });
}

// Whoever makes sounds is ready once it has a voice: the first word takes seconds.
await say({ text: 'hello', voice: 'en-us' });

async function play(path: string) {
  // Seldom asked for, and much to load: words wait for their voices.
  const { soundAt } = await import('../../content/sounds');
  return Buffer.from((await soundAt(path)?.make()) ?? '');
}

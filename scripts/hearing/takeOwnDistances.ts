/** Makes server/speech/ownDistances.ts anew. To be run when the game's voices or the model of the phones change. */
import { writeFileSync } from 'node:fs';
import { asSounds } from '../../content/sounds/phonemes';
import type { Voice } from '../../content/sounds/speaker';
import { letters, symbols } from '../../server/player/saidSounds';
import { distanceFrom } from '../../server/speech/likeness';
import { ownVoice } from '../../server/speech/ownVoice';
import type { Sound } from '../../server/speech/wav';
import { chance } from '../../tests/support/chance';
import { recorded } from './disturb';

const VOICES: Voice[] = ['en-us', 'en-gb-x-rp'];
/** A voice is a little different each time, and so is a room. The middle of so many distances counts. */
const TIMES = 9;

// The synthesiser draws its breath by the clock. While that stands still, each run gives the same.
Date.now = () => 0;

async function usualDistance(sounds: string, voice: Voice, heardAs: (said: Sound) => Sound) {
  const found: number[] = [];
  for (let i = 0; i < TIMES; i++)
    found.push(distanceFrom(sounds, heardAs(await ownVoice(asSounds(sounds), voice, 95, 60))));
  return found.sort((a, b) => a - b)[TIMES >> 1];
}

const lines: string[] = [];
for (const sounds of new Set([...symbols, ...letters].map(({ sound }) => sound))) {
  const random = chance(5);
  let most = 0;
  for (const voice of VOICES)
    for (const heardAs of [(said: Sound) => said, (said: Sound) => recorded(said, 1, random)])
      most = Math.max(most, await usualDistance(sounds, voice, heardAs));
  lines.push(`  ${sounds}: ${Math.round(10 * most) / 10},`);
}
writeFileSync(
  new URL('../../server/speech/ownDistances.ts', import.meta.url),
  `/** How far the game's own voices are from each sound. Made by scripts/hearing/takeOwnDistances.ts. */
export const ownDistances: Record<string, number> = {
${lines.join('\n')}
};
`,
);
process.exit(0);

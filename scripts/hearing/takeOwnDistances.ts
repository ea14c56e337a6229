/** Makes server/speech/ownDistances.ts anew. To be run when the game's voices or the model of the phones change. */
import { writeFileSync } from 'node:fs';
import { asSounds } from '../../content/sounds/phonemes';
import type { Voice } from '../../content/sounds/speaker';
import { letters, symbols } from '../../server/player/saidSounds';
import { distanceFrom } from '../../server/speech/likeness';
import { ownVoice } from '../../server/speech/ownVoice';
import { chance } from '../../tests/support/chance';
import { recorded } from './disturb';

const VOICES: Voice[] = ['en-us', 'en-gb-x-rp'];
const random = chance(5);

const lines: string[] = [];
for (const sounds of new Set([...symbols, ...letters].map(({ sound }) => sound))) {
  let most = 0;
  for (const voice of VOICES) {
    const said = await ownVoice(asSounds(sounds), voice, 95, 60);
    for (const heard of [said, recorded(said, 1, random)]) most = Math.max(most, distanceFrom(sounds, heard));
  }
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

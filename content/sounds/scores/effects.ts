import { buttonEffects } from './buttons';
import { type Effect, line } from './effect';
import { evolutionEffects } from './evolution';
import { fightEffects } from './fights';
import { prizeEffects } from './prizes';
import { thingEffects } from './things';

const BOSS_NOTES = ['C3', 'D3', 'E3', 'G2', 'A2', 'C3', 'D3', 'G3', 'E3'];

/** Each boss has its own depth of voice: it strikes, takes a blow, and goes with a sigh. */
const bosses = (): Record<string, Effect> =>
  Object.fromEntries(
    BOSS_NOTES.flatMap((note, index): [string, Effect][] => [
      [
        `boss${index + 1}_atk`,
        {
          parts: [
            line('growl', `${note}>C4`, 0.3),
            line('drum', 'C3 . G2', 0.1, { at: 0.25 }),
            line('puff', '900>300', 0.2, { at: 0.25 }),
          ],
          volume: 0.85,
        },
      ],
      [
        `boss${index + 1}_spn`,
        { parts: [line('growl', `C4>${note}`, 0.22), line('drum', 'C3', 0.1)], volume: 0.7 },
      ],
      [
        `boss${index + 1}_die`,
        {
          parts: [
            line('growl', `G3>${note}`, 0.7, { volume: 0.6 }),
            line('marimba', 'C5 A4 G4 E4 D4 C4', 0.1, { at: 0.2 }),
          ],
          volume: 0.8,
        },
      ],
    ]),
  );

/**
 * Effects by the names of their files. All keep to the notes of C major, the key of the music, so that whatever sounds
 * together fits.
 */
const byName = new Map(
  Object.entries({
    ...buttonEffects,
    ...evolutionEffects,
    ...prizeEffects,
    ...thingEffects,
    ...fightEffects,
    ...bosses(),
  }).flatMap(([names, effect]) => names.split(' ').map((name) => [name, effect] as const)),
);

/** The effect of a file, whatever its folder. */
export function effectOf(path: string): Effect | undefined {
  return byName.get(path.slice(path.lastIndexOf('/') + 1).replace(/\.\w+$/, ''));
}

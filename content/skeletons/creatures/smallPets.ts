/*
 * Makes one figure for each stage of the small pets. `smallPets` puts a bare stage before the
 * listed hats and calls `small` for each; `small` builds a creature where BODIES has an entry for
 * the picture, and a critter with LIMBS otherwise.
 */
import type { Look } from '../../art/emoji';
import type { Eyes } from '../faces';
import type { Figure } from '../figure';
import { creature } from '../rigs/creature';
import { idle } from '../rigs/creatureMoves';
import { type Critter, critter } from '../rigs/critter';
import { EYES } from './animals';
import { LIMBS } from './limbs';
import { BODIES } from './monsters';
import { beast } from './rivals';
import { onHead } from './wardrobe';

interface SmallPet {
  /**
   * Also the key into EYES, BODIES and LIMBS.
   */
  pic: string;
  look?: Look;
  /** What the pet wears at each stage after the first. */
  hats?: Critter['hat'][];
}

/** By the name of the figure; each stage has a number behind it. */
const PETS: Record<string, SmallPet> = {
  118: { pic: 'mushroom' },
  111: { pic: 'bird' },
  133: { pic: 'palm-tree' },
  110: { pic: 'sunflower', hats: [{ pic: 'crown', size: 44, at: [16, 1.5] }] },
  112: {
    pic: 'durian',
    hats: [{ pic: 'droplet', size: 34, at: [22.6, 22] }],
  },
  141: {
    pic: 'parrot',
    hats: [
      { pic: 'cat-ears', size: 176, at: [16, 12] },
      { pic: 'eye-patch', size: 176, at: [16, 12] },
    ],
  },
  152: {
    pic: 'rhinoceros',
    hats: [
      { pic: 'rock', size: 46, at: [17, 6] },
      { pic: 'shield', size: 54, at: [18, 15] },
    ],
  },
  108: { pic: 'wolf', hats: [{ pic: 'ribbon', size: 52, at: [26, 6] }] },
  136: {
    pic: 'glowing-star',
    look: { hue: 200 },
    hats: [
      { pic: 'top-hat', size: 50, at: [16, 2] },
      { pic: 'crown', size: 50, at: [16, 3] },
    ],
  },
  109: { pic: 'spider', hats: [{ pic: 'crown', size: 40, at: [16, 5] }] },
};

function small({ pic, look }: SmallPet, hat: Critter['hat'], size: number) {
  // Copies the entry before clearing `kind`, so the shared EYES stay as they are.
  const eyes = { ...EYES[pic], kind: undefined } as Eyes;
  const body = BODIES[pic];
  if (!body) return critter({ pic, look, hat, limbs: LIMBS[pic], eyes, size });
  const [fur, belly, more] = body;
  // The hat's `at` is for critters; here the place is fixed and the size shrinks, 52 to 41.6.
  const worn = hat && [onHead(hat.pic, hat.size * 0.8, 34, -38, 14)];
  // `eyes` and `worn` follow the spread to replace those of `beast`, `worn` even when there is no
  // hat.
  return creature({ ...beast(pic, fur, belly, more), eyes, worn, facing: 'left', size }, { idle });
}

/** The small pets that follow a player, about half as high as a friend. */
export const smallPets = (): Record<string, Figure> =>
  Object.fromEntries(
    Object.entries(PETS).flatMap(([name, pet]) =>
      [undefined, ...(pet.hats ?? [])].map((hat, i) => {
        // The size grows with the stage: 0.62, 0.7, 0.78.
        const figure = small(pet, hat, 0.62 + i * 0.08);
        return [`spine_${name}_0${i + 1}`, { ...figure, animations: { idle: figure.animations.idle } }];
      }),
    ),
  );

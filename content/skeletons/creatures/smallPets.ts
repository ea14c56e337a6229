import type { Look } from '../../art/emoji';
import type { Figure } from '../figure';
import { type Critter, critter } from '../rigs/critter';
import { EYES } from './animals';
import { LIMBS } from './limbs';

interface SmallPet {
  pic: string;
  look?: Look;
  /** What it wears at each stage after the first. */
  hats?: Critter['hat'][];
}

/** By the name of the figure; each stage has a number behind it. */
const PETS: Record<string, SmallPet> = {
  118: { pic: 'mushroom' },
  111: { pic: 'bird' },
  133: { pic: 'palm-tree' },
  110: { pic: 'sunflower', hats: [{ pic: 'crown', size: 44, at: [16, 1.5] }] },
  112: {
    pic: 'pineapple',
    look: { glass: ['#b8c43a', 0.55] },
    hats: [{ pic: 'droplet', size: 34, at: [25, 20] }],
  },
  141: {
    pic: 'parrot',
    hats: [
      { pic: 'top-hat', size: 50, at: [12, 0] },
      { pic: 'crown', size: 48, at: [12, 0] },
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

/** The small pets that follow a player, about half as high as a friend. */
export const smallPets = (): Record<string, Figure> =>
  Object.fromEntries(
    Object.entries(PETS).flatMap(([name, { pic, look, hats = [] }]) =>
      [undefined, ...hats].map((hat, i) => {
        const figure = critter({
          pic,
          look,
          hat,
          limbs: LIMBS[pic],
          eyes: { ...EYES[pic], kind: undefined } as Critter['eyes'],
          size: 0.62 + i * 0.08,
        });
        return [`spine_${name}_0${i + 1}`, { ...figure, animations: { idle: figure.animations.idle } }];
      }),
    ),
  );

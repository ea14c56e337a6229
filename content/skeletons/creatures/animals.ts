/*
 * Tells by a creature's name where its eyes sit and how they look, and for the bat how it flies.
 * Every entry with eyes goes through one helper, which fills in the usual look, so that an entry
 * states only what differs. Both tables are plain data, made once on loading and looked up by
 * name. A name without an entry yields undefined, which the types oblige readers to handle.
 */
import type { Eyes } from '../faces';
import type { Flight } from '../rigs/critter';

/**
 * Across first, then down, in the units of the drawing. An entry lists one place for each eye it
 * shows, one or two of them.
 */
type Place = [x: number, y: number];

/**
 * Eyes with the usual look: `clear` is as wide and high as the eye, and the kind is "cheeky".
 * `more` is spread last and so wins over the defaults: the frog has size 3.5 but clears 3.7, and
 * the robot changes both `clear` and `kind`. `old` has no default. It stays absent unless an entry
 * gives it, so a reader can tell an entry without it from one with an empty list; adding `old: []`
 * to an entry is therefore a change.
 */
const eyes = (size: number, at: Place[], more: Partial<Eyes> = {}): Eyes => ({
  at,
  size,
  clear: [size, size],
  kind: 'cheeky',
  ...more,
});

/**
 * Only the bat has a flight. The keys are the same names as in `EYES`, so a renamed creature must
 * be renamed in both.
 */
export const FLIGHTS: Record<string, Flight | undefined> = { bat: { high: 26, turn: 40 } };

/** Where the drawings of the emoji set have their eyes, in their 32 units. */
export const EYES: Record<string, Eyes | undefined> = {
  chipmunk: eyes(1.9, [[7.3, 9.5]]),
  snail: eyes(2, [
    [4.2, 3.9],
    [8.2, 3.9],
  ]),
  hedgehog: eyes(2, [[8, 22]]),
  frog: eyes(
    3.5,
    [
      [9.5, 8.5],
      [22.5, 8.5],
    ],
    { clear: [3.7, 3.7] },
  ),
  // The drawing leans, and is turned upright below its eyes.
  bat: eyes(
    1.7,
    [
      [16.5, 18.05],
      [20, 18.05],
    ],
    {
      old: [
        [16.9, 19.2],
        [19.6, 16.9],
      ],
      clear: [1.4, 1.4],
    },
  ),
  beaver: eyes(1.9, [[7.4, 7.2]]),
  spider: eyes(
    2.5,
    [
      [13.3, 16.6],
      [18.7, 16.6],
    ],
    { old: [], lid: '#ffe27a' },
  ),
  owl: eyes(
    3.3,
    [
      [10.9, 9.7],
      [21.6, 9.7],
    ],
    { clear: [3.5, 3.5], lid: '#ffe27a' },
  ),
  skunk: eyes(1.8, [[7.7, 19]]),
  lizard: eyes(1.7, [
    [9.4, 6.4],
    [13.8, 6.4],
  ]),
  scorpion: eyes(1.9, [
    [13.4, 20],
    [18.4, 20],
  ]),
  raccoon: eyes(2.4, [
    [11.9, 19.4],
    [20.1, 19.4],
  ]),
  beetle: eyes(
    1.9,
    [
      [13.6, 8.4],
      [18.4, 8.4],
    ],
    { old: [] },
  ),
  crocodile: eyes(2.2, [[11.4, 10.4]]),
  gorilla: eyes(1.6, [[5.4, 5.5]]),
  snake: eyes(1.8, [[23.5, 5]]),
  badger: eyes(1.7, [[8.4, 18.5]]),
  deer: eyes(1.8, [[6.2, 9.2]]),
  wolf: eyes(2.4, [
    [12, 15.4],
    [20, 15.4],
  ]),
  rhinoceros: eyes(1.8, [[7.3, 14.2]]),
  squid: eyes(2, [
    [13.4, 22.5],
    [18.5, 22.5],
  ]),
  crab: eyes(2.1, [
    [13.5, 12.6],
    [18.5, 12.6],
  ]),
  blowfish: eyes(2.2, [[8.6, 14.9]]),
  lobster: eyes(1.8, [
    [13.8, 12.4],
    [18.2, 12.4],
  ]),
  jellyfish: eyes(
    2.5,
    [
      [12.8, 11],
      [19.2, 11],
    ],
    { old: [] },
  ),
  octopus: eyes(
    2.9,
    [
      [12.2, 13.4],
      [19.8, 13.4],
    ],
    {
      old: [
        [6.5, 13.5],
        [25.6, 13.5],
      ],
      clear: [2, 2],
    },
  ),
  shark: eyes(2, [[10.3, 10.9]]),
  mammoth: eyes(2, [[8.8, 13]]),
  sauropod: eyes(1.7, [[6.4, 3.8]]),
  't-rex': eyes(2, [[9.8, 6.2]]),
  'alien-monster': eyes(2.5, [
    [10.9, 15.2],
    [20.9, 15.2],
  ]),
  ogre: eyes(
    3,
    [
      [11, 16],
      [21, 16],
    ],
    { clear: [4.3, 4.3] },
  ),
  dragon: eyes(1.9, [[10.8, 8.2]]),
  lion: eyes(2.3, [
    [12, 14.4],
    [20, 14.4],
  ]),
  goblin: eyes(
    3.6,
    [
      [12, 12.4],
      [20.2, 12.4],
    ],
    { clear: [4.8, 4.8] },
  ),
  bear: eyes(2.5, [
    [11.9, 16.2],
    [19.9, 16.2],
  ]),
  'pig-face': eyes(2.4, [
    [12.2, 16.2],
    [20.6, 16.2],
  ]),
  alien: eyes(
    3.6,
    [
      [11, 14.6],
      [21, 14.6],
    ],
    { clear: [6, 6] },
  ),
  ghost: eyes(2.8, [
    [12.4, 9],
    [19.6, 9],
  ]),
  cupcake: eyes(
    2.6,
    [
      [12.4, 14.4],
      [19.6, 14.4],
    ],
    { old: [] },
  ),
  mushroom: eyes(
    2.2,
    [
      [13, 17.4],
      [19, 17.4],
    ],
    { old: [] },
  ),
  bird: eyes(1.9, [[10, 8.5]]),
  parrot: eyes(2.2, [[10.9, 6.1]]),
  'palm-tree': eyes(
    1.9,
    [
      [14, 19.4],
      [18.6, 19.4],
    ],
    { old: [] },
  ),
  'glowing-star': eyes(
    2.4,
    [
      [13, 13.6],
      [19.2, 13.6],
    ],
    { old: [] },
  ),
  durian: eyes(
    2.3,
    [
      [13, 17.4],
      [19, 17.4],
    ],
    { old: [] },
  ),
  sunflower: eyes(
    2.2,
    [
      [13.2, 13],
      [18.8, 13],
    ],
    { old: [] },
  ),
  blossom: eyes(
    2.1,
    [
      [13.4, 12.8],
      [18.6, 12.8],
    ],
    { old: [] },
  ),
  unicorn: eyes(2, [[11.9, 13.3]]),
  robot: eyes(
    2.9,
    [
      [10.2, 14.5],
      [21.6, 14.5],
    ],
    { clear: [1.8, 3], kind: 'lamp', iris: '#3fe0ff' },
  ),
};

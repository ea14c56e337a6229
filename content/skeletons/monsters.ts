/*
 * Gives every creature of the monster table a figure in the look of each island's coat. The eye
 * places are kept by picture name and do not depend on the island, so a kind has the same eyes
 * everywhere and only its look changes. The record is keyed by what monsterFigure makes of the
 * island and the picture.
 */
import { COATS } from '../art/coats';
import { creatures, monsterFigure } from '../tables/monsters';
import type { Eyes } from './faces';
import type { Figure } from './figure';
import { critter } from './rigs/critter';

type Place = [x: number, y: number];

/**
 * Fills in the usual eye: the cleared patch is as large as the eye itself and the kind is goofy.
 * What is passed in more comes last and wins, as for the frog, whose eyes of 3.5 get a patch of
 * 3.7.
 */
const eyes = (size: number, at: Place[], more: Partial<Eyes> = {}): Eyes => ({
  at,
  size,
  clear: [size, size],
  kind: 'goofy',
  ...more,
});

/** Where each kind has its eyes, in the 32 units of its drawing. */
const EYES: Record<string, Eyes | undefined> = {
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
  bat: eyes(1.4, [
    [16.9, 19.2],
    [19.6, 16.9],
  ]),
  beaver: eyes(1.9, [[7.4, 7.2]]),
  spider: eyes(
    2.5,
    [
      [13.3, 16.6],
      [18.7, 16.6],
    ],
    { old: [] },
  ),
  owl: eyes(
    3.3,
    [
      [10.9, 9.7],
      [21.6, 9.7],
    ],
    { clear: [3.5, 3.5] },
  ),
  skunk: eyes(1.8, [[7.7, 19]]),
  lizard: eyes(1.7, [
    [9.4, 6.4],
    [13.8, 6.4],
  ]),
  boar: eyes(2.2, [[12.5, 15]]),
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
  crocodile: eyes(1.8, [[16.5, 24.8]]),
  gorilla: eyes(1.6, [[5.4, 5.5]]),
  snake: eyes(1.8, [[23.5, 5]]),
  badger: eyes(1.7, [[8.4, 18.5]]),
  moose: eyes(2, [[12, 18.2]]),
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
  'dragon-face': eyes(2.4, [[14.8, 14.8]]),
};

/**
 * Islands count from 1 and COATS from 0, so island 1 takes the first coat. A number outside the
 * list throws, as there is no coat to read a look from. A picture missing from EYES passes
 * undefined on as its eyes.
 */
export const monsterOf = (island: number, pic: string): Figure =>
  critter({ pic, look: COATS[island - 1].look, eyes: EYES[pic] });

/** Each kind in the colours of each island. */
export const monsters = (): Record<string, Figure> =>
  Object.fromEntries(
    COATS.flatMap((_, i) => creatures.map(({ pic }) => [monsterFigure(i + 1, pic), monsterOf(i + 1, pic)])),
  );

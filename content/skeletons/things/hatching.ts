/*
 * Builds an egg that shakes, cracks and gives way to light, with one clip for each shell. The
 * shells and cracks hang on an empty piece called egg, so one set of moves rocks and scales them
 * together, while the light stands apart and stays when the egg shrinks to nothing. The turn flips
 * sign every 110 ms and grows up to 14, with two calm beats in every eight: at 550 ms it is 5, at
 * 660 ms only -1.2.
 */
import { tag } from '../../art/drawing';
import { shadow, shine } from '../drawings';
import type { Figure } from '../figure';
import { type Clip, type Moves, type Piece, thing } from '../rigs/thing';
import { EGGS, shell } from './eggs';

/**
 * The keys name both the pieces and the clips: clip dan02 leaves piece dan02 seen and sets the
 * other shells to alpha 0. A new entry here gets its piece and its clip without further changes.
 */
const SHELLS = { dan01: EGGS.yinghuaXT, dan02: EGGS.shuiXT, dan03: EGGS.shandianXT };

/**
 * The order sets the time: the cracks start to show at 700, 1300 and 1900 ms. The later ones
 * branch from corners of the first, such as 8 -80, so they would hang loose if they came before
 * it.
 */
const CRACKS = [
  'M-6 -96 L8 -80 L-8 -66 L10 -50',
  'M8 -80 L34 -92 L48 -80',
  'M-8 -66 L-34 -74 L-54 -58 M10 -50 L34 -40',
];

/** An egg shakes harder and harder; at the end it bursts into light. */
export const hatching = (bursts: boolean): Figure =>
  thing({
    shownAt: 0.3,
    pieces: {
      shadow: { part: shadow(150) },
      egg: {},
      ...Object.fromEntries(
        Object.entries(SHELLS).map(([name, egg]): [string, Piece] => [
          name,
          { part: { box: [-66, -154, 132, 158], draw: () => shell(egg) }, on: 'egg' },
        ]),
      ),
      ...Object.fromEntries(
        CRACKS.map((d, i): [string, Piece] => [
          `crack${i}`,
          {
            part: {
              box: [-62, -104, 124, 76],
              // The paths are open lines, and without fill none SVG would fill them in as black
              // shapes.
              draw: () =>
                tag('path', {
                  d,
                  fill: 'none',
                  stroke: '#7a4a5a',
                  'stroke-width': 5,
                  'stroke-linejoin': 'round',
                  'stroke-linecap': 'round',
                }),
            },
            on: 'egg',
          },
        ]),
      ),
      light: { part: shine(420, '#ffffff'), at: [0, -76] },
    },
    clips: Object.fromEntries(
      Object.keys(SHELLS).map((shown): [string, Clip] => [
        shown,
        {
          lasts: 3000,
          moves: {
            egg: {
              rotation: Array.from({ length: 24 }, (_, i): [number, number] => [
                i * 110,
                (i % 2 ? 1 : -1) * Math.min(i, 14) * (i % 8 > 5 ? 0.2 : 1),
              ]),
              scale: bursts
                ? [
                    [2500, 1],
                    [2640, 1.2],
                    [2700, 0],
                  ]
                : [
                    [2500, 1],
                    [2640, 1.1],
                    [2800, 1],
                  ],
            },
            ...Object.fromEntries(
              Object.keys(SHELLS).map((name): [string, Moves] => [
                name,
                name === shown ? {} : { alpha: [[0, 0]] },
              ]),
            ),
            ...Object.fromEntries(
              CRACKS.map((_, i): [string, Moves] => [
                `crack${i}`,
                {
                  alpha: [
                    [700 + i * 600, 0],
                    [760 + i * 600, 1],
                  ],
                },
              ]),
            ),
            light: {
              scale: [
                [2300, 0],
                [2700, bursts ? 1.7 : 0.9],
                [3000, bursts ? 2 : 0.2],
              ],
              alpha: [
                [2300, 0],
                [2500, 1],
                [2760, 1],
                [3000, 0],
              ],
            },
          },
        },
      ]),
    ),
  });

/*
 * Builds the figure of a tree for a given level, with its diamonds as separate pieces that hang on
 * it. Height and gem places come from the art module, and the box, shadow and spark are measured
 * from that height. Clip 1 is the calm sway; clip 2 shakes the tree, drops the gems one after
 * another and lets new ones pop up in the same places.
 */
import { gemsOf, grownTree, heightOf } from '../../art/diamondTree';
import { pic, picAt, shadow, sparkle } from '../drawings';
import type { Figure, Part } from '../figure';
import { beats, pop, seen, sway, turning } from '../motion';
import { type Moves, type Piece, thing } from '../rigs/thing';

const gem = pic('gem-stone', 26);

/** The tree that bears diamonds: it sways, and shakes them when it is picked. */
export function diamondTree(level: number): Figure {
  const height = heightOf(level);
  // Takes the place of the drawn tree at level 1 only.
  const seedling = picAt('seedling', 92, 0, -40);
  // The box grows with the tree and leaves room around it: for a height of 200 it is 216 wide and
  // reaches from 220 above the foot to 12 below.
  const grown: Part = {
    box: [-height * 0.54, -height * 1.1, height * 1.08, height * 1.16],
    draw: () => grownTree(level),
  };
  // Gems grow with the level, from a scale of 0.79 at level 1 to 1.15 at level 5. Hanging on the
  // tree, they follow its sway and add their own.
  const gems = gemsOf(level).map((at, i): [string, Piece] => [
    `gem${i}`,
    { part: gem, on: 'tree', at, scale: 0.7 + level * 0.09 },
  ]);
  // Both clips build their moves from these names, so they fit the pieces however many gems a
  // level has.
  const names = gems.map(([name]) => name);
  return thing({
    shownAt: level === 5 ? 0.7 : 0.9,
    pieces: {
      shadow: { part: shadow(height * 0.8) },
      tree: { part: level === 1 ? seedling : grown },
      ...Object.fromEntries(gems),
      spark: { part: sparkle(24), on: 'tree', at: [height * 0.22, -height * 0.9] },
    },
    clips: {
      1: {
        lasts: 3600,
        moves: {
          tree: { rotation: sway(3600, 1.6), scaleY: sway(3600, 0.012, { around: 1, times: 2 }) },
          ...Object.fromEntries(
            names.map((name, i): [string, Moves] => [
              name,
              { rotation: sway(3600, 9, { times: 2, late: i * 0.13 }) },
            ]),
          ),
          spark: { alpha: seen(600, 1500), rotation: turning(3600, 180) },
        },
      },
      2: {
        lasts: 1500,
        moves: {
          tree: beats([0, 140, 280, 420, 560, 700, 860, 1100, 1500], {
            rotation: [0, -5, 5, -4, 4, -2, 2, 0, 0],
            scaleY: [1, 0.95, 1.04, 0.97, 1.03, 1, 1, 1, 1],
          }),
          ...Object.fromEntries(
            names.map((name, i): [string, Moves] => {
              // Each gem falls 70 after the one before. Its last falling key, at from + 480, must
              // come before the common return at 1240; that holds up to the eighth gem, where it
              // is 1210.
              const from = 240 + i * 70;
              // The gem hops up, drops 54 while it fades out, and is moved back unseen. At 1240
              // all gems reappear together; the first key of pop is cut off because the key
              // written before it takes its place.
              return [
                name,
                {
                  y: [
                    [from, 0],
                    [from + 140, -14],
                    [from + 460, 54, 'jump'],
                    [1239, 0],
                  ],
                  scale: [
                    [from, 1],
                    [from + 140, 1.25],
                    [from + 480, 0.7],
                    [1240, 0],
                    ...pop(1240, 260).slice(1),
                  ],
                  alpha: [
                    [from + 300, 1],
                    [from + 460, 0],
                    [1239, 0],
                    [1240, 1],
                  ],
                },
              ];
            }),
          ),
          spark: {
            alpha: seen(300, 1000),
            scale: [
              [300, 1],
              [600, 2],
              [1000, 1],
            ],
          },
        },
      },
    },
  });
}

/*
 * Draws a turning swirl of light with sparks that rise from it one after another. The swirl hangs
 * on a disc that is squeezed to 0.86 of its width, so the arms turn while the oval stays upright.
 * The shine and the sparks are not on the disc and keep their own shape.
 */
import { glow, tag } from '../../art/drawing';
import { shine, sparkle } from '../drawings';
import type { Part } from '../figure';
import { seen, sway, turning } from '../motion';
import { type Moves, type Piece, thing } from '../rigs/thing';

/**
 * Centred on 0 0, the point it turns about.
 */
const swirl: Part = {
  box: [-64, -64, 128, 128],
  // Three equal arms, a third of a turn apart, over a round glow. Each path starts in the middle,
  // so rotate needs no centre.
  draw: () =>
    tag('circle', { r: 62, fill: glow(['#ffffff', '#bdf0ff', '#7aa8ff', '#7a6bf0/0']) }) +
    [0, 120, 240]
      .map((turn) =>
        tag('path', {
          d: 'M0 0 C20 -10 42 -10 52 18 C40 4 22 6 0 0 Z M4 8 C22 14 34 26 30 46 C24 30 14 22 4 8 Z',
          fill: '#ffffff',
          opacity: 0.75,
          transform: `rotate(${turn})`,
        }),
      )
      .join(''),
};

/** The light that turns within the gate to the islands. */
export const portal = thing({
  shownAt: 0.4,
  pieces: {
    shine: { part: shine(190, '#bdf0ff') },
    disc: { scale: [0.86, 1] },
    swirl: { part: swirl, on: 'disc' },
    ...Object.fromEntries(
      [
        [-34, 34],
        [28, 46],
        [-8, 56],
        [40, 18],
        [-46, 8],
      ].map((at, i): [string, Piece] => [`spark${i}`, { part: sparkle(20), at: [at[0], at[1]] }]),
    ),
  },
  clips: {
    animation: {
      lasts: 3000,
      moves: {
        shine: { scale: sway(3000, 0.08, { around: 1, times: 2 }) },
        swirl: { rotation: turning(3000), scale: sway(3000, 0.05, { around: 1, times: 2 }) },
        ...Object.fromEntries(
          Array.from({ length: 5 }, (_, i): [string, Moves] => {
            // The starts are 0, 520, 1040, 1560 and 2080 ms, and the last spark is gone at 2980,
            // just inside the 3000. A sixth would run past the end. The count here must match the
            // five places listed in the pieces.
            const from = i * 520;
            return [
              `spark${i}`,
              {
                y: [
                  [from, 0],
                  [from + 900, -70],
                ],
                alpha: seen(from, from + 900, 400),
                rotation: turning(3000, 180),
              },
            ];
          }),
        ),
      },
    },
  },
});

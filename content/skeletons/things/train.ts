import { fade, tag } from '../../art/drawing';
import type { Part } from '../figure';
import { sway, turning } from '../motion';
import { type Moves, type Piece, thing } from '../rigs/thing';

const trainWheel: Part = {
  box: [-17, -17, 34, 34],
  draw: () =>
    tag('circle', { r: 13, fill: '#ffd24d', stroke: '#8a4f1d', 'stroke-width': 4 }) +
    tag('path', { d: 'M0 -10 V10 M-10 0 H10', stroke: '#8a4f1d', 'stroke-width': 3 }),
};

const puff: Part = {
  box: [-20, -18, 40, 36],
  draw: () =>
    [
      [-7, 3, 10],
      [7, 4, 9],
      [0, -5, 11],
    ]
      .map(([cx, cy, r]) => tag('circle', { cx, cy, r, fill: '#fff' }))
      .join(''),
};

const rattle: Moves = { y: sway(800, 1.6, { times: 4 }), rotation: sway(800, 0.6, { times: 2 }) };

/** It draws the parts of a word; it drives to the left. */
export const engine = thing({
  shownAt: 0.17,
  pieces: {
    ...Object.fromEntries([0, 1].map((i): [string, Piece] => [`puff${i}`, { part: puff, at: [-40, -108] }])),
    engine: {
      part: {
        box: [-80, -114, 160, 106],
        draw: () =>
          tag('path', { d: 'M-54 -70 V-104 H-26 V-70 Z', fill: '#8a4f1d' }) +
          tag('rect', { x: -60, y: -110, width: 40, height: 12, rx: 5, fill: '#ffb62e' }) +
          tag('rect', { x: -70, y: -74, width: 96, height: 54, rx: 24, fill: fade(['#ff9a8a', '#e0402f']) }) +
          tag('path', { d: 'M14 -100 H70 V-16 H14 Z', fill: fade(['#7fd6ff', '#2f92f2']) }) +
          tag('rect', { x: 6, y: -108, width: 72, height: 12, rx: 6, fill: '#175bb0' }) +
          tag('rect', { x: 26, y: -86, width: 32, height: 28, rx: 6, fill: '#e6f8ff' }) +
          tag('path', { d: 'M-76 -22 H74 V-12 H-76 Z', fill: '#5f3514' }) +
          [-50, -28]
            .map(
              (x) =>
                tag('circle', { cx: x, cy: -52, r: 9, fill: '#fff' }) +
                tag('circle', { cx: x - 2, cy: -51, r: 4.5, fill: '#2a1830' }),
            )
            .join('') +
          tag('path', {
            d: 'M-50 -36 Q-40 -28 -30 -36',
            fill: 'none',
            stroke: '#7a1f18',
            'stroke-width': 4,
            'stroke-linecap': 'round',
          }),
      },
    },
    ...Object.fromEntries(
      [-46, -8, 44].map((x, i): [string, Piece] => [`wheel${i}`, { part: trainWheel, at: [x, -12] }]),
    ),
  },
  clips: {
    animation: {
      lasts: 800,
      moves: {
        engine: rattle,
        ...Object.fromEntries(
          [0, 1, 2].map((i): [string, Moves] => [`wheel${i}`, { rotation: turning(800, -360) }]),
        ),
        puff0: {
          x: [
            [0, 0],
            [800, 54],
          ],
          y: [
            [0, 0],
            [800, -40],
          ],
          scale: [
            [0, 0.4],
            [800, 1.3],
          ],
          alpha: [
            [0, 0.9],
            [800, 0],
          ],
        },
        puff1: {
          x: [
            [0, 27],
            [400, 54, 'jump'],
            [401, 0],
            [800, 27],
          ],
          y: [
            [0, -20],
            [400, -40, 'jump'],
            [401, 0],
            [800, -20],
          ],
          scale: [
            [0, 0.85],
            [400, 1.3, 'jump'],
            [401, 0.4],
            [800, 0.85],
          ],
          alpha: [
            [0, 0.45],
            [400, 0, 'jump'],
            [401, 0.9],
            [800, 0.45],
          ],
        },
      },
    },
  },
});

/** The word part stands above its floor. */
export const carriage = thing({
  shownAt: 0.19,
  pieces: {
    car: {
      part: {
        box: [-74, -36, 148, 30],
        draw: () =>
          tag('path', {
            d: 'M-66 -32 H66 L60 -12 H-60 Z',
            fill: fade(['#ffd05a', '#ff9a1f']),
            stroke: '#b5600a',
            'stroke-width': 3,
          }) + tag('path', { d: 'M-72 -18 H-62 M62 -18 H72', stroke: '#5f3514', 'stroke-width': 6 }),
      },
    },
    wheel0: { part: trainWheel, at: [-36, -8] },
    wheel1: { part: trainWheel, at: [36, -8] },
  },
  clips: {
    animation: {
      lasts: 800,
      moves: {
        car: rattle,
        wheel0: { rotation: turning(800, -360) },
        wheel1: { rotation: turning(800, -360) },
      },
    },
  },
});

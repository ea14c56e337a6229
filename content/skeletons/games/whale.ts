import { fade, glow, tag } from '../../art/drawing';
import { path, rect } from '../../art/frames';
import { pic } from '../drawings';
import type { Part } from '../figure';
import { beats, seen, sway } from '../motion';
import { type Clip, type Moves, thing } from '../rigs/thing';

const EDGE = '#1d5fa8';
const SKIN = ['#7fd0ff', '#3f9cf0', '#2a78d0'];

/** The whale looks to the left; its mouth is open, and the jaw lies over it when it is closed. */
const body: Part = {
  box: [-142, -112, 324, 206],
  draw: () =>
    path(
      'M-132 26 C-138 -56 -76 -104 10 -102 C92 -100 138 -52 176 -22 C170 30 110 84 20 86 C-30 88 -64 78 -84 62 L-22 40 Z',
      fade(SKIN),
      EDGE,
      5,
    ) +
    path('M-130 28 L-20 40 L-82 62 Q-122 54 -130 28 Z', fade(['#8f2440', '#c9405f'])) +
    path('M-82 62 L-22 40 Q60 58 158 12 C136 56 80 82 20 84 C-30 86 -62 78 -82 62 Z', '#e6f6ff') +
    [20, 52, 84, 114]
      .map((x, i) =>
        path(
          `M${x - 42} ${76 - i * 2} Q${x - 10} ${72 - i * 4} ${x + 8} ${58 - i * 6}`,
          'none',
          '#a9d4f0',
          4,
        ),
      )
      .join('') +
    tag('ellipse', { cx: -14, cy: -76, rx: 56, ry: 12, fill: '#fff', opacity: 0.35 }) +
    tag('circle', { cx: -62, cy: -14, r: 17, fill: '#fff', stroke: EDGE, 'stroke-width': 3 }) +
    tag('circle', { cx: -66, cy: -13, r: 10, fill: '#20304a' }) +
    tag('circle', { cx: -70, cy: -18, r: 4, fill: '#fff' }) +
    tag('ellipse', { cx: -28, cy: 16, rx: 17, ry: 10, fill: glow(['#ff8fb0/.8', '#ff8fb0/0']) }),
};

/** The jaw hangs on the corner of the mouth. */
const jaw: Part = {
  box: [-116, -18, 132, 74],
  draw: () =>
    path('M4 2 L-108 -10 Q-108 30 -66 42 Q-26 52 10 42 Z', fade(['#e6f6ff', '#e0f3ff'])) +
    path('M-108 -10 Q-108 30 -66 42 Q-26 52 10 43', 'none', EDGE, 5) +
    path('M-2 2 L-104 -8', 'none', '#c9405f', 6) +
    path('M-78 22 Q-40 36 -4 28', 'none', '#a9d4f0', 4),
};

const tail: Part = {
  box: [-12, -74, 122, 114],
  draw: () =>
    path(
      'M-6 -16 Q34 -20 44 -44 C40 -62 54 -72 66 -66 Q74 -54 70 -42 Q86 -50 100 -38 Q106 -24 92 -16 Q66 -2 50 14 Q24 34 -4 30 Z',
      fade(SKIN),
      EDGE,
      5,
    ),
};

const fin: Part = {
  box: [-18, -10, 70, 78],
  draw: () => path('M-12 0 Q-12 50 34 62 Q46 34 18 -2 Z', fade(['#5cb4f5', '#2a78d0']), EDGE, 4),
};

const spout: Part = {
  box: [-50, -96, 100, 106],
  draw: () =>
    path('M0 0 Q-4 -46 -34 -58 M0 0 Q4 -46 34 -58 M0 0 V-70', 'none', '#dff6ff', 11) +
    [-38, 0, 38].map((x) => tag('circle', { cx: x, cy: x ? -62 : -82, r: 8, fill: '#a6e2ff' })).join(''),
};

const LASTS = 2000;
const dry: Record<string, Moves> = {
  splash1: { alpha: [[0, 0]] },
  splash2: { alpha: [[0, 0]] },
  spout: { alpha: [[0, 0]] },
};

const splash = (lasts: number): Moves => ({
  alpha: seen(0, lasts * 0.7),
  y: beats([0, lasts], { y: [0, -60] }).y,
});

const surfaces = (lasts: number): Clip => ({
  lasts,
  moves: {
    all: beats([0, lasts * 0.5, lasts * 0.75, lasts], { y: [260, -50, 12, 0], rotation: [24, -10, 3, 0] }),
    splash1: splash(lasts),
    splash2: splash(lasts),
    spout: { alpha: [[0, 0]] },
  },
});

const swaying: Record<string, Moves> = {
  tail: { rotation: sway(LASTS, 9, { times: 2, late: 0.2 }) },
  fin: { rotation: sway(LASTS, 12, { times: 2 }) },
};

/** Swallows what falls into its mouth, and is glad. */
const eats: Clip = {
  lasts: 800,
  moves: {
    jaw: beats([0, 90, 170, 250, 330, 420, 500, 800], { rotation: [-44, 4, -22, 0, -18, 0, 0, 0] }),
    all: beats([0, 120, 300, 460, 800], {
      scaleX: [1, 0.95, 1.07, 0.98, 1],
      scaleY: [1, 1.06, 0.94, 1.03, 1],
    }),
    ...dry,
    spout: { alpha: seen(420, 800), scaleY: beats([420, 560, 800], { y: [0.2, 1.1, 0.9] }).y },
  },
};

/** The whale shakes its head, and spouts with its mouth shut. */
const refuses: Clip = {
  lasts: 900,
  moves: {
    all: beats([0, 110, 250, 390, 530, 670, 900], {
      rotation: [0, 12, -14, 12, -10, 6, 0],
      scaleX: [1, 0.9, 1.06, 0.9, 1.04, 0.97, 1],
      y: [0, -26, -30, -30, -26, -12, 0],
    }),
    tail: { rotation: sway(900, 22, { times: 3 }) },
    fin: { rotation: sway(900, 26, { times: 3 }) },
    ...dry,
    spout: { alpha: seen(60, 840), scaleY: beats([60, 240, 840], { y: [0.2, 1.5, 1] }).y },
  },
};

/** A whale that eats the fish cut down for it, or goes fishing itself. */
export const whale = thing({
  shownAt: 0.5,
  pieces: {
    all: {},
    spout: { part: spout, on: 'all', at: [16, -96] },
    tail: { part: tail, on: 'all', at: [158, -8] },
    body: { part: body, on: 'all' },
    jaw: { part: jaw, on: 'all', at: [-20, 40] },
    fin: { part: fin, on: 'all', at: [44, 46] },
    splash1: { part: pic('sweat-droplets', 110), at: [-130, 70] },
    splash2: { part: pic('sweat-droplets', 110, { flip: true }), at: [150, 70] },
  },
  clips: {
    appear_one: surfaces(1100),
    appear_two: surfaces(700),
    idle_one: {
      lasts: LASTS,
      moves: {
        all: { y: sway(LASTS, 7), rotation: sway(LASTS, 2, { late: 0.2 }) },
        ...swaying,
        ...dry,
        spout: { alpha: seen(900, 1600, 300), scaleY: beats([900, 1150, 1600], { y: [0.2, 1, 0.8] }).y },
      },
    },
    /** With its mouth wide open. */
    idle_two: { lasts: LASTS, moves: { ...swaying, ...dry, jaw: { rotation: [[0, -44]] } } },
    eat_two: eats,
    refuse: refuses,
    /** With somebody on its back, where the fountain would be. */
    carries: { lasts: LASTS, moves: { ...swaying, ...dry } },
  },
});

const twisted = (height: number) => () =>
  rect([-5, 0, 10, height], 5, fade(['#f0cf94', '#c79a56'], 'right'), '#8a5f2d', 2) +
  Array.from({ length: Math.floor(height / 10) }, (_, i) =>
    path(`M-4 ${i * 10 + 9} L4 ${i * 10 + 4}`, 'none', '#8a5f2d', 2),
  ).join('');

const strand = (height: number): Part => ({ box: [-8, -2, 16, height + 4], draw: twisted(height) });

/** The rope holds a fish until it is cut: the upper end curls up, the lower one falls. */
export const rope = thing({
  shownAt: 0.45,
  pieces: { low: { part: strand(34), at: [0, -34] }, high: { part: strand(76), at: [0, -108] } },
  clips: {
    jump_two: {
      lasts: 600,
      moves: {
        low: beats([60, 600], { y: [0, 190], rotation: [0, 80], alpha: [1, 0] }),
        high: beats([60, 260, 420, 600], { rotation: [0, 40, -26, 10], scaleY: [1, 0.6, 0.7, 0.7] }),
      },
    },
  },
});

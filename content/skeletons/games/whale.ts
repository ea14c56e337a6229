import { fade, glow, line, tag } from '../../art/drawing';
import { path, rect } from '../../art/frames';
import { pic } from '../drawings';
import type { Part } from '../figure';
import { beats, seen, sway } from '../motion';
import { type Clip, type Moves, thing } from '../rigs/thing';

const EDGE = '#1d5fa8';
const SKIN = ['#7fd0ff', '#3f9cf0', '#2a78d0'];

const BELLY = '#e6f6ff';

/** From the snout over the back to the throat, and along the mouth to its corner. */
const BACK = 'M-132 26 C-138 -56 -76 -104 10 -102 C92 -100 132 -60 166 -28 C168 28 110 84 20 86';
const LIP = 'M-132 26 Q-78 56 -22 40';

/** The whale looks to the left. */
const body: Part = {
  box: [-142, -112, 324, 206],
  draw: () =>
    path(`${BACK} V80 L-22 40 Q-78 56 -132 26 Z`, fade(SKIN)) +
    path('M20 83 Q-10 72 -22 40 Q60 58 158 12 C136 56 80 82 20 83 Z', BELLY) +
    [52, 84, 114]
      .map((x, i) =>
        path(
          `M${x - 42} ${74 - i * 2} Q${x - 10} ${68 - i * 4} ${x + 8} ${52 - i * 6}`,
          'none',
          '#a9d4f0',
          4,
        ),
      )
      .join('') +
    line(BACK, 5, EDGE) +
    line(`${LIP} Q-6 36 -2 22`, 5, EDGE) +
    tag('ellipse', { cx: -14, cy: -76, rx: 56, ry: 12, fill: '#fff', opacity: 0.35 }) +
    tag('circle', { cx: -62, cy: -14, r: 17, fill: '#fff', stroke: EDGE, 'stroke-width': 3 }) +
    tag('circle', { cx: -66, cy: -13, r: 10, fill: '#20304a' }) +
    tag('circle', { cx: -70, cy: -18, r: 4, fill: '#fff' }) +
    tag('ellipse', { cx: -28, cy: 16, rx: 17, ry: 10, fill: glow(['#ff8fb0/.8', '#ff8fb0/0']) }),
};

/** From its tip below the chin to the throat. */
const CHIN = 'Q-108 30 -66 42 Q-26 50 40 46';

/** The jaw hangs on the corner of the mouth, behind the head, which hides the throat until it opens. */
const jaw: Part = {
  box: [-116, -68, 162, 122],
  draw: () =>
    path('M12 6 Q-58 16 -109 -11 Q-70 -28 -62 -62 L12 -40 Z', fade(['#8f2440', '#c9405f'])) +
    path(`M12 0 Q-58 16 -109 -11 ${CHIN} Z`, BELLY) +
    line(`M0 0 Q-58 16 -109 -11 ${CHIN}`, 5, EDGE) +
    path('M-78 22 Q-40 36 -4 28', 'none', '#a9d4f0', 4),
};

const TAIL =
  'M2 -26 Q34 -24 46 -42 C32 -54 26 -72 34 -86 C54 -88 66 -78 72 -64 C88 -72 106 -66 114 -52 C106 -36 88 -28 70 -30 C58 -4 36 18 4 20';

/** The tail grows out of the body, whose edge it covers. */
const tail: Part = {
  box: [-16, -92, 136, 118],
  draw: () =>
    path(`${TAIL} L-12 16 L-12 -24 Z`, fade(['#7cc8ff', '#52abf5', '#3a95ea'])) + line(TAIL, 5, EDGE),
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
    jaw: { part: jaw, on: 'all', at: [-20, 40] },
    body: { part: body, on: 'all' },
    tail: { part: tail, on: 'all', at: [158, -8] },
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

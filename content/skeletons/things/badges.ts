/*
 * Builds the badges of the ranks, with three figures for each: at rest, won and lost. `MEDALS`
 * holds the looks of a rank, `medal` hangs them on pieces with fixed names, and the clips `rests`,
 * `rises` and `falls` move those names, so a renamed piece must be renamed in the clips as well.
 * `medals` pairs each rank with each clip. Side parts are drawn for the right only and mirrored in
 * `medal`.
 */
import { fade, glow, tag } from '../../art/drawing';
import { emoji } from '../../art/emoji';
import { pic, rays, sparkle } from '../drawings';
import type { Figure, Part } from '../figure';
import { beats, pop, seen, sway, turning } from '../motion';
import { type Clip, thing } from '../rigs/thing';
import type { Colors } from './chest';

/**
 * `sides` describes the right side: its place and scale are used as they are there, while the left
 * gets a negative x and a negative horizontal scale.
 */
interface Medal {
  colors: Colors;
  /** The sign on the badge: the higher the rank, the more of the sky and the treasury. */
  sign: string;
  /** The parts at its sides: branches for beginners, wings for the others. */
  sides: { part: Part; scale: number; at: [x: number, y: number] };
  /** The part on its tip. */
  top?: string;
}

/**
 * These sets of colours run light, full, dark, the order in which `branch`, `wing` and `emblem`
 * unpack them; the dark one draws the outlines.
 */
const BRONZE: Colors = ['#ffd2ad', '#c27a42', '#74421d'];
const SILVER: Colors = ['#ffffff', '#b3c0d0', '#6f7f95'];
const GOLD: Colors = ['#fff3b0', '#ffb62e', '#a8690f'];
const PLATINUM: Colors = ['#ecfffa', '#6fd0c2', '#23766d'];
const DIAMOND: Colors = ['#e2f7ff', '#4fa8f7', '#1c56a3'];
const PURPLE: Colors = ['#ecdcff', '#8f5cf0', '#4d2a95'];
const RED: Colors = ['#ffd9b8', '#f0443a', '#8f1512'];

/**
 * The stalk lies at 0, so `branch` can turn and scale a leaf without moving it off the stem.
 */
const LEAF = 'M0 0 C6 -16 24 -22 38 -16 C34 0 16 10 0 0 Z';

/** A branch of laurel that bends up beside the badge. */
const branch = ([light, full, dark]: Colors): Part => ({
  box: [-14, -92, 84, 170],
  // The stem goes first, and the leaves cover it. Each row holds x, y, turn and scale. A leaf is
  // scaled, then turned, then moved, so the last one shrinks to 0.7 and turns by -72 about its own
  // stalk before it goes to 24, -58 near the tip.
  draw: () =>
    tag('path', {
      d: 'M-4 56 C30 36 40 -14 24 -62',
      fill: 'none',
      stroke: dark,
      'stroke-width': 5,
      'stroke-linecap': 'round',
    }) +
    [
      [2, 50, 20, 0.8],
      [18, 34, 0, 0.9],
      [28, 12, -16, 1],
      [31, -12, -30, 0.95],
      [29, -36, -46, 0.85],
      [24, -58, -72, 0.7],
    ]
      .map(([x, y, turn, scale]) =>
        tag('path', {
          d: LEAF,
          fill: fade([light, full]),
          stroke: dark,
          'stroke-width': 3,
          'stroke-linejoin': 'round',
          transform: `translate(${x} ${y}) rotate(${turn}) scale(${scale})`,
        }),
      )
      .join(''),
});

/** Three rows of feathers, from the longest to the shortest. */
const wing = ([light, full, dark]: Colors): Part => ({
  box: [-8, -74, 132, 124],
  // The longest row is painted first and the shorter ones over it, so only its outer ends show.
  // All start at x 0, where the wing meets the badge. The casts below are needed because a row
  // mixes a string with a list of strings.
  draw: () =>
    [
      [
        'M0 18 C20 -44 70 -70 118 -68 C124 -44 112 -28 98 -20 C102 -2 88 10 74 12 C68 30 40 38 0 34 Z',
        [light, full],
      ],
      [
        'M0 20 C18 -24 52 -44 90 -42 C92 -26 82 -14 70 -10 C70 4 58 12 48 12 C40 26 22 30 0 30 Z',
        ['#fff', light],
      ],
      ['M0 20 C12 -6 32 -18 56 -16 C56 -4 48 2 40 4 C36 14 24 22 0 26 Z', [light, full]],
    ]
      .map(([d, colors]) =>
        tag('path', {
          d: d as string,
          fill: fade(colors as string[]),
          stroke: dark,
          'stroke-width': 3.5,
          'stroke-linejoin': 'round',
        }),
      )
      .join(''),
});

/**
 * The order of the keys counts: `medals` uses the index as the level, and that decides the names
 * of files. The two ranks at the end wear gold wings, whatever the colours of their emblem.
 */
const MEDALS: Record<string, Medal> = {
  qingtong: { colors: BRONZE, sign: 'star', sides: { part: branch(BRONZE), scale: 0.84, at: [52, 12] } },
  baiyin: { colors: SILVER, sign: 'crescent-moon', sides: { part: branch(SILVER), scale: 1, at: [54, 10] } },
  huangjin: { colors: GOLD, sign: 'sun', sides: { part: wing(GOLD), scale: 0.8, at: [54, -8] } },
  bojin: {
    colors: PLATINUM,
    sign: 'glowing-star',
    sides: { part: wing(PLATINUM), scale: 0.88, at: [54, -8] },
  },
  zhuanshi: {
    colors: DIAMOND,
    sign: 'gem-stone',
    top: 'star',
    sides: { part: wing(DIAMOND), scale: 0.94, at: [54, -8] },
  },
  wangzhe: {
    colors: PURPLE,
    sign: 'glowing-star',
    top: 'crown',
    sides: { part: wing(GOLD), scale: 1, at: [54, -8] },
  },
  quesheng: {
    colors: RED,
    sign: 'trophy',
    top: 'crown',
    sides: { part: wing(GOLD), scale: 1.08, at: [52, -8] },
  },
};

/**
 * Used twice in the emblem: at full size, and at 0.9 moved down by 3. The lower tip then lies at
 * 80 x 0.9 + 3 = 75 instead of 80, which leaves a darker band around the inner shield.
 */
const SHIELD = 'M0 -78 L62 -54 Q70 10 40 48 Q20 70 0 80 Q-20 70 -40 48 Q-70 10 -62 -54 Z';

const emblem = ([light, full, dark]: Colors, sign: string): Part => ({
  box: [-92, -96, 184, 196],
  // Painted from the outside in: the rim, the shield, the lighter shield within it, then glow and
  // gloss. The sign comes last, so the gloss doesn't pale it.
  draw: () =>
    tag('path', {
      d: 'M0 -90 L74 -62 Q84 14 48 58 Q24 84 0 94 Q-24 84 -48 58 Q-84 14 -74 -62 Z',
      fill: fade([light, dark]),
      stroke: dark,
      'stroke-width': 5,
      'stroke-linejoin': 'round',
    }) +
    tag('path', { d: SHIELD, fill: fade([full, dark]), stroke: dark, 'stroke-width': 3 }) +
    tag('path', { d: SHIELD, fill: fade([light, full]), transform: 'translate(0 3) scale(.9)' }) +
    tag('circle', { cy: -4, r: 52, fill: glow(['#fff/.85', '#fff/.25', '#fff/0']) }) +
    tag('path', { d: 'M-52 -44 L0 -64 L-30 66 Q-62 20 -52 -44 Z', fill: '#fff', opacity: 0.22 }) +
    emoji(sign, 0, -4, 82),
});

/** The badge of a rank, and how it is won and lost. */
function medal({ colors, sign, sides, top }: Medal, clips: Record<string, Clip>): Figure {
  // Only `rises` moves the rays, so other figures do without them. The test is for the same
  // object; a copy of the clip would get no rays. `rises` is declared further down, which works
  // because `medal` runs only when `medals` is called.
  const shines = Object.values(clips).includes(rises);
  const { part, scale, at } = sides;
  const [x, y] = at;
  // The rays come first and hang on nothing, so they stay put when the badge moves. The sides hang
  // on `body` and come before the medal, which covers their inner ends. The top hangs on the medal
  // and so spins and bounces with it.
  return thing({
    shownAt: 0.7,
    pieces: {
      ...(shines ? { rays: { part: rays(420, colors[0]) } } : {}),
      body: {},
      left: { part, on: 'body', at: [-x, y], scale: [-scale, scale] },
      right: { part, on: 'body', at: [x, y], scale },
      medal: { part: emblem(colors, sign), on: 'body' },
      ...(top ? { top: { part: pic(top, top === 'crown' ? 78 : 50), on: 'medal', at: [0, -94] } } : {}),
      spark1: { part: sparkle(30), on: 'body', at: [-50, -74] },
      spark2: { part: sparkle(24), on: 'body', at: [58, 34] },
    },
    clips,
  });
}

/**
 * Each motion gets the same 2800 as the clip, so the loop closes. The sides don't hang on the
 * medal, so they need the same sway of 4 in height to stay beside it.
 */
const rests: Clip = {
  lasts: 2800,
  moves: {
    medal: { y: sway(2800, 4), scaleX: sway(2800, 0.02, { around: 1, times: 2 }) },
    left: { rotation: sway(2800, 7, { times: 2 }), y: sway(2800, 4) },
    right: { rotation: sway(2800, -7, { times: 2 }), y: sway(2800, 4) },
    spark1: { alpha: seen(300, 1200), rotation: turning(2800, 180) },
    spark2: { alpha: seen(1500, 2400), rotation: turning(2800, 180) },
  },
};

/**
 * Each step waits for the one before. The emblem shrinks from 2.8 with half a turn and lands at
 * 500, when the rays burst out; it bounces until 900, the sides unfold from 760, and the sparkles
 * follow at 800 and 1100. The rays have faded when the clip ends at 2200.
 */
const rises: Clip = {
  lasts: 2200,
  moves: {
    rays: {
      scale: pop(500, 600),
      rotation: turning(2200, 60),
      alpha: [
        [0, 0],
        [500, 1],
        [1800, 1],
        [2200, 0],
      ],
    },
    medal: beats([0, 500, 620, 760, 900], { scale: [2.8, 0.84, 1.1, 0.96, 1], rotation: [-180, 0, 0, 0, 0] }),
    left: { scaleX: pop(760, 500) },
    right: { scaleX: pop(760, 500) },
    spark1: { alpha: seen(800, 1700), scale: pop(800) },
    spark2: { alpha: seen(1100, 2000), scale: pop(1100) },
  },
};

/** The badge of a lower rank drops from above, and takes it with a shake of its wings. */
const falls: Clip = {
  lasts: 1800,
  moves: {
    body: beats([0, 420, 520, 660, 800, 900, 1800], {
      y: [-520, 0, 0, -46, 0, 0, 0],
      scaleY: [1, 1, 0.8, 1.04, 0.92, 1, 1],
      rotation: [-24, -6, 0, 5, 0, 0, 0],
    }),
    left: beats([0, 420, 620, 900, 1100, 1300, 1500], { rotation: [-30, -30, 34, 34, 10, 26, 0] }),
    right: beats([0, 420, 620, 900, 1100, 1300, 1500], { rotation: [30, 30, -34, -34, -10, -26, 0] }),
    spark1: { alpha: [[0, 0]] },
    spark2: { alpha: [[0, 0]] },
  },
};

/** Files and their animations as the card war names them: the first two promotions lie in files of their own kind. */
export function medals(): Record<string, Figure> {
  // Seven ranks give 21 figures. Only the file changes its name for levels 1 and 2, not the
  // animation in it: "shengli_baiyin" holds "shengji_baiyin".
  const names = Object.keys(MEDALS);
  return Object.fromEntries(
    names.flatMap((name, level): [string, Figure][] => [
      [`daiji_${name}`, medal(MEDALS[name], { [`daiji_${name}`]: rests })],
      [
        `${level === 1 || level === 2 ? 'shengli' : 'shengji'}_${name}`,
        medal(MEDALS[name], { [`shengji_${name}`]: rises }),
      ],
      [`jiangji_${name}`, medal(MEDALS[name], { [`jiangji_${name}`]: falls })],
    ]),
  );
}

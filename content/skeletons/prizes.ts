/*
 * Builds the chests, the ball machine, the prize ball, the hatching eggs, the rank badges and the
 * versus banner, and returns them by path. Small functions draw the parts, which are then joined
 * to clips whose tracks use the names of the pieces. The machine, the prize ball and the banner
 * are made while the module loads, so the constants they use must be declared above them. Chests,
 * eggs and badges are made anew at each call of prizes.
 */
import { fade, tag } from '../art/drawing';
import { emoji } from '../art/emoji';
import { letters } from '../art/lettering';
import { pic, rays, shadow, shine, sparkle } from './drawings';
import type { Figure, Part } from './figure';
import { beats, pop, seen, sway, turning } from './motion';
import { type Clip, type Moves, type Piece, thing } from './rigs/thing';

type Colors = [light: string, full: string, dark: string];

/**
 * The keys become the ends of the paths, so rare lies at spine/chest_rare. The name divine is also
 * tested in prizes, where it gets a size of 2 instead of 0.9.
 */
const CHESTS: Record<string, Colors> = {
  tutor: ['#e6b478', '#b5763c', '#7a4a22'],
  uncommon: ['#b8ef8a', '#55b833', '#2f7d19'],
  rare: ['#9fdcff', '#2f92f2', '#175bb0'],
  epic: ['#dcc0ff', '#9a6bf0', '#5f35b5'],
  legend: ['#ffe08a', '#ff9a1f', '#b5600a'],
  divine: ['#ffc0d8', '#f2558e', '#a82a5c'],
};

/**
 * Shared by the chest and its lid. Both put their bands at -34 and 24 with a width of 10, which is
 * even around the middle, and the bands line up while the lid is shut.
 */
const band = { fill: '#ffd24d', stroke: '#b8690f', 'stroke-width': 2.5 };

/**
 * The curved bottom reaches down to 0, so the chest stands on the ground line and is squashed
 * towards it. The box leaves room for half the width of the outline.
 */
const chestBox = ([light, full, dark]: Colors): Part => ({
  box: [-56, -52, 112, 56],
  draw: () =>
    tag('path', {
      d: 'M-50 -48 H50 L46 -4 Q0 4 -46 -4 Z',
      fill: fade([light, full]),
      stroke: dark,
      'stroke-width': 4,
      'stroke-linejoin': 'round',
    }) + [-34, 24].map((x) => tag('rect', { x, y: -48, width: 10, height: 45, ...band })).join(''),
});

/**
 * The lower edge of the lid lies at 0, so it tilts and flattens around that edge. The lock reaches
 * 12 below it and hangs over the front of the chest.
 */
const chestLid = ([light, full, dark]: Colors): Part => ({
  box: [-58, -40, 116, 56],
  draw: () =>
    tag('path', {
      d: 'M-52 0 Q-54 -36 0 -36 Q54 -36 52 0 Z',
      fill: fade([light, full]),
      stroke: dark,
      'stroke-width': 4,
      'stroke-linejoin': 'round',
    }) +
    [-34, 24].map((x) => tag('rect', { x, y: -31, width: 10, height: 30, ...band })).join('') +
    tag('rect', { x: -10, y: -12, width: 20, height: 24, rx: 5, ...band }) +
    tag('circle', { cy: -1, r: 4, fill: '#7a4510' }),
});

/** A chest that rests, hops when it may be opened, opens, and stands open. */
function chest(colors: Colors, shownAt: number, size: number): Figure {
  // The same drawing serves twice, as the closed lid in front and as the raised one behind the
  // loot. Clips with a closed chest spread the hiding keys first, so a track that follows under
  // the same name replaces them, as the shine does in idle_jump.
  const lid = chestLid(colors);
  const closed: Record<string, Moves> = {
    shine: { alpha: [[0, 0]] },
    loot: { alpha: [[0, 0]] },
    raised: { alpha: [[0, 0]] },
  };
  // While opening, the lid lifts and flattens to a tenth by 300 and is then switched off, and the
  // raised lid, switched on at 280, springs up in its place. The swap looks like a lid that turns
  // over backwards. At the end the shine has a scale of 1.1 and the loot lies at 0, the values
  // around which idle_open swings, so one clip runs on into the other.
  const clips: Record<string, Clip> = {
    idle: {
      lasts: 2400,
      moves: {
        ...closed,
        chest: { scaleY: sway(2400, 0.015, { around: 1 }) },
        spark: { alpha: seen(400, 1200), rotation: turning(2400, 180) },
      },
    },
    idle_jump: {
      lasts: 1300,
      moves: {
        ...closed,
        shine: { scale: sway(1300, 0.12, { around: 1 }), alpha: [[0, 0.8]] },
        chest: beats([0, 140, 360, 560, 680, 800, 1300], {
          y: [0, 0, -34, 0, 0, 0, 0],
          scaleY: [1, 0.84, 1.1, 0.86, 1.05, 1, 1],
          rotation: [0, 0, -6, 4, 0, 0, 0],
        }),
        lid: beats([0, 300, 480, 560, 1300], { rotation: [0, -14, -20, 0, 0] }),
        shadow: beats([0, 360, 560], { scaleX: [1, 0.75, 1] }),
      },
    },
    idle_open: {
      lasts: 2400,
      moves: {
        shine: { scale: sway(2400, 0.08, { around: 1.1, times: 2 }) },
        lid: { alpha: [[0, 0]] },
        loot: { y: sway(2400, 4, { times: 2 }) },
        spark: { alpha: seen(400, 1600), rotation: turning(2400, 180) },
      },
    },
    open: {
      lasts: 1000,
      moves: {
        chest: beats([0, 160, 340, 500, 700], {
          scaleY: [1, 0.8, 1.12, 0.95, 1],
          scaleX: [1, 1.1, 0.95, 1.02, 1],
        }),
        lid: {
          ...beats([160, 300], { y: [0, -26], scaleY: [1, 0.1] }),
          alpha: [
            [300, 1, 'jump'],
            [301, 0],
          ],
        },
        raised: {
          scaleY: pop(280, 300),
          alpha: [
            [279, 0, 'jump'],
            [280, 1],
          ],
        },
        shine: {
          scale: [
            [200, 0],
            [600, 1.5],
            [1000, 1.1],
          ],
        },
        loot: {
          ...beats([200, 500, 700], { y: [40, -26, 0] }),
          alpha: [
            [200, 0],
            [300, 1],
          ],
        },
        spark: { alpha: seen(300, 1000), rotation: turning(1000, 180) },
      },
    },
  };
  // The pieces go from back to front: raised lid, dark inside, loot, then the face of the chest,
  // so the loot starts low behind the face and comes up out of it. What hangs on the chest takes
  // over its size. Shadow, shine and spark do not, so they multiply by size themselves: with 2 the
  // spark sits at 80, -192.
  return thing({
    shownAt,
    pieces: {
      shadow: { part: shadow(130 * size) },
      shine: { part: shine(190, '#fff0a0'), at: [0, -50 * size], scale: size },
      chest: { scale: size },
      raised: { part: lid, on: 'chest', at: [0, -52], scale: [0.98, 0.9] },
      inside: {
        part: { box: [-50, -14, 100, 26], draw: () => tag('ellipse', { rx: 48, ry: 11, fill: '#5a3318' }) },
        on: 'chest',
        at: [0, -48],
      },
      loot: {
        part: {
          box: [-44, -40, 88, 52],
          draw: () => emoji('coin', -24, -6, 36) + emoji('gem-stone', 22, -8, 36) + emoji('coin', 0, -14, 40),
        },
        on: 'chest',
        at: [0, -50],
      },
      box: { part: chestBox(colors), on: 'chest' },
      lid: { part: lid, on: 'chest', at: [0, -46] },
      spark: { part: sparkle(26), at: [40 * size, -96 * size] },
    },
    clips,
  });
}

/**
 * Handed out by index modulo 5, so the seven balls repeat the first two colours. The 5 is written
 * out where the machine is built and has to follow the length of this list.
 */
const BALLS = ['#ff7a93', '#ffc53d', '#5fc0ff', '#8fe07a', '#b48cf5'];
/**
 * The white disc comes first and the coloured half covers its top, so that the turning of a ball
 * can be seen.
 */
const ball = (color: string): Part => ({
  box: [-19, -19, 38, 38],
  draw: () =>
    tag('circle', { r: 17, fill: '#fff' }) +
    tag('path', { d: 'M-17 0 A17 17 0 0 1 17 0 Z', fill: color }) +
    tag('circle', { r: 17, fill: 'none', stroke: '#00000022', 'stroke-width': 2 }) +
    tag('circle', { cx: -6, cy: -8, r: 4, fill: '#fff', opacity: 0.8 }),
});

/**
 * One ball for each place. The index also names the ball, sets how late it swings and picks the
 * direction of its turn, so a new place needs no other change and the balls do not move in step.
 */
const PILE: [number, number][] = [
  [-46, -128],
  [-14, -122],
  [20, -126],
  [50, -130],
  [-30, -156],
  [4, -154],
  [36, -158],
];

/** A glass full of balls that are stirred when the handle turns. */
const machine = thing({
  shownAt: 0.6,
  pieces: {
    shadow: { part: shadow(190) },
    glass: {
      part: {
        box: [-84, -226, 168, 130],
        // Only the filling of the glass, behind the balls. The outline is drawn by the front with
        // the same curve, so a new shape has to go into both.
        draw: () =>
          tag('path', {
            d: 'M-78 -104 C-90 -190 -46 -222 0 -222 C46 -222 90 -190 78 -104 Z',
            fill: '#e6f8ff',
            opacity: 0.85,
          }),
      },
    },
    ...Object.fromEntries(
      PILE.map((at, i): [string, Piece] => [`ball${i}`, { part: ball(BALLS[i % 5]), at }]),
    ),
    front: {
      part: {
        box: [-92, -228, 184, 232],
        // Lies over the balls: the rim and the gleam make them look as if they were inside, and
        // the body starts at -106 to cover the open lower edge of the glass at -104.
        draw: () =>
          tag('path', {
            d: 'M-78 -104 C-90 -190 -46 -222 0 -222 C46 -222 90 -190 78 -104',
            fill: 'none',
            stroke: '#8fd0f0',
            'stroke-width': 6,
          }) +
          tag('path', {
            d: 'M-58 -130 C-62 -170 -44 -196 -24 -206',
            fill: 'none',
            stroke: '#fff',
            'stroke-width': 9,
            'stroke-linecap': 'round',
            opacity: 0.8,
          }) +
          tag('path', {
            d: 'M-84 -106 H84 L74 -4 Q0 6 -74 -4 Z',
            fill: fade(['#ff9fb8', '#f2558e']),
            stroke: '#a82a5c',
            'stroke-width': 5,
            'stroke-linejoin': 'round',
          }) +
          tag('rect', { x: 22, y: -62, width: 44, height: 46, rx: 12, fill: '#7a1f42' }) +
          emoji('star', -44, -28, 30),
      },
    },
    handle: {
      part: {
        box: [-26, -26, 52, 52],
        // The bar across the round knob is what shows that it turns.
        draw: () =>
          tag('circle', { r: 22, fill: '#fff6e0', stroke: '#c57d33', 'stroke-width': 5 }) +
          tag('rect', { x: -22, y: -6, width: 44, height: 12, rx: 6, fill: '#ff9a1f' }),
      },
      at: [-24, -68],
    },
  },
  clips: {
    animation: {
      lasts: 1600,
      moves: {
        handle: { rotation: turning(1600, 360) },
        ...Object.fromEntries(
          PILE.map((_, i): [string, Moves] => [
            `ball${i}`,
            {
              x: sway(1600, 13, { times: 2, late: i * 0.17 }),
              y: sway(1600, -16, { times: 4, late: i * 0.23, around: -12 }),
              rotation: turning(1600, i % 2 ? 360 : -360),
            },
          ]),
        ),
        front: { rotation: sway(1600, 0.8, { times: 4 }) },
      },
    },
  },
});

/**
 * The halves meet at 0, and each box reaches 4 beyond the cut. The colour counts for the top
 * alone, as the bottom is always white to grey. When the ball opens, the top goes up by 74 and the
 * bottom down by 22 until 520, which parts them by 96 units for a gift of 62.
 */
const halfBall = (color: string, top: boolean): Part => ({
  box: [-56, top ? -56 : -4, 112, 60],
  draw: () =>
    tag('path', {
      d: top ? 'M-52 0 A52 52 0 0 1 52 0 Z' : 'M-52 0 A52 52 0 0 0 52 0 Z',
      fill: top ? fade(['#ffe08a', color]) : fade(['#ffffff', '#dfe6f0']),
    }) +
    (top
      ? tag('path', {
          d: 'M-32 -22 Q-22 -38 -6 -42',
          fill: 'none',
          stroke: '#fff',
          'stroke-width': 7,
          'stroke-linecap': 'round',
          opacity: 0.8,
        })
      : ''),
});

/** The ball that fell out: it rocks, then opens. */
const prizeBall = thing({
  shownAt: 0.3,
  pieces: {
    shine: { part: shine(230, '#fff0a0') },
    ball: {},
    gift: { part: pic('wrapped-gift', 62), on: 'ball' },
    bottom: { part: halfBall('#ff9a1f', false), on: 'ball' },
    top: { part: halfBall('#ff9a1f', true), on: 'ball' },
    spark: { part: sparkle(34), at: [62, -52] },
  },
  clips: {
    ani_idle_3: {
      lasts: 1200,
      moves: {
        shine: { alpha: [[0, 0.6]] },
        ball: beats([0, 200, 400, 600, 800, 1200], { rotation: [0, -16, 14, -10, 6, 0] }),
        gift: { alpha: [[0, 0]] },
        spark: { alpha: seen(200, 900) },
      },
    },
    ani_open_1: {
      lasts: 1300,
      moves: {
        shine: {
          scale: [
            [200, 0.4],
            [600, 1.6],
            [1300, 1.2],
          ],
        },
        ball: beats([0, 180, 360], { scaleY: [1, 0.82, 1] }),
        top: beats([180, 520, 1300], { y: [0, -74, -66], rotation: [0, -28, -20] }),
        bottom: beats([180, 520], { y: [0, 22] }),
        gift: { scale: pop(320, 420), y: sway(1300, 4, { times: 2 }) },
        spark: { alpha: seen(400, 1200), rotation: turning(1300, 180) },
      },
    },
  },
});

/**
 * Each key is the name of a piece and of a clip at once. Every figure holds all the shells, and
 * the clip hides those that do not carry its own name.
 */
const EGGS = { dan01: ['#fff0f6', '#ff9cc4'], dan02: ['#e8fbff', '#6cbcf5'], dan03: ['#fff3b8', '#ffbe3a'] };
/**
 * The egg stands on 0 and so rocks on its foot. It gets a new tilt every 110 ms, to alternate
 * sides and one degree wider each time up to 14, but two in every eight are cut to a fifth as a
 * short rest: step 13 leans by 13 degrees, step 14 by -2.8.
 */
const eggShell = (colors: string[]): Part => ({
  box: [-66, -154, 132, 158],
  draw: () =>
    tag('path', {
      d: 'M0 -150 C44 -150 62 -92 62 -56 C62 -20 36 0 0 0 C-36 0 -62 -20 -62 -56 C-62 -92 -44 -150 0 -150 Z',
      fill: fade(colors),
    }) + tag('ellipse', { cx: -22, cy: -104, rx: 12, ry: 22, fill: '#fff', opacity: 0.7 }),
});
/**
 * The later lines start from points on the first, so the crack seems to branch. They appear in
 * this order at 700, 1300 and 1900. A fourth would come at 2500, just when the egg begins to
 * swell.
 */
const CRACKS = [
  'M-6 -96 L8 -80 L-8 -66 L10 -50',
  'M8 -80 L34 -92 L48 -80',
  'M-8 -66 L-34 -74 L-54 -58 M10 -50 L34 -40',
];

/** An egg shakes harder and harder; at the end it bursts into light. */
const hatching = (bursts: boolean): Figure =>
  thing({
    shownAt: 0.3,
    pieces: {
      shadow: { part: shadow(150) },
      egg: {},
      ...Object.fromEntries(
        Object.entries(EGGS).map(([name, colors]): [string, Piece] => [
          name,
          { part: eggShell(colors), on: 'egg' },
        ]),
      ),
      ...Object.fromEntries(
        CRACKS.map((d, i): [string, Piece] => [
          `crack${i}`,
          {
            part: {
              box: [-62, -104, 124, 76],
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
      Object.keys(EGGS).map((shown): [string, Clip] => [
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
              Object.keys(EGGS).map((name): [string, Moves] => [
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

/**
 * The order is the order of the ranks: medals takes the position in this list as the level and
 * picks file names by it, so a rank put in between shifts the names of those after it.
 */
const MEDALS: Record<string, { colors: Colors; sign: string }> = {
  qingtong: { colors: ['#f0b48a', '#b5703c', '#74421d'], sign: 'star' },
  baiyin: { colors: ['#ffffff', '#b3c0d0', '#6f7f95'], sign: 'star' },
  huangjin: { colors: ['#fff0a0', '#ffb62e', '#a8690f'], sign: 'star' },
  bojin: { colors: ['#e0fff6', '#7fd0c4', '#2f8a80'], sign: 'glowing-star' },
  zhuanshi: { colors: ['#d3f2ff', '#5fb0f5', '#1f62b0'], sign: 'gem-stone' },
  wangzhe: { colors: ['#e6d0ff', '#9a6bf0', '#55309c'], sign: 'crown' },
  quesheng: { colors: ['#ffd0c0', '#f4503f', '#961c16'], sign: 'trophy' },
};

/**
 * The dark shield is painted first and the smaller one over it, which leaves a rim of 12 units at
 * the top. The pale left half makes it look folded along the middle.
 */
const emblem = ([light, full, dark]: Colors, sign: string): Part => ({
  box: [-92, -96, 184, 196],
  draw: () =>
    tag('path', {
      d: 'M0 -90 L74 -62 Q84 14 48 58 Q24 84 0 94 Q-24 84 -48 58 Q-84 14 -74 -62 Z',
      fill: dark,
    }) +
    tag('path', {
      d: 'M0 -78 L62 -54 Q70 10 40 48 Q20 70 0 80 Q-20 70 -40 48 Q-70 10 -62 -54 Z',
      fill: fade([light, full]),
    }) +
    tag('path', { d: 'M0 -78 L-62 -54 Q-70 10 -40 48 Q-20 70 0 80 Z', fill: '#fff', opacity: 0.22 }) +
    emoji(sign, 0, -4, 78),
});
/**
 * Drawn for the right side with its root near 0, so it turns and unfolds from the badge. The left
 * wing is the same part mirrored by a scale of -1.
 */
const medalWing: Part = {
  box: [0, -50, 96, 84],
  draw: () =>
    tag('path', {
      d: 'M4 20 C14 -30 50 -46 90 -42 C94 -26 86 -16 76 -10 C82 4 70 12 60 12 C52 26 28 32 4 20 Z',
      fill: fade(['#fff6d0', '#ffc53d']),
      stroke: '#b8780f',
      'stroke-width': 3.5,
      'stroke-linejoin': 'round',
    }),
};

/** The badge of a rank, and how it is won and lost. */
function medal({ colors, sign }: { colors: Colors; sign: string }, clips: Record<string, Clip>): Figure {
  // Compares by identity: rays are added only if the clip is the very object rises. A copy of it
  // would still have a track for the rays but no such piece. The constant is declared further
  // down, which works because medal is first called after the module has loaded.
  const shines = Object.values(clips).includes(rises);
  return thing({
    shownAt: 0.7,
    pieces: {
      ...(shines ? { rays: { part: rays(420, colors[0]) } } : {}),
      left: { part: medalWing, at: [-58, -10], scale: [-1, 1] },
      right: { part: medalWing, at: [58, -10] },
      medal: { part: emblem(colors, sign) },
      spark1: { part: sparkle(30), at: [-50, -74] },
      spark2: { part: sparkle(24), at: [58, 34] },
    },
    clips,
  });
}

/**
 * Badge and wings are separate pieces with the same rise of 4, so they float as one. The sparks
 * take turns and are both out before 2800, which hides the jump of their rotation back to 0.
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
 * The badge comes down from 2.8 times its size with half a turn and lands at 500, and the rays
 * burst out at that moment. The wings unfold from 760, when it has nearly settled, and the sparks
 * follow at 800 and 1100. Moving the landing means moving these times as well.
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
/**
 * The wings come loose by 500 and drop to 190 by 900, with opposite turns because one is the
 * mirror of the other. They have no later keys and do not return, while the badge shakes, sinks to
 * 0.8 and recovers.
 */
const falls: Clip = {
  lasts: 1800,
  moves: {
    left: beats([0, 500, 900], { rotation: [0, 40, 70], y: [0, 10, 190] }),
    right: beats([0, 500, 900], { rotation: [0, -40, -70], y: [0, 10, 190] }),
    medal: beats([0, 200, 400, 600, 1000, 1300, 1800], {
      rotation: [0, -9, 9, -5, 0, 0, 0],
      scale: [1, 1, 1, 1, 0.8, 1.04, 1],
    }),
    spark1: { alpha: [[0, 0]] },
    spark2: { alpha: [[0, 0]] },
  },
};

/** Files and their animations as the card war names them: the first two promotions lie in files of their own kind. */
function medals(): Record<string, Figure> {
  // Makes three figures for each rank, with one clip in each. The file name and the clip name
  // differ at levels 1 and 2: the file shengli_baiyin holds the clip shengji_baiyin. Level 0,
  // qingtong, has shengji in both.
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

/**
 * The three clips follow one another: the first brings the bars in and leaves them at -12 and 12,
 * the second holds them there, and the third starts from the same places. A change to one of these
 * values makes the bars jump between clips. The 700 they travel is more than the 656 of their
 * length, so they clear the middle completely.
 */
const versus = thing({
  shownAt: 0.8,
  pieces: {
    left: {
      part: {
        box: [-660, -64, 664, 128],
        draw: () =>
          tag('path', { d: 'M-656 -56 H0 L-34 60 H-656 Z', fill: fade(['#7fd6ff', '#2f92f2', '#175bb0']) }),
      },
    },
    right: {
      part: {
        box: [-4, -64, 664, 128],
        // The slanted ends are parallel: at the top they lie at 0 and 34, at the bottom at -34 and
        // 0. That leaves a gap of 34 units, which grows to 58 once the clips have drawn the bars
        // 12 apart to each side.
        draw: () =>
          tag('path', { d: 'M656 60 H0 L34 -56 H656 Z', fill: fade(['#ff9a8a', '#f4503f', '#a8211a']) }),
      },
    },
    shine: { part: shine(360, '#fff6c0') },
    v: {
      part: {
        box: [-90, -100, 170, 190],
        // The edge has the darkest blue of the left bar, as the other letter has the darkest red
        // of the right one.
        draw: () => letters('V', 0, 58, 170, { edge: '#175bb0', line: 26 }),
      },
      at: [-56, -6],
    },
    s: {
      part: {
        box: [-90, -100, 170, 190],
        draw: () => letters('S', 0, 58, 170, { edge: '#a8211a', line: 26 }),
      },
      at: [56, 10],
    },
  },
  clips: {
    Animation1: {
      lasts: 900,
      moves: {
        left: beats([0, 320, 420], { x: [-700, 0, -12] }),
        right: beats([0, 320, 420], { x: [700, 0, 12] }),
        shine: { scale: pop(320, 500) },
        v: {
          ...beats([260, 480, 560, 660], { scale: [3, 0.84, 1.1, 1] }),
          alpha: [
            [260, 0],
            [330, 1],
          ],
        },
        s: {
          ...beats([360, 580, 660, 760], { scale: [3, 0.84, 1.1, 1] }),
          alpha: [
            [360, 0],
            [430, 1],
          ],
        },
      },
    },
    Animation2: {
      lasts: 1200,
      moves: {
        left: { x: [[0, -12]] },
        right: { x: [[0, 12]] },
        shine: { scale: sway(1200, 0.12, { around: 1 }) },
        v: { rotation: sway(1200, 3) },
        s: { rotation: sway(1200, -3) },
      },
    },
    Animation3: {
      lasts: 700,
      moves: {
        left: beats([200, 700], { x: [-12, -700] }),
        right: beats([200, 700], { x: [12, 700] }),
        shine: {
          scale: [
            [0, 1],
            [300, 1.8],
            [700, 0],
          ],
        },
        v: {
          scale: [
            [0, 1],
            [200, 1.2],
            [500, 0],
          ],
        },
        s: {
          scale: [
            [0, 1],
            [200, 1.2],
            [500, 0],
          ],
        },
      },
    },
  },
});

/** Chests, prizes, eggs that hatch, badges: by path. */
export const prizes = (): Record<string, Figure> => ({
  ...Object.fromEntries(
    Object.entries(CHESTS).map(([name, colors]) => [
      `spine/chest_${name}`,
      name === 'divine' ? chest(colors, 0.8, 2) : chest(colors, 0.2, 0.9),
    ]),
  ),
  'spine/niudan': machine,
  'spine/UI_Box_randomSeed': prizeBall,
  'spine/podan001': hatching(false),
  'spine/podan002': hatching(true),
  'spine/VS': versus,
  ...Object.fromEntries(Object.entries(medals()).map(([name, figure]) => [`spine/cardwar/${name}`, figure])),
});

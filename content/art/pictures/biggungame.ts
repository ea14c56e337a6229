/*
 * Draws the scenery and the gun for a game in which monsters come out of a tower towards the
 * player's wall, and exports them as a table of drawers by file name. Shapes are painted in the
 * order they are listed, so each drawer works from the back to the front: sky, hills, ground, then
 * whatever stands on it. The tower takes its shades from one palette, the wall and its turrets
 * from another. The parts of the gun are separate pictures, so each can be placed on its own. Most
 * coordinates are fixed and fit one another, so moving one shape often means moving its
 * neighbours.
 */
import { drawing, fade, glow, group, type Pictures, tag } from '../drawing';
import { emoji } from '../emoji';
import { path, rect } from '../frames';
import { cloud, scatter, shade, sun, tree } from '../scenery';
import { woodSign } from '../signs';

/**
 * Shades for the tower of the monsters: light and full make the fade of a block, dark is its
 * outline.
 */
const STONE = { light: '#d9cbf5', full: '#a993d8', dark: '#5f4a90' };

/**
 * The foot lies at y 200, the summit at 200 - high, and the base is twice as wide as the peak is
 * high. With x 80 and high 90 it runs from -10 to 170 and rises to 110. The ground that land
 * paints afterwards begins above 200 over the whole width, so the flat foot stays hidden. In land
 * the term (i * 47) % 60 makes the heights uneven but the same each time: 90, 137, 124, 111, 98
 * and 145.
 */
const peak = (x: number, high: number, color: string) =>
  path(
    `M${x - high} 200 Q${x - high * 0.3} ${180 - high * 0.7} ${x} ${200 - high} Q${x + high * 0.4} ${190 - high * 0.6} ${x + high} 200 Z`,
    color,
  );

/** Dry land in the evening sun, with a path for each of the three monsters. */
const land = () => ({
  ...drawing(
    1300,
    700,
    rect([0, 0, 1300, 260], 0, fade(['#7fa8ff', '#c9c3ff', '#ffd9b8'])),
    sun(420, 120, 40),
    cloud(640, 100, 190, 0.8),
    cloud(150, 130, 150, 0.7),
    ...[80, 330, 560, 800, 1010, 1240].map((x, i) =>
      peak(x, 90 + ((i * 47) % 60), i % 2 ? '#a58fd6' : '#b8a2e4'),
    ),
    path('M0 186 Q320 160 650 184 T1300 178 V700 H0 Z', fade(['#ffe6a6', '#f6c878', '#e3a65a'])),
    ...[264, 405, 551].map((y) =>
      path(
        `M-10 ${y - 26} Q330 ${y - 40} 660 ${y - 26} T1310 ${y - 28} V${y + 20} Q990 ${y + 32} 660 ${y + 20} T-10 ${y + 22} Z`,
        '#ffefc4',
      ),
    ),
    ...[...scatter(60, 9)].map(([x, y, size]) =>
      tag('ellipse', {
        cx: x * 1300,
        cy: 205 + y * 480,
        rx: 4 + size * 9,
        ry: 2 + size * 4,
        fill: '#c98a45',
        opacity: 0.35,
      }),
    ),
    ...[
      ['cactus', 500, 196, 54],
      ['cactus', 930, 200, 64],
      ['cactus', 176, 640, 92],
      ['cactus', 1180, 640, 110],
      ['rock', 440, 338, 36],
      ['rock', 820, 484, 44],
      ['rock', 60, 650, 54],
    ].map(
      ([name, x, y, size]) =>
        shade(Number(x), Number(y) + Number(size) * 0.45, Number(size)) +
        emoji(String(name), Number(x), Number(y), Number(size)),
    ),
    tree(60, 250, 140),
    tree(190, 230, 110),
  ),
  scale: 1 as const,
  quality: 82,
});

/**
 * Takes the upper left corner. The gate sets five of these along its top, 64 apart and 46 wide,
 * which leaves gaps of 18. They reach down to 34 + 56 = 90, and the band painted next starts at 78
 * and covers their lower ends.
 */
const stone = (x: number, y: number, width: number, height: number) =>
  rect([x, y, width, height], 7, fade([STONE.light, STONE.full]), STONE.dark, 3);

/** The tower out of which the monsters come. */
const gate = () =>
  drawing(
    320,
    450,
    tag('ellipse', { cx: 160, cy: 428, rx: 156, ry: 18, fill: '#5a3a2a', opacity: 0.3 }),
    rect([22, 70, 276, 360], 14, fade([STONE.light, STONE.full, '#8a76b8']), STONE.dark, 5),
    ...[10, 74, 138, 202, 266].map((x) => stone(x, 34, 46, 56)),
    rect([8, 78, 306, 26], 8, '#c7b5ec', STONE.dark, 3),
    ...[...scatter(9, 4)].map(([x, y], i) =>
      rect([34 + x * 214, 118 + (i % 3) * 34 + y * 6, 34, 16], 6, '#8a76b8', undefined, 0, 0.5),
    ),
    path('M60 428 V260 Q60 156 160 156 Q260 156 260 260 V428 Z', '#f0b84a', '#8f5a1f', 5),
    path('M78 428 V262 Q78 174 160 174 Q242 174 242 262 V428 Z', fade(['#2a1f5a', '#4a2f8a', '#7a4fc0'])),
    tag('circle', { cx: 160, cy: 300, r: 96, fill: glow(['#c8a0ff/0.8', '#c8a0ff/0']) }),
    emoji('ogre', 160, 128, 66),
    ...[36, 284].map(
      (x) =>
        tag('circle', { cx: x, cy: 196, r: 44, fill: glow(['#ffe27a/0.8', '#ffe27a/0']) }) +
        emoji('fire', x, 192, 34) +
        rect([x - 5, 208, 10, 34], 4, '#8a4f1d'),
    ),
  );

/**
 * Shades for the wall, its battlement and its turrets, from bright to dark. Faces fade from light
 * towards dim, and dark draws the outlines, so the separate shapes look like one building.
 */
const ROCK = { light: '#f4f7fb', full: '#c3cfdf', dim: '#93a4bd', dark: '#4c5c7a' };

/** One tooth of a battlement, this much larger than the farthest one. */
const merlon = (x: number, y: number, scale: number) =>
  group(
    { x, y, scale },
    rect([-17, -14, 34, 34], 6, fade([ROCK.full, ROCK.dim]), ROCK.dark, 3),
    rect([-17, -20, 34, 20], 6, fade([ROCK.light, '#dfe7f1']), ROCK.dark, 3),
  );

/** A round tower with its feet here. */
const turret = (x: number, y: number, scale: number) =>
  group(
    { x, y, scale },
    tag('ellipse', { cx: 6, cy: 0, rx: 74, ry: 14, fill: '#5a3a2a', opacity: 0.3 }),
    path('M-56 -120 H56 V-8 Q0 16 -56 -8 Z', fade([ROCK.light, ROCK.full, ROCK.dim], 'right'), ROCK.dark, 4),
    ...[
      [-44, -96],
      [12, -78],
      [-26, -46],
      [24, -34],
      [-48, -20],
    ].map(([left, top]) => rect([left, top, 26, 13], 5, '#a9b8cd', undefined, 0, 0.8)),
    path('M-10 -38 V-62 Q0 -78 10 -62 V-38 Z', '#33405c', ROCK.dark, 3),
    rect([-66, -136, 132, 24], 9, fade([ROCK.light, ROCK.full]), ROCK.dark, 4),
    ...[-50, -17, 17, 50].map((tooth) =>
      rect([tooth - 12, -162, 24, 32], 6, fade([ROCK.light, ROCK.full]), ROCK.dark, 4),
    ),
  );

/** The player's wall from one tower to the next: it comes nearer towards the lower end. The gun looks out in the middle. */
const wall = () =>
  drawing(
    230,
    610,
    path('M150 160 L186 166 L214 552 H150 Z', '#5a3a2a44'),
    path('M132 140 L156 166 L168 548 L150 540 Z', fade([ROCK.dim, '#7f90ab']), ROCK.dark, 4),
    ...[0.2, 0.34, 0.48, 0.62, 0.76, 0.9].map((part) =>
      path(`M${134 + 17 * part} ${140 + 400 * part} l${21 - 5 * part} 24`, 'none', ROCK.dark, 3),
    ),
    path('M70 140 H132 L150 540 H34 Z', fade(['#e8edf4', '#cfd9e6']), ROCK.dark, 4),
    ...[...Array(8).keys()].map((i) => {
      // Eight rows of blocks, 44 apart, with seams from 172 to 480. The upright joint of the last
      // row ends at 524, still above the foot of the wall at 540.
      const y = 172 + i * 44;
      // The left side of the wall moves from x 70 at the top to 34 at the foot, 36 units over a
      // height of 400, which is 0.09 for each unit down. The seam at 480 therefore starts at 70 -
      // 30.6 = 39.4, right on the slanted side. If the outline of the wall changes, this factor
      // must follow, as must the 0.045 that shifts the merlons along the right side.
      const reach = (y - 140) * 0.09;
      // One path holds the seam across the wall and a single upright joint below it. The joint
      // alternates between x 88 and x 108, so that joints in neighbouring rows do not line up. On
      // the right the seam stops slightly short of the side of the wall.
      return path(
        `M${70 - reach} ${y} H${130 + reach * 0.45} M${i % 2 ? 88 : 108} ${y} v44`,
        'none',
        '#a9b8cd',
        3,
      );
    }),
    ...[168, 208, 318, 366, 418].map((y) => merlon(128 + (y - 140) * 0.045, y, 0.8 + y / 1100)),
    path('M140 60 V22', 'none', ROCK.dark, 4),
    path('M141 22 L172 32 L141 43 Z', fade(['#ff8f6f', '#e0492f']), '#8f2a1a', 3),
    turret(108, 156, 0.62),
    turret(98, 590, 1.12),
  );

/**
 * The barrel points to the right. The dark opening is painted after the golden ring of the muzzle,
 * or the ring would hide it. The highlight along the top is a white line with an opacity of its
 * own in the last two digits of the colour.
 */
const barrel = () =>
  drawing(
    220,
    100,
    path(
      'M40 14 Q110 4 176 22 V78 Q110 96 40 86 Q8 84 8 50 Q8 16 40 14 Z',
      fade(['#8fa3c4', '#56658a', '#37435f']),
      '#26304a',
      5,
    ),
    path('M44 24 Q110 14 168 28', 'none', '#ffffff66', 8),
    rect([60, 8, 16, 84], 6, fade(['#ffe08a', '#e08a1f']), '#8f5a1f', 3),
    rect([168, 10, 42, 80], 14, fade(['#ffe08a', '#f0a030', '#c9700f']), '#8f5a1f', 4),
    tag('ellipse', { cx: 207, cy: 50, rx: 7, ry: 28, fill: '#26304a' }),
    emoji('star', 124, 50, 38),
  );

/**
 * Each of the four lines runs through the whole wheel, so they make eight spokes, and a turn of
 * 180 would only repeat the first. The hub comes last to cover the point where they cross. The
 * result is one string, so a caller can use it like any single shape.
 */
const wheel = (x: number, y: number, r: number) =>
  tag('circle', { cx: x, cy: y, r, fill: '#e2a05c', stroke: '#7a4a1d', 'stroke-width': 8 }) +
  [0, 45, 90, 135]
    .map((turn) => group({ x, y, turn }, path(`M${6 - r} 0 H${r - 6}`, 'none', '#7a4a1d', 6)))
    .join('') +
  tag('circle', { cx: x, cy: y, r: r * 0.26, fill: '#ffd05a', stroke: '#7a4a1d', 'stroke-width': 4 });

/**
 * The wheels come after the body and so stand in front of it. Each has a radius of 34 plus half a
 * line of 4, so they span 8 to 174 of the 180 units and touch down at 140, on the shadow centred
 * at 138.
 */
const carriage = () =>
  drawing(
    180,
    150,
    tag('ellipse', { cx: 90, cy: 138, rx: 84, ry: 11, fill: '#5a3a2a', opacity: 0.35 }),
    path('M14 104 L58 22 H112 L166 104 Z', fade(['#d98f4a', '#a8622a']), '#7a4a1d', 5),
    wheel(46, 102, 34),
    wheel(136, 102, 34),
  );

/**
 * The same curve is drawn twice, a wide brown line and a thin light one with a 7 6 pattern, which
 * gives the look of twisted strands. Both must keep the same path. The ring has an outer radius of
 * 13 around y 88, so its top at 75 meets the rope, which ends at 76.
 */
const rope = () =>
  drawing(
    30,
    104,
    path('M15 4 Q20 40 15 76', 'none', '#8a4f1d', 8),
    path('M15 4 Q20 40 15 76', 'none', '#ffd98a', 4, '7 6'),
    tag('circle', { cx: 15, cy: 88, r: 10, fill: 'none', stroke: '#e0492f', 'stroke-width': 6 }),
  );

/**
 * With half of its line the ball reaches 29.5 units from the centre, inside the 32 that the
 * picture allows. The pale spot at the upper left lies under the star, since it is painted first.
 */
const shell = () =>
  drawing(
    64,
    64,
    tag('circle', {
      cx: 32,
      cy: 32,
      r: 28,
      fill: glow(['#8fa3c4', '#3f4c68', '#26304a']),
      stroke: '#26304a',
      'stroke-width': 3,
    }),
    tag('ellipse', { cx: 23, cy: 20, rx: 9, ry: 6, fill: '#fff', opacity: 0.65 }),
    emoji('star', 34, 36, 24),
  );

/** What a monster holds up: a board on a stick, and a larger one for pictures. */
const board = (width: number, height: number) =>
  drawing(
    width,
    height + 26,
    rect([width / 2 - 5, height - 12, 10, 38], 4, '#a8622a', '#7a4a1d', 2),
    rect([3, 3, width - 6, height - 6], 16, '#fffaf0', '#c57d33', 5),
  );

/** The player's gun on its wall, and the tower of the monsters. */
export const biggungame: Pictures = {
  'bg.jpg': land,
  'gate.png': gate,
  'wall.png': wall,
  'biggun.png': barrel,
  'carriage.png': carriage,
  'handle.png': rope,
  'shell.png': shell,
  'wordBg.png': () => board(104, 66),
  'pictureBg.png': () => board(104, 94),
  'sign.png': () => woodSign(460),
};

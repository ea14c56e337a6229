/*
 * Paints a wide picture of a cave in a cliff with a heap of gold in it. The list in treasureCave
 * runs from back to front: sky, cliff, dark mouth, hoard, then moss, vines and plants, and at last
 * the ground with its crystals and boulders. The mouth has to follow the cliff and precede the
 * hoard, or the gold would vanish behind it. The hoard asks surface how high the heap is at an x,
 * so that its coins follow the ellipse beneath them; outside that ellipse surface stays at 560.
 */
import { drawing, fade, glow, line, tag } from './drawing';
import { emoji } from './emoji';
import { path, rect } from './frames';
import { boulder, moss } from './rocks';
import { bush, cloud, scatter, sun, tree } from './scenery';
import { coin, crystal } from './treasures';

/**
 * The body of the cliff fades through these three; its lit and shaded faces are laid over it, half
 * transparent.
 */
const ROCK = ['#f6d9a8', '#dba86e', '#a86f45'];
/**
 * Serves for outlines, cracks and shaded faces, and for the edge of the mouth as well, which ties
 * the opening to the rock.
 */
const CRACK = '#8a5632';

/** The mouth of the cave. */
const MOUTH =
  'M312 560 Q296 380 352 270 Q420 168 540 150 Q660 118 790 158 Q946 184 1006 300 Q1050 420 1036 560 Z';

/** A face of the rock, turned to the light or away from it. */
const plane = (d: string, fill: string, opacity: number) => tag('path', { d, fill, opacity });

/**
 * The faces reuse corners of the outline, such as 190 300, 262 236 and 292 140, so a corner that
 * moves has to move in both. White faces lie on the left, where the sun stands, and dark ones on
 * the right.
 */
const cliff = () =>
  [
    path(
      'M120 600 L138 470 L176 420 L190 300 L262 236 L292 140 L404 108 L470 44 L610 58 L700 22 L836 62 L900 110 L1010 136 L1050 236 L1116 290 L1128 410 L1170 470 L1186 600 Z',
      fade(ROCK),
      CRACK,
      5,
    ),
    plane('M190 300 L262 236 L292 140 L330 214 L290 330 L214 400 Z', '#fff', 0.28),
    plane('M404 108 L470 44 L610 58 L560 116 L430 150 Z', '#fff', 0.32),
    plane('M1050 236 L1116 290 L1128 410 L1170 470 L1186 600 H1040 L1060 420 L1010 320 Z', CRACK, 0.24),
    plane('M836 62 L900 110 L1010 136 L1050 236 L960 214 L850 130 Z', CRACK, 0.16),
    line('M176 420 L236 430 L262 486 M1128 410 L1072 442 L1064 500 M700 22 L716 74 L690 108', 5, CRACK),
  ].join('');

/** How high the gold lies there. */
const surface = (x: number) => 560 - 160 * Math.sqrt(Math.max(0, 1 - ((x - 674) / 358) ** 2));

/** Gold that lies in a heap, with what sticks out of it. */
const hoard = () =>
  [
    tag('ellipse', {
      cx: 656,
      cy: 400,
      rx: 340,
      ry: 200,
      fill: glow(['#ffe27a/0.95', '#ff9a3c/0.4', '#ff9a3c/0']),
    }),
    emoji('crown', 372, 440, 90, { turn: -14 }),
    tag('ellipse', { cx: 674, cy: 560, rx: 358, ry: 160, fill: fade(['#ffe27a', '#ffab1f', '#d97d10']) }),
    ...[...scatter(110, 9)]
      .map(([across, down, size]) => {
        // For an across from 0 to 1 this runs from 342 to 1006, which keeps the middles of the
        // coins 26 inside either end of the ellipse.
        const x = 342 + across * 664;
        // Starts 10 below the surface and goes down towards 566. The power of 1.4 draws the coins
        // upwards: in the middle of the heap, where the surface is 400, a down of 0.5 gives about
        // 469 instead of 488. Sorting by y afterwards lets lower coins cover those behind them.
        return [x, surface(x) + 10 + down ** 1.4 * (556 - surface(x)), 30 + size * 12];
      })
      .sort(([, a], [, b]) => a - b)
      .map(([x, y, size]) => coin(x, y, size)),
    emoji('gem-stone', 392, 494, 50, { turn: -12 }),
    emoji('ring', 468, 474, 44),
    emoji('gem-stone', 900, 520, 46, { hue: 130, turn: 10 }),
  ].join('');

/** A vine over the mouth. */
const vine = (x: number, y: number, length: number) =>
  line(`M${x} ${y} q8 ${length / 2} 0 ${length}`, 5, '#4fa93a') +
  [0.35, 0.6, 0.85, 1]
    .map((at, i) =>
      tag('ellipse', {
        cx: x + (i % 2 ? 9 : -5),
        cy: y + at * length,
        rx: 10,
        ry: 6,
        fill: i % 2 ? '#8fdc5a' : '#6cc748',
      }),
    )
    .join('');

/** A cave in the cliffs, full of treasures. */
export const treasureCave = () => ({
  ...drawing(
    1300,
    700,
    rect([0, 0, 1300, 700], 0, fade(['#6fcaf7', '#c6efff', '#fff3d0'])),
    sun(80, 150, 42),
    cloud(210, 90, 190),
    cloud(1160, 110, 200),
    cliff(),
    path(MOUTH, fade(['#2c1f52', '#54305f', '#8a4a4a']), CRACK, 14),
    hoard(),
    moss(470, 52, 150),
    moss(760, 46, 130),
    moss(330, 130, 110),
    moss(980, 138, 110),
    moss(214, 300, 100),
    moss(1092, 292, 100),
    ...[
      [420, 196, 70],
      [470, 170, 44],
      [880, 186, 60],
      [930, 222, 84],
    ].map(([x, y, length]) => vine(x, y, length)),
    bush(70, 572, 150),
    bush(1250, 572, 150),
    tree(30, 560, 250),
    tree(1276, 560, 270),
    path('M0 530 Q325 520 650 544 T1300 524 V700 H0 Z', fade(['#b6ee7c', '#77cf52', '#4fa93a'])),
    ...[
      [262, 528, 116],
      [212, 560, 80],
      [1050, 530, 122],
      [1106, 562, 84],
    ].map(([x, y, size]) => crystal(x, y, size)),
    boulder(142, 592, 110),
    boulder(1178, 594, 124),
    path('M0 626 Q325 592 650 626 T1300 618 V700 H0 Z', '#5fb945'),
  ),
  scale: 1 as const,
  quality: 82,
});

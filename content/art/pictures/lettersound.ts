/*
 * Draws an evening theatre and the loose pieces that belong to it, and maps each file name to a
 * function that builds the picture when called. Shapes are SVG text, and a later shape covers an
 * earlier one, so the backdrop comes first and the curtains and the hanging border last. One
 * curtain function serves both sides: with a flip of -1 it starts at 1300 and runs left to 1150.
 * The floor lines are 84 apart at the back and 150 at the front, which gives the floor its depth.
 */
import { drawing, fade, glow, group, type Pictures, tag } from '../drawing';
import { emoji } from '../emoji';
import { path, rect } from '../frames';
import { scatter } from '../scenery';
import { icon, woodSign } from '../signs';

/** A fold is a light and a dark stripe. */
const curtain = (x: number, width: number, flip = 1) =>
  group(
    { x, scaleX: flip },
    path(
      `M0 0 H${width} Q${width * 0.9} 300 ${width * 0.55} 470 Q${width * 0.7} 600 ${width * 0.8} 700 H0 Z`,
      fade(['#f0506a', '#c92f56', '#a82350']),
    ),
    ...[0.14, 0.36, 0.58, 0.8].map((at) =>
      path(
        `M${width * at} 0 Q${width * at * 0.94} 300 ${width * at * 0.6} 470 Q${width * at * 0.74} 600 ${width * at * 0.82} 700`,
        'none',
        '#8f1d45',
        9,
      ),
    ),
    rect([-4, 452, width * 0.66, 30], 12, fade(['#ffe08a', '#e0952a']), '#8f5a1f', 3),
  );

/** A theatre in the evening, ready for a choir. */
const theatre = () => ({
  ...drawing(
    1300,
    700,
    rect([0, 0, 1300, 700], 0, fade(['#3a2f8f', '#5f4fc4', '#8f7ae0'])),
    tag('ellipse', {
      cx: 650,
      cy: 330,
      rx: 620,
      ry: 380,
      fill: glow(['#ffe9b0/0.75', '#ffd9a0/0.3', '#ffd9a0/0']),
    }),
    ...[...scatter(40, 6)].map(([x, y, r]) =>
      tag('circle', { cx: 120 + x * 1060, cy: 80 + y * 440, r: 1.5 + r * 3, fill: '#fff6c8', opacity: 0.7 }),
    ),
    rect([0, 560, 1300, 140], 0, fade(['#e2a05c', '#a8622a'])),
    ...[...Array(14).keys()].map((i) =>
      path(`M${650 + (i - 6.5) * 84} 560 L${650 + (i - 6.5) * 150} 700`, 'none', '#8a4f1d66', 4),
    ),
    rect([0, 556, 1300, 9], 0, '#ffd98a'),
    curtain(0, 150),
    curtain(1300, 150, -1),
    ...[...Array(11).keys()].map((i) =>
      path(
        `M${i * 120 - 10} 0 H${i * 120 + 110} V26 Q${i * 120 + 50} 84 ${i * 120 - 10} 26 Z`,
        fade(['#f0506a', '#b82a55']),
        '#ffd05a',
        5,
      ),
    ),
  ),
  scale: 1 as const,
  quality: 82,
});

/**
 * Shared by single stairs and by the canvas that holds them, so lips, bodies and shadow keep the
 * same width. The lamps do not follow it: their count and spacing are fixed for 1140.
 */
const WIDE = 1140;

/** One of three stairs, each in front of the one before. */
const stair = (y: number, light: string, dark: string) =>
  rect([14, y, WIDE - 28, 160], 10, fade([light, dark])) +
  rect([0, y - 8, WIDE, 26], 12, fade(['#ffe9b8', '#e8b36a']), '#a8622a', 4) +
  [...Array(23).keys()]
    .map((i) => {
      // Lamps run from 42 to 42 + 22 * 48 = 1098, which leaves 42 free at both ends. Being 34
      // down, their glow of radius 15 starts just below the lip, which ends at y + 18.
      const [cx, cy] = [42 + i * 48, y + 34];
      return (
        tag('circle', { cx, cy, r: 15, fill: glow(['#fff3a0/0.8', '#fff3a0/0']) }) +
        tag('circle', { cx, cy, r: 5, fill: '#fff8d0' })
      );
    })
    .join('');

/**
 * Goes from the back to the front, because each lip hides the foot of the stair behind it: the
 * first body ends at 170, and the next lip covers 153 to 179. The lowest stair is drawn by hand,
 * since it has rounded lower corners and no lamps.
 */
const stairs = () =>
  drawing(
    WIDE,
    390,
    tag('ellipse', { cx: WIDE / 2, cy: 372, rx: WIDE / 2, ry: 16, fill: '#3a1f10', opacity: 0.35 }),
    stair(10, '#7f6ae0', '#5f4ab8'),
    stair(161, '#6f8cf0', '#4a62c4'),
    path(
      `M14 310 H${WIDE - 14} V362 Q${WIDE - 14} 372 ${WIDE - 26} 372 H26 Q14 372 14 362 Z`,
      fade(['#59b0f0', '#2f7fc4']),
    ),
    rect([0, 302, WIDE, 26], 12, fade(['#ffe9b8', '#e8b36a']), '#a8622a', 4),
  );

/** From a lamp above the stage. */
const beam = () =>
  drawing(300, 640, path('M140 0 H160 L300 600 Q150 660 0 600 Z', fade(['#fff6c8/0.55', '#fff6c8/0.1'])));

/** The parrot says which letter has to be found. */
const parrot = () =>
  drawing(
    150,
    176,
    rect([70, 112, 12, 62], 4, '#a8622a', '#7a4a1d', 3),
    rect([22, 112, 108, 14], 7, fade(['#e2a05c', '#a8622a']), '#7a4a1d', 3),
    emoji('parrot', 76, 62, 118, { flip: true }),
  );

/**
 * The stem is drawn twice: brown at 11, then yellow at 6, which leaves an edge of 2.5 on both
 * sides. The heads come last and cover the ends of the stem.
 */
const note = () =>
  drawing(
    56,
    64,
    path('M20 50 V12 L46 5 V42', 'none', '#8f5a1f', 11),
    path('M20 50 V12 L46 5 V42', 'none', '#ffe27a', 6),
    ...[
      [14, 51],
      [40, 44],
    ].map(([cx, cy]) =>
      tag('ellipse', { cx, cy, rx: 10, ry: 8, fill: '#ffe27a', stroke: '#8f5a1f', 'stroke-width': 3 }),
    ),
  );

/** Where letters sing. */
export const lettersound: Pictures = {
  'bg.jpg': theatre,
  'stairs.png': stairs,
  'beam.png': beam,
  'parrot.png': parrot,
  'note.png': note,
  'crown.png': () => icon('crown', 50),
  'sign.png': () => woodSign(620),
};

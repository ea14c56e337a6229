/*
 * Draws a hall for medals and what belongs in it: stands, light, buttons, a chest and the medals
 * of seven levels. The export maps file names to functions, so a picture is drawn only when its
 * entry is called. The medals are named by adding the level to 10400, which makes level 3 the file
 * 10403.png. Measures are those of the single picture, and its first two numbers are its width and
 * height.
 */
import { adventurerMedal } from '../adventurerMedal';
import { type Drawing, drawing, fade, glow, group, type Pictures, tag } from '../drawing';
import { emoji } from '../emoji';
import { panel, pill, rect } from '../frames';
import { scatter } from '../scenery';
import { signButton } from '../signs';
import { privilegeCoin, privilegeCoinIcon } from '../treasures';

/**
 * Drawn once for the left side. For -1 the group starts at x 1300 and is mirrored, so a point at
 * 250 lands at 1050. The three folds start further right and bend higher with each i, and end
 * between x 20 and 52 at y 330. The golden band is painted last to cover these ends.
 */
const curtain = (side: 1 | -1) =>
  group(
    { x: side > 0 ? 0 : 1300, scale: 1, scaleX: side },
    tag('path', {
      d: 'M0 0 H250 Q236 190 96 330 Q70 350 70 390 L82 590 Q62 604 42 592 T0 596 Z',
      fill: fade(['#ff7a6a', '#c22b3a']),
    }),
    ...[46, 104, 166].map((x, i) =>
      tag('path', {
        d: `M${x + 20} 0 Q${x} ${190 - i * 20} ${20 + i * 16} 330`,
        fill: 'none',
        stroke: '#8f1b30',
        'stroke-width': 10,
        opacity: 0.35,
        'stroke-linecap': 'round',
      }),
    ),
    tag('path', {
      d: 'M82 588 Q62 602 42 590 T0 594',
      fill: 'none',
      stroke: '#ffd05a',
      'stroke-width': 10,
      'stroke-linecap': 'round',
    }),
    tag('path', {
      d: 'M98 328 Q54 346 0 346',
      fill: 'none',
      stroke: '#ffd05a',
      'stroke-width': 14,
      'stroke-linecap': 'round',
    }),
  );

const CONFETTI = ['#ffd53d', '#ff7a93', '#5fd0ff', '#8fe07a', '#ffffff'];

/** The hall in which the medals stand. */
function hall(): Drawing {
  // The scattered values are used as fractions of an area 940 by 330 that starts at 180 90. Width,
  // height and colour repeat after 3, 2 and 5 pieces, so the same combination returns only after
  // 30.
  const confetti = [...scatter(70, 7)].map(([x, y], i) =>
    tag('rect', {
      x: 180 + x * 940,
      y: 90 + y * 330,
      width: i % 3 ? 7 : 10,
      height: i % 2 ? 12 : 7,
      rx: 2,
      fill: CONFETTI[i % CONFETTI.length],
      opacity: 0.75,
    }),
  );
  // The order matters: the floor covers the lower ends of the beams, and the curtains hang before
  // everything. The beams turn about 650 -60, a point above the picture, so they fan out from a
  // lamp that is not seen. Scale and quality stand after the spread, to win over what drawing
  // returns.
  return {
    ...drawing(
      1300,
      700,
      tag('rect', { width: 1300, height: 700, fill: fade(['#3b1f8f', '#7a4be0', '#c79bff']) }),
      tag('ellipse', {
        cx: 650,
        cy: 250,
        rx: 620,
        ry: 400,
        fill: glow(['#ffe9a8/0.95', '#ffb8f0/0.45', '#ffb8f0/0']),
      }),
      ...[-34, -17, 0, 17, 34].map((turn) =>
        tag('path', {
          d: 'M620 -60 H680 L780 560 H520 Z',
          fill: fade(['#ffffff/0.5', '#ffffff/0']),
          transform: `rotate(${turn} 650 -60)`,
        }),
      ),
      ...confetti,
      tag('path', { d: 'M0 520 Q650 430 1300 520 V700 H0 Z', fill: fade(['#6a3fc8', '#3a1f86']) }),
      tag('path', { d: 'M0 520 Q650 430 1300 520', fill: 'none', stroke: '#ffd05a', 'stroke-width': 7 }),
      curtain(1),
      curtain(-1),
    ),
    scale: 1,
    quality: 82,
  };
}

/** One of the stands on which the medals lie. */
const stand = (width: number, height: number): Drawing =>
  drawing(
    width + 24,
    height + 16,
    rect([12, 14, width, height], 16, fade(['#fff3d0', '#e8b45e']), '#a86a20', 4),
    rect([2, 2, width + 20, 26], 13, fade(['#fffbe8', '#ffd98a']), '#a86a20', 4),
  );

/**
 * 16 rays at steps of 22.5 degrees close the circle. The count has to stay even for long and short
 * rays to alternate all the way round. The long ones reach 160 from a middle at 165, so they stay
 * just inside the picture; the glow comes last and hides where they meet.
 */
const rays = () =>
  drawing(
    330,
    330,
    group(
      { x: 165, y: 165 },
      ...Array.from({ length: 16 }, (_, i) =>
        tag('path', {
          d: `M0 0 L-15 ${i % 2 ? -130 : -160} H15 Z`,
          fill: fade(['#fff3a0/0', '#ffe25a/0.95']),
          transform: `rotate(${i * 22.5})`,
        }),
      ),
      tag('circle', { cx: 0, cy: 0, r: 130, fill: glow(['#fffbe0/0.95', '#ffe25a/0.5', '#ffe25a/0']) }),
    ),
  );

/**
 * The tip points to 27 58, the middle of the width, so the marker is to be placed by that point.
 * The triangle starts at y 44, inside the circle that ends at 49, and so the two join without a
 * gap.
 */
const marker = () =>
  drawing(
    54,
    60,
    tag('path', { d: 'M17 44 H37 L27 58 Z', fill: '#ffffff' }),
    tag('circle', { cx: 27, cy: 25, r: 24, fill: '#ffffff' }),
    privilegeCoin(27, 25, 44),
  );

/** The chest out of which the privileges come. */
const chest = () =>
  drawing(
    130,
    110,
    tag('ellipse', { cx: 65, cy: 100, rx: 56, ry: 9, fill: '#1f0f55', opacity: 0.35 }),
    rect([14, 46, 102, 52], 12, fade(['#ffb45e', '#c9661f']), '#7a3a10', 4),
    tag('path', {
      d: 'M14 48 Q14 12 50 12 H80 Q116 12 116 48 Z',
      fill: fade(['#ffcf7a', '#e8842a']),
      stroke: '#7a3a10',
      'stroke-width': 4,
    }),
    ...[30, 88].map((x) => rect([x, 13, 12, 84], 3, fade(['#ffe680', '#ffa51f']), '#7a3a10', 2.5)),
    rect([50, 36, 30, 34], 9, fade(['#ffffff', '#ffe08a']), '#7a3a10', 3),
    emoji('star', 65, 53, 20),
  );

/** The hall of the adventurer's levels. */
export const achieve: Pictures = {
  'Background.jpg': hall,
  'podium.png': () => stand(272, 114),
  'stand.png': () => stand(250, 74),
  'glow.png': rays,
  'name.png': () => drawing(244, 52, pill('blue', 244, 52).body),
  'before.png': () => signButton('back', 'orange', 84),
  'after.png': () => signButton('on', 'orange', 84),
  'marker.png': marker,
  'coin.png': () => privilegeCoinIcon(),
  'item.png': () => panel(262, 116, { fill: '#fff6e0', radius: 26, depth: 9 }),
  'mimaxiang.png': chest,
  'hadvip.png': () => drawing(230, 72, pill('blue', 230, 72).body, emoji('wrapped-gift', 40, 33, 44)),
  ...Object.fromEntries(
    [1, 2, 3, 4, 5, 6, 7].map((level) => [`${10400 + level}.png`, () => adventurerMedal(level)]),
  ),
};

/*
 * Draws the scenes that stand behind the pictures of words, each as a string of SVG tags on an
 * area of 640 by 320. What comes later in a string covers what came before, so each scene begins
 * with the sky or wall and goes on towards the front. Most get their two colours from the caller,
 * while the sea brings its own. Repeated things are placed by sums on their index or by scatter
 * with fixed numbers, and nothing is kept between calls except the shared clouds.
 */
import { fade, glow, group, tag } from './drawing';
import { rect } from './frames';
import { cloud, scatter } from './scenery';

/** The size of a scene behind the picture of a word. */
export const [WIDE, HIGH] = [640, 320];

/**
 * The order matters, since both are strings and a swap would go unnoticed by the compiler. Light
 * mostly serves for the sky or the wall, full for the ground and the shapes on it. In the air and
 * in the dream the sky itself starts with full and ends with light.
 */
export type Colors = [light: string, full: string];

/**
 * Covers the whole area, so it has to come first in a scene: anything before it would be hidden.
 * Scenes that want an even wall pass the same colour twice, as the table, the office and the page
 * do.
 */
const sky = (colors: Colors) => tag('rect', { width: WIDE, height: HIGH, fill: fade(colors) });
/**
 * Made once when the module loads and reused as the same string by several scenes. The two clouds
 * are placed at x 86 and 560, to either side of the middle at 320, where the picture of the word
 * stands.
 */
const clouds = cloud(86, 92, 130, 0.6) + cloud(560, 74, 150, 0.6);

/** Hills, with a flower here and there. */
export const meadow = ([light, full]: Colors) =>
  sky(['#d9f3ff', light]) +
  clouds +
  tag('path', { d: 'M0 214 Q150 150 330 206 T640 184 V320 H0 Z', fill: full, opacity: 0.55 }) +
  tag('path', { d: 'M0 252 Q200 214 380 246 T640 232 V320 H0 Z', fill: full }) +
  [...scatter(12, 11)]
    .map(([x, y, kind]) =>
      group(
        { x: x * WIDE, y: 262 + y * 50, scale: 0.8 + kind * 0.5 },
        tag('circle', { r: 6, fill: '#fff', opacity: 0.8 }),
        tag('circle', { r: 2.6, fill: '#ffd24d' }),
      ),
    )
    .join('');

/** A wall, and a table with a cloth. */
export const table = ([light, full]: Colors) =>
  sky([light, light]) +
  Array.from({ length: 11 }, (_, i) =>
    tag('rect', { x: i * 62 - 8, width: 26, height: 232, fill: '#fff', opacity: 0.45 }),
  ).join('') +
  tag('rect', { y: 226, width: WIDE, height: 94, fill: fade([full, full]) }) +
  tag('rect', { y: 226, width: WIDE, height: 9, fill: '#fff', opacity: 0.7 }) +
  Array.from({ length: 17 }, (_, i) =>
    tag('path', { d: `M${i * 40} 320 l20 -22 l20 22 Z`, fill: '#fff', opacity: 0.35 }),
  ).join('');

/** Up in the air. */
export const air = ([light, full]: Colors) =>
  sky([full, light]) + clouds + cloud(150, 268, 190, 0.75) + cloud(500, 286, 230, 0.75);

/** Water below, and a horizon. */
export const sea = () =>
  sky(['#c9efff', '#effbff']) +
  clouds +
  tag('rect', { y: 176, width: WIDE, height: 144, fill: fade(['#8fe3f2', '#3fa9e0']) }) +
  [204, 236, 272, 304]
    .map((y, i) =>
      tag('path', {
        d: `M${-40 - i * 30} ${y} q30 -12 60 0 ${'t60 0 '.repeat(13)}`,
        fill: 'none',
        stroke: '#fff',
        'stroke-width': 4 + i,
        opacity: 0.45,
      }),
    )
    .join('');

/** Houses far away, and a road. */
export const street = ([light, full]: Colors) =>
  sky(['#cfeeff', light]) +
  clouds +
  [40, 118, 196, 416, 494, 572]
    .map((x, i) =>
      tag('rect', {
        x: x - 30,
        y: 150 - (i % 3) * 26,
        width: 62,
        height: 130,
        rx: 6,
        fill: full,
        opacity: 0.45,
      }),
    )
    .join('') +
  tag('rect', { y: 236, width: WIDE, height: 84, fill: fade(['#b9c3d6', '#97a3ba']) }) +
  tag('path', {
    d: 'M20 282 H640',
    stroke: '#fff',
    'stroke-width': 7,
    'stroke-dasharray': '52 36',
    opacity: 0.8,
  });

/** A stage with light behind the person who stands there. */
export const stage = ([light, full]: Colors) =>
  sky([light, full]) +
  Array.from({ length: 12 }, (_, i) =>
    tag('path', {
      d: 'M0 0 L-46 -400 H46 Z',
      fill: '#fff',
      opacity: 0.32,
      transform: `translate(320 170) rotate(${i * 30 + 15})`,
    }),
  ).join('') +
  tag('circle', { cx: 320, cy: 165, r: 190, fill: glow(['#fff/.9', '#fff/.5', '#fff/0']) });

/** Mountains far away, and a row of firs. */
export const forest = ([light, full]: Colors) =>
  sky(['#d3f0ff', light]) +
  clouds +
  tag('path', {
    d: 'M0 214 L96 116 L158 176 L236 92 L330 196 L428 108 L494 170 L566 120 L640 196 V320 H0 Z',
    fill: '#a9cfe6',
    opacity: 0.6,
  }) +
  Array.from({ length: 17 }, (_, i) =>
    group(
      { x: i * 41 - 6, y: 252 - ((i * 7) % 4) * 5, scale: 0.85 + ((i * 5) % 3) * 0.16 },
      tag('path', { d: 'M0 -96 L25 -46 H13 L31 -10 H-31 L-13 -46 H-25 Z', fill: full, opacity: 0.65 }),
    ),
  ).join('') +
  tag('path', { d: 'M0 244 Q180 222 340 240 T640 234 V320 H0 Z', fill: full });

/** A bright room with two windows, and a long desk. */
export const office = ([light, full]: Colors) =>
  sky([light, light]) +
  [34, 446]
    .map((x) =>
      [
        rect([x, 30, 160, 166], 10, fade(['#bfe9ff', '#eefaff']), '#fff', 12),
        rect([x + 22, 126, 34, 64], 4, full, undefined, 0, 0.35),
        rect([x + 62, 96, 40, 94], 4, full, undefined, 0, 0.35),
        rect([x + 108, 140, 32, 50], 4, full, undefined, 0, 0.35),
        rect([x + 76, 32, 8, 162], 0, '#fff'),
      ].join(''),
    )
    .join('') +
  rect([0, 232, WIDE, 88], 0, fade([full, full])) +
  rect([0, 232, WIDE, 10], 0, '#fff', undefined, 0, 0.55);

/** The lines of a globe, and a way around it. */
export const globe = ([light, full]: Colors) => {
  // Shared by the curves in both directions. Without "none" SVG would fill the ellipses and the
  // open paths with black, and they would hide the ball beneath them.
  const line = { fill: 'none', stroke: '#fff', 'stroke-width': 5, opacity: 0.45 };
  // The ball has its middle at y 300 and a radius of 290, so its top is at y 10 and little more
  // than its upper half is seen. The ellipses share that height and meet at the top. The ends of
  // the cross lines follow the rim: at y 150 half the width is the root of 290² - 150², about 248,
  // which gives 72 and 568, written as 70 and 570. Whoever moves the ball or adds a line must
  // adapt both lists of ends. The clouds come last, to float in front.
  return [
    sky([light, light]),
    tag('circle', { cx: 320, cy: 300, r: 290, fill: fade([full, light]) }),
    ...[290, 190, 90].map((rx) => tag('ellipse', { cx: 320, cy: 300, rx, ry: 290, ...line })),
    ...[70, 150, 230, 310].map((y, i) =>
      tag('path', {
        d: `M${[150, 70, 38, 30][i]} ${y} Q320 ${y + 34} ${[490, 570, 602, 610][i]} ${y}`,
        ...line,
      }),
    ),
    clouds,
  ].join('');
};

/**
 * A star with four points, 14 units from its middle to each tip; the control points close to the
 * middle pull its sides inwards. It is drawn around 0, 0 so that a group can place and scale it
 * without shifting it: at a scale of 0.5 the tips reach 7 units.
 */
const TWINKLE = 'M0 -14 Q2 -2 14 0 Q2 2 0 14 Q-2 2 -14 0 Q-2 -2 0 -14 Z';

/** Clouds to think on, among soft stars. */
export const dream = ([light, full]: Colors) =>
  sky([full, light]) +
  [...scatter(22, 5)]
    .map(([x, y, size]) =>
      group(
        { x: x * WIDE, y: y * 230 + 10, scale: 0.5 + size * 0.9 },
        tag('path', { d: TWINKLE, fill: '#fff', opacity: 0.85 }),
      ),
    )
    .join('') +
  cloud(70, 262, 230, 0.75) +
  cloud(322, 300, 300, 0.75) +
  cloud(570, 258, 240, 0.75);

/** The sky of a long day: rings of light that rise behind the hills. */
export const daylight = ([light, full]: Colors) =>
  sky(['#ffe6ef', light]) +
  [330, 260, 190, 120].map((r) => tag('circle', { cx: 320, cy: 250, r, fill: full, opacity: 0.3 })).join('') +
  clouds +
  tag('path', { d: 'M0 262 Q170 214 330 250 T640 240 V320 H0 Z', fill: '#fff', opacity: 0.55 }) +
  tag('path', { d: 'M0 286 Q200 250 400 280 T640 270 V320 H0 Z', fill: '#fff', opacity: 0.7 });

/** Bits of coloured paper in the air. */
export const confetti = ([light, full]: Colors) =>
  sky([light, full]) +
  tag('circle', { cx: 320, cy: 160, r: 250, fill: glow(['#fff/.9', '#fff/.4', '#fff/0']) }) +
  [...scatter(40, 3)]
    .map(([x, y, kind], i) =>
      group(
        { x: x * WIDE, y: y * HIGH, turn: kind * 180, opacity: 0.75 },
        rect([-9, -5, 18, 10], 4, ['#fff', '#ffd76a', '#ff9fb8', '#7fcff7'][i % 4]),
      ),
    )
    .join('');

/** A page of an exercise book. */
export const page = ([light, full]: Colors) =>
  sky([light, light]) +
  [52, 100, 148, 196, 244, 292].map((y) => rect([0, y, WIDE, 4], 0, full, undefined, 0, 0.55)).join('') +
  rect([64, 0, 5, HIGH], 0, '#ff9f9f', undefined, 0, 0.7) +
  [44, 160, 276].map((cy) => tag('circle', { cx: 30, cy, r: 12, fill: full, opacity: 0.75 })).join('');

/*
 * Draws a flight through space: three skies, layers of stars, worlds, stones and streaks, and the
 * planets, lamp and buttons of the foreground. The layers are made with endless, the single things
 * with drawing. The builders of skies and planets take colours and return a function, so that the
 * export can hold one entry per variant without drawing it yet. A sky takes at most three lights,
 * because their places come from lists of three. A planet's marks are painted over its disc but
 * under the shine.
 */
import { drawing, fade, glow, group, type Pictures, tag } from '../drawing';
import { emoji } from '../emoji';
import { endless } from '../endless';
import { path, rect } from '../frames';
import { scatter } from '../scenery';
import { roundButton, sign } from '../signs';

/** Deep space, with clouds of light in it. */
const space = (colors: string[], lights: string[]) => () => ({
  ...drawing(
    1300,
    700,
    rect([0, 0, 1300, 700], 0, fade(colors)),
    ...lights.map((color, i) =>
      tag('ellipse', {
        cx: [240, 1040, 640][i],
        cy: [520, 180, 330][i],
        rx: [460, 420, 560][i],
        ry: [240, 230, 150][i],
        fill: glow([`${color}/0.55`, `${color}/0.22`, `${color}/0`]),
        transform: `rotate(-18 ${[240, 1040, 640][i]} ${[520, 180, 330][i]})`,
      }),
    ),
  ),
  scale: 1 as const,
  quality: 84,
});

/**
 * A star with four points. Its sides are curves whose control points lie only 12 percent of the
 * size from the middle, which pulls them inwards: at 100 100 with size 10 the points are at 90 and
 * 110, the controls at 98.8 and 101.2. A larger factor makes the star fatter.
 */
const sparkle = (x: number, y: number, size: number) =>
  path(
    `M${x} ${y - size} Q${x + size * 0.12} ${y - size * 0.12} ${x + size} ${y} Q${x + size * 0.12} ${y + size * 0.12} ${x} ${y + size} Q${x - size * 0.12} ${y + size * 0.12} ${x - size} ${y} Q${x - size * 0.12} ${y - size * 0.12} ${x} ${y - size} Z`,
    '#fff',
  );

/**
 * The third scattered value decides both kind and size. Above 0.9 a star becomes a sparkle that
 * reaches at least 13.5 from its middle. Below that it is a dot whose radius and opacity grow
 * together, so small stars are also faint: 0.5 gives a radius of 2.3 and an opacity of 0.7.
 */
const stars = () =>
  endless(
    1404,
    980,
    ...[...scatter(110, 21)].map(([x, y, size]) =>
      size > 0.9
        ? sparkle(x * 1404, y * 980, 9 + size * 5)
        : tag('circle', {
            cx: x * 1404,
            cy: y * 980,
            r: 1 + size * 2.6,
            fill: '#fff',
            opacity: 0.4 + size * 0.6,
          }),
    ),
  );

/**
 * Everything is measured in r around the group's origin, so a world keeps its proportions at any
 * size. The ring is one open curve across the front, with no part behind: for r 44 it goes from
 * -66 15.84 to 66 -15.84 and is about 6 wide. Without a ring an empty string takes its place.
 */
const world = (x: number, y: number, r: number, [light, full, dark]: string[], ring?: string) =>
  group(
    { x, y },
    tag('circle', { r: r * 1.3, fill: glow([`${light}/0.4`, `${light}/0`]) }),
    tag('circle', { r, fill: fade([light, full, dark]) }),
    tag('ellipse', { cx: -r * 0.3, cy: -r * 0.4, rx: r * 0.3, ry: r * 0.16, fill: '#fff', opacity: 0.35 }),
    ring
      ? path(`M${-r * 1.5} ${r * 0.36} Q0 ${r * 0.9} ${r * 1.5} ${-r * 0.36}`, 'none', ring, r * 0.14)
      : '',
  );

/** Stars far away and slow, and too pale to be taken for an answer. */
const worlds = () =>
  endless(
    2100,
    620,
    group(
      { opacity: 0.45 },
      world(260, 130, 44, ['#ffd9a0', '#f09a5a', '#b5603a'], '#ffe9c8cc'),
      world(900, 500, 62, ['#b8f0e0', '#4fb8a8', '#2a7a80']),
      world(1360, 90, 28, ['#ffc8e0', '#e070a8', '#9a3f80']),
      world(1800, 420, 40, ['#d3c8ff', '#8f7ae0', '#5a46a8'], '#e8e0ffcc'),
    ),
    emoji('satellite', 600, 250, 64, { opacity: 0.8 }),
    emoji('crescent-moon', 1580, 300, 54, { opacity: 0.8 }),
  );

/**
 * The outline is drawn about 100 units wide, so size is roughly the width in the picture. The
 * stroke of 4 shrinks and grows with it, to 2 at size 50. The hollows are in the same group and
 * turn with the stone.
 */
const stone = (x: number, y: number, size: number, turn: number) =>
  group(
    { x, y, turn, scale: size / 100 },
    path(
      'M-50 6 Q-54 -30 -20 -44 Q20 -54 44 -24 Q60 10 30 36 Q-10 54 -38 34 Z',
      fade(['#a99ac8', '#6a5a98']),
      '#4a3f78',
      4,
    ),
    tag('ellipse', { cx: -12, cy: -14, rx: 13, ry: 9, fill: '#5a4a88' }),
    tag('ellipse', { cx: 18, cy: 10, rx: 9, ry: 7, fill: '#5a4a88' }),
    tag('ellipse', { cx: -20, cy: 20, rx: 6, ry: 4, fill: '#5a4a88' }),
  );

/** Stones so near that they pass quickly, at the lower edge. */
const stones = () =>
  endless(
    1900,
    230,
    stone(140, 80, 96, 0),
    stone(270, 130, 50, 60),
    stone(900, 100, 130, 140),
    stone(1400, 70, 66, 30),
    stone(1540, 120, 104, 200),
  );

/** What the speed makes of the stars. */
const streaks = () =>
  endless(
    1920,
    980,
    ...[...scatter(46, 5)].map(([x, y, size]) =>
      rect(
        [x * 1920, y * 980, 140 + size * 300, 3 + size * 4],
        3,
        fade(['#ffffff/0.85', '#aee4ff/0'], 'right'),
      ),
    ),
  );

/** Craters and bands make each of the three planets look different. */
const planet =
  ([light, full, dark]: string[], ...marks: string[]) =>
  () =>
    drawing(
      150,
      150,
      tag('circle', { cx: 75, cy: 77, r: 70, fill: dark }),
      tag('circle', { cx: 75, cy: 74, r: 69, fill: fade([light, full]), stroke: dark, 'stroke-width': 4 }),
      ...marks,
      tag('ellipse', {
        cx: 52,
        cy: 30,
        rx: 24,
        ry: 9,
        fill: '#fff',
        opacity: 0.5,
        transform: 'rotate(-24 52 30)',
      }),
    );

/**
 * Flattened to three quarters of its width, so r 14 gives a height radius of 10.5. The low opacity
 * lets the planet's own shading show through.
 */
const crater = (cx: number, cy: number, r: number, fill: string) =>
  tag('ellipse', { cx, cy, rx: r, ry: r * 0.75, fill, opacity: 0.45 });
/**
 * A stripe across a planet, fitted to the width of the disc at height y. Its middle sags by 9,
 * half of the 18 by which the control point is lowered.
 */
function band(y: number, fill: string) {
  // Half the chord of a circle of radius 69 around y 70, less 12 so that the ends stay off the
  // rim. For y 50 that is about 66 - 12 = 54, so the stripe runs from 21 to 129. If y is more than
  // 69 away from 70, the root is NaN and the path is broken.
  const half = Math.sqrt(69 ** 2 - (y - 70) ** 2) - 12;
  return path(`M${75 - half} ${y} Q75 ${y + 18} ${75 + half} ${y}`, 'none', fill, 11);
}

/** Light around the planet that is pointed at. */
const halo = () =>
  drawing(
    260,
    260,
    tag('circle', {
      cx: 130,
      cy: 130,
      r: 128,
      fill: glow(['#fff6a8/1', '#fff6a8/0.9', '#ffe27a/0.55', '#ffe27a/0']),
    }),
    tag('circle', { cx: 130, cy: 130, r: 82, fill: 'none', stroke: '#fff', 'stroke-width': 7 }),
  );

/** The rocket's lamp points at the planet before it. */
const light = () =>
  drawing(440, 170, path('M0 72 L440 0 V170 L0 98 Z', fade(['#fff6b8/0.6', '#fff6b8/0.05'], 'right')));

/** Up and down. */
const steer = () =>
  drawing(
    84,
    230,
    ...[
      ['up', 42],
      ['down', 188],
    ].map(([name, y]) =>
      group(
        { y: Number(y) - 42 },
        roundButton('green', 84, (c) => sign(name as 'up' | 'down', c, c, 56)).body,
      ),
    ),
  );

/** Three clouds of stars to fly through, and planets with answers. */
export const airship: Pictures = {
  'sky1.jpg': space(['#12124a', '#2a2a86', '#4a3aa0'], ['#5a7aff', '#b05ae0', '#4fc0ff']),
  'sky2.jpg': space(['#082a4a', '#0f5070', '#1f7a80'], ['#4fe0c0', '#5aa0ff', '#a0ffb0']),
  'sky3.jpg': space(['#3a0f4a', '#7a2270', '#b0455a'], ['#ff8a5a', '#ff5ab0', '#ffd05a']),
  'stars.png': stars,
  'worlds.png': worlds,
  'stones.png': stones,
  'starGroup.png': streaks,
  'planet1.png': planet(['#ffcf8a', '#f5924a', '#a8521d'], band(50, '#ffe2b0'), band(92, '#e07a34')),
  'planet2.png': planet(
    ['#a8e6ff', '#4a9cf0', '#1f55a8'],
    crater(106, 50, 14, '#1f55a8'),
    crater(38, 96, 11, '#1f55a8'),
    crater(92, 116, 9, '#1f55a8'),
  ),
  'planet3.png': planet(
    ['#c8f5a0', '#62c05a', '#2f7a3a'],
    crater(110, 90, 13, '#2f7a3a'),
    crater(34, 64, 9, '#2f7a3a'),
    band(116, '#a0e088'),
  ),
  'halo.png': halo,
  'light.png': light,
  'steer.png': steer,
};

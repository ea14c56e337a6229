/*
 * Paints an underwater scene from the side, a strip of waves, and the bait, hook, junk and fish
 * that belong to it. The sea is layered from the sky down to the sand, and the sand comes after
 * the weeds so that it buries their roots. Places that look random are reckoned from the index
 * with remainders, so the picture comes out the same each time. Fish and junk get their file
 * numbers from their position in the lists, so a change of order changes which picture a name
 * stands for.
 */
import { drawing, fade, group, type Pictures, tag } from '../drawing';
import { emoji, type Look } from '../emoji';
import { path, rect } from '../frames';
import { cloud, scatter, sun } from '../scenery';

/** Far away, with a palm. */
const island = (x: number, size: number) =>
  group(
    { x, y: 374, scale: size },
    path('M-110 4 Q-60 -34 0 -36 Q64 -34 116 4 Z', fade(['#8fd46a', '#4f9f58'])),
    path('M-128 6 Q0 -16 134 6 Z', '#f2dda6'),
    emoji('palm-tree', -18, -58, 92),
    emoji('palm-tree', 34, -42, 62, { flip: true }),
  );

/**
 * Grows upwards from 640, below the edge of the sand, and bends first left, then right. The tip is
 * at 640 - high: the weed for i = 1 is 46 + 9 = 55 high and ends at 585.
 */
const weed = (x: number, high: number, color: string) =>
  path(`M${x} 640 q-16 ${-high / 4} 0 ${-high / 2} t0 ${-high / 2}`, 'none', color, 9);

/** Seen from the side: sky above, and below it the sea down to its ground. */
const sea = () => ({
  ...drawing(
    1300,
    700,
    rect([0, 0, 1300, 380], 0, fade(['#5fc3f7', '#a9e4ff', '#fff3d6'])),
    sun(262, 168, 44),
    cloud(420, 190, 190),
    cloud(860, 250, 150, 0.85),
    cloud(1180, 150, 200),
    island(890, 1),
    island(90, 0.7),
    rect([0, 372, 1300, 328], 0, fade(['#55d6ea', '#2ba3dd', '#1c6fb8', '#174f93'])),
    ...[...Array(7).keys()].map((i) =>
      path(
        `M${i * 210 - 60} 372 L${i * 210 + 60} 372 L${i * 210 - 40} 700 L${i * 210 - 260} 700 Z`,
        fade(['#ffffff/0.16', '#ffffff/0']),
      ),
    ),
    ...[...scatter(26, 4)].map(([x, y, size]) =>
      tag('circle', { cx: x * 1300, cy: 430 + y * 220, r: 2 + size * 5, fill: '#ffffff', opacity: 0.2 }),
    ),
    path('M0 592 Q180 546 360 592 T760 588 T1100 576 T1300 592 V700 H0 Z', '#2f86b8'),
    ...[...Array(22).keys()].map((i) =>
      weed(24 + i * 61 + ((i * 37) % 24), 46 + ((i * 53) % 44), i % 3 ? '#2f9f7c' : '#57bf6a'),
    ),
    // A wide stage shows nothing of the lowest 50.
    path('M0 624 Q325 588 650 620 T1300 608 V700 H0 Z', fade(['#f4dfa4', '#d9b676'])),
    ...['coral', 'spiral-shell', 'coral', 'rock', 'coral', 'oyster', 'coral'].map((name, i) =>
      emoji(name, 60 + i * 196, 610 + (i % 2) * 14, name === 'coral' ? 78 : 46, {
        hue: name === 'coral' ? i * 42 : undefined,
      }),
    ),
  ),
  scale: 1 as const,
  quality: 82,
});

/**
 * Twenty-six equal crests of 100 make up the width of 2600, so the strip matches itself when moved
 * by 100. Each rises 17, half the height of its control point, from 30 to 13. Below, the colour
 * fades to nothing, so no lower edge shows.
 */
const wave = () =>
  drawing(
    2600,
    90,
    path(
      `M0 30 ${[...Array(26).keys()].map(() => 'q50 -34 100 0').join(' ')} V90 H0 Z`,
      fade(['#c4f6ff/0.9', '#5fd0ec/0.6', '#3fb8e8/0']),
    ),
  );

/** The fish swim to the left. */
const FISH: [string, Look?][] = [
  ['fish', { hue: 70 }],
  ['fish'],
  ['blowfish'],
  ['fish', { hue: 120 }],
  ['fish', { hue: 160 }],
  ['fish', { hue: 220 }],
  ['shrimp'],
  ['octopus'],
];

/**
 * Both states share one shape and differ in colour only. The lower plate ends at 73 and the upper
 * one, with half its line, at 69, so a rim of 4 shows as thickness.
 */
const bait = (fill: string[], edge: string) => () =>
  drawing(
    150,
    76,
    rect([3, 5, 144, 68], 32, edge),
    rect([3, 3, 144, 64], 32, fade(fill), edge, 4),
    emoji('worm', 32, 35, 42),
  );

/** Junk that lies in the sea. */
const JUNK = ['hiking-boot', 'umbrella', 'canned-food'];

/** A whale that goes fishing. */
export const fishinggame: Pictures = {
  'bg.jpg': sea,
  'wave.png': wave,
  'hook.png': () =>
    drawing(
      156,
      132,
      path('M78 0 V12', 'none', '#8a4f1d', 6),
      path('M78 74 V98 Q78 124 98 122 Q114 119 111 102', 'none', '#7d8794', 8),
      emoji('worm', 101, 102, 38, { turn: -20 }),
      rect([5, 12, 146, 68], 30, '#c57d33'),
      rect([5, 9, 146, 66], 30, fade(['#ffffff', '#fff3d2']), '#c57d33', 4),
    ),
  'place.png': () => drawing(50, 50, emoji('fish', 25, 25, 46, { shadow: '#dff3ff', opacity: 0.55 })),
  'bait.png': bait(['#fff8e2', '#ffe2a6'], '#c57d33'),
  'bait_s.png': bait(['#e7ffd0', '#a6e86a'], '#3f8f2c'),
  ...Object.fromEntries(
    JUNK.map((name, i) => [`junk${i + 1}.png`, () => drawing(100, 100, emoji(name, 50, 50, 92))]),
  ),
  ...Object.fromEntries(
    FISH.map(([name, look], i) => [
      `fish${i + 1}.png`,
      () => drawing(120, 120, emoji(name, 60, 60, 112, look)),
    ]),
  ),
};

import { drawing, fade, type Pictures } from '../drawing';
import { emoji, type Look } from '../emoji';
import { path, rect } from '../frames';
import { cloud, sun } from '../scenery';

/** Seen from the side: sky above, and below it the sea down to its ground. */
const sea = () => ({
  ...drawing(
    1300,
    700,
    rect([0, 0, 1300, 380], 0, fade(['#6fcaf7', '#d6f4ff'])),
    sun(1090, 130, 46),
    cloud(300, 170, 230),
    cloud(760, 140, 180),
    rect([0, 372, 1300, 328], 0, fade(['#4fd0ee', '#2a97d8', '#135a9e'])),
    ...[...Array(7).keys()].map((i) =>
      path(
        `M${i * 210 - 60} 372 L${i * 210 + 60} 372 L${i * 210 - 40} 700 L${i * 210 - 260} 700 Z`,
        '#ffffff12',
      ),
    ),
    path('M0 680 Q325 640 650 676 T1300 664 V700 H0 Z', '#e8cf96'),
    ...[80, 420, 860, 1210].map((x, i) =>
      emoji(['coral', 'spiral-shell', 'coral', 'herb'][i], x, 664, 62, { opacity: 0.85 }),
    ),
  ),
  scale: 1 as const,
  quality: 82,
});

const wave = () =>
  drawing(
    2600,
    90,
    path(
      `M0 30 ${[...Array(26).keys()].map(() => 'q50 -34 100 0').join(' ')} V90 H0 Z`,
      fade(['#8fe6fb/0.75', '#3fb8e8/0']),
    ),
  );

/** They swim to the left. */
const FISH: [string, Look?][] = [
  ['tropical-fish'],
  ['fish'],
  ['blowfish'],
  ['tropical-fish', { hue: 120 }],
  ['fish', { hue: 160 }],
  ['tropical-fish', { hue: 220 }],
  ['shrimp'],
  ['octopus'],
];

const bait = (fill: string[], edge: string) => () =>
  drawing(
    150,
    76,
    rect([3, 5, 144, 68], 32, edge),
    rect([3, 3, 144, 64], 32, fade(fill), edge, 4),
    emoji('worm', 32, 35, 42),
  );

/** A whale that goes fishing. */
export const fishinggame: Pictures = {
  'bg.jpg': sea,
  'wave.png': wave,
  'whale.png': () => drawing(260, 190, emoji('whale', 130, 95, 240, { flip: true })),
  'hook.png': () =>
    drawing(
      110,
      110,
      path('M55 0 V12', 'none', '#8a4f1d', 6),
      rect([5, 10, 100, 54], 26, '#fffdf5', '#c57d33', 4),
      path('M55 64 V82 Q55 102 74 100 Q86 98 84 84', 'none', '#8a4f1d', 7),
    ),
  'bait.png': bait(['#fff8e2', '#ffe2a6'], '#c57d33'),
  'bait_s.png': bait(['#e7ffd0', '#a6e86a'], '#3f8f2c'),
  ...Object.fromEntries(
    FISH.map(([name, look], i) => [
      `fish${i + 1}.png`,
      () => drawing(120, 120, emoji(name, 60, 60, 112, look)),
    ]),
  ),
};

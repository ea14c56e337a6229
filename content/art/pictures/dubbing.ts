import { drawing, fade, glow, type Pictures, tag } from '../drawing';
import { emoji } from '../emoji';
import { page, panel, rect } from '../frames';
import { icon, signButton } from '../signs';
import { eagerPet, pet } from '../story/cast';

/** One side of a curtain, in folds. */
const curtain = (x: number, folds: number) =>
  Array.from({ length: folds }, (_, i) =>
    rect([x + i * 44, -20, 46, 640 + (i % 2) * 16], 22, fade(['#ff8f8f', '#d8475c'])),
  ).join('');

/** A little cinema: light from above, curtains at both sides, and a floor of planks. */
const cinema = () => ({
  ...drawing(
    1300,
    700,
    tag('rect', { width: 1300, height: 700, fill: fade(['#6a7fe0', '#a9c4ff']) }),
    tag('ellipse', { cx: 650, cy: 250, rx: 640, ry: 420, fill: glow(['#fff8d8/.85', '#fff8d8/0']) }),
    rect([0, 560, 1300, 140], 0, fade(['#e8b272', '#c98a4c'])),
    ...[600, 646].map((y) => rect([0, y, 1300, 4], 0, '#b5763a', undefined, 0, 0.45)),
    curtain(-14, 3),
    curtain(1182, 3),
    rect([-20, -30, 1340, 66], 24, fade(['#ff9d9d', '#d8475c'])),
    ...Array.from({ length: 19 }, (_, i) =>
      tag('path', { d: `M${i * 70 - 10} 30 q35 44 70 0 Z`, fill: '#c73c52' }),
    ),
  ),
  scale: 1 as const,
  quality: 82,
});

/** A frame around a film; stretched as a nine-slice of 20. */
const frame = (edge: string, foot: string) =>
  panel(80, 80, { fill: '#2b3350', edge, foot, radius: 22, line: 12, depth: 6 });

/** Those who make films. */
const crew = () =>
  drawing(
    620,
    232,
    tag('ellipse', { cx: 310, cy: 212, rx: 306, ry: 18, fill: '#f3dcae' }),
    pet('long02', 200, 212, { scale: 0.95 }),
    pet('leidian02', 462, 212, { scale: 0.95, flip: true }),
    eagerPet('huli02', 340, 212, { scale: 1 }),
    emoji('movie-camera', 108, 130, 116),
    emoji('studio-microphone', 278, 166, 78),
    emoji('clapper-board', 402, 168, 78),
  );

/** What dubbing films needs beside the microphone. */
export const dubbing: Pictures = {
  'BG.jpg': cinema,
  '框.png': () => frame('#ffd873', '#c57d33'),
  '视频框.png': () => frame('#ffd873', '#c57d33'),
  'k.png': () => page(80, 80, '#fffdf6', '#f0cf94', 28),
  '组62.png': () => page(64, 64, '#fff3cf', '#f0cf94', 20),
  '播放录音.png': () => signButton('play', 'green', 104),
  'done.png': () => signButton('tick', 'green', 52),
  'film.png': () => icon('clapper-board', 44),
  'mic.png': () => icon('studio-microphone', 44),
  'horn.png': () => icon('speaker-high-volume', 44),
  'crew.png': crew,
};

import { type Drawing, define, drawing, fade, group, tag } from './drawing';
import { ISLANDS } from './islands';
import { block, GROUNDS, type Ground, shade } from './scenery';
import { thing } from './things';

/** Sizes that the chain of level islands is laid out with. */
const SIZES: Record<string, [number, number]> = {
  '1_1': [1195, 700],
  '1_2': [1159, 700],
  '2_1': [1253, 700],
  '2_2': [1275, 700],
  '3_1': [1193, 700],
  '3_2': [1238, 700],
  '4_1': [1238, 700],
  '4_2': [1158, 700],
  '5_1': [1221, 700],
  '5_2': [1134, 700],
  '6_1': [1201, 700],
  '6_2': [1156, 700],
  boss: [1200, 664],
  bigboss: [1067, 700],
};

/** A long island that runs up to the right, where the next one lies; the units lie around its middle. */
const SHORE =
  'M-392 130 C-420 70 -330 20 -250 -22 C-150 -76 -20 -150 110 -190 C230 -226 372 -216 396 -146 C418 -80 330 -10 240 40 C130 100 20 176 -120 208 C-240 234 -366 206 -392 130 Z';

const ROAD = 'M-420 196 C-240 128 -120 90 0 24 C120 -40 230 -100 430 -176';

/** Where things may stand without hiding a unit: along both long sides. */
const PLACES: [x: number, y: number, size: number][] = [
  [-300, 66, 150],
  [-208, 6, 96],
  [-96, -60, 120],
  [318, -150, 130],
  [214, -176, 92],
  [-322, 168, 84],
  [-214, 196, 70],
  [120, 92, 92],
  [212, 34, 74],
  [330, -64, 66],
];

export function floor(key: string): Drawing {
  const [width, height] = SIZES[key];
  const island = ISLANDS[Number(key[0]) - 1];
  const ground: Ground = island?.ground ?? (key === 'boss' ? 'gold' : 'lava');
  const things =
    island?.things ??
    (key === 'boss'
      ? ['crossed-swords', 'trophy', 'shield', 'chequered-flag', 'star']
      : ['castle', 'fire', 'dragon', 'crown', 'gem-stone']);
  const second = key.endsWith('2') ? 1 : 0;
  const [light, full, dark] = GROUNDS[ground];
  const standing = PLACES.map(([x, y, size], i) => ({
    x,
    y,
    size,
    name: things[(i + second * 2) % things.length],
  }))
    .filter((_, i) => (i + second) % 4 !== 3)
    .sort((a, b) => a.y - b.y);
  return {
    ...drawing(
      width,
      height,
      group(
        { x: 590, y: height / 2 + 2 },
        group({ y: 118 }, tag('path', { d: SHORE, fill: '#0b3f7c', opacity: 0.2 })),
        block(SHORE, 78, ['#cf9556', '#84532a'], 0.05),
        block(SHORE, 16, [dark, dark]),
        tag('path', {
          d: SHORE,
          fill: fade([light, full]),
          stroke: '#fff',
          'stroke-width': 3,
          'stroke-opacity': 0.5,
        }),
        tag(
          'g',
          { 'clip-path': `url(#${define((id) => tag('clipPath', { id }, tag('path', { d: SHORE })))})` },
          tag('path', { d: ROAD, fill: 'none', stroke: '#fff', 'stroke-width': 132, opacity: 0.26 }),
          tag('path', {
            d: ROAD,
            fill: 'none',
            stroke: '#fff',
            'stroke-width': 8,
            'stroke-dasharray': '2 26',
            'stroke-linecap': 'round',
            opacity: 0.75,
          }),
        ),
        ...standing.map(
          ({ x, y, size, name }) => shade(x, y - 2, size * 0.8) + thing(name, x, y - size * 0.45, size),
        ),
      ),
    ),
    scale: 1,
    quality: 82,
  };
}

export const FLOORS = Object.keys(SIZES);

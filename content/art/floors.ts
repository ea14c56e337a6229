/*
 * Paints the islands of the level chain, one drawing for each key in the table of sizes. A key
 * such as 3_2 picks an island, and with it the ground and the things to stand on it; its last
 * digit varies the picture, so that two islands of one world differ. All of them share one shore
 * and one road, given around 0, 0, and only the size of the picture changes with the key. The
 * result of floor is a drawing with its scale and quality added.
 */
import { type Drawing, define, drawing, fade, glow, group, tag } from './drawing';
import { GROWTH } from './growth';
import { ISLANDS } from './islands';
import { block, GROUNDS, type Ground, scatter, shade } from './scenery';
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

/**
 * Starts and ends beyond the shore, at -420 and 430 against -392 and 396, so that the clip in
 * floor cuts it off along the coast and no round end shows.
 */
const ROAD = 'M-420 196 C-240 128 -120 90 0 24 C120 -40 230 -100 430 -176';

/** Where things may stand without hiding a unit: along both long sides. */
const PLACES: [x: number, y: number, size: number][] = [
  [-300, 66, 150],
  [-208, 6, 96],
  [-96, -60, 120],
  [300, -150, 110],
  [214, -176, 92],
  [-344, 168, 70],
  [-214, 196, 70],
  [120, 92, 92],
  [212, 34, 74],
  [330, -64, 66],
];

/** How large things are beside a tree. */
export const SIZE: Record<string, number> = {
  mushroom: 0.6,
  'four-leaf-clover': 0.45,
  blossom: 0.45,
  coral: 0.8,
  'spiral-shell': 0.5,
  oyster: 0.6,
  ice: 0.75,
  sled: 0.8,
  snowflake: 0.6,
  cactus: 0.85,
  amphora: 0.65,
  coconut: 0.45,
  lotus: 0.55,
  hibiscus: 0.45,
  rock: 0.7,
  'trident-emblem': 0.8,
  bubbles: 0.6,
};

/** The way along the levels: its rim and its middle. */
export const WAYS: Record<Ground, [rim: string, middle: string]> = {
  grass: ['#c79a54', '#f9e2a8'],
  sea: ['#2f9fa8', '#d2fff0'],
  snow: ['#9ccbe8', '#ffffff'],
  sand: ['#c98f42', '#fff6d2'],
  jade: ['#4a9a6a', '#f2f6b8'],
  violet: ['#7a5cc8', '#efe2ff'],
  lava: ['#7a2a3a', '#ffc48a'],
  gold: ['#b8761f', '#fff3b8'],
};

/**
 * The round caps turn dashes of length 1 into dots as wide as the stroke; the tufts and the dotted
 * middle of the road rely on that.
 */
const line = (d: string, stroke: string, width: number, more: Record<string, string | number> = {}) =>
  tag('path', { d, fill: 'none', stroke, 'stroke-width': width, 'stroke-linecap': 'round', ...more });

/** Lighter and darker patches, and what grows beside the way. */
function cover(ground: Ground, seed: number) {
  const [light, , dark] = GROUNDS[ground];
  // The middles follow the slope of the island, up to 120 above or below it. Some patches reach
  // past the shore, and the clip in floor cuts them.
  const patches = [...scatter(16, seed)].map(([a, b, c], i) =>
    tag('ellipse', {
      cx: -380 + a * 760,
      cy: 150 - a * 300 + (b - 0.5) * 240,
      rx: 50 + c * 70,
      ry: 18 + c * 22,
      fill: glow(i % 2 ? [`${light}/.8`, `${light}/0`] : [`${dark}/.34`, `${dark}/0`]),
    }),
  );
  // Plants are strewn around a straight line close to the road, y = 26 - 0.45 * x. Those within 66
  // of it are dropped, which keeps the road free, as its rim reaches 52. Sorting by y paints the
  // nearer ones over those behind.
  const growth = [...scatter(70, seed + 9)]
    .map(([a, b, c]) => ({ x: -350 + a * 700, off: (b - 0.5) * 300, c }))
    .filter(({ off }) => Math.abs(off) > 66)
    .map(({ x, off, c }) => ({ x, y: 26 - x * 0.45 + off, c }))
    .sort((a, b) => a.y - b.y)
    .map(({ x, y, c }) => GROWTH[ground](x, y, 17 + c * 8, c));
  return patches.join('') + growth.join('');
}

export function floor(key: string): Drawing {
  const [width, height] = SIZES[key];
  // For '3_2' this is ISLANDS[2]. The boss keys give NaN and so no island, and the ground and
  // things below fall back to their own.
  const island = ISLANDS[Number(key[0]) - 1];
  const ground: Ground = island?.ground ?? (key === 'boss' ? 'gold' : 'lava');
  const things =
    island?.things ??
    (key === 'boss'
      ? ['crossed-swords', 'trophy', 'shield', 'chequered-flag', 'star']
      : ['castle', 'fire', 'dragon', 'crown', 'gem-stone']);
  // Is 1 for the second island of a world; it moves on the choice of things, the places left empty
  // and the seed of the cover.
  const second = key.endsWith('2') ? 1 : 0;
  const [light, full, dark] = GROUNDS[ground];
  const [rim, middle] = WAYS[ground];
  // Every fourth place stays empty: 3 and 7 on a first island, 2 and 6 on a second, so eight
  // things stand on either. The filter counts places and has to run before the sort changes their
  // order.
  const standing = PLACES.map(([x, y, room], i) => {
    const name = things[(i + second * 2) % things.length];
    return { x, y, name, size: room * (SIZE[name] ?? 1) };
  })
    .filter((_, i) => (i + second) % 4 !== 3)
    .sort((a, b) => a.y - b.y);
  // The layers go from the shadow up to the things. Cover and road are clipped to the shore, but
  // the things are not, so that they can rise over its edge.
  return {
    ...drawing(
      width,
      height,
      group(
        { x: 590, y: height / 2 + 2 },
        group({ y: 118 }, tag('path', { d: SHORE, fill: '#0b3f7c', opacity: 0.2 })),
        block(SHORE, 78, ['#d9a05f', '#84532a'], 0.05),
        group(
          { y: 44, scaleX: 0.985, scale: 1 },
          line(SHORE, '#7a4a22', 5, { opacity: 0.3, 'stroke-dasharray': '70 26 34 40' }),
        ),
        // The ground hangs over the edge in tufts.
        group({ y: 15 }, line(SHORE, dark, 17, { 'stroke-dasharray': '1 22 1 31 1 18 1 38' })),
        block(SHORE, 15, [dark, dark]),
        tag('path', { d: SHORE, fill: fade([light, full]) }),
        tag(
          'g',
          { 'clip-path': `url(#${define((id) => tag('clipPath', { id }, tag('path', { d: SHORE })))})` },
          line(SHORE, light, 13, { opacity: 0.8 }),
          cover(ground, 31 + second * 50),
          line(ROAD, rim, 104, { opacity: 0.5 }),
          line(ROAD, middle, 92, { opacity: 0.85 }),
          line(ROAD, rim, 6, { 'stroke-dasharray': '1 27', opacity: 0.45 }),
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

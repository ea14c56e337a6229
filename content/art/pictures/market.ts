import { dressingStage, room } from '../boutique';
import { drawing, fade, glow, group, type Pictures, tag } from '../drawing';
import { emoji } from '../emoji';
import { page, panel, rect } from '../frames';
import { goods } from '../goods';
import { cloud } from '../scenery';
import { icon, sign, signButton } from '../signs';

/** The round stage on which goods stand, seen a little from above. */
const stand = () =>
  drawing(
    420,
    120,
    tag('ellipse', { cx: 210, cy: 74, rx: 206, ry: 44, fill: '#8a4f1d' }),
    tag('ellipse', { cx: 210, cy: 58, rx: 206, ry: 46, fill: fade(['#ffcf57', '#ff9a1f']) }),
    tag('ellipse', { cx: 210, cy: 54, rx: 176, ry: 35, fill: fade(['#fff6dd', '#ffe3a6']) }),
  );

const shine = () => ({
  ...drawing(
    480,
    480,
    tag('circle', { cx: 240, cy: 240, r: 240, fill: glow(['#fffbe0/0.95', '#fff2b0/0.5', '#fff2b0/0']) }),
  ),
  scale: 1 as const,
});

/** The sky over the island, for a house to be looked at. */
const sky = () => ({
  ...drawing(
    800,
    460,
    rect([0, 0, 800, 460], 28, fade(['#6cc6f7', '#e2f8ff'])),
    cloud(150, 96, 170, 0.9),
    cloud(660, 130, 200, 0.9),
    tag('path', {
      d: 'M0 360 Q200 250 420 340 T800 300 V432 Q800 460 772 460 H28 Q0 460 0 432 Z',
      fill: '#a9e08a',
    }),
  ),
  scale: 1 as const,
});

const lawn = () => ({
  ...drawing(
    800,
    140,
    tag('path', {
      d: 'M0 30 Q200 -8 420 14 T800 20 V112 Q800 140 772 140 H28 Q0 140 0 112 Z',
      fill: fade(['#9be070', '#57b548']),
    }),
    emoji('tulip', 70, 84, 40),
    emoji('sunflower', 724, 78, 44),
    emoji('blossom', 640, 112, 26),
  ),
  scale: 1 as const,
});

/** A card of goods, to be stretched: the better they are, the warmer it is. */
const card = (fill: string, edge: string, foot: string) => () =>
  panel(90, 100, { fill, edge, foot, radius: 26, line: 4, depth: 8 });

const CARDS = [
  ['#fff8e8', '#e8c284', '#cfa05c'],
  ['#ecfbdc', '#9ad074', '#6fae4a'],
  ['#e2f5ff', '#84c4ec', '#4f9acb'],
  ['#f4eaff', '#bd97ee', '#9268cc'],
  ['#fff0e0', '#f0a468', '#cf7638'],
];

/** Says that the player has a thing. */
const owned = () =>
  drawing(
    56,
    56,
    tag('circle', { cx: 28, cy: 30, r: 25, fill: '#2f7d19' }),
    tag('circle', {
      cx: 28,
      cy: 27,
      r: 24,
      fill: fade(['#a6e86a', '#55b833']),
      stroke: '#fff',
      'stroke-width': 4,
    }),
    sign('tick', 28, 27, 40, '#fff', 16),
  );

/** A flag over the right edge of a card. The shop writes on it how much of the price is left: "8折" are eight tenths. */
const sale = () => {
  const flag = (y: number) =>
    `M8 ${y} H70 Q74 ${y} 74 ${y + 4} V${y + 36} Q74 ${y + 40} 70 ${y + 40} H8 Q4 ${y + 40} 6 ${y + 35} L13 ${y + 20} L6 ${y + 5} Q4 ${y} 8 ${y} Z`;
  return drawing(
    78,
    50,
    tag('path', { d: flag(6), fill: '#a8211a' }),
    tag('path', { d: flag(2), fill: fade(['#ff8a7a', '#ee3b2a']) }),
  );
};

/** A thing of the shop, small: `at` is its middle there, `size` how wide it is. */
const little = (id: string, at: { x: number; y: number }, size: number) => () => {
  const scale = 54 / size;
  return drawing(
    56,
    56,
    group({ x: 28 - at.x * scale, y: 28 - at.y * scale, scale }, goods(id)?.().body ?? ''),
  );
};

/** Kinds of clothes; hair and wings only look so in our own drawings. */
const kinds: Pictures = {
  'hair.png': little('9250', { x: 400, y: 262 }, 460),
  'hat.png': () => icon('top-hat', 56),
  'dress.png': () => icon('t-shirt', 56),
  'pants.png': () => icon('jeans', 56),
  'shoe.png': () => icon('running-shoe', 56),
  'glove.png': () => icon('gloves', 56),
  'emoji.png': () => icon('winking-face', 56),
  'jewelry.png': () => icon('prayer-beads', 56),
  'wing.png': little('4009', { x: 60, y: 60 }, 112),
};

/** Pictures of the shop. */
export const market: Pictures = {
  'bg.jpg': room,
  'stage.png': dressingStage,
  ...Object.fromEntries(CARDS.map(([fill, edge, foot], i) => [`itembg${i + 1}.png`, card(fill, edge, foot)])),
  'clear.png': owned,
  'off.png': sale,
  ...kinds,
  'less.png': () => signButton('minus', 'orange', 60),
  'more.png': () => signButton('plus', 'orange', 60),
  'kind.png': () => page(70, 66, '#fff6dd', '#e8c284', 20),
  'kind_focus.png': () => page(70, 66, '#ffd05a', '#b5600a', 20),
  'baseseat.png': stand,
  'glow.png': shine,
  'houseBg.png': sky,
  'houseFloor.png': lawn,
};

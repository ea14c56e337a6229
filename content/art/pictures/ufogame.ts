/*
 * Draws a game scene in layers and the loose pieces that move in front of it. Sky, hills and floor
 * share a width of 1300 and go through soft, which sets their scale and quality; hills and floor
 * leave their upper part empty so that what lies behind shows through. The pieces, such as saucer,
 * crate and light, are drawn at their own small sizes. The table at the end ties the functions to
 * file names, and a picture is drawn when its function is called.
 */
import { type Drawing, drawing, fade, glow, group, type Pictures, tag } from '../drawing';
import { emoji } from '../emoji';
import { path, rect } from '../frames';
import { scatter, shade } from '../scenery';
import { signButton } from '../signs';

/**
 * Scale and quality follow the spread, so they win over whatever drawing has set. The return type
 * keeps the 1 a literal, without "as const".
 */
const soft = (width: number, height: number, ...body: string[]): Drawing => ({
  ...drawing(width, height, ...body),
  scale: 1,
  quality: 82,
});

/** A planet with a ring, half of which passes behind it. */
const planet = (x: number, y: number, r: number) => {
  // The flag is the sweep of the SVG arc. Both halves run from left to right, but 1 bends over the
  // top and 0 under the bottom. For r = 62 the ring reaches about 112 to the side and 27 up or
  // down.
  const ring = (half: 0 | 1) =>
    path(`M${-r * 1.8} 0 A${r * 1.8} ${r * 0.44} 0 0 ${half} ${r * 1.8} 0`, 'none', '#ffe0b0', 13);
  // Paint order makes the depth: upper half of the ring, disc, sheen, then the lower half across
  // the front. The sheen's height of 18 does not grow with r. At 62 its ends lie about 61 from the
  // centre, just inside the disc; with r below about 53 they would stick out.
  return group(
    { x, y, turn: -18 },
    ring(1),
    tag('circle', { r, fill: fade(['#ffb0a0', '#e8709a', '#8f4fb8']) }),
    path(`M${-r * 0.94} -18 Q0 4 ${r * 0.94} -18`, 'none', '#ffffff44', 9),
    ring(0),
  );
};

/** Evening on a planet far away. */
const sky = () =>
  soft(
    1300,
    700,
    rect([0, 0, 1300, 700], 0, fade(['#1f1c5e', '#4a3aa8', '#a05fc8', '#ff9fb0', '#ffd8a0'])),
    ...[...scatter(70, 15)].map(([x, y, size]) =>
      tag('circle', { cx: x * 1300, cy: y * 420, r: 1 + size * 2, fill: '#fff', opacity: 0.4 + size * 0.5 }),
    ),
    tag('circle', { cx: 1010, cy: 230, r: 190, fill: glow(['#ffe6c0/0.6', '#ffe6c0/0']) }),
    planet(1010, 220, 62),
    emoji('new-moon-face', 210, 250, 84, { opacity: 0.9 }),
  );

/** A range that ends at the height where it begins. */
const range = (tops: number[], colors: string[]) => {
  // The width is shared out evenly: six heights give steps of about 217, seven about 186. The list
  // needs at least one height.
  const step = 1300 / tops.length;
  // The list is shifted by one and the first height put at the end, so the last curve returns to
  // where the first began. Both control points sit halfway across, one at the old height and one
  // at the new, which makes the line level at each joint. From 110 to 40 with six heights: C108.3
  // 110 108.3 40 216.7 40. Copies set side by side therefore meet without a kink.
  const curves = [...tops.slice(1), tops[0]].map(
    (y, i) => `C${step * (i + 0.5)} ${tops[i]} ${step * (i + 0.5)} ${y} ${step * (i + 1)} ${y}`,
  );
  // The shape is closed along y 600, the height of the hills picture; a taller picture would need
  // this number changed as well.
  return path(`M0 ${tops[0]} ${curves.join(' ')} V600 H0 Z`, fade(colors));
};

/**
 * The higher range comes first, so the lower one covers its foot. Shadows are put before their
 * mushrooms in the same string, which keeps them underneath.
 */
const hills = () =>
  soft(
    1300,
    600,
    range([110, 40, 130, 70, 150, 60], ['#8f5fc0', '#6a489f']),
    range([190, 150, 210, 130, 200, 170, 140], ['#b070c0', '#7a4f9f']),
    ...[150, 620, 1060].map(
      (x) => shade(x, 204, 60) + emoji('mushroom', x, 174, 66, { hue: 200, opacity: 0.85 }),
    ),
  );

/**
 * The ground starts at 54, leaving room above it for the tops of the cactus and its neighbours.
 * With scatter values from 0 to 1 the blots stay between x 4 and 1296, so none is cut at a side
 * edge.
 */
const floor = () =>
  soft(
    1300,
    460,
    rect([0, 54, 1300, 406], 0, fade(['#ffc98a', '#e8935f', '#b5605a', '#7a3f5f'])),
    rect([0, 54, 1300, 10], 0, '#ffe6b8'),
    ...[...scatter(22, 40)].map(([x, y, size]) =>
      tag('ellipse', {
        cx: 60 + x * 1180,
        cy: 100 + y * 300,
        rx: 16 + size * 40,
        ry: 5 + size * 11,
        fill: '#7a3f5f',
        opacity: 0.22,
      }),
    ),
    ...[130, 560, 1130].map((x, i) => shade(x, 72, 60) + emoji(['cactus', 'rock', 'seedling'][i], x, 48, 52)),
  );

/** The pad on which the tower is built. */
const pad = () =>
  drawing(
    300,
    64,
    tag('ellipse', { cx: 150, cy: 38, rx: 146, ry: 25, fill: '#3f2f8a' }),
    tag('ellipse', { cx: 150, cy: 30, rx: 146, ry: 25, fill: fade(['#c8e6ff', '#7a9fe8']) }),
    tag('ellipse', { cx: 150, cy: 30, rx: 112, ry: 17, fill: 'none', stroke: '#fff', 'stroke-width': 4 }),
  );

/**
 * Fill and outline are separate so that the fill can be see-through while the dashes stay solid.
 * Half of the line lies outside the box, hence the margin of 4.
 */
const wordBox = () =>
  drawing(
    139,
    82,
    rect([4, 4, 131, 74], 14, '#2a2470', undefined, 0, 0.55),
    tag('rect', {
      x: 4,
      y: 4,
      width: 131,
      height: 74,
      rx: 14,
      fill: 'none',
      stroke: '#9fe8ff',
      'stroke-width': 5,
      'stroke-dasharray': '14 8',
    }),
  );

/**
 * The two bands are centred on 34 and 101, equally far from the middle at 67.5.
 */
const crate = () =>
  drawing(
    135,
    71,
    rect([2, 2, 131, 67], 10, fade(['#ffcf8a', '#d98f45']), '#7a4a1d', 4),
    rect([10, 10, 115, 51], 6, 'none', '#a8672f', 4),
    ...[34, 101].map((x) => rect([x - 6, 4, 12, 63], 2, '#a8672f', undefined, 0, 0.7)),
  );

/**
 * The beam widens evenly about x 95, from 66 at the top to 182 at the bottom, while its opacity
 * sinks from 0.95 to 0.05.
 */
const light = () =>
  drawing(190, 420, path('M62 0 H128 L186 420 H4 Z', fade(['#d8fff4/0.95', '#8ff0e0/0.4', '#8ff0e0/0.05'])));

/** The saucer, out of whose dome the pilot looks. */
const saucer = () =>
  drawing(
    212,
    120,
    path('M52 62 Q50 4 106 3 Q162 4 160 62 Z', '#c8f4ff55', '#e6fbff', 4),
    path('M68 38 Q74 18 92 12', 'none', '#ffffffcc', 6),
    tag('ellipse', { cx: 106, cy: 78, rx: 103, ry: 32, fill: '#3f2f8a' }),
    tag('ellipse', { cx: 106, cy: 70, rx: 103, ry: 30, fill: fade(['#e0d8ff', '#9a8af0', '#6a58c8']) }),
    tag('ellipse', { cx: 106, cy: 60, rx: 62, ry: 13, fill: '#5a48b8' }),
    ...[28, 66, 106, 146, 184].map((x, i) =>
      tag('circle', {
        cx: x,
        cy: 80 + [0, 7, 10, 7, 0][i],
        r: 8,
        fill: ['#ffe27a', '#7af0d0'][i % 2],
        stroke: '#fff',
        'stroke-width': 2,
      }),
    ),
  );

const arrow = () => signButton('on', 'orange', 110);

/** Crates lie on a planet, and a saucer builds a tower of them. */
export const ufogame: Pictures = {
  'bg.jpg': sky,
  'hills.png': hills,
  'floor.png': floor,
  'pad.png': pad,
  'wordBox.png': wordBox,
  'targetBox.png': crate,
  'light.png': light,
  'saucer.png': saucer,
  'arrow.png': arrow,
};

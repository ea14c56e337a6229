/*
 * Draws what is shown in close-up on the island: landmarks at their five levels, dream houses,
 * magic pets, the lawns they stand on and the buttons around them. Landmarks are drawn by other
 * modules and only enlarged here, while the lawns and arrows are built from shapes in this module.
 * The map is made of functions, so drawing waits until a picture is asked for. The figures of the
 * pets are the one shared state, built once for all of them.
 */
import { looks } from '../../../src/core/rules/looks';
import { smallPets } from '../../skeletons/creatures/smallPets';
import { type Figure, portrait } from '../../skeletons/figure';
import { magicPets } from '../../tables/house';
import { diamondTree, mine } from '../buildings';
import { type Drawing, define, drawing, fade, group, type Pictures, tag } from '../drawing';
import { dreamHouse, dreamHouseIds } from '../dreamHouses';
import { pill } from '../frames';
import { GROWTH } from '../growth';
import { house as home } from '../houses';
import { cloud, scatter, tree } from '../scenery';
import { icon, roundButton, sign, signButton } from '../signs';

/** A landmark larger than on the hub; only one of them is ever shown. */
const large = ({ width, height, body }: Drawing, scale = 1.4): Drawing => ({
  ...drawing(width * scale, height * scale, group({ scale }, body)),
  alone: true,
});

/**
 * Makes five names from one prefix, so 'mine_' gives mine_1.png to mine_5.png. The house pictures
 * share the prefix 'house' with the dream houses, which are spread in later and would win, so a
 * dream house's id must not be one of 0 to 5.
 */
const levels = (name: string, draw: (level: number) => Drawing): Pictures =>
  Object.fromEntries([1, 2, 3, 4, 5].map((level) => [`${name}${level}.png`, () => large(draw(level))]));

/**
 * Stays empty until the first pet is drawn, then serves all later ones.
 */
let pets: Record<string, Figure> | undefined;

/** A magic pet as it stands; each of its forms is larger than the one before. */
function magicPet(id: string) {
  pets ??= smallPets();
  // The id of the prop is not the key of the figure; the rules for looks translate one into the
  // other.
  const figure = pets[looks.getMochongSkById(id) ?? ''];
  // The scale is the same for all pets, so that their differences in size remain visible.
  return drawing(180, 190, group({ x: 90, y: 178, scale: 1.25 }, portrait(figure)));
}

/** A piece of the island on which something is shown. Its middle is trodden grass. */
function lawn(width: number, height: number, stage: number): Drawing {
  // Serves only as the clipping shape. The white border is drawn outside the clipped group; its
  // radius of 26 plus half its stroke meets this corner of 28.
  const frame = tag('rect', { width, height, rx: 28 });
  const shape = define((id) => tag('clipPath', { id }, frame));
  const ground = height * 0.56;
  // Places are shares of the width but radii are fixed, so a wider lawn spreads its hills without
  // stretching them. Their lower halves vanish behind the ground drawn after them.
  const hill = (cx: number, rx: number, ry: number, colors: string[]) =>
    tag('ellipse', { cx: cx * width, cy: ground + 18, rx, ry, fill: fade(colors) });
  // One tuft for about every 22 of width: 22 on the lawn of 480, 41 on the meadow of 898. Tufts
  // grow with y from 9 to 15, as the lower ones are nearer.
  const growth = [...scatter(Math.round(width / 22), 31)].map(([x, y, chance]) =>
    GROWTH.grass(x * width, ground + 16 + y * (height - ground - 22), 9 + y * 6, chance),
  );
  return {
    ...drawing(
      width,
      height,
      tag(
        'g',
        { 'clip-path': `url(#${shape})` },
        tag('rect', { width, height, fill: fade(['#6fcbfb', '#c4efff', '#f2fdff']) }),
        cloud(width * 0.2, 64, 110, 0.9),
        cloud(width * 0.82, 92, 90, 0.8),
        hill(0.16, 210, 62, ['#a9e8c0', '#7fd09a']),
        hill(0.86, 250, 78, ['#a9e8c0', '#7fd09a']),
        hill(0.5, 260, 44, ['#bdf0b0', '#8fda86']),
        tag('rect', {
          y: ground,
          width,
          height: height - ground,
          fill: fade(['#a5ec6d', '#74cf4c', '#58b843']),
        }),
        tree(width * 0.045, ground + 22, 84),
        tree(width * 0.955, ground + 18, 96),
        ...growth,
        tag('ellipse', { cx: width / 2, cy: height * 0.84, rx: stage, ry: stage * 0.15, fill: '#d8f7a0' }),
      ),
      tag('rect', {
        x: 2,
        y: 2,
        width: width - 4,
        height: height - 4,
        rx: 26,
        fill: 'none',
        stroke: '#fff',
        'stroke-width': 4,
      }),
    ),
    scale: 1,
  };
}

/**
 * The shape is given in shares of the size, so one path serves both arrows. The fixed margin of 3
 * leaves room for half the stroke. At 38 by 30 the head begins near x 20 and its tip is at 35, 15.
 */
const arrow = (width: number, height: number, light: string, full: string, edge: string) =>
  drawing(
    width,
    height,
    tag('path', {
      d: `M3 ${height * 0.32} H${width * 0.52} V3 L${width - 3} ${height / 2} L${width * 0.52} ${height - 3} V${height * 0.68} H3 Z`,
      fill: fade([light, full]),
      stroke: edge,
      'stroke-width': 3.5,
      'stroke-linejoin': 'round',
    }),
  );

/** The landmarks of the island and the magic pets, to be looked at closely. */
export const house: Pictures = {
  'lawn.png': () => lawn(480, 306, 190),
  'meadow.png': () => lawn(898, 240, 380),
  'pre.png': () => signButton('back', 'blue', 68),
  'next.png': () => signButton('on', 'blue', 68),
  'paw.png': () => icon('paw-prints', 48),
  'hours.png': () => icon('hourglass-done', 48),
  'day.png': () => icon('spiral-calendar', 48),
  'tag.png': () => pill('orange', 104, 48),
  'nextimg.png': () => arrow(38, 30, '#ffd05a', '#ff9a1f', '#c9700f'),
  'jiantou.png': () => arrow(64, 54, '#fff6c0', '#ffc23a', '#c9700f'),
  'complete.png': () => roundButton('green', 40, (c) => sign('tick', c, c, 30, '#fff', 15)),
  'house0.png': () => large(home(1)),
  ...levels('house', home),
  ...levels('mine_', mine),
  ...levels('tree_', diamondTree),
  ...Object.fromEntries(dreamHouseIds.map((id) => [`house${id}.png`, () => large(dreamHouse(id))])),
  ...Object.fromEntries(magicPets.map(({ PropId }) => [`${PropId}.png`, () => magicPet(PropId)])),
};

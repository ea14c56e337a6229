/*
 * Builds a lighthouse, a windmill, a fountain and a palace under the sea as strings of SVG tags.
 * Later tags are painted over earlier ones, so the order in each list is the order from back to
 * front. The small helpers draw parts that are repeated with other numbers: doors, sails, basins,
 * jets of water and towers with shell roofs. In the palace the two side towers come first, since
 * the wider middle one overlaps their roofs.
 */
import { fade, glow, group, tag } from './drawing';
import { LINE, roundWindow } from './houses';
import { bush } from './scenery';

/**
 * With RIM as its outline, this colours both the roof of the lighthouse and the cap of the
 * windmill.
 */
const RED = ['#ff8f80', '#e0483f'];
const WALL = ['#fffaf0', '#f6dcb8'];
const RIM = '#a8342a';

/**
 * Its foot is at y. It rises 9 straight up and 6.5 more in an arch, so door(43) reaches up to
 * 27.5.
 */
const door = (y: number) =>
  tag('path', {
    d: `M-5.5 ${y} v-9 q0 -6.5 5.5 -6.5 q5.5 0 5.5 6.5 v9 Z`,
    fill: fade(['#b9713c', '#8a4c26']),
    stroke: '#6b3a1c',
    'stroke-width': 1.6,
  });

/**
 * A lighthouse that shows ships the way home. Like everything here it stands in a box of 100 around its middle, as
 * things do.
 */
export function lighthouse() {
  // Half the width of the tower at a height: 11 at its top, y -22, and 17.4 at its foot, y 42.
  // Because the bands share this one slope, their sides form a straight line.
  const half = (y: number) => 11 + (y + 22) * 0.1;
  // Upper and lower edge sag alike, by 2 in the middle, half of the 4 that the control point lies
  // lower. So the foot of one band fits the top of the next without a gap.
  const band = (top: number, foot: number, colors: string[]) =>
    tag('path', {
      d: `M${-half(top)} ${top} Q0 ${top + 4} ${half(top)} ${top} L${half(foot)} ${foot} Q0 ${foot + 4} ${-half(foot)} ${foot} Z`,
      fill: fade(colors, 'right'),
    });
  // The glow lies behind the rest. The four bands are 16 high and each starts where the last one
  // ends, with red on the even ones. Where a circle has no cx, SVG takes 0, the middle.
  return [
    tag('circle', { cy: -31, r: 26, fill: glow(['#fff3a0/.95', '#ffe07a/.4', '#ffe07a/0']) }),
    tag('path', {
      d: 'M-32 48 Q-34 36 -22 35 Q-14 28 0 32 Q16 27 23 35 Q35 37 33 48 Q0 53 -32 48 Z',
      fill: fade(['#d8cbea', '#8f7fb8']),
    }),
    ...[-22, -6, 10, 26].map((top, i) =>
      band(top, top + 16, i % 2 ? ['#fffdf4', '#ecd0bc'] : ['#ff8f80', '#d8403a']),
    ),
    door(43),
    tag('rect', { x: -7, y: -37, width: 14, height: 14, rx: 2, fill: fade(['#fffbd0', '#ffd04a']) }),
    tag('path', { d: 'M-7 -36 V-24 M0 -36 V-24 M7 -36 V-24', stroke: '#8a5a4a', 'stroke-width': 1.6 }),
    tag('rect', { x: -15, y: -25, width: 30, height: 5, rx: 2.5, fill: '#8a4a4a' }),
    tag('path', {
      d: 'M-12 -35 Q-4 -40 -1.5 -48 Q0 -51 1.5 -48 Q4 -40 12 -35 Q0 -31 -12 -35 Z',
      fill: fade(RED),
      stroke: RIM,
      'stroke-width': 1.4,
      'stroke-linejoin': 'round',
    }),
  ].join('');
}

/**
 * Drawn upright with its hub at 0, 0, then turned there and moved to y -18, where the windmill
 * paints its round hub over the four poles. It is handed straight to map, which also passes an
 * index: a second parameter here would receive that.
 */
const sail = (turn: number) =>
  group(
    { y: -18, turn },
    tag('path', {
      d: 'M2 -6 H12 V-38 H2 Z',
      fill: '#fffaf0',
      stroke: '#b9783f',
      'stroke-width': 1.6,
      'stroke-linejoin': 'round',
    }),
    tag('path', { d: 'M2 -14 H12 M2 -22 H12 M2 -30 H12 M7 -6 V-38', stroke: '#d8a878', 'stroke-width': 1.2 }),
    tag('path', { d: 'M0 0 V-40', stroke: '#8a5424', 'stroke-width': 2.6, ...LINE }),
  );

/** A windmill that grinds the flour for the island's cakes. */
export const windmill = () =>
  [
    tag('path', { d: 'M-21 47 L-13 -14 H13 L21 47 Q0 52 -21 47 Z', fill: fade(WALL) }),
    tag('path', { d: 'M8 -14 H13 L21 47 Q15 49 10 49 Z', fill: '#7a3a2a', opacity: 0.12 }),
    tag('path', {
      d: 'M-18 -11 Q-16 -34 0 -36 Q16 -34 18 -11 Q9 -5 0 -9 Q-9 -5 -18 -11 Z',
      fill: fade(RED),
      stroke: RIM,
      'stroke-width': 1.4,
      'stroke-linejoin': 'round',
    }),
    group({ y: 14, scale: 0.4 }, roundWindow(0, 0, 12)),
    door(49),
    bush(-22, 49, 20),
    bush(22, 49, 24),
    ...[22, 112, 202, 292].map(sail),
    tag('circle', { cy: -18, r: 3.6, fill: '#ffd84a', stroke: '#8a5424', 'stroke-width': 1.6 }),
  ].join('');

/** A basin of stone, as wide as `rx`, full of water. */
const basin = (y: number, rx: number, depth: number) =>
  tag('path', {
    d: `M${-rx} ${y} Q${-rx} ${y + depth} ${-rx * 0.5} ${y + depth * 1.2} Q0 ${y + depth * 1.5} ${rx * 0.5} ${y + depth * 1.2} Q${rx} ${y + depth} ${rx} ${y} Z`,
    fill: fade(['#f6ecff', '#a896cc']),
  }) +
  tag('ellipse', { cy: y, rx, ry: rx * 0.28, fill: '#fffaff' }) +
  tag('ellipse', { cy: y + 1, rx: rx * 0.88, ry: rx * 0.21, fill: fade(['#3fb4ec', '#8fe6fa']) });

/**
 * The path is stroked in blue first and then 1.6 narrower in near white, which leaves a blue edge
 * of 0.8 on either side. The fountain draws the falling water before its column and upper basin,
 * so these hide where it starts.
 */
const jet = (d: string, width: number) =>
  tag('path', { d, stroke: '#6fd0f8', 'stroke-width': width + 1.6, opacity: 0.8, ...LINE }) +
  tag('path', { d, stroke: '#e9fbff', 'stroke-width': width, ...LINE });

/** A fountain where the roads meet. */
export const fountain = () =>
  [
    basin(26, 46, 18),
    jet('M-20 -6 Q-31 0 -32 25 M20 -6 Q31 0 32 25', 3.4),
    tag('path', { d: 'M-6 28 L-4 -2 H4 L6 28 Q0 31 -6 28 Z', fill: fade(['#f6ecff', '#a896cc']) }),
    basin(-8, 24, 9),
    jet('M0 -10 V-40 M-1 -36 Q-13 -44 -15 -10 M1 -36 Q13 -44 15 -10', 3.4),
    tag('circle', { cy: -42, r: 4.5, fill: '#e9fbff' }),
    ...[-32, 32].map((cx) => tag('ellipse', { cx, cy: 27, rx: 7, ry: 2.4, fill: '#fff', opacity: 0.9 })),
  ].join('');

/** A round tower under a scallop with a pearl, its foot at x, y. */
const shellTower = (x: number, y: number, width: number, height: number, roof: string[]) => {
  // The walls end here, while the roof reaches out to 0.68 of the width and so overhangs them.
  const half = width / 2;
  // A point on the arch of the roof, as text for a path: part 0 is the left end, 0.5 the top and 1
  // the right end. For a width of 40 and a height of 42, at(0) is about -27.2 -42 and at(0.5) is 0
  // -68.4. A far above 1 pushes the point outside the arch.
  const at = (part: number, far = 1) => {
    const angle = Math.PI * (1 - part);
    return `${Math.cos(angle) * width * 0.68 * far} ${-height - Math.sin(angle) * width * 0.66 * far}`;
  };
  // Five bulges from left to right. Each curve starts where the last one ended, so their order
  // matters, and its control point lies halfway along and 1.2 times as far out. The white ribs
  // below aim at the four joints between them, with the same fifths.
  const lobes = [0, 1, 2, 3, 4].map((i) => `Q${at((i + 0.5) / 5, 1.2)} ${at((i + 1) / 5)}`).join(' ');
  // The foot is at 0, so heights are negative. The pearl comes last, as it covers the point where
  // the ribs meet.
  return group(
    { x, y },
    tag('path', {
      d: `M${-half} 0 V${-height} H${half} V0 Q0 3 ${-half} 0 Z`,
      fill: fade(['#f4fdff', '#b4dcf0']),
    }),
    tag('path', { d: `M${half * 0.4} 1 V${-height} H${half} V0 Z`, fill: '#3a4a9c', opacity: 0.13 }),
    tag('path', {
      d: `M${at(0)} ${lobes} Q${half} ${-height + 5} 0 ${-height + 5} Q${-half} ${-height + 5} ${at(0)} Z`,
      fill: fade(roof),
      stroke: '#8a3f9c',
      'stroke-width': 1.4,
      'stroke-linejoin': 'round',
    }),
    tag('path', {
      d: [1, 2, 3, 4].map((i) => `M0 ${-height + 2} L${at(i / 5, 0.94)}`).join(' '),
      stroke: '#fff',
      'stroke-width': 1.6,
      opacity: 0.6,
      ...LINE,
    }),
    tag('circle', { cy: -height + 1, r: width * 0.11, fill: fade(['#fff', '#ffe0f0']), stroke: '#c98ac0' }),
  );
};

/** Where the king of the deep lives. */
export const seaPalace = () =>
  [
    shellTower(-32, 44, 22, 38, ['#9ff0e4', '#3fb0c8']),
    shellTower(32, 44, 22, 38, ['#9ff0e4', '#3fb0c8']),
    shellTower(0, 46, 40, 42, ['#ffc4e8', '#d86ad0']),
    group({ x: -32, y: 24, scale: 0.32 }, roundWindow(0, 0, 12, '#5a7ac0')),
    group({ x: 32, y: 24, scale: 0.32 }, roundWindow(0, 0, 12, '#5a7ac0')),
    tag('path', {
      d: 'M-10 47 V28 Q-10 15 0 15 Q10 15 10 28 V47 Z',
      fill: fade(['#5a4ab8', '#ffd76a']),
      stroke: '#e8a83a',
      'stroke-width': 2.6,
    }),
  ].join('');

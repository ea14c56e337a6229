/*
 * Draws a circus tent, a school and a cage as whole pictures, and a dragon's face in a round
 * window as a piece to be placed in another picture. Each is stacked from back to front, so the
 * order of the pieces decides what covers what: the captive is added after the cage's dim inside
 * and before its bars. The school's left half is drawn twice, the second time mirrored across its
 * width of 290, and the middle tower covers the gap between both. The two creatures are portraits
 * from the skeletons, scaled down to fit.
 */
import { bosses } from '../skeletons/creatures/bosses';
import { worldBosses } from '../skeletons/creatures/worldBosses';
import { portrait } from '../skeletons/figure';
import { define, drawing, fade, glow, group, tag } from './drawing';
import { emoji } from './emoji';
import { LINE, roundWindow } from './houses';
import { bush, shade } from './scenery';

/**
 * `stripes` gives this to even strips and `CREAM` to odd ones, so an odd count such as 9 begins
 * and ends with red.
 */
const RED = ['#ff8f94', '#e8455f'];
const CREAM = ['#fffdf4', '#f6dfc6'];
/**
 * The trim of the tent, and also the inner line of the hoop around the cage.
 */
const GOLD = ['#fff0a0', '#ffb52e'];

/** Cloth in stripes: each a strip between two of the given lines. */
const stripes = (count: number, strip: (from: number, to: number) => string) =>
  Array.from({ length: count }, (_, i) =>
    tag('path', { d: strip(i / count, (i + 1) / count), fill: fade(i % 2 ? CREAM : RED) }),
  ).join('');

/** How far down the edge of the tent's round roof hangs, from one side to the other. */
const eaves = (part: number) => [145 + (part - 0.5) * 220, 114 + 18 * Math.sin(part * Math.PI)];

/** From the top of the tent down to its eaves, hanging through a little. */
const seam = (part: number) => `${145 + (part - 0.5) * 76} ${74 + 16 * Math.sin(part * Math.PI)}`;

/**
 * The roof hangs from one point at 145, 32. Its edge runs from 35, 114 on the left over 145, 132
 * in the middle to 255, 114 on the right, and this bow makes it look round.
 */
function tentRoof() {
  // One strip goes from the top down its left seam, along a hanging scallop, and up its right
  // seam. The right seam of a strip is the left seam of the next, as both come from the same
  // fraction, so no gap opens between them.
  const strip = (from: number, to: number) => {
    // For the first of nine strips these are about 35, 114 and 59, 120.
    const [[left, high], [right, low]] = [eaves(from), eaves(to)];
    // The scallop's control point lies 30 below the middle between both ends, so the cloth itself
    // sinks half of that, 15.
    return `M145 32 Q${seam(from)} ${left} ${high} Q${(left + right) / 2} ${(high + low) / 2 + 30} ${right} ${low} Q${seam(to)} 145 32 Z`;
  };
  // The outlines are a second round over the same strips: drawn together with the fills, half of a
  // line would vanish under the next strip.
  return (
    stripes(9, strip) +
    Array.from({ length: 9 }, (_, i) =>
      tag('path', {
        d: strip(i / 9, (i + 1) / 9),
        stroke: '#b02a48',
        'stroke-width': 2.5,
        opacity: 0.75,
        ...LINE,
      }),
    ).join('') +
    Array.from({ length: 8 }, (_, i) => {
      // Knobs sit on the eight joints between nine strips; adding 1 skips the left end, and
      // stopping at 8 leaves out the right one.
      const [cx, cy] = eaves((i + 1) / 9);
      return tag('circle', { cx, cy, r: 5, fill: fade(GOLD), stroke: '#b86a12', 'stroke-width': 2 });
    }).join('')
  );
}

/** A circus tent, where cards fight each other. */
export const cardArena = () =>
  drawing(
    290,
    260,
    shade(145, 236, 276),
    stripes(9, (from, to) => {
      // The walls are 160 wide at the top and 192 at the foot, so they spread from 65 to 225 down
      // to 49 to 241. They too have nine strips, so their colours line up with those of the roof.
      const [top, foot] = [160, 192];
      // The foot bows like the eaves: 236 at both sides and 245 in the middle.
      const bend = (part: number) => 236 + 9 * Math.sin(part * Math.PI);
      // The walls start at 110, above the eaves, and the roof painted later hides their upper
      // edge.
      return `M${145 + (from - 0.5) * top} 110 L${145 + (from - 0.5) * foot} ${bend(from)} L${145 + (to - 0.5) * foot} ${bend(to)} L${145 + (to - 0.5) * top} 110 Z`;
    }),
    tag('path', { d: 'M190 112 H225 L241 236 Q220 243 196 244 Z', fill: '#5a1a5a', opacity: 0.14 }),
    tag('path', { d: 'M66 112 Q145 176 224 112 V136 Q145 178 64 136 Z', fill: '#5a1a3a', opacity: 0.2 }),
    tag('path', { d: 'M104 244 Q104 158 145 150 Q186 158 186 244 Z', fill: fade(['#3d2058', '#7a3a78']) }),
    tag('ellipse', {
      cx: 145,
      cy: 226,
      rx: 38,
      ry: 34,
      fill: glow(['#ffe07a/.95', '#ffb04a/.4', '#ffb04a/0']),
    }),
    ...[-1, 1].map((side) =>
      tag('path', {
        d: 'M0 0 C14 30 36 36 40 58 Q44 78 46 95 L30 94 Q36 74 26 66 Q8 50 0 22 Z',
        fill: fade(GOLD),
        stroke: '#b86a12',
        'stroke-width': 2.5,
        'stroke-linejoin': 'round',
        transform: `translate(145 149) scale(${side} 1)`,
      }),
    ),
    tentRoof(),
    tag('path', { d: 'M132 52 Q112 84 76 104', stroke: '#fff', 'stroke-width': 6, opacity: 0.45, ...LINE }),
    tag('path', { d: 'M145 34 V8', stroke: '#8a5a30', 'stroke-width': 4, ...LINE }),
    tag('path', { d: 'M147 6 Q160 2 176 11 Q160 16 147 24 Z', fill: '#ffc93a' }),
    tag('circle', { cx: 145, cy: 33, r: 7, fill: fade(GOLD), stroke: '#b86a12', 'stroke-width': 2.5 }),
    emoji('star', 145, 152, 36),
    emoji('joker', 36, 206, 62, { turn: -24 }),
    emoji('joker', 62, 204, 66, { turn: -4 }),
    emoji('crossed-swords', 238, 208, 66),
  );

/**
 * Wings and middle roof share these colours and the rim below, so that the separately drawn pieces
 * look like one building.
 */
const SLATE = ['#8ad0ff', '#3f7fe0'];
const RIM = '#2a56a8';

/** Half of the school, the left one. */
const wing = () =>
  tag('path', { d: 'M36 238 L40 138 H120 V241 Q70 242 36 238 Z', fill: fade(['#fff6de', '#f3d2a0']) }) +
  tag('path', { d: 'M36 238 L37 222 H120 V241 Q70 242 36 238 Z', fill: '#c98f6a' }) +
  [56, 85].map((x) => roundWindow(x, 186, 11)).join('') +
  tag('path', {
    d: 'M22 148 C40 132 50 112 58 92 H124 V150 Q112 160 102 149 Q90 160 80 150 Q68 161 57 151 Q44 161 34 152 Q20 158 22 148 Z',
    fill: fade(SLATE),
    stroke: RIM,
    'stroke-width': 3,
    'stroke-linejoin': 'round',
  }) +
  tag('path', {
    d: 'M46 130 q9 10 18 0 q9 10 18 0 q9 10 18 0 M58 110 q9 10 18 0 q9 10 18 0',
    stroke: RIM,
    'stroke-width': 3,
    opacity: 0.4,
    ...LINE,
  });

/** A school with a clock above its door. */
export const grammarSchool = () =>
  drawing(
    290,
    260,
    shade(145, 238, 276),
    wing(),
    tag('g', { transform: 'translate(290 0) scale(-1 1)' }, wing()),
    tag('path', { d: 'M102 242 V92 H188 V242 Q145 248 102 242 Z', fill: fade(['#fffaf0', '#f8dcb0']) }),
    tag('path', { d: 'M172 92 H188 V242 L172 244 Z', fill: '#7a3a2a', opacity: 0.1 }),
    tag('path', { d: 'M145 34 V8', stroke: '#8a5a30', 'stroke-width': 4, ...LINE }),
    tag('path', { d: 'M147 6 Q160 2 176 11 Q160 16 147 24 Z', fill: '#ff6f61' }),
    tag('path', {
      d: 'M88 100 C112 84 130 58 138 36 Q145 26 152 36 C160 58 178 84 202 100 Q208 112 194 112 Q145 96 96 112 Q82 112 88 100 Z',
      fill: fade(SLATE),
      stroke: RIM,
      'stroke-width': 3,
      'stroke-linejoin': 'round',
    }),
    tag('path', { d: 'M134 54 Q122 78 104 94', stroke: '#fff', 'stroke-width': 6, opacity: 0.4, ...LINE }),
    tag('circle', { cx: 145, cy: 136, r: 23, fill: '#fff', stroke: '#e08a3a', 'stroke-width': 6 }),
    tag('path', { d: 'M145 136 V122 M145 136 L155 142', stroke: '#5a3a5a', 'stroke-width': 4.5, ...LINE }),
    tag('path', {
      d: 'M120 245 V206 Q120 178 145 178 Q170 178 170 206 V245 Z',
      fill: fade(['#b9713c', '#8a4c26']),
      stroke: '#6b3a1c',
      'stroke-width': 4,
    }),
    tag('path', { d: 'M145 180 V244', stroke: '#6b3a1c', 'stroke-width': 3 }),
    ...[138, 152].map((cx) => tag('circle', { cx, cy: 214, r: 3.5, fill: '#ffd84a' })),
    bush(104, 246, 40),
    bush(188, 246, 40),
    emoji('books', 48, 212, 66),
    emoji('pencil', 246, 212, 56),
  );

/**
 * Three lines on the same path, each narrower than the one before: 10 dark, 6 gold and 2 pale.
 * What stays visible is a dark edge of 2 on either side and a shine along the middle, which makes
 * the bar look round. The order must stay, as the widest line would cover the others.
 */
const bar = (d: string) =>
  tag('path', { d, stroke: '#a8600f', 'stroke-width': 10, ...LINE }) +
  tag('path', { d, stroke: '#ffc848', 'stroke-width': 6, ...LINE }) +
  tag('path', { d, stroke: '#fff3b8', 'stroke-width': 2, opacity: 0.8, ...LINE });

/** The king of the deep behind bars. */
export const bossCage = () =>
  drawing(
    220,
    220,
    shade(110, 202, 212),
    tag('path', {
      d: 'M26 192 V92 Q30 30 110 26 Q190 30 194 92 V192 Z',
      fill: fade(['#8a6ac4/.35', '#3a2560/.8']),
    }),
    tag('ellipse', { cx: 110, cy: 190, rx: 88, ry: 14, fill: '#2c1a4a', opacity: 0.6 }),
    group({ x: 112, y: 194 - 400 * 0.31, scale: 0.31 }, portrait(bosses().Zhangyu)),
    bar('M28 192 V96 Q32 34 110 28 Q188 34 192 96 V192'),
    bar('M70 198 V92 Q74 46 110 28 Q146 46 150 92 V198'),
    tag('path', { d: 'M31 78 Q110 98 189 78', stroke: '#a8600f', 'stroke-width': 13, ...LINE }),
    tag('path', { d: 'M31 77 Q110 97 189 77', stroke: fade(GOLD), 'stroke-width': 8, ...LINE }),
    tag('circle', { cx: 110, cy: 14, r: 9, fill: 'none', stroke: '#a8600f', 'stroke-width': 8 }),
    tag('circle', { cx: 110, cy: 14, r: 9, fill: 'none', stroke: '#ffc848', 'stroke-width': 4 }),
    tag('path', {
      d: 'M14 188 Q110 214 206 188 Q212 188 210 196 L206 206 Q110 232 14 206 L10 196 Q8 188 14 188 Z',
      fill: fade(['#ffd66a', '#d9822a']),
      stroke: '#a85f14',
      'stroke-width': 3,
      'stroke-linejoin': 'round',
    }),
    emoji('locked', 110, 196, 42),
  );

/** The dragon that all players fight together looks out of a round window. */
export const bossFace = (x: number, y: number, r: number) =>
  tag(
    'g',
    { 'clip-path': `url(#${define((id) => tag('clipPath', { id }, tag('circle', { cx: x, cy: y, r })))})` },
    group({ x, y: y + r * 1.58, scale: r / 200 }, portrait(worldBosses().boss_hyl)),
  );

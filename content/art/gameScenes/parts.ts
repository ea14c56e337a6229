/*
 * Holds the shared measures, colours and figures from which the menu pictures are put together.
 * Helpers return markup for one part, and scene wraps the parts in a drawing of a fixed size.
 * Figures are placed by the point between their feet and scaled to a wanted height, so that they
 * can be set on a hill without sums.
 */
import { monsterOf } from '../../skeletons/creatures/monsters';
import { portrait } from '../../skeletons/figure';
import { pet } from '../creatures';
import { type Drawing, drawing, fade, group, tag } from '../drawing';
import { path, rect } from '../frames';
import { KIDS, kid } from '../kids';
import { letters } from '../lettering';
import { TONES, type Tone } from '../look';

export const [WIDE, HIGH] = [400, 300];

export const SKY = ['#5cc6fb', '#b8ecff', '#eafcff'];
export const GRASS = ['#b4f07a', '#63c24a'];

/** The picture of a game in the menu. */
export const scene = (...body: string[]): Drawing => ({ ...drawing(WIDE, HIGH, ...body), quality: 82 });

export const ground = (colors: string[], y = 0) =>
  tag('rect', { y, width: WIDE, height: HIGH - y, fill: fade(colors) });

/**
 * The line in d has to start at the left end and finish at the right one, since the path then
 * drops to the bottom, goes back to x 0 and closes.
 */
export const hill = (d: string, colors: string[]) => path(`${d} V${HIGH} H0 Z`, fade(colors));

/** One of the three friends of the players, standing at x, foot. */
export const friend = (
  model: '101' | '102' | '103',
  x: number,
  foot: number,
  height: number,
  look: { flip?: boolean; turn?: number } = {},
) => {
  // A figure counts as 190 high, so a height of 124 gives about 0.65. The inner group brings the
  // point 110, 208 of the pet to the origin first, so that flip and turn work around its feet.
  const scale = height / 190;
  return group(
    { x, y: foot, scale, scaleX: look.flip ? -scale : scale, turn: look.turn },
    group({ x: -110, y: -208 }, pet(model, 2, 'glad').body),
  );
};

/** A monster of an island, standing at x, foot. */
export const monster = (
  island: number,
  name: string,
  x: number,
  foot: number,
  height: number,
  flip = false,
) => {
  const scale = height / 190;
  return group({ x, y: foot, scale, scaleX: flip ? -scale : scale }, portrait(monsterOf(island, name)));
};

export const child = (role: '101' | '102' | '103', x: number, foot: number, height: number) =>
  kid(KIDS[role], x, foot, height);

/** A toy block with a letter on it, its middle at x, y. */
export const block = (letter: string, x: number, y: number, size: number, tone: Tone, turn = 0) => {
  const [light, full, foot] = TONES[tone];
  const half = size / 2;
  return group(
    { x, y, turn },
    rect([-half, -half + size * 0.09, size, size], size * 0.18, foot),
    rect([-half, -half, size, size], size * 0.18, fade([light, full]), '#fff', size * 0.06),
    letters(letter, 0, size * 0.27, size * 0.76, { font: 'word', edge: foot, line: size * 0.07 }),
  );
};

/**
 * Pupil and gleam are shifted by parts of r, so eyes of any size look the same way, a little down
 * and to the right.
 */
const eye = (x: number, y: number, r: number) =>
  tag('circle', { cx: x, cy: y, r, fill: '#fff', stroke: '#3a2340', 'stroke-width': r * 0.2 }) +
  tag('circle', { cx: x + r * 0.16, cy: y + r * 0.12, r: r * 0.5, fill: '#3a2340' }) +
  tag('circle', { cx: x + r * 0.3, cy: y - r * 0.08, r: r * 0.18, fill: '#fff' });

/** A letter with eyes, arms and feet; it stands at x, foot. */
export function letterFriend(letter: string, x: number, foot: number, size: number, tone: Tone, turn = 0) {
  const [light, full, dark] = TONES[tone];
  const limb = (d: string) => path(d, 'none', dark, size * 0.07);
  const s = size / 100;
  // Legs and arms come before the letter, which hides their inner ends, and the face comes last.
  // They are drawn for a size of 100 and scaled by s.
  return group(
    { x, y: foot, turn },
    group(
      { scale: s },
      path('M-18 -16 L-20 -2 H-30 M18 -16 L20 -2 H30', 'none', dark, 7),
      path('M-34 -46 Q-52 -52 -54 -74 M34 -46 Q52 -40 58 -58', 'none', dark, 7),
    ),
    letters(letter, 0, -size * 0.12, size, {
      font: 'word',
      fill: fade([light, full]),
      edge: dark,
      line: size * 0.12,
    }),
    group({ scale: s, y: -size * 0.78 }, eye(-13, 0, 12), eye(13, 0, 12)),
    group({ scale: s, y: -size * 0.58 }, limb(''), path('M-9 0 Q0 10 9 0', '#fff', '#3a2340', 3)),
  );
}

/** Rays that say: look here. */
export const shine = (x: number, y: number, reach: number, color: string, count = 12) =>
  group(
    { x, y },
    ...Array.from({ length: count }, (_, i) =>
      group(
        { turn: (360 / count) * i },
        path(`M0 0 L${-reach * 0.09} ${-reach} H${reach * 0.09} Z`, fade([`${color}/0`, `${color}/0.75`])),
      ),
    ),
  );

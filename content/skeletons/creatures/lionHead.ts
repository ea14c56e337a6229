/*
 * Draws the lion's head and three muzzles that take turns on it: shut, roaring and dismayed. The
 * head holds mane, ears, face and brows, but neither eyes nor mouth. All muzzles share one box and
 * one snout, so they can be swapped without a jump. The face looks slightly aside: its features
 * are mirrored about x 5 or 7, not 0. The mane is worked out from angles, the rest is drawn by
 * hand.
 */
import { both, fade, glow, group, line, tag } from '../../art/drawing';
import type { Eyes } from '../faces';
import type { Part } from '../figure';

export const FUR: [string, string] = ['#ffdf86', '#f0a03c'];
export const CREAM = ['#fffaf0', '#ffe2b4'];
/** From the face to the tips. */
const MANE = ['#8a2f26', '#8a2f26', '#8a2f26', '#ab442c', '#ffb265'];

export const eyes: Eyes = {
  at: [
    [12.4, 14.2],
    [21.8, 14.2],
  ],
  size: 3.5,
  iris: '#ffb03a',
};

/** A round of locks that hang down on both sides. */
function locks(count: number, inner: number, outer: number, turn = 0) {
  // The width of one lock in degrees: 30 for twelve locks.
  const step = 360 / count;
  // Turns an angle and a radius into the text of a point. As y grows downwards, 0 degrees points
  // right and 90 points down.
  const at = (degrees: number, radius: number) => {
    const angle = (degrees * Math.PI) / 180;
    return `${(Math.cos(angle) * radius).toFixed(1)} ${(Math.sin(angle) * radius).toFixed(1)}`;
  };
  const depth = outer - inner;
  const round = Array.from({ length: count }, (_, i) => {
    const middle = i * step + turn;
    // 1 at the far right, -1 at the far left, 0 at top and bottom. Used as a factor on angles, it
    // turns tips on the right clockwise and those on the left the other way, which is downwards on
    // both sides.
    const hang = Math.cos((middle * Math.PI) / 180);
    // Locks at the bottom are 3 longer than `outer` and those at the top 3 shorter.
    const long = outer + 3 * Math.sin((middle * Math.PI) / 180);
    // The control points of the two edges. On the right the upper edge bulges to 1.12 of the depth
    // and the lower one falls to 0.28; on the left they change roles.
    const over = at(middle + step * (0.2 * hang - 0.36), inner + depth * (0.7 + 0.42 * hang));
    const under = at(middle + step * (0.2 * hang + 0.36), inner + depth * (0.7 - 0.42 * hang));
    // One curve out to the tip and one back to the notch. That notch is where the next lock
    // begins.
    return `Q${over} ${at(middle + step * 0.5 * hang, long)} Q${under} ${at(middle + step / 2, inner)}`;
  });
  // Starts in the notch before the first lock, which is also where the last lock ends after a full
  // turn.
  return `M${at(turn - step / 2, inner)} ${round.join(' ')} Z`;
}

/**
 * The stroke has the same paint as the fill, so it only rounds the sharp tips and adds 2.5 all
 * around.
 */
const fluff = (d: string, fill: string) =>
  tag('path', { d, fill, stroke: fill, 'stroke-width': 5, 'stroke-linejoin': 'round' });

export const head: Part = {
  box: [-84, -82, 168, 172],
  // The long outer locks come first, then the shorter ring, the ears and the face, each over the
  // one before.
  draw: () =>
    fluff(locks(14, 58, 80, 90), glow(MANE)) +
    fluff(locks(12, 44, 61, 75), glow(MANE)) +
    both((side) =>
      group(
        { x: 2 + side * 40, y: -42 },
        tag('circle', { r: 16, fill: fade(FUR) }),
        tag('circle', { cx: -side * 2, cy: 3, r: 9.5, fill: '#f58a78' }),
      ),
    ) +
    tag('path', {
      d: 'M3 -45 C30 -45 48 -30 50 -6 L57 4 L51 9 L55 20 L46 21 C38 38 22 45 4 45 C-16 45 -32 38 -40 21 L-49 20 L-45 9 L-51 4 L-44 -6 C-42 -30 -24 -45 3 -45 Z',
      fill: fade(FUR),
      stroke: fade(FUR),
      'stroke-width': 4,
      'stroke-linejoin': 'round',
    }) +
    tag('ellipse', { cx: 6, cy: -26, rx: 34, ry: 20, fill: glow(['#fff/.6', '#fff/0']) }) +
    // A forelock.
    tag('path', {
      d: 'M-20 -50 Q-12 -40 -8 -28 Q-2 -34 1 -38 Q5 -28 13 -22 Q15 -32 15 -37 Q21 -34 29 -34 Q24 -52 2 -54 Z',
      fill: fade(['#8a3024', '#d8693a']),
      stroke: '#a03c2a',
      'stroke-width': 2,
      'stroke-linejoin': 'round',
    }) +
    both((side) =>
      tag('ellipse', { cx: 5 + side * 37, cy: 12, rx: 9, ry: 6.5, fill: '#ff8f6a', opacity: 0.65 }),
    ) +
    both((side) => line(`M${5 + side * 8} -20 Q${5 + side * 18} -27 ${5 + side * 30} -28`, 6.5, '#a8432a')),
};

/**
 * Reaches from x -34 to 48, so its middle is 7, the line about which cheeks and teeth are
 * mirrored.
 */
const MUZZLE: Part['box'] = [-34, -8, 82, 72];

/** The cheeks with the whiskers on them, and the nose. */
const snout = (y = 0) =>
  group(
    { y },
    both((side) => tag('ellipse', { cx: 7 + side * 12, cy: 19, rx: 16, ry: 13, fill: fade(CREAM) })),
    both((side) =>
      [
        [13, 17],
        [20, 15],
        [18, 22],
      ]
        .map(([x, dy]) => tag('circle', { cx: 7 + side * x, cy: dy, r: 1.5, fill: '#d49a68' }))
        .join(''),
    ),
    tag('path', {
      d: 'M-4 3 Q7 -3 18 3 Q20 7 15 11 Q10 16 7 16 Q4 16 -1 11 Q-6 7 -4 3 Z',
      fill: fade(['#b04a55', '#6b2338']),
    }),
    tag('ellipse', { cx: 5, cy: 4, rx: 5, ry: 1.9, fill: '#fff', opacity: 0.7 }),
  );

/**
 * `x` and `y` give the middle of the root. The scale stands after the translation, so a smaller
 * tooth stays in its place.
 */
const tooth = (x: number, y: number, size = 1) =>
  tag('path', {
    d: 'M-4.5 0 H4.5 Q4 9 0 12 Q-4 9 -4.5 0 Z',
    fill: '#fff',
    transform: `translate(${x} ${y}) scale(${size})`,
  });

export const shut: Part = {
  box: MUZZLE,
  // The teeth are drawn before the cheeks, which end at y 32 and leave only the tips showing, down
  // to 36.6.
  draw: () =>
    tag('ellipse', { cx: 7, cy: 31, rx: 13, ry: 9, fill: fade(CREAM) }) +
    both((side) => tooth(7 + side * 12, 27, 0.8)) +
    snout() +
    line('M-10 27 Q0 34 7 25 Q14 34 24 27', 3.4, '#6b2338') +
    line('M7 16 V25', 3, '#6b2338'),
};

export const roar: Part = {
  box: MUZZLE,
  // The snout is raised by 4 to make room for the open jaws, and still covers the roots of the
  // teeth.
  draw: () =>
    tag('path', { d: 'M-19 14 H33 Q36 60 7 61 Q-22 60 -19 14 Z', fill: fade(CREAM) }) +
    tag('path', { d: 'M-13 16 H27 Q30 54 7 55 Q-16 54 -13 16 Z', fill: '#7c2140' }) +
    tag('path', { d: 'M-7 47 Q7 32 21 47 Q16 55 7 55 Q-2 55 -7 47 Z', fill: '#ff8fa0' }) +
    both((side) => tooth(7 + side * 12, 22, 1.1)) +
    snout(-4),
};

export const dismay: Part = {
  box: MUZZLE,
  draw: () =>
    tag('ellipse', { cx: 7, cy: 33, rx: 15, ry: 11, fill: fade(CREAM) }) +
    snout() +
    tag('path', { d: 'M-3 38 Q7 22 17 38 Q7 42 -3 38 Z', fill: '#7c2140' }),
};

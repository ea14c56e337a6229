/*
 * Draws the fronts of five heads as SVG text for figures to use. Each maker takes its colours and
 * returns a part: a box that frames the drawing, and a `draw` that joins shapes into one string.
 * Later shapes cover earlier ones, so the order of the terms is the order from back to front. The
 * origin lies near the middle of the face and y grows downwards. Highlight, cheeks and snout come
 * from small helpers, which only some of the heads use, and the eyes are left for others to add.
 */
import { both, fade, glow, group, tag } from '../../art/drawing';
import type { Part } from '../figure';

/** Light that falls on a round forehead from above. */
const shine = () => tag('ellipse', { cx: 12, cy: -16, rx: 40, ry: 32, fill: glow(['#fff/.42', '#fff/0']) });

/**
 * `x` is the distance from the middle line, and `side` mirrors it: `blush(42, 33)` colours the
 * cheeks at x 42 and -42, both at y 33.
 */
const blush = (x: number, y: number, color = '#ff7f9c') =>
  both((side) => tag('ellipse', { cx: side * x, cy: y, rx: 9, ry: 6, fill: color, opacity: 0.55 }));

/** A nose with a glad mouth beneath it. */
const snout = (y: number, line: string) =>
  tag('path', {
    d: `M-9 ${y + 10.5} Q0 ${y + 14} 9 ${y + 10.5} Q8 ${y + 23} 0 ${y + 23} Q-8 ${y + 23} -9 ${y + 10.5} Z`,
    fill: '#a8324e',
  }) +
  tag('ellipse', { cy: y + 19.5, rx: 5, ry: 3, fill: '#ff8fa0' }) +
  tag('path', {
    d: `M-16 ${y + 8} Q-9 ${y + 14} 0 ${y + 9} Q9 ${y + 14} 16 ${y + 8} M0 ${y + 2} V${y + 9}`,
    fill: 'none',
    stroke: line,
    'stroke-width': 3.4,
    'stroke-linecap': 'round',
    'stroke-linejoin': 'round',
  }) +
  tag('path', {
    d: `M-8 ${y - 4} Q0 ${y - 7} 8 ${y - 4} Q8 ${y + 3} 0 ${y + 5} Q-8 ${y + 3} -8 ${y - 4} Z`,
    fill: line,
  }) +
  tag('ellipse', { cx: -2.5, cy: y - 2.8, rx: 2.6, ry: 1.3, fill: '#fff', opacity: 0.6 });

/** A fox cub from the front: large ears, fluffy cheeks. 128 wide and high, without eyes. */
export const foxHead = (fur: [string, string], cream: [string, string], tips: string): Part => ({
  box: [-66, -66, 132, 130],
  // The ears come first so that the skull covers their roots. From the point 53 27 down to the
  // chin, the cream mask repeats the numbers of the fur outline; move a cheek tuft in one path and
  // it must move in the other, or fur shows at the rim. Highlight, blush and snout go on top of
  // both coats.
  draw: () =>
    both((side) =>
      group(
        { scaleX: side },
        tag('path', { d: 'M10 -34 C18 -50 32 -64 44 -64 C54 -60 56 -32 52 -8 Z', fill: fade(fur) }),
        tag('path', {
          d: 'M27 -54 C33 -61 39 -64 44 -64 C50 -62 53 -51 54 -40 Q42 -40 27 -54 Z',
          fill: tips,
        }),
        tag('path', { d: 'M24 -34 C29 -42 35 -47 41 -48 C45 -42 46 -28 45 -16 Z', fill: '#ffd9e2' }),
      ),
    ) +
    tag('path', {
      d: 'M0 -44 C30 -44 48 -26 52 0 C53 9 58 15 65 18 Q58 25 53 27 Q55 32 56 36 Q48 39 42 40 C32 53 16 60 0 60 C-16 60 -32 53 -42 40 Q-48 39 -56 36 Q-55 32 -53 27 Q-58 25 -65 18 C-58 15 -53 9 -52 0 C-48 -26 -30 -44 0 -44 Z',
      fill: fade(fur),
    }) +
    tag('path', {
      d: 'M0 18 C8 12 14 20 26 20 C38 21 50 21 61 21 Q57 25 53 27 Q55 32 56 36 Q48 39 42 40 C32 53 16 60 0 60 C-16 60 -32 53 -42 40 Q-48 39 -56 36 Q-55 32 -53 27 Q-57 25 -61 21 C-50 21 -38 21 -26 20 C-14 20 -8 12 0 18 Z',
      fill: fade(cream),
    }) +
    shine() +
    blush(38, 26) +
    snout(26, '#5a2a3c'),
});

/** A tiger cub from the front: round ears, stripes, a fang. 128 wide and high, without eyes. */
export const tigerHead = (fur: [string, string], cream: [string, string], stripes: string): Part => ({
  box: [-66, -66, 132, 130],
  // The stripes come after the highlight, so it does not wash them out, and before the cream
  // muzzle, which covers whatever reaches under it. The fang is placed by hand on the lip that
  // `snout(25)` draws: that lip runs from y 35.5 at its corners towards a control point at 39,
  // which gives 36.6 at x 5.5, just where the fang starts. Another height for the snout needs a
  // new start for the fang.
  draw: () =>
    both((side) =>
      group(
        { x: side * 37, y: -39, scaleX: side },
        tag('circle', { r: 18, fill: fade(fur) }),
        tag('path', { d: 'M-8 -16 A18 18 0 0 1 16 -8 Q4 -6 -8 -16 Z', fill: stripes }),
        tag('circle', { cx: -1, cy: 3, r: 10.5, fill: '#ffe3b8' }),
      ),
    ) +
    tag('path', {
      d: 'M0 -48 C34 -48 53 -28 54 2 C55 10 59 15 64 18 Q59 25 54 27 Q55 32 55 37 Q47 40 41 41 C31 54 16 60 0 60 C-16 60 -31 54 -41 41 Q-47 40 -55 37 Q-55 32 -54 27 Q-59 25 -64 18 C-59 15 -55 10 -54 2 C-53 -28 -34 -48 0 -48 Z',
      fill: fade(fur),
    }) +
    shine() +
    tag('path', { d: 'M-5.5 -48 Q0 -49 5.5 -48 Q5 -34 0 -27 Q-5 -34 -5.5 -48 Z', fill: stripes }) +
    both((side) =>
      tag('path', {
        d: 'M13 -46 Q19 -45 24 -43 Q21 -34 14 -30 Q13 -38 13 -46 Z M54 -4 Q55 3 56 8 Q47 8 40 3 Q46 -2 54 -4 Z M61 22 Q58 25 54 28 Q48 26 43 21 Q52 19 61 22 Z',
        fill: stripes,
        transform: `scale(${side} 1)`,
      }),
    ) +
    tag('path', {
      d: 'M0 17 C9 11 30 17 33 32 C35 50 18 60 0 60 C-18 60 -35 50 -33 32 C-30 17 -9 11 0 17 Z',
      fill: fade(cream),
    }) +
    blush(42, 33) +
    snout(25, '#5a3a2a') +
    tag('path', { d: 'M5.5 36.6 l2.2 6 l3.4 -6.6 Z', fill: '#fff' }),
});

/** A young dragon from the front: round face, soft snout, small horns. 128 wide and high, without eyes. */
export const dragonHead = (
  scales: [string, string],
  horns: [string, string],
  fins: [string, string],
): Part => ({
  box: [-64, -64, 128, 128],
  // Fins, crest and horns are drawn before the face, which hides their roots. The highlight is its
  // own ellipse, not `shine()`, as it is a little taller and sits slightly further right and
  // lower. The single tooth hangs from the right half of the mouth line, which passes y 44.4 near
  // x 9, so the two have to move together.
  draw: () =>
    both((side) =>
      tag('path', {
        d: 'M40 -16 Q58 -34 62 -22 Q64 -12 58 -6 Q66 0 60 10 Q54 18 42 16 Z',
        fill: fade(fins),
        transform: `scale(${side} 1)`,
      }),
    ) +
    tag('path', { d: 'M-12 -40 Q-10 -60 0 -63 Q10 -60 12 -40 Z', fill: fade(fins) }) +
    both((side) =>
      tag('path', {
        d: 'M16 -36 Q18 -58 38 -62 Q46 -62 42 -54 Q36 -46 38 -28 Z',
        fill: fade(horns),
        transform: `scale(${side} 1)`,
      }),
    ) +
    tag('path', {
      d: 'M0 -46 C34 -46 52 -26 52 4 C52 38 32 60 0 60 C-32 60 -52 38 -52 4 C-52 -26 -34 -46 0 -46 Z',
      fill: fade(scales),
    }) +
    tag('ellipse', { cx: 14, cy: -14, rx: 40, ry: 34, fill: glow(['#fff/.42', '#fff/0']) }) +
    tag('path', {
      d: 'M0 16 C26 16 38 26 36 38 C34 54 18 60 0 60 C-18 60 -34 54 -36 38 C-38 26 -26 16 0 16 Z',
      fill: fade(['#f4fcff', '#cfeeff']),
    }) +
    both((side) => tag('ellipse', { cx: side * 9, cy: 26, rx: 2.8, ry: 3.8, fill: '#3b6d9c' })) +
    blush(40, 18, '#ff8fb0') +
    tag('path', {
      d: 'M-15 40 Q-7 49 0 41 Q7 49 15 40',
      fill: 'none',
      stroke: '#33475f',
      'stroke-width': 4,
      'stroke-linecap': 'round',
    }) +
    tag('path', { d: 'M9 44.5 l3 7 l4 -8 Z', fill: '#fff', stroke: '#cfe2f0', 'stroke-width': 0.8 }),
});

/** A jolly T-rex with a big jaw and a steel brow. */
export const rexHead = (scales: [string, string], steel: [string, string]): Part => ({
  box: [-66, -64, 132, 128],
  // The teeth follow the upper lip, which sinks from y 22 at the corners to 28 in the middle. Each
  // root is raised by 0.13 for every unit away from the middle: at x 8 it sits at 26.96, at x 36
  // at 23.32. `join('')` is needed because adding the bare array to a string would put commas
  // between the teeth.
  draw: () =>
    tag('path', {
      d: 'M0 -54 C32 -54 44 -36 46 -10 C62 2 64 24 54 36 C46 56 24 60 0 60 C-24 60 -46 56 -54 36 C-64 24 -62 2 -46 -10 C-44 -36 -32 -54 0 -54 Z',
      fill: fade(scales),
    }) +
    tag('ellipse', { cx: 14, cy: -22, rx: 36, ry: 30, fill: glow(['#fff/.42', '#fff/0']) }) +
    both((side) => tag('ellipse', { cx: side * 13, cy: 8, rx: 3.4, ry: 4.6, fill: '#14614f' })) +
    tag('path', { d: 'M-46 22 Q0 34 46 22 Q44 50 0 52 Q-44 50 -46 22 Z', fill: '#5a1f2a' }) +
    tag('path', { d: 'M-24 47 Q0 34 24 47 Q0 53 -24 47 Z', fill: '#ff7f93' }) +
    [-36, -22, -8, 8, 22, 36]
      .map((x) => tag('path', { d: `M${x - 6} ${28 - Math.abs(x) * 0.13} h12 l-6 10 Z`, fill: '#fff' }))
      .join('') +
    tag('path', { d: 'M-40 -36 Q0 -62 40 -36 L34 -28 Q0 -46 -34 -28 Z', fill: fade(steel) }) +
    both((side) => tag('circle', { cx: side * 33, cy: -34, r: 3, fill: '#5f7896' })),
});

/** A clown who is glad to be here: woolly hair, a red nose, a small smile. */
export const clownHead = (hair: [string, string]): Part => ({
  box: [-68, -64, 136, 128],
  // Each triple is x, y and radius of one tuft of hair, mirrored by `side`. The widest reaches 51
  // + 16 = 67, which is why this box is 68 to each side; a larger tuft needs a wider box. These
  // tufts lie behind the face, while the lock on the forehead is drawn after it. The nose comes
  // after the mouth and ends at y 28, just above the corners of the lips at 30.
  draw: () =>
    both((side) =>
      [
        [46, -22, 17],
        [51, 4, 16],
        [42, 26, 13],
      ]
        .map(([x, y, r]) => tag('circle', { cx: side * x, cy: y, r, fill: fade(hair) }))
        .join(''),
    ) +
    tag('path', {
      d: 'M0 -50 C32 -50 48 -28 48 4 C48 38 30 60 0 60 C-30 60 -48 38 -48 4 C-48 -28 -32 -50 0 -50 Z',
      fill: fade(['#fffaf4', '#ffd9d4']),
    }) +
    tag('path', {
      d: 'M-12 -48 Q-8 -62 0 -60 Q8 -62 12 -48 Q4 -38 0 -44 Q-4 -38 -12 -48 Z',
      fill: fade(hair),
    }) +
    both((side) =>
      tag('ellipse', {
        cx: side * 21,
        cy: -4,
        rx: 15,
        ry: 20,
        fill: fade(['#9fdcff', '#d9f2ff']),
        opacity: 0.9,
      }),
    ) +
    shine() +
    blush(36, 24) +
    tag('path', {
      d: 'M-22 30 Q0 40 22 30 Q18 52 0 52 Q-18 52 -22 30 Z',
      fill: '#a8324e',
      stroke: '#ff7f93',
      'stroke-width': 4,
      'stroke-linejoin': 'round',
    }) +
    tag('path', { d: 'M-11 46 Q0 38 11 46 Q6 50.5 0 50.5 Q-6 50.5 -11 46 Z', fill: '#ff9fb0' }) +
    tag('circle', { cy: 18, r: 10, fill: fade(['#ff8a80', '#e0344a']) }) +
    tag('ellipse', { cx: -3, cy: 14, rx: 3.4, ry: 2.2, fill: '#fff', opacity: 0.7 }),
});

/*
 * Builds animals as SVG text from hand-set paths, each around 0, 0 and reaching about 16 units to
 * either side, the room that a 32-unit emoji takes. An entry is a function that joins its parts
 * into one string. A later part is painted over an earlier one, so the parts run from back to
 * front, and a leg, neck or tusk may start under the shape that hides its end. The whole table
 * goes through boxed, and the stretching cat gets its face from emoji.
 */
import { line, tag } from './drawing';
import { emoji } from './emoji';
import { boxed, shape } from './objects';

const INK = '#3a2a4a';
/**
 * A path of no length shows only through the caps of its stroke, so the size is simply how wide
 * the eye is.
 */
const eye = (x: number, y: number, size = 1.6) => line(`M${x} ${y} h0`, size, INK);

/** Sparrow and robin differ in their colours only. */
const songbird = (back: string[], edge: string, breast: string[]) =>
  line('M-2 9 V14 M2.6 9 V14 M-4 14.4 H0 M0.8 14.4 H4.8', 1, '#b5651d') +
  shape('M-9 1 L-16 7 L-14 9 L-5 7 Z', back, edge) +
  shape('M-10 2 Q-8 -7 1 -8 Q2 -14 8 -13.4 Q13 -12.6 12.6 -7 Q13 8 1 9.6 Q-8 10 -10 2 Z', back, edge) +
  shape('M11.6 -5 Q13 7 1.6 9 Q-1 6 3 1 Q7 -2 7.6 -8 Q10 -8 11.6 -5 Z', breast, edge) +
  shape('M-9.4 2 Q-6 -5 2 -3 Q3 4 -6 6.4 Z', back, edge) +
  shape('M12 -11 L16 -9.4 L12 -8 Z', ['#ffc64d', '#e88a1a'], '#a85c0c') +
  eye(8.6, -10);

/** Animals that the emoji set lacks. */
export const fauna = boxed({
  // The first pair colours tail, body and wing, the second the breast alone; the single colour
  // between them rims all four.
  sparrow: () => songbird(['#c98f5a', '#8f5a2c'], '#5f3814', ['#fff3df', '#e6cfae']),
  robin: () => songbird(['#a98a6a', '#6f543a'], '#4a3522', ['#ff9a4a', '#e5521d']),
  // Seen from the front: the two wings mirror each other about x = 0, so a change to one belongs
  // in the other too. Each eye is two dots on one point, 2.6 and then 1.4 wide, which leaves a
  // yellow ring of 0.6.
  falcon: () =>
    line('M-3 9 V13 M3 9 V13', 1.6, '#e8a81a') +
    shape('M-6 8 L-4 15.6 H4 L6 8 Z', ['#5f6f8c', '#3f4c66'], '#2a3348') +
    shape(
      'M-8 0 Q-9 -8 -4.6 -10 Q-4 -15.4 1 -15.4 Q6 -15 6 -10 Q9 -7 8 1 Q7 11 0 12 Q-7 11 -8 0 Z',
      ['#7f92b3', '#4f5f80'],
      '#2a3348',
    ) +
    shape('M0 -9 Q6.6 -8 6 1 Q5 9 0 10.6 Q-5 9 -5.6 1 Q-5 -8 0 -9 Z', ['#fffaf0', '#efe0c4'], '#c9b48c') +
    line(
      'M-3 -3 h1.6 M1.4 -3 h1.6 M-3.6 0.6 h1.6 M-0.8 0.6 h1.6 M2 0.6 h1.6 M-3 4.2 h1.6 M1.4 4.2 h1.6',
      1.1,
      '#6b5a48',
    ) +
    shape(
      'M-8 -2 Q-12 6 -5 13 Q-6 4 -5.6 -4 Z M8 -2 Q12 6 5 13 Q6 4 5.6 -4 Z',
      ['#5f6f8c', '#3f4c66'],
      '#2a3348',
    ) +
    shape('M-1.4 -10.6 H1.8 Q2 -8 0.2 -6.8 Q-1.6 -8 -1.4 -10.6 Z', ['#ffd24d', '#e8a81a'], '#8f5a12') +
    line('M-2.8 -11.6 h0 M3.2 -11.6 h0', 2.6, '#ffd24d') +
    line('M-2.8 -11.6 h0 M3.2 -11.6 h0', 1.4, INK),
  // The feet lie at y 11 with a stroke of 1.4, so they reach 11.7 and overlap the top of the block
  // at 11.4 instead of floating above it. The dark tip starts at the same point as the wing, -16
  // 6, and has to follow it.
  seagull: () =>
    shape('M-6 11.4 H8 V16 H-6 Z', ['#d9a06a', '#a8692f'], '#6b3f16') +
    line('M-2 8 V11 M3 8 V11 M-2 11 H0.6 M3 11 H5.6', 1.4, '#f2912d') +
    shape(
      'M-12 5 Q-8 -4 1 -5 Q1 -13 7.4 -13 Q13 -12.4 12.4 -6.6 Q13 9 1 9.6 Q-7 9.6 -12 5 Z',
      ['#ffffff', '#e3ebf5'],
      '#6f83a3',
    ) +
    shape('M-16 6 Q-9 -4 2 -2.6 Q6 4 -3 6.6 Q-9 7.6 -16 6 Z', ['#a9b8cc', '#7688a6'], '#4f5f80') +
    shape('M-16 6 Q-13.4 2.4 -10.4 0.4 L-7.6 7 Q-12 7.2 -16 6 Z', ['#4a4460', '#2a2338'], '#2a2338') +
    shape('M12 -10.6 L17 -7.6 Q16.6 -6 12.4 -6.8 Z', ['#ffd24d', '#f2912d'], '#a85c0c') +
    eye(9, -9.4, 1.8),
  // Neck and head share one flat colour and have no rim, so that they join without a seam; the
  // body covers the lower end of the neck.
  ostrich: () =>
    line('M-4 5 L-5 14.6 H-2 M1 5 L2 14.6 H5', 1.5, '#e89a8a') +
    line('M5 -1 Q10 -5 8 -12', 2.6, '#f0b0a0') +
    shape('M-15 -3 Q-12 -9 -6 -6 L-5 2 Q-12 5 -15 -3 Z', ['#ffffff', '#dfe6ef'], '#9fb0c6') +
    shape('M-10 0 Q-8 -8 0 -7 Q8 -6 7 0 Q5 7.6 -2 7.6 Q-10 7 -10 0 Z', ['#5a4a5f', '#2c2233'], '#1d1524') +
    shape('M-6 1 Q-2 -4 4 0 Q2 6 -4 5 Z', ['#ffffff', '#dfe6ef'], '#9fb0c6') +
    tag('circle', { cx: 8, cy: -12.6, r: 2.9, fill: '#f0b0a0' }) +
    shape('M10 -13.6 L15 -12 L10 -11 Z', ['#ffc64d', '#e88a1a'], '#a85c0c') +
    eye(8.6, -13.2, 1.5),
  pelican: () =>
    line('M-4 9 V14 M1 9 V14 M-6 14.4 H-2 M-1 14.4 H3', 1.4, '#e88a1a') +
    shape(
      'M-15 5 Q-9 -5 0 -3 Q1 -7 0 -10 Q0 -15 5 -15 Q9 -14 8 -9 Q7 -3 7 2 Q6 10 -3 10 Q-11 10 -15 5 Z',
      ['#ffffff', '#dbe4ef'],
      '#8fa3bf',
    ) +
    shape('M-13 5 Q-7 -2 1 1 Q0 8 -7 8 Z', ['#c9d6e6', '#9fb0c6'], '#7f93b0') +
    shape('M7 -13 Q15 -11 16 -3 Q15 3 10 2 Q7 -2 7 -9 Z', ['#ffc64d', '#f2912d'], '#b5650c') +
    line('M8 -11.6 Q13 -9 15.2 -3.4', 0.9, '#b5650c') +
    eye(5.4, -12, 1.7),
  // Faces left, unlike the birds in profile. The wings are plain tags because they need one flat
  // colour and an opacity. They come before the middle of the body, which hides their roots, those
  // of the legs and one end of the waist.
  wasp: () =>
    line('M-3 3 L-6 9 L-4 13 M-1 3 L-1 9 L2 13 M1 2 L5 7 L9 9', 1, INK) +
    ['M0 -3 Q8 -16 14 -13 Q14 -7 1 -1 Z', 'M-1 -3 Q1 -17 7 -16 Q9 -11 1 -1 Z']
      .map((d) => tag('path', { d, fill: '#d9f1ff', stroke: '#6fa9cc', 'stroke-width': 0.7, opacity: 0.9 }))
      .join('') +
    line('M2 0 Q4.4 1 6 2.4', 1.4, INK) +
    shape('M5 1 Q9 -3 13 1 Q16 6 15 13 Q8 11 5 6 Q3.6 3 5 1 Z', ['#ffe14d', '#f5b51e'], INK) +
    line('M8.4 -0.4 L5.6 4.6 M12 0.8 L7.6 8 M14.4 4.6 L11 10.6', 1.9, INK) +
    line('M15 12.6 L16 15.8', 1, INK) +
    shape('M-5 -2 Q-3 -6 1 -4 Q4 -1 1 2 Q-3 4 -5 1 Z', ['#5a4a5f', '#2c2233'], INK) +
    shape(
      'M-12 1 Q-12 -5 -7.6 -5 Q-3.4 -4.6 -4 0 Q-5 4.6 -9 5 Q-12 4.6 -12 1 Z',
      ['#ffe14d', '#f5b51e'],
      INK,
    ) +
    line('M-9 -4.6 Q-10 -9 -14 -10 M-7 -5 Q-7 -9 -10 -12', 0.9, INK) +
    line('M-8.4 -0.6 V1', 2, INK) +
    line('M-10.6 -3 L-7 -1.6', 0.9, INK),
  'stretching-cat': () =>
    line('M11 -4 Q17 -8 13.4 -15', 2.8, '#f5a535') +
    line('M7 3 L7.6 13', 3.4, '#f0902a') +
    line('M-4 9 L-13 13', 3, '#f0902a') +
    line('M-4 8 Q3 6 9 -0.4', 9, '#ffc04a') +
    line('M10.4 0 L11.4 13', 3.8, '#ffc04a') +
    line('M-3 10 L-14.6 13.4', 3.2, '#ffc04a') +
    line('M2 2.4 L4 5 M5.4 -1 L7.6 1.6 M9 -4 L11 -1.6', 1.5, '#f0902a') +
    emoji('cat-face', -8.4, 4, 13),
  // The face is laid out around x = 5, not 0: muzzle, nose and eyes have to move together. The
  // muzzle reaches down to y -0.2 and so hides the upper ends of the tusks, at -2 and -1.
  walrus: () =>
    shape(
      'M-15 12 Q-16 2 -8 -3 Q-7 -14 2 -14 Q11 -14 12 -4 Q15 4 14 13 H-13 Z',
      ['#c98f6a', '#8f5a3c'],
      '#5f3822',
    ) +
    shape(
      'M-13 13.6 Q-16 9 -10 9 Q-4 10 -5 13.6 Z M14 13.6 Q17 9 11 9 Q6 10 7 13.6 Z',
      ['#b57a54', '#7a4a2e'],
      '#5f3822',
    ) +
    shape('M0 -2 L0.6 10 L3 -1 Z M7 -1 L9.4 10 L10 -2 Z', ['#ffffff', '#f0e6cf'], '#b5a37a') +
    tag('ellipse', { cx: 2, cy: -3.4, rx: 4, ry: 3.2, fill: '#f0c9a8' }) +
    tag('ellipse', { cx: 8, cy: -3.4, rx: 4, ry: 3.2, fill: '#f0c9a8' }) +
    line('M0 -4 h0 M2.4 -2.6 h0 M7.6 -2.6 h0 M10 -4 h0', 0.9, '#8f5a3c') +
    shape('M3.4 -7.4 H6.6 L5 -5.4 Z', ['#5f3822', '#3f2414'], '#3f2414') +
    line('M0.6 -9.4 h0 M9.4 -9.4 h0', 1.9, INK),
  // Everything mirrors about x = 0; the nose names no cx, which SVG takes as 0. The claws come
  // last, to lie in front of the body.
  mole: () =>
    shape('M-16 14 Q-11 4 0 4 Q11 4 16 14 Z', ['#a8703c', '#6f4520'], '#4a2c12') +
    shape('M-9 9 Q-10 -13 0 -13 Q10 -13 9 9 Q0 12 -9 9 Z', ['#6b5f7a', '#3f3550'], '#2a2238') +
    shape('M-3 -2 L0 -7 L3 -2 Q0 1.6 -3 -2 Z', ['#8f82a0', '#6b5f7a'], '#3f3550') +
    tag('circle', { cy: -5.4, r: 2.1, fill: '#ff8fa8' }) +
    line('M-4 -7 h0 M4 -7 h0', 1.5, '#fff') +
    line('M-4 -2 L-8 -3 M-4 -0.6 L-8 0.6 M4 -2 L8 -3 M4 -0.6 L8 0.6', 0.6, '#c9bfd9') +
    line('M-8 6 l-2.4 3 M-6 6.4 l-1 3.6 M-4 6.4 v3.6 M8 6 l2.4 3 M6 6.4 l1 3.6 M4 6.4 v3.6', 1.9, '#ffb0be'),
});

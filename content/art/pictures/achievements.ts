/*
 * Draws two small pictures for achievements, a golden token with a star and a slanted green stamp,
 * and exports them as functions under their file names.
 */
import { drawing, fade, type Pictures, tag } from '../drawing';
import { emoji } from '../emoji';
import { letters } from '../lettering';

/** The coin on which the points of an achievement stand. */
const token = () =>
  drawing(
    84,
    84,
    tag('path', {
      d: 'M42 4 L74 20 V50 Q70 70 42 80 Q14 70 10 50 V20 Z',
      fill: fade(['#fff0a0', '#ffb62e']),
      stroke: '#b8780f',
      'stroke-width': 4,
      'stroke-linejoin': 'round',
    }),
    tag('path', { d: 'M42 12 L66 24 V48 Q62 62 42 70 Q22 62 18 48 V24 Z', fill: '#ff9a3d', opacity: 0.75 }),
    emoji('star', 42, 22, 20),
  );

/**
 * Frame and word share one group, so they tilt together. The turn is about 66 42, the middle of
 * both picture and frame, which keeps the tilted corners inside the 132 by 84.
 */
const stamp = () =>
  drawing(
    132,
    84,
    tag(
      'g',
      { transform: 'rotate(-12 66 42)' },
      tag('rect', {
        x: 12,
        y: 18,
        width: 108,
        height: 48,
        rx: 12,
        fill: 'none',
        stroke: '#3f9c24',
        'stroke-width': 5,
      }),
      letters('已完成', 66, 53, 30, { fill: '#3f9c24' }),
    ),
  );

export const achievements: Pictures = { 'lingpai.png': token, 'pass.png': stamp };

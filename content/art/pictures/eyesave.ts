/*
 * Draws three pictures for a break that rests the eyes: a cover, a gift and a sign. The cover is
 * painted from back to front, from the sky over clouds and hill to the pet and the words, with the
 * play mark last so that nothing hides it.
 */
import { pet } from '../creatures';
import { type Drawing, drawing, fade, glow, group, type Pictures, tag } from '../drawing';
import { emoji } from '../emoji';
import { rect } from '../frames';
import { letters } from '../lettering';
import { cloud } from '../scenery';
import { icon } from '../signs';

/** A quiet evening with somebody who rests already. */
function cover(): Drawing {
  const sleeper = pet('102', 2, 'glad');
  // Middles of the stars. They are drawn after the moon, so the one at 560, 120 lies over its
  // lower part.
  const stars = [
    [70, 60],
    [180, 110],
    [300, 50],
    [560, 120],
    [470, 40],
  ];
  // The pet's top is set so that its scaled lower edge lands on 332: a height of 200 gives 112 +
  // 220. The declared return type lets scale be a plain 1, without "as const".
  return {
    ...drawing(
      640,
      360,
      tag('rect', { width: 640, height: 360, fill: fade(['#3d6fc4', '#7fb4ec', '#ffd9b0']) }),
      tag('circle', { cx: 540, cy: 90, r: 120, fill: glow(['#fff6c8/0.8', '#fff6c8/0']) }),
      emoji('crescent-moon', 540, 90, 84),
      ...stars.map(([x, y]) => emoji('star', x, y, 18, { opacity: 0.8 })),
      cloud(110, 190, 150, 0.7),
      cloud(520, 220, 170, 0.6),
      tag('path', { d: 'M0 300 Q160 240 330 290 T640 280 V360 H0 Z', fill: fade(['#8ed27a', '#4ea653']) }),
      group({ x: 110 - sleeper.width / 2, y: 332 - sleeper.height * 1.1, scale: 1.1 }, sleeper.body),
      letters('Z', 190, 170, 34, { edge: '#2f5aa8' }),
      letters('z', 218, 142, 26, { edge: '#2f5aa8' }),
      letters('跟着做眼保健操', 400, 322, 36, { edge: '#2f7d19' }),
      tag('circle', { cx: 320, cy: 180, r: 50, fill: '#0a2540', opacity: 0.45 }),
      tag('path', {
        d: 'M304 154 L346 180 L304 206 Z',
        fill: '#fff',
        stroke: '#fff',
        'stroke-width': 10,
        'stroke-linejoin': 'round',
      }),
    ),
    scale: 1,
    alone: true,
  };
}

/** The sign over the break. */
const sign = () =>
  drawing(
    150,
    110,
    rect([3, 12, 144, 84], 30, fade(['#cfe9ff', '#8fc6ff']), '#175bb0', 4),
    emoji('glasses', 75, 54, 104),
    emoji('sparkles', 128, 22, 36),
  );

/** The break that is good for the eyes. */
export const eyesave: Pictures = {
  'cover.jpg': cover,
  'wenhao.png': () => icon('wrapped-gift', 80),
  'Rest your eyes.png': sign,
};

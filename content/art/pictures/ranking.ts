/*
 * Draws the grounds of the rows, the medals, the card of honour and the cup for a ranking. The
 * rows come from one function with three colours each, so they share size and corners. The card is
 * the one elaborate picture: everything on it is clipped to a rounded shape and arranged around
 * the place of the player's face.
 */
import { define, drawing, fade, glow, type Pictures, tag } from '../drawing';
import { emoji } from '../emoji';
import { rect } from '../frames';
import { scatter } from '../scenery';
import { icon } from '../signs';

/** The ground of a row in a ranking, to be stretched. */
const row = (light: string, full: string, edge: string) =>
  drawing(90, 76, rect([2, 2, 86, 72], 22, fade([light, full]), edge, 3));

/**
 * The clip, the background and the spread of the confetti all follow this size.
 */
const CARD = { width: 300, height: 574 };
/**
 * Used in turn, not by chance: piece 7 takes entry 7 % 5 = 2.
 */
const CONFETTI = ['#ff7a8a', '#5fd0ff', '#7ed957', '#ffffff', '#b98cf5'];

/** Rays and confetti for the player: behind the face they are brightest. */
const honour = () => {
  const { width, height } = CARD;
  // Rays and glow share this centre, so they move together. The rays are 560 long while the
  // farthest corner is about 407 away; they reach every corner, and the clip cuts off the rest.
  // Each is about 12.6 degrees wide at a distance of 25.7, so ray and gap are nearly equal.
  const face = { cx: width / 2, cy: 196 };
  const clip = define((id) => tag('clipPath', { id }, rect([0, 0, width, height], 32, '#fff')));
  return drawing(
    width,
    height,
    tag(
      'g',
      { 'clip-path': `url(#${clip})` },
      tag('rect', { width, height, fill: fade(['#ffd45e', '#ffb23e', '#ff9a3d']) }),
      ...Array.from({ length: 14 }, (_, i) =>
        tag('path', {
          d: 'M0 0 L-62 -560 H62 Z',
          fill: '#fff3c0',
          opacity: 0.34,
          transform: `translate(${face.cx} ${face.cy}) rotate(${(i * 360) / 14})`,
        }),
      ),
      tag('circle', { ...face, r: 190, fill: glow(['#fffbe0/.95', '#fff2b0/.45', '#fff2b0/0']) }),
      // On it the place is clear, whatever its colour.
      tag('circle', { cx: face.cx, cy: 349, r: 68, fill: '#fffbe8', opacity: 0.9 }),
      ...[...scatter(34, 11)].map(([x, y, turn], i) =>
        tag('rect', {
          x: -6,
          y: -4,
          width: 12,
          height: 8,
          rx: 2,
          fill: CONFETTI[i % CONFETTI.length],
          transform: `translate(${x * width} ${y * 330}) rotate(${turn * 180})`,
        }),
      ),
    ),
  );
};

/** A cup that waits for its winner. */
const cup = () =>
  drawing(
    320,
    190,
    tag('ellipse', { cx: 160, cy: 174, rx: 140, ry: 14, fill: '#e9cfa0', opacity: 0.6 }),
    emoji('2nd-place-medal', 62, 130, 74, { turn: -10 }),
    emoji('trophy', 160, 98, 156),
    emoji('3rd-place-medal', 258, 130, 74, { turn: 10 }),
    emoji('sparkles', 244, 38, 46),
  );

/** The ranking of a level. */
export const historyRecords: Pictures = {
  'top1.png': () => icon('1st-place-medal', 110),
  'top2.png': () => icon('2nd-place-medal', 110),
  'top3.png': () => icon('3rd-place-medal', 110),
  'ground1.png': () => row('#fff7cf', '#ffdf7a', '#e8a92c'),
  'ground2.png': () => row('#f7fbff', '#d8e5f2', '#9db4cc'),
  'ground3.png': () => row('#fff0e2', '#f6c9a2', '#cf8a50'),
  'honour.png': honour,
  'cup.png': cup,
  'normalbg.png': () => row('#fffdf8', '#fff3d9', '#e8c284'),
};

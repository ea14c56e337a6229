/*
 * Draws the panel of a word quiz: the grounds of the options, the two marks and rings for right
 * and wrong, and the sound button. Each entry is a function, so loading draws nothing.
 */
import { drawing, fade, type Pictures, tag } from '../drawing';
import { page } from '../frames';
import { roundButton, sign, soundButton } from '../signs';

/**
 * One size serves the three states, so a change of state swaps colours and nothing shifts.
 */
const option = (fill: string, edge: string) => page(90, 78, fill, edge, 28);

/**
 * The stroke reaches from 39 to 49, which leaves 1 free at the border; the tinted disc ends at 37,
 * inside it.
 */
const ring = (light: string, full: string) =>
  drawing(
    100,
    100,
    tag('circle', {
      cx: 50,
      cy: 50,
      r: 44,
      fill: '#fffaf0',
      stroke: fade([light, full]),
      'stroke-width': 10,
    }),
    tag('circle', { cx: 50, cy: 50, r: 37, fill: fade([light, full]), opacity: 0.3 }),
  );

/** The panel that asks for the meaning of a word within ten seconds. */
export const meaningQuiz: Pictures = {
  '未选中.png': () => option('#fffaf0', '#f0b75f'),
  '选中.png': () => option('#dff7c4', '#55b833'),
  '选错.png': () => option('#ffe0d8', '#f4503f'),
  'right.png': () => roundButton('green', 48, (c) => sign('tick', c, c, 30)),
  'wrongs.png': () => roundButton('red', 48, (c) => sign('cross', c, c, 28)),
  'circle1.png': () => ring('#a6e86a', '#55b833'),
  'circle2.png': () => ring('#ff9a8a', '#f4503f'),
  'sound.png': () => soundButton('blue', 72),
};

/*
 * Draws a line of congratulation, with the text set at 280, the middle of 560, and an emoji 50
 * from each end.
 */
import { drawing, type Pictures } from '../drawing';
import { emoji } from '../emoji';
import { letters } from '../lettering';

const headline = () =>
  drawing(
    560,
    96,
    emoji('party-popper', 50, 46, 72),
    letters('恭喜你，小勇士', 280, 68, 58, { fill: '#fff3a0', edge: '#b5600a', line: 12 }),
    emoji('confetti-ball', 510, 46, 72),
  );

export const levelUp: Pictures = { 'desTxt.png': headline };

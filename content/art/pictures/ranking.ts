import { drawing, fade, type Pictures, tag } from '../drawing';
import { emoji } from '../emoji';
import { rect } from '../frames';

const ROW = { width: 740, height: 76 };

/** A row of a ranking. The first three carry their medal. */
const row = (light: string, full: string, edge: string, medal?: string) =>
  drawing(
    ROW.width,
    ROW.height,
    rect([2, 2, ROW.width - 4, ROW.height - 4], 22, fade([light, full]), edge, 3),
    medal ? emoji(medal, 46, ROW.height / 2, 58) : '',
  );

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
  'top1.png': () => row('#fff7cf', '#ffdf7a', '#e8a92c', '1st-place-medal'),
  'top2.png': () => row('#f7fbff', '#d8e5f2', '#9db4cc', '2nd-place-medal'),
  'top3.png': () => row('#fff0e2', '#f6c9a2', '#cf8a50', '3rd-place-medal'),
  'cup.png': cup,
  'normalbg.png': () => row('#fffdf8', '#fff3d9', '#e8c284'),
};

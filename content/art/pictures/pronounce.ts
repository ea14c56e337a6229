import { drawing, fade, type Pictures, tag } from '../drawing';
import { icon } from '../signs';

const MIDDLE = 96;
/** Where a full mark lies on each of the four ways outwards. */
const REACH = 72;

const ring = (r: number, opacity: number) =>
  tag('circle', { cx: MIDDLE, cy: MIDDLE, r, fill: 'none', stroke: '#fff', 'stroke-width': 2, opacity });

/** The board on which four marks are drawn. */
const radar = () => {
  const [from, to] = [MIDDLE - REACH * Math.SQRT1_2, MIDDLE + REACH * Math.SQRT1_2];
  return drawing(
    192,
    192,
    tag('circle', { cx: MIDDLE, cy: MIDDLE + 4, r: 90, fill: '#123f86' }),
    tag('circle', {
      ...{ cx: MIDDLE, cy: MIDDLE, r: 88, fill: fade(['#4aa8f5', '#1f6fd0']) },
      ...{ stroke: '#fff', 'stroke-width': 5 },
    }),
    ring(REACH, 0.55),
    ring((REACH * 2) / 3, 0.3),
    ring(REACH / 3, 0.3),
    tag('path', {
      d: `M${from} ${from} L${to} ${to} M${to} ${from} L${from} ${to}`,
      ...{ stroke: '#fff', 'stroke-width': 2, opacity: 0.35 },
    }),
  );
};

/** What reading aloud is judged with. */
export const pronounce: Pictures = {
  'radar.png': radar,
  'Accuracy.png': () => icon('bullseye', 48),
  'Fluency.png': () => icon('water-wave', 48),
  'Stress.png': () => icon('drum', 48),
  'Completion.png': () => icon('puzzle-piece', 48),
};

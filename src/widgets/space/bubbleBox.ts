import { box, MIDDLE, picture } from '../../kit/panels';
import { title } from '../../kit/text';

/** Over the crown of the tree. */
const PLACES = [
  [0, 18],
  [-112, 82],
  [112, 82],
  [-35, 119],
  [35, 119],
  [-58, 54],
  [58, 54],
];

const bubble = ([x, y]: number[], i: number) =>
  box(
    // The hand leaves the number free.
    { name: `bubble${i + 1}`, x, y, width: 66, height: 66, ...MIDDLE, handAt: { x: 46, y: 36 } },
    picture('img/mainview/bubble.png', { width: 66, height: 66 }),
    title({ name: 'remainTxt', x: 33, y: 50, size: 25, edge: '#0d4a8a' }),
  );

/** The diamonds of a tree that stands at x; how high they hang follows from its level. */
export const bubbleBox = (x: number, scale = 1) =>
  box({ var: 'bubbleBox', x, scaleX: scale, scaleY: scale, visible: false }, ...PLACES.map(bubble));

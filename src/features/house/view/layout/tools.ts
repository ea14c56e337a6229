import { node } from '../../../../engine/layout/description';
import { ENTRY, entry } from '../../../../kit/entry';
import { box } from '../../../../kit/panels';
import { title } from '../../../../kit/text';

/** How many of the tool are left. */
const count = <const V extends string>(name: V) =>
  box(
    { x: ENTRY - 14, y: 12 },
    node('Rect', { x: -25, y: -16, width: 50, height: 32, radius: 16, fillColor: '#0a3a5e', alpha: 0.75 }),
    title({ var: name, size: 25, edge: '#0a3a5e' }),
  );

/** The tools at the right edge: their x is that of the edge. */
export const tools = box(
  { var: 'toolBox', x: 1300 },
  entry('waterBtn', 'water', '浇水', { x: -66, y: 176 }, count('propCount30')),
  entry('mineBtn', 'mining', '采矿', { x: -66, y: 306 }, count('propCount31')),
  entry('huntBtn', 'hunt', '派遣', { x: -66, y: 436 }, count('propCount32')),
);

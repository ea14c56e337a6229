import { node } from '../../../../engine/layout/description';
import { ENTRY, entry } from '../../../../kit/entry';
import { box, MIDDLE } from '../../../../kit/panels';
import { FONT } from '../../../../kit/style';
import { label } from '../../../../kit/text';

/** How many of the tool are left. */
const count = <const V extends string>(name: V) =>
  box(
    { x: ENTRY - 14, y: 12 },
    node('Rect', { x: -25, y: -16, width: 50, height: 32, radius: 16, fillColor: '#fffaf0', alpha: 0.9 }),
    label({ var: name, size: 24, font: FONT.title, ...MIDDLE }),
  );

/** The tools at the right edge: their x is that of the edge. */
export const tools = box(
  { var: 'toolBox', x: 1300 },
  entry('waterBtn', 'water', '浇水', { x: -66, y: 176 }, count('propCount30')),
  entry('mineBtn', 'mining', '采矿', { x: -66, y: 306, handFrom: 'left' }, count('propCount31')),
  entry('huntBtn', 'hunt', '派遣', { x: -66, y: 436 }, count('propCount32')),
);

import { box, picture } from './panels';
import { title } from './text';

/** One thing that was won, in a list of them: `itembg`, `icon` and `countTxt` are filled by its record. */
export const rewardCell = () =>
  box(
    { renderType: 'render', width: 120, height: 120, anchorX: 0.5, anchorY: 0.5 },
    picture('img/common/itemBg1.png', { name: 'itembg', width: 120, height: 120 }),
    picture('', { name: 'icon', x: 60, y: 49, width: 78, height: 78, anchorX: 0.5, anchorY: 0.5 }),
    title({ name: 'countTxt', x: 60, y: 116, anchorY: 1, size: 28, edge: '#8a4f1d' }),
  );

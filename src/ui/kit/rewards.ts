import { box, picture } from './panels';
import { title } from './text';

/** One thing that was won, in a list of them: `itembg`, `icon` and `countTxt` are filled by its record. */
export const rewardCell = () =>
  box(
    { renderType: 'render', width: 120, height: 120, anchorX: 0.5, anchorY: 0.5 },
    picture('img/common/itemBg1.png', { name: 'itembg', width: 120, height: 120 }),
    picture('', { name: 'icon', x: 60, y: 54, width: 76, height: 76, anchorX: 0.5, anchorY: 0.5 }),
    title({ name: 'countTxt', x: 60, y: 100, size: 25, edge: '#6b3d12' }),
  );

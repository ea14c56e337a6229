import type { MembersOf } from '../engine/layout/description';
import type { Cell, List } from '../engine/list/list';
import { box, picture } from './panels';
import { title } from './text';

/** One thing that was won, in a list of them. */
export const rewardCell = () =>
  box(
    { width: 120, height: 120, anchorX: 0.5, anchorY: 0.5 },
    picture('img/common/itemBg1.png', { var: 'itembg', width: 120, height: 120 }),
    picture('', { var: 'icon', x: 60, y: 49, width: 78, height: 78, anchorX: 0.5, anchorY: 0.5 }),
    title({ var: 'countTxt', x: 60, y: 116, anchorY: 1, size: 32, align: 'center', edge: '#8a4f1d' }),
  );

type Parts = MembersOf<ReturnType<typeof rewardCell>>;
export type RewardCell = Cell<Parts>;
export type RewardList = List<Parts>;

import { node } from '../../../engine/layout/description';
import { button } from '../../kit/buttons';
import { box } from '../../kit/panels';

/** The bar at the bottom, with the ways into the features and the task strip. */
export const bottomBar = box(
  { var: 'bottomSp', y: 700 },
  node('Box', { var: 'taskSp' }),
  button('img/mainview/bag.png', { var: 'mallBtn', x: 70, y: -70 }),
);

/** The menu that folds out at the right edge. */
export const menu = box({ var: 'otherGroup' });

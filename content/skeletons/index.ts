import type { Files } from '../files';
import { filesOfFigure } from './figure';
import { figures } from './figures';

/** Everything that moves by itself: the skeletons and their pictures. */
export const files = (): Files =>
  Object.assign({}, ...Object.entries(figures()).map(([path, figure]) => filesOfFigure(path, figure)));

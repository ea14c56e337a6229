import type { Description } from '../../src/engine/layout/description';
import { loadingScene } from './loading';

/** Scene files, read when they are opened: the start scene, and the points of the classic maps. */
export const files = (): Record<string, Description> => ({
  'Loading.scene': loadingScene,
});

import type { Description } from '../../src/engine/layout/description';
import { loadingScene } from '../../src/kit/loadingScene';
import { levelPoints } from './levelPoints';

const ISLANDS = [1, 2, 3, 4, 5, 6];

/** Scene files, read when they are opened: the start scene, and the points of the older maps. */
export const files = (): Record<string, Description> => ({
  'Loading.scene': loadingScene,
  ...Object.fromEntries(
    ISLANDS.map((island) => [`mapLevelPoint/MapLevelPoint${island}.json`, levelPoints(island)]),
  ),
});

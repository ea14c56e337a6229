import { assign } from '../../engine/assign';
import type { Space } from '../serverRecords';

export const HIGHEST_LANDMARK = 5;

/** Levels of the landmarks in the record of a house. With a new one the work for the next is counted anew. */
export const landmarks = {
  city: {
    level: ({ HouseId }: Space) => HouseId,
    rise(space: Space, level: number) {
      space.HouseId = level;
    },
  },
  mine: {
    level: ({ Mine }: Space) => Mine?.Level ?? 1,
    rise({ Mine }: Space, level: number) {
      if (Mine) assign(Mine, { Level: level, TotalRecNum: 0 });
    },
  },
  tree: {
    level: ({ Tree }: Space) => Tree.Level,
    rise({ Tree }: Space, level: number) {
      assign(Tree, { Level: level, TotalWaterNum: 0 });
    },
  },
};

export type LandmarkName = keyof typeof landmarks;

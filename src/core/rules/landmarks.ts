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

/** The next level of any landmark, with what it asks for. */
export interface NextLevel {
  NeedCoin: number;
  NeedHouseLevel?: number;
  NeedUserLevel?: number;
  NeedRecNum?: number;
  NeedWaterNum?: number;
}

/** Something that the next level asks for, and how much of it there is. */
export interface Demand {
  has: number;
  needs: number;
}

export const isMet = ({ has, needs }: Demand) => has >= needs;

/** What the next level takes. It needs nothing of what isn't its own, so that all of these have to be met. */
export const demandsOf = (
  { NeedHouseLevel, NeedUserLevel, NeedRecNum, NeedWaterNum, NeedCoin }: NextLevel,
  { HouseId, Mine, Tree }: Space,
  { level, coin }: { level: number; coin: number },
) => ({
  houseLevel: { has: HouseId, needs: NeedHouseLevel ?? 0 },
  playerLevel: { has: level, needs: NeedUserLevel ?? 0 },
  minings: { has: Mine?.TotalRecNum ?? 0, needs: NeedRecNum ?? 0 },
  waterings: { has: Tree.TotalWaterNum, needs: NeedWaterNum ?? 0 },
  coins: { has: coin, needs: NeedCoin },
});

export type Demands = ReturnType<typeof demandsOf>;

/** The first demand that isn't met. */
export const lackOf = (demands: Demands) =>
  (Object.keys(demands) as (keyof Demands)[]).find((name) => !isMet(demands[name]));

/** A full tree wastes water. Who can't let theirs rise yet may still do the task of the week with it. */
export const takesWater = (tree: {
  isFull: boolean;
  isOwn: boolean;
  canRise: boolean;
  isTaskDone: boolean;
}) => !tree.isFull || (tree.isOwn && !tree.canRise && !tree.isTaskDone);

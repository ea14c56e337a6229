import { PropEnum } from '../PbConst';
import type { Pet } from '../serverRecords';
import { HIGHEST_LANDMARK } from './landmarks';

type Needs = NonNullable<Pet['UpNeedProp']>;

/** A pet can't grow further. */
export const LAST_STAGE = 6;

/** The main city grows ahead of the pet. */
export const cityFor = (petLevel: number) => Math.min(petLevel + 1, HIGHEST_LANDMARK);

const needs = (
  Level: number,
  [Coin, Diamond, Stone, rings]: number[],
  NeedCloseness: number,
  RoleLevel: number,
): Needs => ({
  Level,
  Coin,
  Diamond,
  Stone,
  NeedProps: [{ PropId: PropEnum.Ring, Num: rings }],
  NeedCloseness,
  RoleLevel,
});

/** What the next stage asks for, by the stage that the pet has. */
export const evolutionNeeds: Record<number, Needs | undefined> = {
  1: needs(2, [80_000, 300, 260, 15], 10, 1),
  2: needs(3, [100_000, 400, 400, 15], 20, 2),
  3: needs(4, [120_000, 500, 600, 20], 30, 3),
  4: needs(5, [150_000, 600, 800, 25], 40, 4),
  5: needs(6, [200_000, 800, 1000, 30], 50, 5),
};

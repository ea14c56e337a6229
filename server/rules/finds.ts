import { PropEnum } from '../../src/core/PbConst';
import type { PropGain } from '../../src/core/reward';
import { soldFor } from '../../src/core/tables/propUses';
import { oneOf, randomInt } from '../../src/engine/random';

/** What somebody gives for a find today; 0 for a find that nobody buys. */
export function coinsFor(id: number) {
  const [least, most] = soldFor[id] ?? [0, 0];
  return randomInt(least, most);
}

/** The treasures of the old map; each map leads to one of them. */
const TREASURES: PropGain[] = [
  { PropID: PropEnum.WateringCan, Change: 2 },
  { PropID: PropEnum.Hoe, Change: 1 },
  { PropID: 2003, Change: 2 },
  { PropID: PropEnum.Prop111, Change: 1 },
  { PropID: 20, Change: 1 },
];

export const treasure = () => [oneOf(TREASURES)];

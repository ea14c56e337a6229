import { props } from '../../content/tables/props';
import { PropEnum } from '../../src/core/PbConst';
import type { PropGain } from '../../src/core/reward';

/** What a prop does stands in the text that the player reads of it. */
const promised = (id: number, what: RegExp) =>
  what
    .exec(props.find(({ Id }) => Number(Id) === id)?.Info ?? '')
    ?.slice(1)
    .map(Number);

/** Food for the player: "使用后增加10点体力". */
export const staminaOf = (id: number) => promised(id, /增加(\d+)点体力/)?.[0] ?? 0;

/** Finds are sold: "卖掉能拿到50-300金币". 0 for what nobody buys. */
export function coinsFor(id: number, random: () => number) {
  const [least, most] = promised(id, /卖掉能\D+(\d+)-(\d+)金币/) ?? [0, 0];
  return least + Math.floor(random() * (most - least + 1));
}

/** It isn't sold: it leads to a treasure. */
export const TREASURE_MAP = 200;

/** The treasures of the old map; one of them comes with each. */
const TREASURES: PropGain[] = [
  { PropID: 30, Change: 2 },
  { PropID: 31, Change: 1 },
  { PropID: 2003, Change: 2 },
  { PropID: PropEnum.Prop111, Change: 1 },
  { PropID: 20, Change: 1 },
];

export const treasure = (random: () => number) => [TREASURES[Math.floor(random() * TREASURES.length)]];

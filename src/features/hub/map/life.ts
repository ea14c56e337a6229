/*
 * Fills the empty boxes of the map with what moves. The tables hold routes and places in the
 * coordinates of the island, and `liven` hands each entry to `travel` or `settle` with the layer
 * it belongs to. HubMap calls it once, from its constructor.
 */
import { GameData } from '../../../core/GameData';
import type { GameNode } from '../../../engine/node';
import { SkeletonBox } from '../../../figures/SkeletonBox';
import {
  type Animal,
  cloud,
  gull,
  ROCKING,
  sail,
  settle,
  swing,
  type Traveller,
  travel,
} from '../../../widgets/space/life';
import type { NewMainViewUI } from '../NewMainViewUI';

const AT_SEA: Traveller[] = [
  { ...sail, from: [-260, 1180], to: [150, 1780], seconds: 60, part: 0.3 },
  { ...sail, width: 74, from: [2500, 700], to: [2640, 1700], seconds: 80, part: 0.5 },
  { skin: 'ship', width: 150, from: [2700, 1900], to: [-300, 1880], seconds: 120, part: 0.4, swing: ROCKING },
];

/**
 * The routes of the clouds begin and end outside the island's width of 2510. The first two gulls
 * share `seconds` and `part`, which keeps them flying as a pair.
 */
const IN_THE_AIR: Traveller[] = [
  { ...cloud, from: [-400, 250], to: [2900, 190], seconds: 150, part: 0.22 },
  { ...cloud, width: 200, from: [-400, 760], to: [2900, 700], seconds: 190, part: 0.78 },
  { ...cloud, width: 300, from: [-400, 1380], to: [2900, 1300], seconds: 170, part: 0.5 },
  { ...gull, from: [2300, 520], to: [200, 180], seconds: 34, part: 0.3 },
  { ...gull, width: 50, from: [2360, 560], to: [260, 210], seconds: 34, part: 0.3 },
  { ...gull, from: [100, 1500], to: [2400, 900], seconds: 40, part: 0.6 },
];

/** On the meadows. */
const ANIMALS: Animal[] = [
  ['rabbit', 1010, 470, 44],
  ['ewe', 1880, 560, 56],
  ['rabbit', 1370, 770, 44],
  ['turtle', 1290, 1440, 60],
  ['ewe', 1620, 880, 62],
  ['chick', 560, 700, 36],
  ['rabbit', 1850, 880, 46],
];

const figure = (layer: GameNode, ...look: ConstructorParameters<typeof SkeletonBox>) =>
  layer.addChild(new SkeletonBox(...look));

/** The volcano tells of the island that comes next. */
const volcanoOf = (island: number) => String(Math.min(Math.max(island - 1, 1), 6));

/** Water, wind and animals: all that moves on the island, whoever it belongs to. */
export function liven({ surf, seaLife, landLife, airLife, aniBox1, aniBox3, volcanoBox }: NewMainViewUI) {
  figure(aniBox1, 'newspine/unlimit/chuansongmen.sk', 'animation', 0.4);
  figure(aniBox3, 'newspine/main/hedao.sk', 'animation', 0.45);
  // The box lies 110 left of the volcano's spot and 105 above it, so this puts the figure back on
  // the spot. The island is read only here: 1 and 2 both give '1', 4 gives '3', and 7 or more stay
  // at '6'.
  figure(volcanoBox, 'newspine/unlimit/huoshan.sk', volcanoOf(GameData.nowBigID), 0.9).setPos(110, 105);
  swing(surf, { scaleX: 1.012, scaleY: 1.016, alpha: 0.55 }, 2200);
  for (const traveller of AT_SEA) travel(seaLife, traveller);
  for (const [i, animal] of ANIMALS.entries()) settle(landLife, animal, i);
  for (const traveller of IN_THE_AIR) travel(airLife, traveller);
}

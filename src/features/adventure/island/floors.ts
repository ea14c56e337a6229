import { LevelType } from '../../../core/rules/levelType';
import type { LevelStatus } from '../../../net/protocol/adventure';

type Offset = readonly [x: number, y: number];

/** The ground of a level: its picture's size, where its number stands, and where the next one lies from it. */
interface Floor {
  width: number;
  height: number;
  number: Offset;
  next: Record<string, Offset>;
}

const floor = (width: number, height: number, number: Offset, next: Record<string, Offset>): Floor => ({
  width,
  height,
  number,
  next,
});

/** Two grounds alternate on each island. A unit's quiz and the final review have grounds of their own. */
export const FLOORS: Record<string, Floor> = {
  '1_1': floor(1195, 700, [423, 187], { '1_2': [637, -312], boss: [611, -262] }),
  '1_2': floor(1159, 700, [385, 192], { '1_1': [571, -315], boss: [568, -258] }),
  '2_1': floor(1253, 700, [421, 155], { '2_2': [639, -330], boss: [650, -302] }),
  '2_2': floor(1275, 700, [429, 145], { '2_1': [664, -347], boss: [663, -313] }),
  '3_1': floor(1193, 700, [385, 196], { '3_2': [520, -336], boss: [531, -293] }),
  '3_2': floor(1238, 700, [422, 186], { '3_1': [664, -314], boss: [638, -289] }),
  '4_1': floor(1238, 700, [366, 188], { '4_2': [608, -325], boss: [570, -280] }),
  '4_2': floor(1158, 700, [366, 188], { '4_1': [617, -315], boss: [560, -266] }),
  '5_1': floor(1221, 700, [349, 92], { '5_2': [634, -322], boss: [568, -284] }),
  '5_2': floor(1134, 700, [321, 94], { '5_1': [556, -324], boss: [542, -282] }),
  '6_1': floor(1201, 700, [360, 170], { '6_2': [620, -313], boss: [564, -277] }),
  '6_2': floor(1156, 700, [354, 172], { '6_1': [628, -319], boss: [563, -276] }),
  boss: floor(1200, 664, [394, 150], {
    bigboss: [696, -351],
    '1_1': [616, -376],
    '2_1': [623, -362],
    '3_1': [659, -350],
    '4_1': [665, -376],
    '5_1': [647, -370],
    '6_1': [683, -367],
  }),
  bigboss: floor(1067, 700, [310, 171], {}),
};

const REVIEWS: Record<LevelType, string | undefined> = {
  [LevelType.Ordinary]: undefined,
  [LevelType.UnitQuiz]: 'boss',
  [LevelType.FinalReview]: 'bigboss',
};

/** The ground of a level beside one that lies already: ordinary ones alternate. */
export function floorBeside(island: number, { SmallType }: LevelStatus, neighbour?: string) {
  return REVIEWS[SmallType] ?? `${island}_${neighbour === `${island}_1` ? 2 : 1}`;
}

/** From a level's ground to the next one's. After a review either ground lies as the first one does. */
export function offsetBetween(island: number, from: string, to: string): Offset {
  const { next } = FLOORS[from];
  return next[to] ?? next[`${island}_1`] ?? [620, -320];
}

/** How steeply the chain of an island climbs when it is dragged. */
export const SLOPES = [0.52, 0.52, 0.54, 0.52, 0.54, 0.51];

/** Levels have at most five units, and more when somebody has added words. */
const MANY: readonly Offset[] = [
  [430, 420],
  [487, 340],
  [572, 425],
  [585, 284],
  [670, 369],
  [640, 488],
  [738, 432],
  [498, 483],
];

/** Where the units of a level lie, by how many there are. */
export const TILE_PLACES: readonly (readonly Offset[])[] = [
  [],
  [[585, 359]],
  [
    [524, 326],
    [609, 411],
  ],
  [
    [530, 394],
    [585, 284],
    [670, 369],
  ],
  [
    [487, 340],
    [572, 425],
    [585, 284],
    [670, 369],
  ],
  ...[5, 6, 7, 8].map((count) => MANY.slice(0, count)),
];

/** Units of a level that are seen at once. */
export const MOST_TILES = TILE_PLACES.length - 1;

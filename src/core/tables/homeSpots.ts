/**
 * Where things stand on the player's island, in its own units: the middle of their foot. The picture of the island
 * keeps these places free, the hub puts the things there. The part around x 550 to 1850, y 70 to 770 is seen first,
 * on a long phone x 420 to 1980: what stands there is seen whole, and the rest is out of sight until it is looked for.
 */
export const HOME_SPOTS = {
  house: [1195, 438],
  adventure: [1524, 455],
  mine: [712, 590],
  diamondTree: [957, 560],
  role: [1190, 612],
  pet: [1325, 622],
  magicPet: [1072, 636],
  cardWar: [1704, 636],
  grammar: [2150, 560],
  bossCage: [316, 486],
  volcano: [2140, 340],
} as const;

/** The part of the sea that the picture of the island fills: around it there would be nothing but memory. */
export const HOMELAND = { x: 140, y: 104, width: 2270, height: 1644 };

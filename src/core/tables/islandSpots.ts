/** Where the seven islands lie on the world map, in the order in which they are travelled. */
export const ISLAND_SPOTS: readonly (readonly [x: number, y: number])[] = [
  [182, 520],
  [290, 206],
  [590, 160],
  [928, 176],
  [1116, 396],
  [876, 550],
  [524, 550],
];

/** The middle of the islands, which the ship crosses. */
export const SHIP_SPOT = { x: 664, y: 430 };

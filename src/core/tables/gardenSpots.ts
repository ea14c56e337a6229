/** The garden is drawn larger than the design: no window shows more of it. */
export const GARDEN = { width: 1640, height: 980 };

/** Where things stand before a player's house: the middle of their foot, in the design of the screen. */
export const GARDEN_SPOTS = {
  house: [496, 476],
  tree: [826, 462],
  mine: [1026, 566],
} as const;

/** What the player pays for outside of the shop, and how often it can be had. */
export const prices = {
  /** Twice a day, the second time for more. */
  stamina: { points: 30, coins: [10, 20] },
  role: { coins: 10_000 },
  name: { diamonds: 300, aMonth: 2 },
  /** Whatever is made of fragments. */
  craft: { coins: 5000 },
  /** Other fragments to buy today cost nothing. */
  newFragments: { aWeek: 3 },
};

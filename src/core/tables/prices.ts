/** What the player pays for outside of the shop, and how often it can be had. */
export const prices = {
  /** Twice a day, the second time for more. */
  stamina: { points: 30, coins: [10, 20] },
  role: { coins: 10_000 },
  name: { diamonds: 300, aMonth: 2 },
};

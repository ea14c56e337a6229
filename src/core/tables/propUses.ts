/** Food for the player, and how much stamina it gives. By prop id, as all of these. */
export const staminaOf: Record<number, number | undefined> = { 110: 10, 111: 30, 112: 50 };

/** Golden egg, maps and what monsters leave behind: somebody gives between so many coins for them. */
export const soldFor: Record<number, readonly [least: number, most: number] | undefined> = {
  104: [50, 300],
  105: [50, 150],
  106: [100, 300],
  107: [300, 600],
  108: [600, 1500],
  201: [50, 200],
  202: [50, 200],
  203: [50, 200],
  204: [50, 200],
  205: [100, 300],
  206: [100, 300],
  207: [100, 300],
};

/** It isn't sold: it leads to a treasure. */
export const TREASURE_MAP = 200;

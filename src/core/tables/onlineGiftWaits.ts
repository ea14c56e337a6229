/** Seconds that the player stays in the game for each gift of the day. */
export const onlineGiftWaits = [30, 300, 900];

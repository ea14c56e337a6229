/**
 * What a pass brings in coins, diamonds and stones: the first one all of it, the second a half, the third a third. Who
 * practises is still paid, but new words pay best.
 */
export const practisedPrize = (amount: number, times: number) => Math.ceil(amount / Math.max(times, 1));

/** The first units pay twice what others pay; only the experience is the same. */
export const prizeTimes = (island: number, level: number) => (island === 1 && level <= 3 ? 2 : 1);

/** The first units pay twice what others pay; only the experience is the same. */
export const prizeTimes = (island: number, level: number) => (island === 1 && level <= 3 ? 2 : 1);

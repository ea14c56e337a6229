/** The first units pay twice what others pay, but for the experience. */
export const prizeTimes = (island: number, level: number) => (island === 1 && level <= 3 ? 2 : 1);

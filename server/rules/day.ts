export const DAY_MS = 86_400_000;
const SHANGHAI_MS = 8 * 3_600_000;

/** Days begin at midnight in Shanghai, wherever this runs. */
const inShanghai = (now: number) => new Date(now + SHANGHAI_MS).toISOString();

/** "2025-03-03" */
export const dayOf = (now: number) => inShanghai(now).slice(0, 10);

/** "2025-03-03 09:05:07" */
export const timeText = (now: number) => inShanghai(now).slice(0, 19).replace('T', ' ');

/** "2025-03-03T09:05:07.000+08:00" */
export const isoText = (now: number) => inShanghai(now).replace('Z', '+08:00');

/**
 * Turns millisecond timestamps into days and texts, and spans into words. A timestamp is moved
 * ahead eight hours and printed as UTC; the other texts are cut from that string by position, so
 * the host's time zone has no say.
 */
export const MINUTE_MS = 60_000;
export const HOUR_MS = 60 * MINUTE_MS;
export const DAY_MS = 24 * HOUR_MS;
const SHANGHAI_MS = 8 * HOUR_MS;

/** Days begin at midnight in Shanghai, wherever this runs. */
const inShanghai = (now: number) => new Date(now + SHANGHAI_MS).toISOString();

/** "2025-03-03" */
export const dayOf = (now: number) => inShanghai(now).slice(0, 10);

/** "2025-03-03 09:05:07" */
export const timeText = (now: number) => inShanghai(now).slice(0, 19).replace('T', ' ');

/** "2025-03-03T09:05:07.000+08:00" */
export const isoText = (now: number) => inShanghai(now).replace('Z', '+08:00');

/** "今天 09:05", "昨天 09:05", "3月3日", "2024年3月3日": as people tell when something came. */
export function spokenDay(at: number, now: number) {
  const day = dayOf(at);
  const time = inShanghai(at).slice(11, 16);
  if (day === dayOf(now)) return `今天 ${time}`;
  // Calendar days are compared, not hours: 23:59 seen two minutes later is already 昨天.
  if (day === dayOf(now - DAY_MS)) return `昨天 ${time}`;
  const [year, month, date] = day.split('-').map(Number);
  return `${day.slice(0, 4) === dayOf(now).slice(0, 4) ? '' : `${year}年`}${month}月${date}日`;
}

const UNITS = [
  [DAY_MS, '天'],
  [HOUR_MS, '小时'],
  [MINUTE_MS, '分钟'],
] as const;

/** "离线3分钟" */
export function awayText(ms: number) {
  // Shorter and negative spans count as one minute; 90 minutes give 1小时, as the rest is dropped.
  const away = Math.max(ms, MINUTE_MS);
  const [size, name] = UNITS.find(([unit]) => away >= unit) ?? UNITS[2];
  return `离线${Math.floor(away / size)}${name}`;
}

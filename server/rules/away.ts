/*
 * Words a span of milliseconds in its largest whole unit, never less than one minute.
 */
import { MINUTE_MS } from './day';

const UNITS = [
  [24 * 60, '天'],
  [60, '小时'],
  [1, '分钟'],
] as const;

/** "离线3分钟" */
export function awayText(ms: number) {
  const minutes = Math.max(1, Math.floor(ms / MINUTE_MS));
  const [size, name] = UNITS.find(([unit]) => minutes >= unit) ?? UNITS[2];
  return `离线${Math.floor(minutes / size)}${name}`;
}

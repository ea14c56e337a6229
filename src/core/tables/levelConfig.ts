import { range } from './range';

function needOf(level: number) {
  if (level === 1) return 0;
  if (level <= 5) return 6;
  return level <= 100 ? 6 * (level - 5) : 10 * level - 430;
}

/** Player level (1 to 198) -> the experience that led there from the level below. */
export const levelConfig: Record<number, { Level: number; NeedExp: number }> = Object.fromEntries(
  range(1, 198).map((Level) => [Level, { Level, NeedExp: needOf(Level) }]),
);

/** From this level to the next. The bars that show it ask for more than `levelConfig` from level 100 on. */
export function expToRise(level: number) {
  if (level <= 5) return 6;
  return (level > 99 ? 10 : 6) * (level - 4);
}

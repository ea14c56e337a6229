import { expToRise } from '../../src/core/tables/levelConfig';

export interface Rank {
  level: number;
  /** Within the level. */
  exp: number;
}

const HIGHEST_LEVEL = 199;

/** At the highest level, the bar stays one point short of full: clients take a full one for the next level. */
export function withExp({ level, exp }: Rank, gained: number): Rank {
  let left = exp + gained;
  let reached = level;
  while (reached < HIGHEST_LEVEL && left >= expToRise(reached)) left -= expToRise(reached++);
  return { level: reached, exp: Math.min(left, expToRise(reached) - 1) };
}

/** What each new level brings along. */
export const levelGift = { coin: 500, diamond: 5, stamina: 10 };

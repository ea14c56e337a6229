import { expToRise } from '../../src/core/tables/levelConfig';

export interface Rank {
  level: number;
  /** Within the level. */
  exp: number;
}

const HIGHEST_LEVEL = 199;

export function withExp({ level, exp }: Rank, gained: number): Rank {
  let left = exp + gained;
  let reached = level;
  while (reached < HIGHEST_LEVEL && left >= expToRise(reached)) left -= expToRise(reached++);
  return { level: reached, exp: left };
}

/** What each new level brings along. */
export const levelGift = { coin: 500, diamond: 5, stamina: 10 };

export interface Rank {
  level: number;
  /** Within the level. */
  exp: number;
}

export const HIGHEST_LEVEL = 199;

/** What it takes to rise from a level to the next: the need that the hub's bar shows. */
export const expToRise = (level: number) => (level <= 5 ? 6 : (level > 99 ? 10 : 6) * (level - 4));

export function withExp({ level, exp }: Rank, gained: number): Rank {
  let left = exp + gained;
  let reached = level;
  while (reached < HIGHEST_LEVEL && left >= expToRise(reached)) left -= expToRise(reached++);
  return { level: reached, exp: left };
}

/** What each new level brings along. */
export const levelGift = { coin: 100, diamond: 5, stamina: 10 };

/** An arena for each island; the last one lies below them, for all books of the deep sea. */
export const ARENAS = 7;
const LAST_BOOK = 10;

/** The place where words of a source are fought for; words from elsewhere in the first island's forest. */
export const arenaOf = (source = 1) =>
  `img/bg/wordGame/bg${source >= 1 && source <= LAST_BOOK ? Math.min(source, ARENAS) : 1}.jpg`;

/** The seasons of the first island, in the order of their pictures; that of the arena itself shows summer. */
export const SEASONS = ['summer', 'autumn', 'winter', 'spring'] as const;

/** A year passes on the first island, so that each unit differs at a glance from the one before it. */
export function groundOf({ island, level, unit }: { island: number; level: number; unit: number }) {
  // Most levels have two units.
  const season = island === 1 ? (2 * (level - 1) + unit - 1) % SEASONS.length : 0;
  return season ? `img/bg/wordGame/bg1_${season + 1}.jpg` : arenaOf(island);
}

/** The last levels of islands 1 to 6, then of the word books in the deep sea. */
const LEVELS = [25, 31, 37, 37, 37, 37, 39, 69, 40, 48];
/** The deep sea comes after the islands, with the word books 7 to 10. */
export const DEEP_SEA = 7;

/** How far the player has come: the island, and its last level that is done. */
export interface Place {
  island: number;
  level: number;
}

export const lastLevelOf = (island: number) => LEVELS[island - 1] ?? 1;

/** Whether a number is that of a book in the deep sea. Other sources of words have higher numbers. */
export const isDeepSea = (book = 0) => book >= DEEP_SEA && book <= LEVELS.length;

/** In the deep sea every sixth level, and the last one, asks again what went wrong before. */
export const isMistakeLevel = (book: number, level: number) =>
  isDeepSea(book) && (level % 6 === 0 || level === lastLevelOf(book));

/**
 * A player who has only the reviews of an island left may travel on to the next one. An island of 0 means that nothing
 * is known yet.
 */
export function travelOn(place: Place): Place {
  const { island, level } = place;
  const reviews = island < DEEP_SEA ? 2 : 1;
  const isDone = island > 0 && island < LEVELS.length && level >= lastLevelOf(island) - reviews;
  return isDone ? { island: island + 1, level: 0 } : place;
}

/**
 * The highest level that may be played on an island. Reviews on the way hold nobody up: up to two of them are passed
 * over. Of islands ahead the first level is open.
 */
export function reachOn(island: number, progress: Place, isReview: (level: number) => boolean) {
  if (island < progress.island) return lastLevelOf(island);
  if (island > progress.island) return 1;
  let reach = progress.level + 1;
  for (let passedOver = 0; passedOver < 2 && isReview(reach); passedOver++) reach++;
  return Math.min(reach, lastLevelOf(island));
}

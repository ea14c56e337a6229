/** An arena for each island; the last one lies below them, for all books of the deep sea. */
export const ARENAS = 7;
const LAST_BOOK = 10;

/** The place where words of a source are fought for; words from elsewhere in the first island's forest. */
export const arenaOf = (source = 1) =>
  `img/bg/wordGame/bg${source >= 1 && source <= LAST_BOOK ? Math.min(source, ARENAS) : 1}.jpg`;

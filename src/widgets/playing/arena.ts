/** The book after the six islands has one too. */
export const ARENAS = 7;

/** Where words of a source are fought for; those from elsewhere in the first island's forest. */
export const arenaOf = (source = 1) =>
  `img/bg/wordGame/bg${source >= 1 && source <= ARENAS ? source : 1}.jpg`;

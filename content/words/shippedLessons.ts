/** The lessons that come with the game, island by island. All others were added by somebody, whatever they are called. */
export const shippedLessons = new Set(
  `
  1-every-day 2-more-to-do 3-on-the-way
  1-friends-and-places 2-at-home 3-day-by-day 4-all-year-round
  1-round-the-year 2-here-and-there 3-out-in-town 4-up-and-down 5-then-and-now 6-far-away
  1-mind-and-matter 2-by-land-and-air 3-the-whole-wide-world 4-out-and-about 5-ways-and-means 6-big-and-small-worlds
  1-continents-and-creatures 2-from-paws-to-planets 3-treasures-and-stories 4-cathedrals-and-choirs 5-galaxies-and-explorers 6-crops-and-crafts
  1-big-words-small-stories 2-music-and-lasers 3-making-and-meaning 4-herds-and-headlines 5-voyages-and-budgets 6-robots-and-happy-endings
  `
    .trim()
    .split(/\s+/),
);

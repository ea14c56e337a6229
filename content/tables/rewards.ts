import type { Reward } from '../../src/core/reward';
import type { DisplayedAward } from '../../src/core/state/LoadedTables';

/** What turns up as a surprise: some things only while words are composed. */
export const surprises = {
  always: [104, 105, 106, 107, 108, 200, 201, 202, 203, 204, 205, 206, 207, 2001, 2002, 2003, 2004, 2005],
  composing: [41, 42, 43, 44, 45],
};

/** What the level panels promise. A prop without a number is a surprise. */
const surprise = { PropID: 0, Change: 0 };

const award = (given: Partial<DisplayedAward>, props: DisplayedAward['PropIds']): DisplayedAward => ({
  Coin: 0,
  Diamond: 0,
  MedalId: 0,
  Score: 0,
  Exp: 0,
  Raffle: 0,
  Stone: 0,
  ...given,
  PropIds: props,
});

/**
 * Awards for a unit of a school book, and on the islands by level type: ordinary, unit quiz, final review. A player who
 * comes to the end of the first island has coins for the next level of the main city, and for the first evolution of
 * the pet.
 */
export const levelAwards = {
  ClassificationAwards: award({ Exp: 36, Stone: 300 }, [
    { PropID: 201, Change: 1 },
    { PropID: 1400, Change: 1 },
    surprise,
  ]),
  WordGameAwards: {
    0: award({ Coin: 500, Diamond: 5, Exp: 12, Stone: 50 }, [surprise]),
    1: award({ Coin: 1000, Diamond: 10, Exp: 24, Stone: 100 }, [surprise]),
    2: award({ Coin: 5000, Diamond: 50, Exp: 60, Stone: 300 }, [{ PropID: 10, Change: 1 }, surprise]),
  },
};

/**
 * What the chests on the track of a word book hold, one for each tenth of its words: a hundred coins a word. At the end
 * stands a crown.
 */
export function bookChest(share: number, words: number): Reward {
  const tenth = { Coin: 10 * words, Diamond: Math.ceil(words / 20) };
  return share < 100 ? tenth : { Coin: 2 * tenth.Coin, Diamond: 2 * tenth.Diamond, Stone: 2 * words };
}

import type { Reward } from '../../src/core/reward';

/** How the bosses of a week are fought, in one place. */
export const BOSS = {
  /** The words that each of the nine can take: the first fall to a few players, the last need a school class. */
  words: [60, 90, 130, 180, 240, 310, 390, 480, 580],
  /** With the blows in between, nobody answers faster than that in the long run, however quick they are. */
  quickest: 1000,
  /** The reward for the first answer to each boss. */
  joining: { Coin: 200, Diamond: 0, Exp: 0, Stone: 20, Props: [] } satisfies Reward,
  /**
   * The islanders help, so that nobody fights alone: every hour each of them takes a word with this chance. Until a
   * player has joined in, they leave the last words of a boss.
   */
  islanders: { chance: 0.8, leave: 30 },
};

/** What a beaten boss leaves to everybody who has fought it, beside a surprise. */
export const chestOf = (boss: number): Reward => ({ Coin: 300 * boss, Diamond: 3 * boss, Exp: 20 });

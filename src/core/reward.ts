/** One line of a reward: how many of a prop came in. */
export interface PropGain {
  PropID: number;
  Change: number;
  PropName?: string;
}

/** What the player has won. What is absent was not won. */
export interface Reward {
  Coin?: number;
  Diamond?: number;
  Exp?: number;
  Stone?: number;
  LiveNum?: number;
  /** Tickets for the prize draw of the review plan. */
  Raffle?: number;
  MedalId?: number;
  /** How often the player has passed by now what is paid for: each time brings less. */
  PassedNum?: number;
  Props?: PropGain[];
}

/** The prize that closes a level. Its equipment is named by the level that awards it: "215" is island 2, level 15. */
export interface LevelPrize {
  Pass: 0 | 1;
  Coin: number;
  Diamond: number;
  Stone?: number;
  AddExp?: number;
  Props?: PropGain[];
  Equipment?: string;
  ParentReward?: { RewardName: string; Pic: string };
}

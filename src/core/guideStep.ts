/**
 * Steps of the newbie guide, by what they point at. Their words stand in the guide table under the same numbers. Each
 * screen shows its own; `GameData.guideStep` is the one that was shown last, or after a login what the server has kept:
 * the step with the way that the guide went, 2005 for step 5.
 */
export enum GuideStep {
  /** From the player's island to the first words, and back. */
  StartStudy = 1,
  StudyTabs = 2,
  Adventure = 3,
  Island = 4,
  Level = 5,
  WordMode = 6,
  MoreOfWord = 7,
  NextMode = 8,
  Rewards = 9,
  /** The player looks at the pet and the shop. */
  Pet = 10,
  Spelling = 16,
  Coins = 17,
  Shop = 18,
  /** Back to learning, which ends the guide. */
  StudyAgain = 19,
  GoOn = 20,
  Last = 26,
}

/** The family edition has no guide: its players are past every step. */
export const FAMILY_STEP = 10_000;

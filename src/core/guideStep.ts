/**
 * Steps of the newbie guide, by what they point at. Their words stand in the guide table under the same numbers. Each
 * screen shows its own; `GameData.guideStep` is the one that was shown last.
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
  Coins = 17,
  Shop = 18,
  /** Back to learning, which ends the guide. */
  StudyAgain = 19,
  GoOn = 20,
  Last = 26,
}

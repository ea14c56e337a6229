/** What the ten tasks of each week count, by their ids. */
export enum Goal {
  Days = 1,
  Minutes = 2,
  Meaning = 3,
  Copy = 4,
  Compose = 5,
  Reading = 6,
  Dictation = 7,
  Mining = 8,
  Watering = 9,
  Review = 10,
}

/** How much each takes: days, minutes, or times. */
export const GOAL_TOTALS: Record<Goal, number> = {
  [Goal.Days]: 2,
  [Goal.Minutes]: 40,
  [Goal.Meaning]: 3,
  [Goal.Copy]: 3,
  [Goal.Compose]: 3,
  [Goal.Reading]: 3,
  [Goal.Dictation]: 3,
  [Goal.Mining]: 2,
  [Goal.Watering]: 2,
  [Goal.Review]: 1,
};

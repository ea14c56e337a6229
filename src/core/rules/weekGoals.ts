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

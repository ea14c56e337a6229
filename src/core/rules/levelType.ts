/** The kinds of levels, as tables and server number them. */
export enum LevelType {
  Ordinary = 0,
  /** Asks the ordinary levels before it. */
  UnitQuiz = 1,
  /** The last level of an island, which its guardian keeps. */
  FinalReview = 2,
}

/** The kinds of levels, as tables and server number them. */
export enum LevelType {
  Ordinary = 0,
  /** Asks the ordinary levels before it. */
  UnitQuiz = 1,
  /** The last level of an island, which its guardian keeps. */
  FinalReview = 2,
}

/** The help that tells how a level of each kind is played. */
export const levelHelp: Record<LevelType, string> = {
  [LevelType.Ordinary]: '关卡选择',
  [LevelType.UnitQuiz]: '错题关卡说明',
  [LevelType.FinalReview]: '紫色boss关卡',
};

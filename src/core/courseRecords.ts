/**
 * A question of a mini game. Its texts are written in forms that `src/miniGames/record/` reads.
 *
 * | game               | of a stage it asks                 | `Answer`                   | `Option`                        |
 * | ------------------ | ---------------------------------- | -------------------------- | ------------------------------- |
 * | 字母排序 听音选字母 | every letter, in this order        | `letterRun`                |                                 |
 * | 怪物开窗           | 3 pairs of the first question      | items, or `pairOf` each    | `partnersOf` each answer        |
 * | 跳格子             | 7 rows: 7 questions, or one        | `commaList`                | `wrongAnswers`                  |
 * | 炮击怪兽           | each question once, or one 5 times | `commaList`                | `wrongAnswers`                  |
 * | 山洞探险           | 6 doors of the one question        | `commaList`                | `wrongAnswersInCave`            |
 * | 疯狂赛车           | the first question                 | right words                | wrong words                     |
 * | 海钓王             | 2 to 5 questions: the baits        | the bait                   | its fish, in stage 3 with gaps  |
 * | 喂鲸鱼             | 3, 4 and 6 answers of the question | `commaList`                | `soundsAlike`                   |
 * | Bingo              | the question: 9, 16 and 25 cells   | `commaList`                | `soundsAlike`                   |
 * | 动物园             | the question: 4 to 7 pairs         | `commaList`                | `soundsAlike`                   |
 * | 飞船探险 恐龙蛋    | each answer of each question       | `commaList`                | by title, as below              |
 * | 降落伞             | each answer of each question       | `commaList`                | by title, as below              |
 *
 * Titles are shown to the player, and these words in them lead the games:
 *
 * | title              | read by                | what it means                                                      |
 * | ------------------ | ---------------------- | ------------------------------------------------------------------ |
 * | 听音…              | 跳格子 炮击怪兽 山洞探险 | the right answer is said, and other answers may stand beside it    |
 * | 听音选字母         | 跳格子 炮击怪兽        | stage 1 says names of letters, later ones their sounds             |
 * | 听音选图片/单词    | 炮击怪兽               | the 2nd and 4th row show pictures                                  |
 * | 听音选单词/图片    | 跳格子                 | the 2nd, 4th and 6th row show pictures                             |
 * | 听音选图片         | 喂鲸鱼                 | the fish show pictures                                             |
 * | 听…\|word          | 跳格子                 | `shownAndSaid`: the word is said, its letter group is the answer   |
 * | …组合              | 跳格子 Bingo           | the items are letter groups, also "ee", and sound so               |
 * | 听音选组合         | 飞船探险 恐龙蛋 降落伞 | a group is said; 5 answers at most are asked, against each other   |
 * | 看组合听选         | 飞船探险 恐龙蛋 降落伞 | a group is shown, the choices are only heard                       |
 * | 听音填空:r__n      | 飞船探险 恐龙蛋        | `gapOf`, `fillGap`; the option lists what else could fill it       |
 * | 听音选词 看词听选  | 恐龙蛋 降落伞          | a word in parts, which sound as in it; the option has `wrongParts` |
 * | 匹配字母名跟字母音 | 怪物开窗               | each answer once written and once said; partners sound like it     |
 * | …单词              | 怪物开窗               | a window that opens says what is written in it                     |
 */
export interface Question {
  Id: number;
  Title: string;
  Answer: string;
  Option: string;
}

/** A lesson of the phonics course with its mini game, which asks the questions of three stages. */
export interface CourseGame {
  Id: number;
  /** "L1" are the letters. */
  Level: string;
  Course: string;
  Unit: string;
  /** Its first line is the title. */
  Info: string;
  /** As in `smallGameData`. */
  GameName: string;
  Type: '学习' | '复习';
  Stars: { Star: number; Details: Question[] }[];
  /** What the player has won in it, once the server has told. */
  passData?: { CourseId: number; Star: number };
}

import type { GameName } from './tables/miniGames';

/**
 * A question of a mini game. Its texts are written in forms that `src/core/rules/courseQuestions/` reads.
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
 */
export interface Question {
  Id: number;
  Title: Title;
  Answer: string;
  Option: string;
}

/** What the player reads, and what leads the games. `src/core/rules/courseQuestions/titles.ts` takes out what differs in them. */
export type Title =
  | ''
  // The right answer is said, and other answers may stand beside it. Letters are first named, and later sound.
  | '听音选字母'
  | '听音选单词'
  | '听音选图片'
  // Every other row shows pictures.
  | '听音选单词/图片'
  | '听音选图片/单词'
  // A letter group is said, or shown; then the choices are only heard.
  | '听音选组合'
  | '看组合听选'
  // "pet" is said, and "et" has to be found in it.
  | `听单词，选组合|${string}`
  // "r__n" lacks letters.
  | `听音填空:${string}`
  // A word in parts, which sound as in it.
  | '听音选词'
  | '看词听选'
  | '匹配大写和小写字母'
  // Each answer is written once and said once.
  | '匹配字母名跟字母音'
  | '匹配字母和单词'
  | '匹配字母组合和单词'
  | '找出元音字母'
  | '找出辅音字母'
  | `${string} 的${'大写' | '小写'}字母是哪个？`
  | `找出有 ${string} 的单词`
  | `找出元音和 ${string} 一样的单词`
  | `找出 ${string} 不发音的单词`;

/** A lesson of the phonics course with its mini game, which asks the questions of three stages. */
export interface CourseGame {
  Id: number;
  /** "L1" are the letters. */
  Level: string;
  Course: string;
  Unit: string;
  /** Its first line is the title. */
  Info: string;
  GameName: GameName;
  Type: '学习' | '复习';
  Stars: { Star: number; Details: Question[] }[];
  /** What the player has won in it, once the server has told. */
  passData?: { CourseId: number; Star: number };
}

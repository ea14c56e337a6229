/*
 * Gives out the words of a vocabulary test, marks the answers and lists past results. Nothing is
 * stored when a test is handed out: on commit, the words sent back are checked against testWords
 * for the same difficulty. Results are kept newest first, up to KEPT.
 */
import { meant } from '../../content/words/records';
import { vocabularyTest } from '../../src/core/tables/vocabularyTest';
import { timeText } from '../rules/day';
import { estimate, testWords } from '../rules/vocabulary';
import type { Answers } from '../socket/handlers';
import { Refusal } from '../socket/Refusal';

const { questions: ASKED } = vocabularyTest;
const KEPT = 20;

/** The test that estimates how many words a player knows. */
export const vocabulary = {
  'VocabularySub.Title'(_session, { Difficulty }) {
    const words = testWords(Difficulty);
    return {
      Word: words.map(({ word }) => word),
      Cn: words.map(({ cn }) => cn),
      Also: words.map((word) => meant(word).Also ?? []),
    };
  },

  'VocabularySub.Commit'({ player, now }, { Difficulty, SubWords, Answer }) {
    const known = new Set(testWords(Difficulty).map(({ word }) => word));
    const asked = new Set(SubWords.filter((word) => known.has(word)));
    // Both counts must equal ASKED: the set drops unknown and repeated words, so one of either
    // makes it too small. Answer may be shorter, and what it lacks counts as wrong.
    if (asked.size !== ASKED || SubWords.length !== ASKED || Answer.length > ASKED)
      throw new Refusal('这次测试没有完成，请重新开始');
    // Answers are matched by position, not by content.
    const right = Answer.filter((word, i) => word === SubWords[i]).length;
    const test = {
      time: now(),
      difficulty: Difficulty,
      asked: ASKED,
      right,
      estimate: estimate(Difficulty, right),
    };
    player.tests = [test, ...player.tests].slice(0, KEPT);
    return { Data: { EstimateNum: test.estimate } };
  },

  'Vocabulary.Show': ({ player }) => ({
    Data: player.tests.map(({ time, difficulty, asked, right, estimate }) => ({
      CreateTime: timeText(time),
      Difficulty: difficulty,
      TotalNum: asked,
      RightNum: right,
      errnum: asked - right,
      EstimateNum: estimate,
    })),
  }),
} satisfies Answers<'vocabulary'>;

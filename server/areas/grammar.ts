/*
 * Serves grammar lessons, chapter practices and an error book, and grades what the client sends
 * back. The commit handlers pick the questions from the server's own content, let mark grade them,
 * and compare the result with the player's grammar record to decide on payment. mark also rewrites
 * grammar.errors, which wrongOnes reads, so a wrong answer in a lesson turns up later in the error
 * book. prize shapes the result of each commit, with zero coins where nothing is paid.
 */
import { chapters } from '../../content/grammar';
import type { GrammarStep } from '../../src/core/grammarRecords';
import { grammarSets, isRight, nextStep } from '../../src/core/rules/grammar';
import type { GrammarPrize, GrammarQuestion } from '../../src/net/protocol/grammar';
import { pay } from '../player/gains';
import { countStudy, quickest, takeTime } from '../player/pace';
import { grammarLessons, lessonsOf, practiceOf } from '../rules/grammar';
import type { Answers } from '../socket/handlers';
import { Refusal } from '../socket/Refusal';
import type { Session } from '../socket/Session';
import { refuse } from './refuse';

const PRACTICE = { pass: 80, reward: { Coin: 800 } };
/** Coins for each question of the error book that is right for the first time. */
const MENDED = 10;

const lessonAt = (id: number) => grammarLessons.find((each) => each.id === id) ?? refuse('没有这节课');
const chapterAt = (id: number) => chapters.find((each) => each.id === id) ?? refuse('没有这个章节');

interface Sheet {
  SubIds: number[];
  Answers: string[];
  CostTime: number;
}

/** Notes which questions were wrong. One without an answer is wrong, too, and so are all that nobody can have read. */
function mark(session: Session, asked: GrammarQuestion[], { SubIds, Answers, CostTime }: Sheet) {
  const { grammar } = session.player;
  // When takeTime gives false, each asked question counts as wrong: Accuracy is 0 and the whole
  // set goes into the error book.
  const isRead = takeTime(session, quickest(asked.length));
  // Answers are matched by position in SubIds, so both arrays must run in the same order. A
  // question that was not sent gives index -1, which finds no answer.
  const answerTo = ({ Id }: GrammarQuestion) => Answers[SubIds.indexOf(Id)] ?? '';
  const right = asked.filter((question) => isRead && isRight(question, answerTo(question)));
  const ids = asked.map(({ Id }) => Id);
  const wrong = asked.filter((question) => !right.includes(question)).map(({ Id }) => Id);
  // The asked ids are removed before the wrong ones are appended, so a question answered right
  // leaves the book and a repeated mistake is not listed twice. With 1, 2, 3 in the book, 2 and 3
  // asked and only 3 wrong, 1 and 3 remain.
  grammar.errors = [...grammar.errors.filter((id) => !ids.includes(id)), ...wrong];
  countStudy(session, CostTime);
  // Rounded down, so 2 right of 3 gives 66; an empty set gives 0 instead of a division by zero.
  return { right, Accuracy: asked.length ? Math.floor((100 * right.length) / asked.length) : 0 };
}

const prize = (Accuracy: number, Pass: boolean, Difficulty: GrammarStep, { Coin = 0, Diamond = 0 } = {}) => ({
  Prize: { Accuracy, Pass: Pass ? 1 : 0, Difficulty, Coin, Diamond } satisfies GrammarPrize,
});

const wrongOnes = ({ player: { grammar } }: Session, lessons: typeof grammarLessons) =>
  lessons.flatMap(({ questions }) => questions).filter(({ Id }) => grammar.errors.includes(Id));

/** Grammar in three sections: each set, practice and mended question pays once. */
export const grammar = {
  'Grammar.GetCurriculumScores'({ player }, { PId }) {
    const { steps, practised } = player.grammar;
    const Data = chapters
      .filter(({ section }) => section === PId)
      .map(({ id, section, name }) => {
        const lessons = lessonsOf(id);
        const ChildNodes = lessons.map((lesson) => ({
          Id: lesson.id,
          PId: id,
          Name: lesson.name,
          SubFlag: 0,
          VideoUrl: '',
          Difficulty: steps[lesson.id] ?? 0,
        }));
        // The average step over the lessons, rounded down: steps 3, 2 and 0 give 5 / 3, so 1. A
        // chapter without lessons is divided by 1 and scores 0.
        const Score = Math.floor(
          ChildNodes.reduce((sum, { Difficulty }) => sum + Difficulty, 0) / (lessons.length || 1),
        );
        const CompStatus = practised.includes(id) ? 1 : 0;
        return { Id: id, PId: section, Name: name, SubFlag: 0, VideoUrl: '', Score, CompStatus, ChildNodes };
      });
    return { Data };
  },

  'Grammar.GetCurriculumSubs': (_session, { CId, Difficulty }) => ({
    Data: lessonAt(CId).questions.filter((question) => question.Difficulty === Difficulty),
  }),

  'Grammar.GetCompSubs': (_session, { CId }) => ({ Data: practiceOf(chapterAt(CId).id) }),

  'Grammar.CurriculumRecordCommit'(session, { CId, Difficulty, ...answers }) {
    const { id, questions } = lessonAt(CId);
    // The cast checks nothing at run time; a Difficulty without a set yields undefined and is
    // refused below.
    const step = Difficulty as keyof typeof grammarSets;
    const set = grammarSets[step];
    const { steps } = session.player.grammar;
    // Sets open in order, but any set up to the next one may be repeated.
    if (!set || step > nextStep(steps[id])) throw new Refusal('这个难度还没有开启');
    const { Accuracy } = mark(
      session,
      questions.filter((question) => question.Difficulty === step),
      answers,
    );
    const isPassed = Accuracy >= set.pass;
    // By now the error book has been updated, whether or not the set pays. With step 2 stored,
    // passing set 1 or 2 again returns zero coins and leaves the stored step alone, so it cannot
    // fall.
    if (!isPassed || (steps[id] ?? 0) >= step) return prize(Accuracy, isPassed, step);
    steps[id] = step;
    pay(session, set.reward);
    return prize(Accuracy, true, step, set.reward);
  },

  'Grammar.CompRecordCommit'(session, { CId, ...answers }) {
    const { id } = chapterAt(CId);
    const { practised } = session.player.grammar;
    const { Accuracy } = mark(session, practiceOf(id), answers);
    const isPassed = Accuracy >= PRACTICE.pass;
    if (!isPassed || practised.includes(id)) return prize(Accuracy, isPassed, 0);
    practised.push(id);
    pay(session, PRACTICE.reward);
    return prize(Accuracy, true, 0, PRACTICE.reward);
  },

  'Grammar.GetCurriculumRecordErrs': (session) => ({
    Data: chapters.map(({ id, section, name }) => ({
      Id: id,
      PId: section,
      Name: name,
      ErrorNum: wrongOnes(session, lessonsOf(id)).length,
    })),
  }),

  'Grammar.GetRecordErrSubs'(session, { PId, CId }) {
    const lessons = lessonsOf(chapterAt(PId).id);
    return {
      Data: wrongOnes(session, CId ? lessons.filter(({ id }) => id === CId) : lessons),
      CurriumList: lessons
        .filter((lesson) => wrongOnes(session, [lesson]).length)
        .map(({ id, name }) => ({ Id: id, PId, Name: name })),
    };
  },

  'Grammar.ErrRecordCommit'(session, { CId, PId, ...answers }) {
    const { mended } = session.player.grammar;
    // With a `CId`, one lesson is meant, and stands in `PId`.
    const asked = wrongOnes(session, CId ? [lessonAt(PId)] : lessonsOf(chapterAt(PId).id));
    // Only the questions that were sent in are graded, unlike in the other commits. Those left out
    // stay in the book and do not lower Accuracy, and ids that are not in the book are ignored.
    const { right, Accuracy } = mark(
      session,
      asked.filter(({ Id }) => answers.SubIds.includes(Id)),
      answers,
    );
    // mended is kept apart from the error book, so a question that goes wrong again and is put
    // right once more earns nothing new. If 4, 7 and 9 are right and 7 was mended before, two are
    // fresh and pay 20 coins.
    const fresh = right.filter(({ Id }) => !mended.includes(Id)).map(({ Id }) => Id);
    mended.push(...fresh);
    const reward = { Coin: MENDED * fresh.length };
    pay(session, reward);
    // Passing takes a full score on what was sent; with nothing graded, Accuracy is 0 and so is
    // Pass.
    return prize(Accuracy, Accuracy === 100, 0, reward);
  },
} satisfies Answers<'grammar'>;

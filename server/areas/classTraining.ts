/*
 * Runs spelling drills on the units of books and on themed classes, which share one kind of drill
 * and one id lookup. Lists show how the player stands in each drill, Title hands out its words
 * with the progress made, and the commits pass each spelled word to the open set. The two families
 * of requests differ mainly in the name of the id field, so both lead to the same helpers. Results
 * are kept per player under player.drills; rankings are gathered from all accounts.
 */
import { wordBooks } from '../../content/words/books';
import { meant } from '../../content/words/records';
import { TrainingMode } from '../../src/core/rules/trainingMode';
import type { BestPlayer, BestTimes, Curriculum, QuestionSet } from '../../src/core/textbookRecords';
import type { Accounts } from '../Accounts';
import { errorsOf, handIn, openDrill, spell } from '../player/drillSets';
import type { Player } from '../player/Player';
import { firstIn } from '../ranking/firstIn';
import { DAY_MS, timeText } from '../rules/day';
import { classes, type DrillWords, drillOf, findDrill, pictured, unitsOfBook } from '../rules/drills';
import { rightOnes } from '../rules/run';
import type { Answers } from '../socket/handlers';
import { Refusal } from '../socket/Refusal';
import type { Session } from '../socket/Session';
import { refuse } from './refuse';

/** Each grade has the number of its first book. */
const grades = wordBooks.filter(({ grade, id }) => id === wordBooks.find((book) => book.grade === grade)?.id);

/**
 * Every request that names a single drill comes through here, so an unknown id is refused before
 * anything is read or changed.
 */
const drillAt = (id: number) => findDrill(id) ?? refuse('没有这组单词');

/**
 * Sums up one drill for a list, with the right answers and a pass flag for each of three modes.
 * Books and themes both use it and add their own id field to the result.
 */
function standing(player: Player, drill: DrillWords): Curriculum {
  const { right, best } = drillOf(player.drills, drill);
  // A mode counts as passed once it has an entry in best, whatever time stands there.
  const flag = (mode: TrainingMode) => (mode in best ? 1 : 0);
  // There may have been more words then.
  const known = (mode: TrainingMode) => Math.min(right[mode] ?? 0, drill.words.length);
  // The stored number of right answers is capped by the present size of the drill: 12 right out of
  // an earlier 12 shows as 10 when the drill now has 10 words.
  return {
    Id: drill.id,
    Name: drill.name,
    Picture: pictured(drill).word,
    LastTotal: drill.words.length,
    LastRight1: known(TrainingMode.Common),
    LastRight2: known(TrainingMode.Pass),
    LastRight7: known(TrainingMode.Meaning),
    PassFlag1: flag(TrainingMode.Common),
    PassFlag2: flag(TrainingMode.Pass),
    PassFlag7: flag(TrainingMode.Meaning),
  };
}

/**
 * Only the two spelled modes have a time to show. A mode that was never finished leaves its field
 * undefined.
 */
function bestTimes(player: Player, id: number): { Data: BestTimes } {
  const { best } = drillOf(player.drills, drillAt(id));
  return { Data: { Min1: best[TrainingMode.Common], Min2: best[TrainingMode.Pass] } };
}

/**
 * These modes are answered word by word through the commit requests, so only they have a set with
 * progress to resume.
 */
const SPELLED = [TrainingMode.Common, TrainingMode.Pass];

/** The words of a game, and how far the player is in it. */
function questions(session: Session, id: number, gameMode: string): QuestionSet {
  const drill = drillAt(id);
  // The mode comes as text. What isn't a number becomes NaN, which is no key of TrainingMode, and
  // is refused like an unknown mode.
  const mode = Number(gameMode);
  if (!(mode in TrainingMode)) throw new Refusal('没有这个模式');
  // For a mode outside SPELLED no set is opened, and the index, right answers, errors and time
  // below are all 0.
  const set = SPELLED.includes(mode) ? openDrill(session, drill, mode) : undefined;
  // Word, WordCn and WordAlso are built from the same list in the same order, so one position
  // means the same word in all three. LastIndex counts answers given and LastRight the right ones
  // among them: 5 answers with 4 right give 5 and 4.
  return {
    Id: id,
    GameMode: mode,
    SubInfo: '',
    Word: drill.words.map(({ word }) => word).join('|'),
    WordCn: drill.words.map(({ cn }) => cn).join('|'),
    WordAlso: drill.words.map((word) => meant(word).Also ?? []),
    LastIndex: set?.answers.length ?? 0,
    LastRight: set ? rightOnes(set).length : 0,
    LastTotal: drill.words.length,
    ErrorNum: set ? errorsOf(set) : 0,
    PassFlag: mode in drillOf(session.player.drills, drill).best ? 1 : 0,
    Result: 0,
    Reset: 0,
    StuId: session.account.id,
    SumTime: set?.spent ?? 0,
    CreateTime: timeText(session.now()),
  };
}

/** The players who have spelled the words the fastest in the last days. */
const ranking = (accounts: Accounts, id: number, days: number, now: number): BestPlayer[] =>
  firstIn(
    accounts,
    drillAt(id).keys.map((key) => `drill ${key}`),
    ([at]) => at >= now - days * DAY_MS,
  ).map(({ account, number, told: [, times] }) => ({
    ...account.standing.face,
    StuId: account.id,
    CurrSchool: '',
    SumTime: number,
    PayNum: times,
  }));

/** Class training: the words of books and of themes, spelled against the clock. */
export const classTraining = {
  'WordGrade.List': () => ({ Data: { List: grades.map(({ id, grade }) => ({ Id: id, Name: grade })) } }),

  'WordBook.List'(_session, { SgId }) {
    // SgId is the id of a book that stands for its grade. If books 4, 5 and 6 share a grade, the
    // grade is listed as 4, and asking for 4 finds the grade and then all three books. An id that
    // no book has leaves grade undefined, and no book with a grade matches that.
    const grade = wordBooks.find(({ id }) => id === SgId)?.grade;
    const books = wordBooks.filter((book) => book.grade === grade);
    return {
      Data: { List: books.map(({ id, edition, units }) => ({ Id: id, Name: edition, num: units.length })) },
    };
  },

  'WordCurriculum.List'({ player }, { SbId }) {
    // An unknown book is refused here, unlike an unknown grade in WordBook.List, which is not.
    // SbId is repeated in each row so that a unit can be traced to its book.
    const units = unitsOfBook(SbId) ?? refuse('没有这本词书');
    return { Data: { List: units.map((unit) => ({ ...standing(player, unit), SbId })) } };
  },

  'WordTypeGrade.List': ({ player }) => ({
    Data: { List: classes.map((each) => ({ ...standing(player, each), SgId: each.id })) },
  }),

  'WordGame.Prize': ({ player }, { ScId }) => bestTimes(player, ScId),
  'WordTGame.Prize': ({ player }, { SgId }) => bestTimes(player, SgId),

  'WordGame.Title': (session, { ScId, GameMode }) => ({
    Data: { ...questions(session, ScId, GameMode), ScId },
  }),
  'WordTGame.Title': (session, { SgId, GameMode }) => ({
    Data: { ...questions(session, SgId, GameMode), SgId },
  }),

  'WordGame.Rank': ({ now }, { ScId, DayLimit }, { accounts }) => ({
    Data: { List: ranking(accounts, ScId, DayLimit, now()) },
  }),
  'WordTGame.Rank': ({ now }, { TypeId, DayLimit }, { accounts }) => ({
    Data: { List: ranking(accounts, TypeId, DayLimit, now()) },
  }),

  'WordSub.Commit': (session, { ScId, Word }) => ({
    Data: spell(session, drillAt(ScId), TrainingMode.Common, Word),
  }),
  'WordGame.Commit': (session, { ScId, Word }) => ({
    Data: spell(session, drillAt(ScId), TrainingMode.Pass, Word),
  }),

  'WordTGame.Submit': (session, { ScId, Answer }) => ({ Coin: handIn(session, drillAt(ScId), Answer) }),
} satisfies Answers<'classTraining'>;

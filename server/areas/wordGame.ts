import type { Word } from '../../content/words';
import { LevelType, levelType } from '../../content/words/levels';
import { listedWord, unitWord, wordChunks } from '../../content/words/records';
import { WordMode } from '../../src/core/rules/wordMode';
import { answerWord, beginRun } from '../player/answerWord';
import { finish, recordOf } from '../player/finish';
import { readAloud } from '../player/readAloud';
import { islandProgress, islandVocabulary, levelStatus, levelsOf, unitsOf } from '../rules/progress';
import { rightOnes } from '../rules/run';
import type { Handlers } from '../socket/handlers';
import { Refusal } from '../socket/Refusal';
import type { Session } from '../socket/Session';
import { unitsAt } from './unitsAt';

interface Part {
  BigId: number;
  SmallId: number;
  MicroId?: number;
}

/** The words of a unit, or of the whole level when its units are merged. */
function wordsOf({ BigId, SmallId, MicroId = 1 }: Part, merge = 0) {
  const units = unitsAt(BigId, SmallId);
  const words = merge ? units.flat() : units[MicroId - 1];
  if (!words) throw new Refusal('没有这个单元');
  return words;
}

/** From here on answers count for this set. They don't say themselves where they belong. */
const begin = (session: Session, { BigId, SmallId, MicroId = 1 }: Part, mode: number, words: Word[]) =>
  beginRun(session, {
    island: BigId,
    level: SmallId,
    unit: MicroId,
    mode,
    words: words.map(({ word }) => word),
  });

/** The set that the player left half done, when it is this one. */
function leftOpen({ player: { run } }: Session, { BigId, SmallId, MicroId = 1 }: Part, mode: number) {
  const isThis = run?.island === BigId && run.level === SmallId && run.unit === MicroId && run.mode === mode;
  return isThis ? run : undefined;
}

/** The long set of a final review is composed in several goes: its screen asks where to resume. All others start over. */
const goesOn = (session: Session, part: Part, mode: number) =>
  mode === WordMode.Compose &&
  levelType(part.BigId, part.SmallId) === LevelType.FinalReview &&
  !!leftOpen(session, part, mode);

/** The islands: their levels and units, and the word modes played in them. */
export const wordGame: Handlers = {
  'WordGame.BigStatus': ({ player }, { BigId }) => ({
    Data: levelsOf(BigId).map((level) => levelStatus(player.passes, BigId, level)),
  }),

  'WordGame.SmallStatus'({ player }, { BigId, SmallId }) {
    unitsAt(BigId, SmallId);
    return { Data: { SmallId, Micros: unitsOf(player.passes, BigId, SmallId) } };
  },

  'WordGame.Process': ({ player }, { BigId }) => ({ Data: islandProgress(player.passes, BigId) }),

  'WordGame.WordsCompress'(session, { GameMode, Merge, ...part }) {
    const words = wordsOf(part, Merge);
    if (!goesOn(session, part, GameMode)) begin(session, part, GameMode, words);
    return { Data: words.map(unitWord) };
  },

  'WordGame.MicroStatus'(session, { GameMode, ...part }) {
    const words = wordsOf(part);
    const run = leftOpen(session, part, GameMode) ?? begin(session, part, GameMode, words);
    const Words = words.map(listedWord).map(({ Word: word, ...rest }) => ({ word, ...rest }));
    return { Data: { Words, Idx: run.answers.length, RightWords: rightOnes(run).join(',') } };
  },

  'WordGame.WordGroup': (_session, part) => ({ Data: wordsOf(part).map(wordChunks) }),

  'WordGame.Submit': (session, { Word, WordFlag }) => answerWord(session, Word, WordFlag === 0),

  'WordGame.SoundScoreCommit': (session, { Word, Score }) => readAloud(session, Word, Score),

  /** Guided study and copying are closed as a whole; their words are not judged. */
  'WordGame.ResultUp'(session, { GameMode, CostTime, ...part }) {
    if (GameMode !== WordMode.Study && GameMode !== WordMode.Copy) throw new Refusal('这个模式需要逐词作答');
    wordsOf(part);
    const [island, level, unit] = [part.BigId, part.SmallId, part.MicroId ?? 1];
    const { player } = session;
    // Who didn't hear the answer sends the very same report again, however long the network was away.
    const id = [island, level, unit, GameMode, CostTime].join('-');
    const { reported } = player;
    if (reported?.id === id) return reported.reply;
    const Data = finish(session, { island, level, unit, mode: GameMode, passed: true, costTime: CostTime });
    const reply = { Data, PassedNum: recordOf(player, island, level, unit, GameMode).times };
    player.reported = { id, reply };
    return reply;
  },

  'WordGame.GetCurrentInfo'({ player }) {
    const { known, all } = islandVocabulary(player.passes, player.island, WordMode.Study);
    return { Data: { BigId: player.island, Study: known, Total: all } };
  },

  'WordGame.SetCurrentBigId'({ player }, { BigId }) {
    if (!levelsOf(BigId).length) throw new Refusal('没有这个岛屿');
    player.island = BigId;
    return {};
  },
};

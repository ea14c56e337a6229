import type { Word } from '../../content/words';
import { findWords } from '../../content/words/findWord';
import { levelsOf } from '../../content/words/levels';
import { listedWord, unitWord, wordChunks } from '../../content/words/records';
import { type WordMode, wordModes } from '../../src/core/rules/wordMode';
import { WordFlag } from '../../src/net/protocol/answerFlag';
import { answerWord } from '../player/answerWord';
import { finish, recordOf } from '../player/finish';
import { beginRun, drawWords, halfDone, leftOpen, type Place } from '../player/wordSets';
import { islandProgress, levelStatus, unitsOf } from '../rules/progress';
import { resume, rightOnes } from '../rules/run';
import type { Answers } from '../socket/handlers';
import { Refusal } from '../socket/Refusal';
import type { Session } from '../socket/Session';
import { refuse } from './refuse';
import { unitsAt } from './unitsAt';

interface Part {
  BigId: number;
  SmallId: number;
  MicroId?: number;
}

/** The words of a unit, or of the whole level when its units are merged. */
function wordsOf({ BigId, SmallId, MicroId = 1 }: Part, merge = 0) {
  const units = unitsAt(BigId, SmallId);
  const words = units[MicroId - 1] ?? refuse('没有这个单元');
  return merge ? units.flat() : words;
}

const placeOf = ({ BigId, SmallId, MicroId = 1 }: Part, mode: number): Place => ({
  island: BigId,
  level: SmallId,
  unit: MicroId,
  mode,
});

/** Who asks for a mode that there isn't is refused as soon as it begins. */
const isJudged = (mode: number) => wordModes[mode as WordMode]?.isJudged ?? true;

const begin = (session: Session, place: Place, words: Word[]) =>
  beginRun(session, { ...place, words: words.map(({ word }) => word) });

/** The islands: their levels and units, and the word modes played in them. */
export const adventure = {
  'WordGame.BigStatus': ({ player }, { BigId }) => ({
    Data: levelsOf(BigId).map((level) => levelStatus(player.passes, BigId, level)),
  }),

  'WordGame.SmallStatus'({ player }, { BigId, SmallId }) {
    unitsAt(BigId, SmallId);
    return { Data: { SmallId, Micros: unitsOf(player.passes, BigId, SmallId) } };
  },

  'WordGame.Process': ({ player }, { BigId }) => ({ Data: islandProgress(player.passes, BigId) }),

  'WordGame.WordsCompress'(session, { GameMode, Merge, ...part }) {
    const place = { ...placeOf(part, GameMode), isMerged: !!Merge };
    const listed = wordsOf(part, Merge);
    const left = halfDone(session, place);
    const words = left ? findWords(left.words) : drawWords(session.player, place, listed);
    if (!left && isJudged(GameMode)) begin(session, place, words);
    return { Data: words.map(unitWord) };
  },

  'WordGame.MicroStatus'(session, { GameMode, ...part }) {
    const place = placeOf(part, GameMode);
    const listed = wordsOf(part);
    const run = resume(
      leftOpen(session, place) ?? begin(session, place, drawWords(session.player, place, listed)),
    );
    // The time begins with the first look at the words, not when the set before has ended.
    if (!run.answers.length) run.startedAt = session.now();
    const Words = findWords(run.words)
      .map(listedWord)
      .map(({ Word: word, ...rest }) => ({ word, ...rest }));
    return { Data: { Words, Idx: run.answers.length, RightWords: rightOnes(run).join(',') } };
  },

  /** Pieces of the words that are being played, when they are of this unit. */
  'WordGame.WordGroup'({ player: { run } }, part) {
    const listed = wordsOf(part);
    const { island, level, unit } = placeOf(part, 0);
    const isPlayed = run?.island === island && run.level === level && run.unit === unit;
    return { Data: (isPlayed ? findWords(run.words) : listed).map(wordChunks) };
  },

  'WordGame.Submit': (session, { Word, WordFlag: flag }) =>
    answerWord(session, Word, flag === WordFlag.Right),

  /** Without a unit it was the whole level. */
  'WordGame.ResultUp'(session, { GameMode, CostTime, ...part }) {
    if (isJudged(GameMode)) throw new Refusal('这个模式需要逐词作答');
    wordsOf(part);
    const [island, level, unit] = [part.BigId, part.SmallId, part.MicroId ?? 0];
    const set = { island, level, unit, mode: GameMode, passed: true, costTime: CostTime };
    const { prize: Data } = finish(session, set);
    return { Data, PassedNum: recordOf(session.player, island, level, unit, GameMode).times };
  },
} satisfies Answers<'adventure'>;

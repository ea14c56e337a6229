import { levelUnits } from '../../content/words/levels';
import { unitWord, wordChunks } from '../../content/words/records';
import type { SetProgress } from '../../src/net/protocol/wordGame';
import { finish, isReview, passHistory, winCard } from '../player/finish';
import { islandProgress, levelStatus, levelsOf, Mode, unitKey, unitsOf } from '../rules/progress';
import { isFinished, isPassed, type Run } from '../rules/run';
import type { Handlers } from '../socket/handlers';
import { Refusal } from '../socket/Refusal';
import type { Session } from '../socket/Session';

interface Part {
  BigId: number;
  SmallId: number;
  MicroId?: number;
}

/** The words of a unit, or of the whole level when its units are merged. */
function wordsOf({ BigId, SmallId, MicroId = 1 }: Part, merge = 0) {
  if (!levelsOf(BigId).includes(SmallId)) throw new Refusal('没有这个关卡');
  const units = levelUnits(BigId, SmallId);
  const words = merge ? units.flat() : units[MicroId - 1];
  if (!words) throw new Refusal('没有这个单元');
  return words;
}

/** From here on answers count for this set. They don't say themselves where they belong. */
function begin(session: Session, part: Part, mode: number, words: { word: string }[]) {
  session.run = {
    island: part.BigId,
    level: part.SmallId,
    unit: part.MicroId ?? 1,
    mode,
    words: words.map(({ word }) => word),
    answers: new Map(),
    startedAt: session.now(),
  };
}

/** Takes one answer of the running set. The last one closes it. */
export function answer(session: Session, run: Run, word: string, right: boolean): SetProgress {
  if (!run.words.includes(word)) throw new Refusal('这个单词不在本关');
  if (!run.answers.has(word)) run.answers.set(word, right);
  const { mistakes } = session.player;
  if (right) delete mistakes[word];
  else mistakes[word] = (mistakes[word] ?? 0) + 1;
  if (!isFinished(run)) return {};

  const { island, level, unit, mode } = run;
  const passed = isPassed(run);
  const costTime = session.now() - run.startedAt;
  // Some modes start over without asking for the words again.
  session.run = { ...run, answers: new Map(), startedAt: session.now() };
  const Data = finish(session, { island, level, unit, mode, passed, costTime });
  const winsCard = passed && (mode === Mode.Compose || isReview(island, level));
  return {
    Data,
    PassFlag: passed ? 1 : 2,
    PassHistory: passHistory(session),
    CostTime: costTime,
    CardNo: winsCard ? winCard(session, island, level) : undefined,
  };
}

/** The islands: their levels and units, and the word modes played in them. */
export const wordGame: Handlers = {
  'WordGame.BigStatus': ({ player }, { BigId }) => ({
    Data: levelsOf(BigId).map((level) => levelStatus(player.passes, BigId, level)),
  }),

  'WordGame.SmallStatus': ({ player }, { BigId, SmallId }) => ({
    Data: { SmallId, Micros: unitsOf(player.passes, BigId, SmallId) },
  }),

  'WordGame.Process': ({ player }, { BigId }) => ({ Data: islandProgress(player.passes, BigId) }),

  'WordGame.WordsCompress'(session, { GameMode, Merge, ...part }) {
    const words = wordsOf(part, Merge);
    begin(session, part, GameMode, words);
    return { Data: words.map(unitWord) };
  },

  'WordGame.MicroStatus'(session, { GameMode, ...part }) {
    const words = wordsOf(part);
    begin(session, part, GameMode, words);
    const Words = words.map(unitWord).map(({ word, Cn, Symbol }) => ({ word, Cn, Symbol }));
    return { Data: { Words, Idx: 0, RightWords: '' } };
  },

  'WordGame.WordGroup': (_session, part) => ({ Data: wordsOf(part).map(wordChunks) }),

  'WordGame.Submit'(session, { Word, WordFlag }) {
    if (!session.run) throw new Refusal('请先选择关卡');
    return answer(session, session.run, Word, WordFlag === 0);
  },

  /** Guided study and copying are closed as a whole; their words are not judged. */
  'WordGame.ResultUp'(session, { GameMode, CostTime, ...part }) {
    if (GameMode !== Mode.Study && GameMode !== Mode.Copy) throw new Refusal('这个模式需要逐词作答');
    wordsOf(part);
    const [island, level, unit] = [part.BigId, part.SmallId, part.MicroId ?? 1];
    const Data = finish(session, { island, level, unit, mode: GameMode, passed: true, costTime: CostTime });
    return { Data, PassedNum: session.player.played[`${unitKey(island, level, unit)}-${GameMode}`] };
  },

  'WordGame.GetCurrentInfo': ({ player }) => {
    const all = islandProgress(player.passes, player.island)[100];
    return { Data: { BigId: player.island, Study: all.PassedNum, Total: all.TotalNum } };
  },

  'WordGame.SetCurrentBigId'({ player }, { BigId }) {
    if (!levelsOf(BigId).length) throw new Refusal('没有这个岛屿');
    player.island = BigId;
    return {};
  },
};

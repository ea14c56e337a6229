import { unitWord } from '../../content/words/records';
import type { LevelPrize } from '../../src/core/reward';
import { WordMode } from '../../src/core/rules/wordMode';
import { finish, finishRun, passHistory, recordOf } from '../player/finish';
import { tellPower } from '../player/gains';
import { beginRun } from '../player/wordSets';
import { equip } from '../rules/pets';
import { islandVocabulary } from '../rules/progress';
import { isAnswered, isFinished, rightOnes } from '../rules/run';
import type { Answers } from '../socket/handlers';
import { Refusal } from '../socket/Refusal';
import { unitsAt } from './unitsAt';

const SECONDS_A_WORD = 15;
const REPEATED = 409;

/** A game that asks one word after the other, as it begins. */
export const newGame = (words: string[]) => ({
  Words: words,
  Times: words.length * SECONDS_A_WORD,
  Answer: [],
  AnswerIndex: 0,
  Correct: 0,
  Score: 0,
  Finish: 0 as const,
});

export const answeredBefore = () => new Refusal('这个单词已经答过了', REPEATED);

function levelWords(island: number, level: number) {
  const words = unitsAt(island, level).flat().map(unitWord);
  return {
    Words: words.map(({ word }) => word),
    WordsCn: words.map(({ Cn }) => Cn),
    WordsAlso: words.map(({ Also = [] }) => Also),
    Symbols: words.map((each) => each.Symbol),
    SymbolsUs: words.map(({ SymbolUs }) => SymbolUs),
    Phonic: words.map(({ Phonic }) => Phonic),
    Phonics: words.map(({ Phonic }) => Phonic),
    Syllable: words.map(({ Syllable }) => Syllable),
  };
}

const levelPrize = ({ passed, prize }: ReturnType<typeof finish>): LevelPrize => ({
  Pass: passed ? 1 : 0,
  Coin: prize.Coin ?? 0,
  Diamond: prize.Diamond ?? 0,
  Stone: prize.Stone,
  AddExp: prize.Exp ?? 0,
  Props: prize.Props,
});

/** A whole level played against the server: start, one answer a word, end, and then the result as a push. */
export const battles = {
  'Game.Words': (_session, { BigId, SmallId }) => ({ Data: levelWords(BigId, SmallId) }),

  'Game.Start'(session, { GameMode, BigId, SmallId }) {
    const words = levelWords(BigId, SmallId);
    const mode = Number(GameMode);
    beginRun(session, { island: BigId, level: SmallId, unit: 0, mode, words: words.Words });
    return { Data: { BigId, SmallId, GameMode: mode, ...words, ...newGame(words.Words) } };
  },

  'Game.PassInfo'({ player }, { BigId, SmallId, GameMode }) {
    const { times, best } = recordOf(player, BigId, SmallId, 0, GameMode);
    return { Data: { MyPassedNum: times, MyMinCostTime: best } };
  },

  /** The word as it was typed: right when it is the next one asked. */
  'Game.Submit'({ player: { run } }, { Word }) {
    const asked = run?.words.find((word) => !isAnswered(run, word));
    const [before, wasRight] = run?.answers.at(-1) ?? [];
    if (!run || !asked || (wasRight && Word === before)) throw answeredBefore();
    run.answers.push([asked, Word.trim() === asked]);
    return { Answer: run.answers.map(([word]) => word), Correct: rightOnes(run).length };
  },

  /** Copying can't fail: its words were not judged. */
  'Game.CopyEnd'(session, { BigId, SmallId, CostTime }) {
    unitsAt(BigId, SmallId);
    if (!session.player.run?.unit) session.player.run = undefined;
    const level = { island: BigId, level: SmallId, unit: 0, mode: WordMode.Copy, passed: true };
    return { Prize: levelPrize(finish(session, { ...level, costTime: CostTime })) };
  },

  /** Each word is asked until it is right, so the end is a pass. */
  'Game.MeaningEnd'(session, { BigId, SmallId, CostTime = 0 }) {
    unitsAt(BigId, SmallId);
    const level = { island: BigId, level: SmallId, unit: 0, mode: WordMode.Meaning, passed: true };
    const won = finish(session, { ...level, costTime: CostTime });
    return { Prize: levelPrize(won), PassHistory: passHistory(session) };
  },

  'Game.End'(session) {
    const { player } = session;
    const { run } = player;
    if (!run || run.unit) throw new Refusal('没有正在进行的关卡');
    player.run = undefined;
    // A player who leaves in the middle neither wins nor pays.
    if (!isFinished(run)) {
      session.push('Game.Result', {});
      return {};
    }
    const { island, level, mode } = run;
    const MinTime = recordOf(player, island, level, 0, mode).best;
    const won = finishRun(session, run);
    const { known, all } = islandVocabulary(player.passes, island, mode);
    const Equipment = won.passed ? equip(player.pets[0], island, level) : undefined;
    if (Equipment) tellPower(session);
    const Prize = { ...levelPrize(won), Equipment };
    session.push('Game.Result', {
      Prize,
      PassState: Prize.Pass,
      PassHistory: passHistory(session),
      GameWordNum: { StudyNum: known, TotalNum: all, CurrentTime: won.costTime, MinTime },
    });
    return {};
  },

  'Monite.WordStatUp': () => ({}),
} satisfies Answers<'battles'>;

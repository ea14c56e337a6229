import { findWord } from '../../content/words/findWord';
import { ELSEWHERE } from '../../src/core/gameRecords';
import { isLost, TrainingMode } from '../../src/core/rules/trainingMode';
import { isEnough } from '../../src/core/rules/wordPlay/winning';
import type { WordVerdict } from '../../src/core/textbookRecords';
import { type DrillSet, type DrillWords, drillName, drillOf, withGame } from '../rules/drills';
import { isFinished, rightOnes } from '../rules/run';
import { Refusal } from '../socket/Refusal';
import type { Session } from '../socket/Session';
import { changeMoney } from './gains';
import { asksFor, keepOpen } from './keepOpen';
import { today } from './limits';
import { countStudy, quickest, takeTime } from './pace';
import { takeAnswer } from './takeAnswer';

const wordsOf = ({ words }: DrillWords) => words.map(({ word }) => word);

const isOf = (drill: DrillWords, mode: TrainingMode) => (set: DrillSet) =>
  set.series === drill.series && set.mode === mode && asksFor(set, wordsOf(drill));

/** The game as the player left it, or a new one. Its clock goes on from here. */
export function openDrill({ player, now }: Session, drill: DrillWords, mode: TrainingMode): DrillSet {
  const { series } = drill;
  const left = player.drillSets.find(isOf(drill, mode));
  const set = left ?? { series, mode, words: wordsOf(drill), answers: [], spent: 0, startedAt: 0 };
  set.startedAt = now();
  player.drillSets = keepOpen(player.drillSets, set);
  return set;
}

export const errorsOf = (set: DrillSet) => set.answers.length - rightOnes(set).length;

/** Judges the word that was typed for the next one of the game. After the last word the result follows the verdict. */
export function spell(session: Session, drill: DrillWords, mode: TrainingMode, typed: string): WordVerdict {
  const set = session.player.drillSets.find(isOf(drill, mode));
  const word = set?.words[set.answers.length];
  if (!set || !word) throw new Refusal('这一关已经结束，请重新开始');
  const right = typed.trim() === word;
  takeAnswer(session, set, { word, right, source: ELSEWHERE, close: () => ({}) });
  countTime(session, set);
  const errors = errorsOf(set);
  const lost = isLost(mode, errors);
  // The player corrects each wrong word before the next one: who comes to the end has spelled them all.
  if (lost || isFinished(set)) end(session, drill, set, !lost);
  return {
    LastIndex: set.answers.length,
    Result: right ? 1 : 0,
    ErrNum: errors,
    RightNum: rightOnes(set).length,
  };
}

function countTime({ now }: Session, set: DrillSet) {
  set.spent += Math.max(now() - set.startedAt, 0);
  set.startedAt = now();
}

function end(session: Session, drill: DrillWords, set: DrillSet, passed: boolean) {
  const { player } = session;
  const { spent } = set;
  const mode: TrainingMode = set.mode;
  player.drillSets = player.drillSets.filter((each) => each !== set);
  countStudy(session, spent);
  const known = rightOnes(set).length;
  const { times, right, best, fastest } = drillOf(player.drills, drill);
  const before = best[mode];
  // Words that were only copied make nobody the fastest.
  const isFast = passed && isEnough(known, set.words.length);
  player.drills[drillName(player.drills, drill)] = {
    times: times + 1,
    right: { ...right, [mode]: known },
    best: passed ? { ...best, [mode]: Math.min(before ?? spent, spent) } : best,
    fastest: isFast ? withGame(fastest, spent, session.now()) : fastest,
  };
  session.pushAfterwards('WordSub.Result', {
    Data: {
      PassFlag: passed ? 1 : 0,
      Coin: passed ? payWords(session, drill, mode, known) : 0,
      SumTime: spent,
      LastMinTime: before,
    },
  });
}

/** The meanings of a whole class that were picked. Right answers are the words themselves. */
export function handIn(session: Session, drill: DrillWords, answers: string[]) {
  const asked = wordsOf(drill);
  // A page that was open while lessons moved has asked the words of another class under this number.
  if (answers.some((answer) => findWord(answer) && !asked.includes(answer))) return 0;
  const known = asked.filter((word) => answers.includes(word)).length;
  const { drills } = session.player;
  const { right, best, ...games } = drillOf(drills, drill);
  drills[drillName(drills, drill)] = {
    ...games,
    right: { ...right, [TrainingMode.Meaning]: known },
    best: isEnough(known, asked.length) ? { ...best, [TrainingMode.Meaning]: 0 } : best,
  };
  return payWords(session, drill, TrainingMode.Meaning, known);
}

const MOST_COINS = 20;
/** So many games of a day pay. */
const MOST_PAID = 10;

/** A coin for each right word, once a day for each game, when there was time for so many words. */
function payWords(session: Session, { id }: DrillWords, mode: TrainingMode, known: number) {
  const day = today(session);
  const { classes = [] } = day;
  const game = 10 * id + mode;
  if (!known || classes.includes(game) || classes.length >= MOST_PAID) return 0;
  if (!takeTime(session, quickest(known))) return 0;
  day.classes = [...classes, game];
  const coins = Math.min(known, MOST_COINS);
  changeMoney(session, coins);
  return coins;
}

import {
  battleStars,
  PASSED,
  PRACTICES,
  practiceScore,
  strengthLeft,
  TYPING_PARTS,
} from '../../src/core/rules/typing';
import type { Accounts } from '../Accounts';
import { pay } from '../player/gains';
import { countStudy } from '../player/pace';
import { battleWords, isPartOpen, isPartPassed, type Typing } from '../rules/typing';
import type { Answers } from '../socket/handlers';
import { Refusal } from '../socket/Refusal';
import type { Session } from '../socket/Session';

const REPEATED = 409;
/** Nobody presses a key sooner after the last one. */
const QUICKEST_KEY = 60;
const SECONDS_A_WORD = 15;
/** Letters of what is kept of a typed word. */
const LONGEST_WORD = 60;
/** Coins for each percent by which a battle goes better than ever before. */
const COINS = 5;
const TREASURE = { Coin: 5000, Diamond: 100 };
const FIRST_OF_RANKING = 10;
/** The cards that come with the first pass of each practice. */
const CARDS = ['Fingering Recruit', 'Fingering Sergeant', 'Fingering Veteran'];

function openPart(session: Session, part: number) {
  const { typing } = session.player;
  if (!TYPING_PARTS[part - 1] || !isPartOpen(typing, part)) throw new Refusal('这一关还没有解锁');
  return typing;
}

/** The players who typed a part without a mistake in the shortest time. */
async function ranking(accounts: Accounts, part: number) {
  const times = await accounts.survey(({ player }) => {
    const time = player.typing.best[part];
    return time ? { RealName: player.name, mintime: time } : [];
  });
  return times
    .flat()
    .sort((a, b) => a.mintime - b.mintime)
    .slice(0, FIRST_OF_RANKING)
    .map((each, i) => ({ ...each, RankNo: i + 1 }));
}

interface Typed {
  part: number;
  practice: number;
  words: string;
  answer: string;
  time: number;
}

/** The server reckons the score itself: a practice is worth something when every key was right. */
function judge({ practice, words, answer, time }: Typed) {
  const asked = words.split(',');
  const isWhole = asked.length === PRACTICES[practice]?.letters && asked.every((key) => /^[A-Z]$/.test(key));
  return isWhole && words === answer ? practiceScore(practice, time) : 0;
}

/** Shorter practices have records of their own: only whole ones are compared with those of others. */
const recordName = (part: number, practice: number) =>
  practice === PRACTICES.length - 1 ? `${part}` : `${part}-${practice + 1}`;

/** Keeps the time of a run without a mistake, if fingers can be that quick. */
function keepTime({ best }: Typing, record: string, time: number, keys: number) {
  if (time >= QUICKEST_KEY * keys) best[record] = Math.min(best[record] ?? time, time);
}

function endPractice(session: Session, typed: Typed) {
  const typing = openPart(session, typed.part);
  const { part, practice, time } = typed;
  if ((typing.scores[part] ?? 0) < (PRACTICES[practice]?.from ?? PASSED))
    throw new Refusal('这一关还没有解锁');
  const score = judge(typed);
  const isFirst = score === PASSED && !isPartPassed(typing, part);
  if (score) {
    const key = `${part}-${practice + 1}`;
    typing.passes[key] = (typing.passes[key] ?? 0) + 1;
    keepTime(typing, recordName(part, practice), time, typed.words.split(',').length);
  }
  typing.scores[part] = Math.max(typing.scores[part] ?? 0, score);
  return isFirst ? [CARDS[part - 1]] : [];
}

/** Pays what is better than ever before, and tells it once the answer is there. */
function endBattle(session: Session, part: number) {
  const typing = openPart(session, part);
  const { battle } = typing;
  if (battle?.part !== part) throw new Refusal('没有正在进行的战斗');
  typing.battle = undefined;
  const right = battle.answers.filter((answer, i) => answer === battle.words[i]).length;
  const score = strengthLeft(battle.words.length, battle.words.length - right);
  if (right === battle.words.length)
    keepTime(typing, `${part}`, session.now() - battle.startedAt, battle.words.join('').length);
  const before = typing.scores[part] ?? 0;
  const Coin = COINS * Math.max(score - before, 0);
  typing.scores[part] = Math.max(before, score);
  pay(session, { Coin });
  const Pass = battleStars(score) > 1 ? 1 : 0;
  session.pushAfterwards('Finger.Result', { Prize: { Pass, Coin, Diamond: 0, Props: [] } });
}

/** The typing course: three practices with single keys, and three battles with words. */
export const typing = {
  'Finger.PrizeList'({ player: { typing } }) {
    const Data = Object.entries(typing.scores).map(([part, score]) => ({ difficulty: Number(part), score }));
    const PassNums = Object.entries(typing.passes).map(([key, PassNum]) => {
      const [Difficulty, SmallId] = key.split('-').map(Number);
      return { Difficulty, SmallId, PassNum };
    });
    return { Data, PassNums };
  },

  async 'Finger.PassSumTime'({ player }, { Difficulty }, { accounts }) {
    const part = Number(Difficulty);
    // The time of the longest practice that went without a mistake.
    const mine = PRACTICES.map((_, practice) => player.typing.best[recordName(part, practice)]).findLast(
      Boolean,
    );
    const [first] = await ranking(accounts, part);
    return {
      Data: {
        ...(mine && { MyMinTime: { MinTime: mine } }),
        ...(first && { MinTime: { MinTime: first.mintime } }),
      },
    };
  },

  'Finger.Start'(session, { GameMode, BigId, SmallId, Difficulty }) {
    const typing = openPart(session, Difficulty);
    const words = battleWords(Difficulty, Math.random);
    if (!words.length) throw new Refusal('没有这个关卡');
    typing.battle = { part: Difficulty, words, answers: [], startedAt: session.now() };
    const progress = { Answer: [], AnswerIndex: 0, Correct: 0, Score: 0, Finish: 0 as const };
    return {
      Data: {
        ...{ BigId, SmallId, GameMode: Number(GameMode) },
        ...{ Words: words, WordsCn: [], Symbols: [], Times: words.length * SECONDS_A_WORD },
        ...progress,
      },
    };
  },

  'Finger.Submit'({ player: { typing } }, { Word }) {
    const { battle } = typing;
    if (!battle || battle.answers.length >= battle.words.length)
      throw new Refusal('这个单词已经答过了', REPEATED);
    battle.answers.push(Word.slice(0, LONGEST_WORD));
    const Correct = battle.answers.filter((answer, i) => answer === battle.words[i]).length;
    return {
      Answer: battle.answers,
      Correct,
      Result: Word === battle.words[battle.answers.length - 1] ? 1 : 0,
    };
  },

  async 'Finger.ResultUp'(session, { Difficulty, Words, Answer, CostTime = 0, SmallId = 0 }, { accounts }) {
    const part = Number(Difficulty);
    if (TYPING_PARTS[part - 1]?.kind === 'battle') {
      endBattle(session, part);
      return {};
    }
    const time = countStudy(session, CostTime);
    const typed = { part, practice: SmallId - 1, words: Words, answer: Answer, time };
    const CardNames = endPractice(session, typed);
    const MinTime = session.player.typing.best[recordName(part, SmallId - 1)] ?? 0;
    return { CardNames, CostTimeRank: { MinTime, RankList: await ranking(accounts, part) } };
  },

  'Finger.RecAwards'(session) {
    const { typing } = session.player;
    if (!isPartPassed(typing, TYPING_PARTS.length)) throw new Refusal('先帮石头巨人找回所有的手脚吧！');
    if (typing.isRewarded) throw new Refusal('宝箱已经打开过了');
    typing.isRewarded = true;
    pay(session, TREASURE);
    return { Data: TREASURE };
  },
} satisfies Answers<'typing'>;

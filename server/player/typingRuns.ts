import {
  battleStars,
  PASSED,
  PRACTICES,
  practiceScore,
  strengthLeft,
  TYPING_PARTS,
} from '../../src/core/rules/typing';
import { isPartOpen, isPartPassed, type Typing } from '../rules/typing';
import { Refusal } from '../socket/Refusal';
import type { Session } from '../socket/Session';
import { pay } from './gains';
import { quickest, takeTime } from './pace';

/** Nobody presses a key of a word sooner after the last one. */
const QUICKEST_KEY = 60;
/** In a practice a key only shows once the last one is pressed, and has to be found. */
const QUICKEST_FIND = 150;
/** Coins for each percent by which a battle goes better than ever before. */
const COINS = 5;
/** The cards that come with the first pass of each practice. */
const CARDS = ['Fingering Recruit', 'Fingering Sergeant', 'Fingering Veteran'];

export function openPart(session: Session, part: number) {
  const { typing } = session.player;
  if (!TYPING_PARTS[part - 1] || !isPartOpen(typing, part)) throw new Refusal('这一关还没有解锁');
  return typing;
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
export const recordName = (part: number, practice: number) =>
  practice === PRACTICES.length - 1 ? `${part}` : `${part}-${practice + 1}`;

/** Keeps the time of a run without a mistake, if fingers can be that quick. */
function keepTime({ best }: Typing, record: string, time: number, least: number) {
  if (time >= least) best[record] = Math.min(best[record] ?? time, time);
}

/** Gives the cards that come with it. */
export function endPractice(session: Session, typed: Typed) {
  const typing = openPart(session, typed.part);
  const { part, practice, time } = typed;
  if ((typing.scores[part] ?? 0) < (PRACTICES[practice]?.from ?? PASSED))
    throw new Refusal('这一关还没有解锁');
  // Its time begins with the first key.
  const least = QUICKEST_FIND * (typed.words.split(',').length - 1);
  const right = judge(typed);
  const score = right && takeTime(session, least) ? right : 0;
  const isFirst = score === PASSED && !isPartPassed(typing, part);
  if (score) {
    const key = `${part}-${practice + 1}`;
    typing.passes[key] = (typing.passes[key] ?? 0) + 1;
    keepTime(typing, recordName(part, practice), time, least);
  }
  typing.scores[part] = Math.max(typing.scores[part] ?? 0, score);
  return isFirst ? [CARDS[part - 1]] : [];
}

/** Pays what is better than ever before, when there was time to type it, and tells it once the answer is there. */
export function endBattle(session: Session, part: number) {
  const typing = openPart(session, part);
  const { battle } = typing;
  if (battle?.part !== part) throw new Refusal('没有正在进行的战斗');
  typing.battle = undefined;
  const isTyped = takeTime(session, quickest(battle.words.length));
  const right = battle.answers.filter((answer, i) => isTyped && answer === battle.words[i]).length;
  const score = strengthLeft(battle.words.length, battle.words.length - right);
  if (right === battle.words.length)
    keepTime(
      typing,
      `${part}`,
      session.now() - battle.startedAt,
      QUICKEST_KEY * battle.words.join('').length,
    );
  const before = typing.scores[part] ?? 0;
  const Coin = COINS * Math.max(score - before, 0);
  typing.scores[part] = Math.max(before, score);
  pay(session, { Coin });
  const Pass = battleStars(score) > 1 ? 1 : 0;
  session.pushAfterwards('Finger.Result', { Prize: { Pass, Coin, Diamond: 0, Props: [] } });
}

/*
 * Runs the typing course, whose state lies in the player's typing record. A battle begins with
 * Finger.Start, which stores its words, goes on with one Finger.Submit per word, and is closed by
 * Finger.ResultUp. A practice has no stored beginning: ResultUp brings its words, answers and time
 * together. Best times feed the ranking, and passing the last part opens a treasure, once.
 */
import { PRACTICES, TYPING_PARTS } from '../../src/core/rules/typing';
import type { Account, Accounts } from '../Accounts';
import { apart } from '../plainJson';
import { pay } from '../player/gains';
import { countStudy } from '../player/pace';
import { endBattle, endPractice, openPart, recordName } from '../player/typingRuns';
import { firstIn } from '../ranking/firstIn';
import { battleWords, isPartPassed } from '../rules/typing';
import type { Answers } from '../socket/handlers';
import { Refusal } from '../socket/Refusal';
import { answeredBefore, newGame } from './battles';

/** Letters of what is kept of a typed word. */
const LONGEST_WORD = 60;
const TREASURE = { Coin: 5000, Diamond: 100 };
const FIRST_OF_RANKING = 10;

/** The players who typed a part without a mistake in the shortest time. Who asks may just have done so. */
function ranking(accounts: Accounts, own: Account, part: number) {
  // Keyed by account, so that setting the player's own time below replaces a listed one and nobody
  // stands in the ranking twice.
  const best = new Map(firstIn(accounts, [`typing ${part}`]).map(({ account, number }) => [account, number]));
  const time = own.player.typing.best[part];
  if (time) best.set(own, time);
  return [...best]
    .sort(([, a], [, b]) => a - b)
    .slice(0, FIRST_OF_RANKING)
    .map(([{ standing }, mintime], i) => ({ RealName: standing.face.RealName, mintime, RankNo: i + 1 }));
}

/** The typing course: three practices with single keys, and three battles with words. */
export const typing = {
  'Finger.PrizeList'({ player: { typing } }) {
    const Data = Object.entries(typing.scores).map(([part, score]) => ({ difficulty: Number(part), score }));
    const PassNums = Object.entries(typing.passes).map(([key, PassNum]) => {
      // A key joins part and practice: "2-3" becomes Difficulty 2 and SmallId 3.
      const [Difficulty, SmallId] = key.split('-').map(Number);
      return { Difficulty, SmallId, PassNum };
    });
    return { Data, PassNums, IsRewarded: typing.isRewarded };
  },

  'Finger.PassSumTime'({ account, player }, { Difficulty }, { accounts }) {
    const part = Number(Difficulty);
    // The time of the longest practice that went without a mistake.
    const mine = PRACTICES.map((_, practice) => player.typing.best[recordName(part, practice)]).findLast(
      Boolean,
    );
    const [first] = ranking(accounts, account, part);
    return {
      Data: {
        ...(mine && { MyMinTime: { MinTime: mine } }),
        ...(first && { MinTime: { MinTime: first.mintime } }),
      },
    };
  },

  'Finger.Start'(session, { GameMode, BigId, SmallId, Difficulty }) {
    const typing = openPart(session, Difficulty);
    const words = battleWords(Difficulty);
    if (!words.length) throw new Refusal('没有这个关卡');
    // Starting again replaces an unfinished battle, with its answers.
    typing.battle = { part: Difficulty, words, answers: [], startedAt: session.now() };
    return {
      Data: { BigId, SmallId, GameMode: Number(GameMode), ...newGame(words), WordsCn: [], Symbols: [] },
    };
  },

  'Finger.Submit'({ player: { typing } }, { Word }) {
    const { battle } = typing;
    // There is one answer per word at most; without this limit a finished battle would keep
    // growing.
    if (!battle || battle.answers.length >= battle.words.length) throw answeredBefore();
    battle.answers.push(apart(Word.slice(0, LONGEST_WORD)));
    const Correct = battle.answers.filter((answer, i) => answer === battle.words[i]).length;
    // The answer is already pushed, so its word is at length - 1: the second answer is compared
    // with words[1]. The count above uses the shortened answers, this line the word as it was
    // sent.
    return {
      Answer: battle.answers,
      Correct,
      Result: Word === battle.words[battle.answers.length - 1] ? 1 : 0,
    };
  },

  'Finger.ResultUp'(session, { Difficulty, Words, Answer, CostTime = 0, SmallId = 0 }, { accounts }) {
    const part = Number(Difficulty);
    // Parts count from 1 and the table from 0. A battle was judged word by word, so its report
    // only closes it.
    if (TYPING_PARTS[part - 1]?.kind === 'battle') {
      endBattle(session, part);
      return {};
    }
    const time = countStudy(session, CostTime);
    // SmallId counts from 1, practice from 0: SmallId 3 is practice 2.
    const typed = { part, practice: SmallId - 1, words: Words, answer: Answer, time };
    const CardNames = endPractice(session, typed);
    // Looked up after endPractice, so that the reply can include what this run changed; 0 stands
    // for no time yet.
    const MinTime = session.player.typing.best[recordName(part, SmallId - 1)] ?? 0;
    return { CardNames, CostTimeRank: { MinTime, RankList: ranking(accounts, session.account, part) } };
  },

  'Finger.RecAwards'(session) {
    const { typing } = session.player;
    if (!isPartPassed(typing, TYPING_PARTS.length)) throw new Refusal('先帮石头巨人找回所有的手脚吧！');
    if (typing.isRewarded) throw new Refusal('宝箱已经打开过了');
    // Marked before paying, so a second request is refused above.
    typing.isRewarded = true;
    pay(session, TREASURE);
    return { Data: TREASURE };
  },
} satisfies Answers<'typing'>;

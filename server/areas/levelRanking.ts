import type { RankRow } from '../../src/core/gameRecords';
import { WordMode } from '../../src/core/rules/wordMode';
import type { Account } from '../Accounts';
import { recordOf } from '../player/finish';
import type { Answers } from '../socket/handlers';

/** Nobody reads further. */
const LONGEST = 100;
/** The time of players who have none. */
const UNTIMED = 100_000_000;

const ORDERS: Record<string, (a: RankRow, b: RankRow) => number> = {
  1: (a, b) => a.sumtime - b.sumtime,
  2: (a, b) => b.paynum - a.paynum,
};

function rowOf({ id, player }: Account, [island, level, unit]: number[]): RankRow {
  const { times, best } = recordOf(player, island, level, unit, WordMode.Dictation);
  return {
    rankno: 0,
    realname: player.name,
    sumtime: best || UNTIMED,
    paynum: times,
    currschool: '',
    headportrait: player.headPortrait,
    avatarbox: String(player.avatarBox),
    modelid: player.modelId || player.roleId,
    stuid: id,
  };
}

/** The players who have written the words of a level or unit from hearing them the fastest, or the most often. */
export const levelRanking = {
  async 'WordGame.RecordRank'({ account }, { RankType, BigId, SmallId, MicroId = 0 }, { accounts }) {
    // Levels that are played as a whole name no unit.
    const place = [BigId, SmallId, Math.max(MicroId, 0)];
    const ranked = (await accounts.survey((each) => rowOf(each, place)))
      .filter(({ paynum }) => paynum > 0)
      .sort(ORDERS[RankType])
      .map((row, i) => ({ ...row, rankno: i + 1 }));
    const MyRank = ranked.find(({ stuid }) => stuid === account.id) ?? rowOf(account, place);
    return { Data: { RankList: ranked.slice(0, LONGEST), MyRank } };
  },
} satisfies Answers<'levelRanking'>;

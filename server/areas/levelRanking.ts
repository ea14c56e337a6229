import type { RankRow } from '../../src/core/gameRecords';
import { WordMode } from '../../src/core/rules/wordMode';
import type { Account } from '../Accounts';
import { recordOf } from '../player/finish';
import { firstIn } from '../ranking/firstIn';
import { UNTIMED } from '../ranking/places';
import { namesAt } from '../rules/passes';
import type { Answers } from '../socket/handlers';

const rowOf = ({ id, standing: { face } }: Account, rankno: number, [time, times]: number[]): RankRow => ({
  rankno,
  realname: face.RealName,
  sumtime: time,
  paynum: times,
  currschool: '',
  headportrait: face.HeadPortrait,
  avatarbox: String(face.AvatarBox),
  modelid: face.ModelId,
  stuid: id,
});

/** The players who have written the words of a level or unit from hearing them the fastest, or the most often. */
export const levelRanking = {
  'WordGame.RecordRank'({ account, player }, { RankType, BigId, SmallId, MicroId = 0 }, { accounts }) {
    // Levels that are played as a whole name no unit.
    const unit = Math.max(MicroId, 0);
    const { times, best } = recordOf(player, BigId, SmallId, unit, WordMode.Dictation);
    const time = best || UNTIMED;
    const [name, number] = RankType === '1' ? ['fastest', time] : ['keenest', -times];
    const orders = namesAt(BigId, SmallId, unit).map((word) => `${name} ${word}`);
    const place =
      times && orders.reduce((sum, order) => sum + accounts.countBefore(order, number, account), 1);
    return {
      Data: {
        RankList: firstIn(accounts, orders).map((each, i) => rowOf(each.account, i + 1, each.told)),
        MyRank: rowOf(account, place, [time, times]),
      },
    };
  },
} satisfies Answers<'levelRanking'>;

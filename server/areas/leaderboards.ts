import type { Ranking, RankRow } from '../../src/net/protocol/leaderboards';
import type { Account } from '../Accounts';
import type { RankingName } from '../ranking/Rankings';
import type { Answers, World } from '../socket/handlers';

/** The rankings end here: behind that a player counts as 未上榜. */
const LONGEST = 99;

/** The player who asks, and all who have chosen a role, the best first. */
export function rank({ accounts }: World, own: Account, name: RankingName): Ranking {
  const ranking = accounts.ranking(name);
  const rowOf = ({ id, standing }: Account, place: number): RankRow => ({
    ...standing.face,
    Rid: place + 1,
    AccountId: id,
    Level: standing.level,
    Num: standing[name],
    Ce: standing.power,
  });
  const place = ranking.ahead({ id: own.id, value: own.standing[name] });
  const first = ranking.first(LONGEST).flatMap((each) => accounts.byId(each) ?? []);
  if (!own.standing.hasRole) first.splice(place, 0, own);
  return { MyRank: rowOf(own, place), RankList: first.slice(0, LONGEST).map(rowOf) };
}

/** How players stand among each other. */
export const leaderboards = {
  'Report.WordNumRank': ({ account }, _, world) => ({ Data: rank(world, account, 'words') }),
  'Report.CeRank': ({ account }, _, world) => ({ Data: rank(world, account, 'power') }),
  'Report.GameNumRank': ({ account }, _, world) => ({ Data: rank(world, account, 'minutes') }),
} satisfies Answers<'leaderboards'>;

import { WordMode } from '../../src/core/rules/wordMode';
import type { Ranking, RankRow } from '../../src/net/protocol/leaderboards';
import type { Account } from '../Accounts';
import { powerOf } from '../rules/power';
import { countKnown } from '../rules/progress';
import type { Answers, World } from '../socket/handlers';

/** The rankings end here: nobody reads further. */
const LONGEST = 100;

type Value = (account: Account) => number;

const words: Value = ({ player }) => countKnown(player.passes, WordMode.Compose);
const power: Value = ({ player }) => powerOf(player);
/** Minutes of study. */
const effort: Value = ({ player }) =>
  Math.round(Object.values(player.studied).reduce((sum, ms) => sum + ms, 0) / 60_000);

/** The player who asks, and all who have chosen a role, the best first. */
export async function rank({ accounts }: World, own: Account, countOf: Value): Promise<Ranking> {
  const all = (await accounts.survey((account) => ({ account, value: countOf(account) })))
    .filter(({ account: { id, player } }) => player.roleId || id === own.id)
    .sort((a, b) => b.value - a.value);
  const rowAt = ({ account: { id, player }, value }: (typeof all)[number], i: number): RankRow => ({
    ...{ Rid: i + 1, AccountId: id, RealName: player.name, Level: player.level, Num: value },
    ...{ Ce: powerOf(player), HeadPortrait: player.headPortrait },
    ...{ ModelId: player.modelId || player.roleId, AvatarBox: player.avatarBox },
  });
  const place = all.findIndex(({ account }) => account.id === own.id);
  return { MyRank: rowAt(all[place], place), RankList: all.slice(0, LONGEST).map(rowAt) };
}

/** How players stand among each other. */
export const leaderboards = {
  'Report.WordNumRank': async ({ account }, _, world) => ({ Data: await rank(world, account, words) }),
  'Report.CeRank': async ({ account }, _, world) => ({ Data: await rank(world, account, power) }),

  'Report.GameNumRank': async ({ account }, _, world) => ({ Data: await rank(world, account, effort) }),
} satisfies Answers<'leaderboards'>;

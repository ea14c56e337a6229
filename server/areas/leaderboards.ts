import { WordMode } from '../../src/core/rules/wordMode';
import type { Ranking, RankRow } from '../../src/net/protocol/leaderboards';
import type { Account } from '../Accounts';
import type { Player } from '../player/Player';
import { timeStudied } from '../player/pace';
import { powerOf } from '../rules/power';
import { countKnown } from '../rules/progress';
import type { Answers, World } from '../socket/handlers';

/** The rankings end here: behind that a player counts as 未上榜. */
const LONGEST = 99;

/** What players are ranked by. */
export const rankedBy = (count: (player: Player) => number) => (account: Account) => ({
  account,
  value: count(account.player),
});

const words = rankedBy(({ passes }) => countKnown(passes, WordMode.Compose));
const power = rankedBy(powerOf);
/** Minutes of study. */
const effort = rankedBy((player) => Math.round(timeStudied(player) / 60_000));

/** The player who asks, and all who have chosen a role, the best first. */
export async function rank(
  { accounts }: World,
  own: Account,
  valued: ReturnType<typeof rankedBy>,
): Promise<Ranking> {
  // Others may wait for the same survey, and find it in order.
  const all = (await accounts.survey(valued))
    .sort((a, b) => b.value - a.value)
    .filter(({ account: { id, player } }) => player.roleId || id === own.id);
  const rowAt = ({ account: { id, player }, value }: (typeof all)[number], i: number): RankRow => ({
    Rid: i + 1,
    AccountId: id,
    RealName: player.name,
    Level: player.level,
    Num: value,
    Ce: powerOf(player),
    HeadPortrait: player.headPortrait,
    ModelId: player.modelId || player.roleId,
    AvatarBox: player.avatarBox,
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

import { achievements } from '../../content/tables/achievements';
import { garments } from '../../content/tables/dress';
import { goods } from '../../content/tables/goods';
import { ordinaryLevels } from '../../content/words/levels';
import { MidTypeEnum as Kind, PropTypeEnum } from '../../src/core/PbConst';
import { WordMode } from '../../src/core/rules/wordMode';
import type { AchievementRow } from '../../src/core/state/LoadedTables';
import type { Player } from '../player/Player';
import { lampsFor } from './grammar';
import { powerOf } from './power';
import { isAble, passedAt } from './progress';
import { remembered } from './raffle';
import { timesPassed } from './records';
import { isPartPassed } from './typing';

function groups<T>(list: readonly T[], keyOf: (each: T) => string | number) {
  const byKey = new Map<string | number, T[]>();
  for (const each of list) byKey.set(keyOf(each), [...(byKey.get(keyOf(each)) ?? []), each]);
  return [...byKey.values()];
}

const all = achievements();
const byId = new Map(all.map((row) => [row.AchId, row]));
const chains = groups(all, ({ Mid }) => Mid);
const categories = groups(all, ({ Type }) => Type);

/** How many things of a kind the player owns. */
const owned = ({ props }: Player, kind: number) =>
  Object.entries(props).filter(([id, count]) => count > 0 && goods[Number(id)]?.ModuleId === kind).length;

/** Suits of which no piece is missing; a skin is one, too. */
function suits(player: Player) {
  const pieces = Object.values(garments()).filter(({ DressUpType }) => DressUpType !== 'Face');
  const whole = groups(pieces, ({ RoleId, Suit }) => `${RoleId} ${Suit}`).filter((suit) =>
    suit.every(({ PropId }) => player.props[Number(PropId)]),
  );
  return whole.length + owned(player, PropTypeEnum.Skin);
}

const played = ({ records }: Player, mode: WordMode) => timesPassed(records).get(mode) ?? 0;

/** With the books of the deep sea. */
const LAST_ISLAND = 10;

/** Islands from the first one on whose units are all passed in this mode. */
function islands({ passes, won }: Player, mode: WordMode) {
  // From the last level on: that is what most players lack.
  const isWon = (island: number) =>
    ordinaryLevels(island)
      .toReversed()
      .every((level) => passedAt(passes, island, level).every((modes) => isAble(island, modes, mode)));
  let count = won?.[mode] ?? 0;
  while (count < LAST_ISLAND && isWon(count + 1)) count++;
  return count;
}

/** Islands that are won stay so, whatever lessons are added to them. */
export function noteWon(player: Player) {
  player.won = Object.fromEntries(
    [WordMode.Compose, WordMode.Dictation].map((mode) => [mode, islands(player, mode)]),
  );
}

/** What each kind of achievement counts. The other kinds belong to features that nobody can play yet. */
const counts: Record<number, (player: Player, row: AchievementRow) => number> = {
  [Kind.RiskLevel]: ({ roleLevel }) => roleLevel,
  [Kind.RoleLevel]: ({ level }) => level,
  [Kind.CeBreak]: (player) => powerOf(player),
  [Kind.MedalCount]: (player) => medalsOf(player).length,
  [Kind.HaveGold]: ({ earned }) => earned.coin,
  [Kind.HaveDiamond]: ({ earned }) => earned.diamond,
  [Kind.UseGold]: ({ paid }) => paid.coin,
  [Kind.UseDiamond]: ({ paid }) => paid.diamond,
  [Kind.HouseLevel]: ({ home }) => home.tree.level,
  [Kind.MineLevel]: ({ home }) => home.mine.level,
  [Kind.HaveHouse]: (player) => owned(player, PropTypeEnum.House),
  [Kind.HaveWing]: (player) => owned(player, PropTypeEnum.Wings),
  [Kind.HaveSkin]: suits,
  [Kind.HaveHeadBox]: (player) => owned(player, PropTypeEnum.Headbox),
  [Kind.InviteFriend]: ({ invited }) => Object.keys(invited).length,
  [Kind.InviteFriendBuy]: ({ invited }) => Object.values(invited).filter(({ learns }) => learns).length,
  [Kind.HaveFriend]: ({ friends }) => friends.length,
  [Kind.Review]: ({ raffle }) => remembered(raffle),
  [Kind.SpellModeCount]: (player) => played(player, WordMode.Dictation),
  [Kind.ReadModeCount]: (player) => played(player, WordMode.Reading),
  [Kind.AllModeCount]: ({ records }) =>
    [...timesPassed(records).values()].reduce((sum, times) => sum + times, 0),
  [Kind.ComposeModePass]: (player) => islands(player, WordMode.Compose),
  [Kind.SpellModePass]: (player) => islands(player, WordMode.Dictation),
  [Kind.PetFriendness]: ({ pets }) => pets[0]?.Closeness ?? 0,
  // The pet has not evolved to the stage with which it hatches.
  [Kind.PetLevel]: ({ pets }) => (pets[0]?.PetLevel ?? 1) - 1,
  [Kind.GrammarTrain]: ({ grammar }, { T }) => lampsFor(grammar, T),
  // Each of these achievements asks for one part of the course, in their order.
  [Kind.FingerTrain]: ({ typing }, { AchId }) => (isPartPassed(typing, AchId % 10) ? 1 : 0),
  [Kind.MonsterCount]: ({ cards }) => cards.length,
};

const isReached = (player: Player, row: AchievementRow) => (counts[row.Mid]?.(player, row) ?? 0) >= row.T;

/** Medals come with the achievements that were claimed, and with all stars of a phonics game. */
export const medalsOf = ({ achieved, course }: Player) => [
  ...achieved.flatMap((id) => byId.get(id)?.MedalId || []),
  ...course.medals,
];

/** Where each chain stands: its first achievement that wasn't claimed, or the last one of all. */
export const standing = (player: Player) =>
  chains.map((chain) => {
    const next = chain.find(({ AchId }) => !player.achieved.includes(AchId));
    if (!next) return { CurrentAchConfId: chain[chain.length - 1].AchId, Status: 2 as const, NextIds: '' };
    const Status = isReached(player, next) ? (1 as const) : (0 as const);
    return { CurrentAchConfId: next.AchId, Status, NextIds: '' };
  });

/** By category: how many are finished, claimed or not, and how many there are. */
export const statistics = (player: Player) =>
  categories.map((rows) => ({
    AchType: rows[0].Type,
    AchEndNum: rows.filter((row) => player.achieved.includes(row.AchId) || isReached(player, row)).length,
    AchTotalNum: rows.length,
  }));

/** The achievement, when it is the next of its chain and reached. */
export function claimable(player: Player, id: number) {
  const isNext = standing(player).some(
    ({ CurrentAchConfId, Status }) => CurrentAchConfId === id && Status === 1,
  );
  return isNext ? byId.get(id) : undefined;
}

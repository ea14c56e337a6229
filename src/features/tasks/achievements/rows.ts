import { MidTypeEnum } from '../../../core/PbConst';
import type { Achievements } from '../../../core/serverRecords';
import type { AchievementRow } from '../../../core/state/LoadedTables';
import type { WayName } from '../../../widgets/goTo';

/** An achievement as the player stands in it. */
export interface Achievement extends AchievementRow {
  /** 0 is on the way, 1 can be claimed, 2 was claimed. */
  status: 0 | 1 | 2;
}

const Kind = MidTypeEnum;

/** Where the player gets on with an achievement, by what it counts. Achievements without a way here come by playing. */
export const WAY_TO: Partial<Record<number, WayName>> = {
  [Kind.RiskLevel]: 'adventurer',
  [Kind.RoleLevel]: 'profile',
  [Kind.CeBreak]: 'profile',
  [Kind.HouseLevel]: 'treeLevel',
  [Kind.MineLevel]: 'mineLevel',
  [Kind.HaveWing]: 'shop',
  [Kind.HaveSkin]: 'shop',
  [Kind.HaveHeadBox]: 'shop',
  [Kind.InviteFriend]: 'invite',
  [Kind.HaveFriend]: 'friends',
  [Kind.InviteFriendBuy]: 'invite',
  [Kind.Review]: 'review',
  [Kind.SpellModeCount]: 'worldMap',
  [Kind.ReadModeCount]: 'worldMap',
  [Kind.AllModeCount]: 'worldMap',
  [Kind.ComposeModePass]: 'worldMap',
  [Kind.SpellModePass]: 'worldMap',
  [Kind.PetFriendness]: 'pet',
  [Kind.PetLevel]: 'pet',
  [Kind.MonsterCount]: 'cards',
  [Kind.FingerTrain]: 'typing',
  [Kind.GrammarTrain]: 'grammarLamps',
};

/** Achievements that can be claimed come first, then those on the way. */
const PLACE = [1, 0, 2];

/** One achievement of each kind: the first that the server names. `type` 0 takes all. */
export function achievementsOf(
  list: Achievements['RecStatusList'],
  rowOf: (id: number) => AchievementRow | undefined,
  type = 0,
): Achievement[] {
  const byKind = new Map<number, Achievement>();
  for (const { CurrentAchConfId, Status } of list) {
    const row = rowOf(CurrentAchConfId);
    if (row && !byKind.has(row.Mid)) byKind.set(row.Mid, { ...row, status: Status });
  }
  return [...byKind.values()]
    .filter(({ Type }) => !type || Type === type)
    .sort((a, b) => PLACE[a.status] - PLACE[b.status] || a.Type - b.Type || a.Mid - b.Mid);
}

/** How many achievements are finished, and how many there are. `type` 0 takes all. */
export function countsOf(statistics: Achievements['Statistics'], type = 0) {
  const counted = statistics.filter(({ AchType }) => !type || AchType === type);
  return {
    finished: counted.reduce((sum, { AchEndNum }) => sum + Number(AchEndNum), 0),
    total: counted.reduce((sum, { AchTotalNum }) => sum + Number(AchTotalNum), 0),
  };
}

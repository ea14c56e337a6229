import type { MagicPet, SpaceLevels } from '../../src/core/state/LoadedTables';
import { tablesIn } from '../written';

const table = tablesIn('tables/house.txt');

/** By level; one that can't be read is as the one before it. */
function levels<T extends { Level: number }>(name: string, columns: string) {
  const known = table<T>(name, `#Level ${columns}`);
  const count = known.at(-1)?.Level ?? 0;
  return Array.from({ length: count }, (_, i) => known.findLast(({ Level }) => Level <= i + 1) ?? known[0]);
}

/** What each level of main city, mine and diamond tree gives, and what it takes to get there. */
export const homeLevels: SpaceLevels = {
  HouseConfigList: levels('main city', '#StaminaLimit #NeedCoin #NeedUserLevel'),
  MineConfigList: levels(
    'mine',
    '#WeekTrappersNum #TrappersMinute #StoneNum #NeedHouseLevel #NeedRecNum #NeedCoin',
  ),
  TreeConfigList: levels(
    'diamond tree',
    '#PerDayNum #WeekFriendWaterNum #Output #OutputTime #NeedWaterNum #NeedHouseLevel #NeedCoin',
  ),
};

/** The magic pets of the house and what they grow into. */
export const magicPets: MagicPet[] = table(
  'magic pets',
  'PropId Name Level NextPropId Coin UserLevel RoleLevel',
);

import type { MagicPet, SpaceLevels } from '../../src/core/state/LoadedTables';
import { tablesIn } from '../written';

const table = tablesIn('tables/house.txt');

/** By level; one that can't be read is as the one before it. */
function levels<T extends { Level: number }>(name: string) {
  const known = table<T>(name);
  const count = known.at(-1)?.Level ?? 0;
  return Array.from({ length: count }, (_, i) => known.findLast(({ Level }) => Level <= i + 1) ?? known[0]);
}

/** What each level of main city, mine and diamond tree gives, and what it takes to get there. */
export const homeLevels: SpaceLevels = {
  HouseConfigList: levels('main city'),
  MineConfigList: levels('mine'),
  TreeConfigList: levels('diamond tree'),
};

/** The magic pets of the house and what they grow into. */
export const magicPets: MagicPet[] = table('magic pets');

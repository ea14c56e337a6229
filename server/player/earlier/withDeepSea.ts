import { isDeepSea } from '../../../src/core/rules/islandProgress';
import { keptAs } from '../../rules/passes';
import type { Player } from '../Player';

function keptNow(name: string) {
  const [island, level, unit] = name.split('-').map(Number);
  return isDeepSea(island) && !name.includes('|') ? keptAs(island, level, unit).join('|') : name;
}

/** Levels of the deep sea used to be kept without the words that were learnt there. */
export const withDeepSea = ({ passes, ...player }: Player): Player => ({
  ...player,
  passes: Object.fromEntries(Object.entries(passes).map(([name, modes]) => [keptNow(name), modes])),
});

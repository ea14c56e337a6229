import { levelsOf, levelUnits } from '../../content/words/levels';
import { Refusal } from '../socket/Refusal';

/** The units of a level that a client names. */
export function unitsAt(island: number, level: number) {
  if (!levelsOf(island).includes(level)) throw new Refusal('没有这个关卡');
  return levelUnits(island, level);
}

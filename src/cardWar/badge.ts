/*
 * Names a skeleton after the rank of the level, which passes through `limitedDan` first.
 */
import { cardWar } from '../core/rules/cardWar';
import { SkeletonBox } from '../figures/SkeletonBox';

/** The badge of a rank. */
export function badge(level: number, scale: number) {
  const name = `daiji_${cardWar.getDanByLevel(cardWar.limitedDan(level))}`;
  return new SkeletonBox(`spine/cardwar/${name}.sk`, name, scale);
}

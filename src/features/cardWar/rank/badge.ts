import { cardWar } from '../../../core/rules/cardWar';
import { SkeletonBox } from '../../../figures/SkeletonBox';

const FOLDER = 'spine/cardwar/';
const nameOf = (level: number) => cardWar.getDanByLevel(cardWar.limitedDan(level));

/** The badge of a rank. */
export function badge(level: number, scale: number) {
  const name = `daiji_${nameOf(level)}`;
  return new SkeletonBox(`${FOLDER}${name}.sk`, name, scale);
}

/** How the badge of a rank is won. */
export function badgeRises(level: number, scale: number, done: () => void) {
  const name = nameOf(level);
  // The badges of these two ranks lie with the signs of victory.
  const file = level === 1 || level === 2 ? 'shengli' : 'shengji';
  return new SkeletonBox(`${FOLDER}${file}_${name}.sk`, `shengji_${name}`, scale, false, done);
}

/** How somebody drops to the badge of a rank. */
export function badgeFalls(level: number, scale: number, done: () => void) {
  const name = `jiangji_${nameOf(level)}`;
  return new SkeletonBox(`${FOLDER}${name}.sk`, name, scale, false, done);
}

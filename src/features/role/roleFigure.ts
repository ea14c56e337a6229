import { SkeletonBox } from '../../figures/SkeletonBox';
import type { RoleId } from './RoleViewUI';

const FIGURES: Record<RoleId, string> = { 101: 'RWQB03', 102: 'RWQB01', 103: 'RWQB02' };

/** A role in its first clothes, to choose it by. */
export const roleFigure = (role: RoleId, scale: number) =>
  new SkeletonBox(`spine/dress/${FIGURES[role]}.sk`, 'idle', scale);

import { modleIdToSpine } from '../../core/tables/modleIdToSpine';
import { SkeletonBox } from '../../figures/SkeletonBox';
import type { RoleId } from './RoleViewUI';

/** A role in its first clothes, to choose it by. */
export const roleFigure = (role: RoleId, scale: number) =>
  new SkeletonBox(`spine/dress/${modleIdToSpine[role]}.sk`, 'idle', scale);

import { GameData } from '../../core/GameData';
import { SkeletonBox } from '../../figures/SkeletonBox';

const FIGURES: Record<number, number> = { 101: 1, 102: 3 };

/** The player on their own feet, 130 high: "idle", "run", "jump", "ctrl" (ducks) and "fall". */
export const playersRunner = (ani = 'idle', scale = 0.3) =>
  new SkeletonBox(`spine/renwu_00${FIGURES[GameData.accountInfoModule.roleId] ?? 2}.sk`, ani, scale);

import { GameData } from '../../../core/GameData';
import { playerFigures } from '../../../core/tables/playerFigures';
import { SkeletonBox } from '../../../figures/SkeletonBox';

/** The player as one of the figures that belong to a game. */
export function playersFigure(game: keyof typeof playerFigures, ani: string, scale: number) {
  const figures: Record<number, string> = playerFigures[game];
  return new SkeletonBox(`${figures[GameData.accountInfoModule.roleId] ?? figures[103]}.sk`, ani, scale);
}

/** On their own feet, 130 high: "idle", "run", "jump", "ctrl" (ducks) and "fall". */
export const playersRunner = (ani = 'idle', scale = 0.3) => playersFigure('runner', ani, scale);

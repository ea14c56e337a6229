import { GameData } from '../core/GameData';
import { RoleSkeleton } from './RoleSkeleton';

/** The player in their own clothes. */
export const playersRole = (scale = 1, ani?: string) =>
  new RoleSkeleton(GameData.userInfoModule.roleId, GameData.DressUp ?? {}, scale, ani);

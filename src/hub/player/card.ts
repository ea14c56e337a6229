import { GameData } from '../../core/GameData';
import type { House } from '../../core/serverRecords';

/** What the top bar tells of a player. */
export interface PlayerCard {
  name: string;
  power: number;
  level: number;
  exp: number;
  medal: number;
  /** Ids of the pictures. */
  face: number | string;
  frame: number | string;
}

const FIRST_MEDAL = 10401;

/** Each level of adventurers has a medal of its own, from 1 to 9. */
export const medalOf = (roleLevel: number) =>
  roleLevel >= 1 && roleLevel <= 9 ? FIRST_MEDAL - 1 + roleLevel : FIRST_MEDAL;

export function ownCard(): PlayerCard {
  const { accountInfoModule: profile, userInfoModule: player } = GameData;
  return {
    name: profile.realName,
    power: profile.ce,
    level: profile.level,
    exp: profile.exp,
    medal: medalOf(profile.roleLevel),
    face: profile.headPortrait || player.roleId,
    frame: player.AvatarBox || GameData.defautBox,
  };
}

export const cardOf = ({ UserInfo: owner }: House): PlayerCard => ({
  name: owner.RealName,
  power: owner.Ce,
  level: owner.Level,
  exp: owner.Exp,
  medal: medalOf(owner.RoleLevel),
  face: owner.HeadPortrait || owner.RoleId,
  frame: owner.AvatarBox || GameData.defautBox,
});

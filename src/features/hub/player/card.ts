/*
 * Brings two sources into one shape, so the top bar draws the player and a friend alike: `ownCard`
 * reads the player's data in `GameData`, `cardOf` the owner inside a house record.
 */
import { GameData } from '../../../core/GameData';
import type { House } from '../../../core/serverRecords';
import { medalOf } from '../../../core/tables/adventurerLevels';
import { ownPortrait, type Portrait, portraitOf } from '../../../figures/avatar';

/** What the top bar tells of a player. */
export interface PlayerCard {
  name: string;
  power: number;
  level: number;
  exp: number;
  /**
   * Worked out by `medalOf` from the role level, not from `level`.
   */
  medal: number;
  /** The medals on show, joined by commas. */
  medals?: string;
  portrait: Portrait;
}

export function ownCard(): PlayerCard {
  // Both modules read here must be filled before the call.
  const { accountInfoModule: profile } = GameData;
  return {
    name: profile.realName,
    power: profile.ce,
    level: profile.level,
    exp: profile.exp,
    medal: medalOf(profile.roleLevel),
    medals: GameData.userInfoModule.extend?.MedalSet,
    portrait: ownPortrait(),
  };
}

export function cardOf(house: House): PlayerCard {
  const { UserInfo: owner } = house;
  return {
    name: owner.RealName,
    power: owner.Ce,
    level: owner.Level,
    exp: owner.Exp,
    medal: medalOf(owner.RoleLevel),
    medals: owner.Extend?.MedalSet,
    portrait: portraitOf(house),
  };
}

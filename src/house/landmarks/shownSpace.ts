import { GameData } from '../../core/GameData';
import type { House, Space } from '../../core/serverRecords';

/** The game's data itself, or what the server told of a house. */
export type HouseRecord = { MySpace: Space } & Partial<Pick<House, 'UserInfo'>>;

/**
 * The record that the dialog tells of. Who opens it for the player's own house may only have the house that was
 * visited last.
 */
export function shownSpace(record: HouseRecord | undefined, isSelf: boolean): Space {
  const owner = record?.UserInfo?.AccountId;
  const isTheirs = owner !== undefined && owner !== GameData.userInfoModule.accountId;
  return record && !(isSelf && isTheirs) ? record.MySpace : GameData.MySpace;
}

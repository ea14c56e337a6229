import { GameData } from '../../core/GameData';
import type { House } from '../../core/serverRecords';

/** The space that a screen shows: the player's own, or that of a friend. */
export class Shown {
  readonly isSelf: boolean;

  constructor(readonly house: House) {
    this.isSelf = house.UserInfo.AccountId === GameData.userInfoModule.accountId;
  }

  get owner() {
    return this.house.UserInfo;
  }
  /** The player's own space has one record, which follows all that happens there. */
  get space() {
    return this.isSelf ? GameData.MySpace : this.house.MySpace;
  }
}

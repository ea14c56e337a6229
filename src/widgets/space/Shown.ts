import { GameData } from '../../core/GameData';
import type { House } from '../../core/serverRecords';

/** The space on the hub: the record as it came, changed by what happens since. */
export class Shown {
  readonly isSelf: boolean;

  constructor(readonly house: House) {
    this.isSelf = house.UserInfo.AccountId === GameData.userInfoModule.accountId;
  }

  get owner() {
    return this.house.UserInfo;
  }
  get space() {
    return this.house.MySpace;
  }
}

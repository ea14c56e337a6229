import { GameData } from '../core/GameData';
import { HIGHEST_LANDMARK, type LandmarkName, landmarks } from '../core/rules/landmarks';
import { assign } from '../engine/assign';
import { refuse } from '../net/answers';
import { DebugManager } from '../net/DebugManager';
import { house } from '../net/protocol/house';
import { service } from './service';

/** The new level is kept before anybody hears of it. Where the server only says yes, it's the next one. */
const risen =
  (name: LandmarkName) =>
  ({ Level }: { Level?: number }) => {
    const { MySpace } = GameData;
    const { level, rise } = landmarks[name];
    if (MySpace) rise(MySpace, Level ?? Math.min(level(MySpace) + 1, HIGHEST_LANDMARK));
  };

function mined({ Data }: { Data?: { RecNum?: number; TotalRecNum?: number; AllowedRecTime?: string } }) {
  const mine = GameData.MySpace?.Mine;
  if (!mine || !Data) return;
  const { RecNum = mine.RecNum, TotalRecNum = mine.TotalRecNum, AllowedRecTime } = Data;
  assign(mine, { RecNum, TotalRecNum, AllowedRecTime });
}

/** The player's space: house, diamond tree, mine, treasure hunts and diamond bubbles. */
export class HouseService extends service(house, {
  mySpaceInfo(reply) {
    const { Data: house } = reply;
    if (!house) {
      DebugManager.reportError(JSON.stringify(reply));
      return refuse(reply);
    }
    if (house.UserInfo.AccountId === GameData.userInfoModule.accountId) GameData.MySpace = house.MySpace;
  },
  Mining: mined,
  recMineAwards: mined,
  mySpaceWater({ Data }, { FriendId }) {
    if (GameData.MySpace && FriendId === GameData.userInfoModule.accountId)
      GameData.MySpace.Tree.TotalWaterNum = Data.TotalWaterNum;
  },
  HouseUp: risen('city'),
  MineUp: risen('mine'),
  TreeUp: risen('tree'),
}) {}

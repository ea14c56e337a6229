import { GameData } from '../core/GameData';
import type { Space } from '../core/serverRecords';
import { refuse } from '../net/answers';
import { DebugManager } from '../net/DebugManager';
import { house } from '../net/protocol/house';
import { service } from './service';

const MAX_LEVEL = 5;
const next = (level: number) => Math.min(level + 1, MAX_LEVEL);

/** The server only says yes: the new level is counted here, before anybody hears of it. */
const risen = (rise: (space: Space) => void) => () => {
  if (GameData.MySpace) rise(GameData.MySpace);
};

/** The player's space: house, diamond tree, mine, treasure hunts and diamond bubbles. */
export const houseService = service(house, {
  mySpaceInfo(reply) {
    if (reply.Data) return;
    DebugManager.reportError(JSON.stringify(reply));
    return refuse(reply);
  },
  HouseUp: risen((space) => {
    space.HouseId = next(space.HouseId);
  }),
  MineUp: risen(({ Mine }) => {
    if (Mine) Mine.Level = next(Mine.Level);
  }),
  TreeUp: risen(({ Tree }) => {
    Tree.Level = next(Tree.Level);
  }),
});

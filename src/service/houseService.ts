import { GameData } from '../core/GameData';
import type { Space } from '../core/serverRecords';
import { refuse } from '../net/answers';
import { DebugManager } from '../net/DebugManager';
import { house } from '../net/protocol/house';
import { service } from './service';

const MAX_LEVEL = 5;

/** The new level is kept before anybody hears of it. Where the server only says yes, it's the next one. */
const risen =
  (rise: (space: Space, next: (level: number) => number) => void) =>
  ({ Level }: { Level?: number }) => {
    if (GameData.MySpace) rise(GameData.MySpace, (level) => Level ?? Math.min(level + 1, MAX_LEVEL));
  };

/** The player's space: house, diamond tree, mine, treasure hunts and diamond bubbles. */
export const houseService = service(house, {
  mySpaceInfo(reply) {
    if (reply.Data) return;
    DebugManager.reportError(JSON.stringify(reply));
    return refuse(reply);
  },
  HouseUp: risen((space, next) => {
    space.HouseId = next(space.HouseId);
  }),
  MineUp: risen(({ Mine }, next) => {
    if (Mine) Mine.Level = next(Mine.Level);
  }),
  TreeUp: risen(({ Tree }, next) => {
    Tree.Level = next(Tree.Level);
  }),
});

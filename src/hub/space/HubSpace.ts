import { GameData } from '../../core/GameData';
import type { House } from '../../core/serverRecords';
import { MessageManager } from '../../net/MessageManager';
import { PbServiceManager } from '../../service/PbServiceManager';
import type { NewMainViewUI } from '../../ui/common/NewMainViewUI';

/**
 * What stands on the island and belongs to somebody: house, mine with its countdown, tree, bubbles and figures, of the
 * player or of a friend who is visited.
 */
export class HubSpace {
  /** `shown` hears whose space the hub shows now, and whether it is the player's own. */
  constructor(
    readonly ui: NewMainViewUI,
    private readonly shown: (space: House, isSelf: boolean) => void,
  ) {
    MessageManager.listen('MySpace_Info', ui.name, this.show, this);
  }

  /** The window has another shape. */
  fit() {}

  /** Asks for somebody's space and shows it when it comes. */
  visit(accountId: number) {
    PbServiceManager.houseService.mySpaceInfo(accountId);
  }

  private show(space: House | null) {
    if (!space) return;
    GameData.SpaceInfo = space;
    this.shown(space, space.UserInfo.AccountId === GameData.userInfoModule.accountId);
  }
}

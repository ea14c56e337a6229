import { lockWhile } from '../../../app/lockWhile';
import { openScreen } from '../../../app/openScreen';
import { GameData } from '../../../core/GameData';
import type { GameNode } from '../../../engine/node';
import { PbServiceManager } from '../../../service/PbServiceManager';
import type { ReviewMainUI } from './ReviewMainUI';

/** The chests along the column. The name of each is how many tickets must have been spent. */
export class Chests {
  constructor(private readonly ui: ReviewMainUI) {
    for (const chest of this.all) chest.on('click', () => this.claim(chest), ui);
  }

  private get all() {
    return [this.ui.reward300, this.ui.reward600, this.ui.reward1000];
  }

  private get record() {
    return GameData.userInfoModule.extend?.RaffleData;
  }

  /** A chest that can be opened shines. */
  show() {
    const { TotalNum = 0, RecStatus = {} } = this.record ?? {};
    for (const chest of this.all) {
      const isReady = TotalNum >= Number(chest.name) && RecStatus[chest.name] !== 1;
      const light = chest.child('light');
      if (light) light.visible = isReady;
      chest.gray = !isReady;
    }
  }

  /** The server says why a chest stays closed. */
  private async claim(chest: GameNode) {
    const { accountService } = PbServiceManager;
    const asked = accountService.RecRaffleNumAward(this.ui, { RaffleNum: Number(chest.name) });
    const prize = await lockWhile(chest, asked);
    if (prize?.Data && this.record) this.record.RecStatus[chest.name] = 1;
    this.show();
    if (prize?.Data) openScreen('RewardDialog', prize.Data);
  }
}

import { lockWhile } from '../../../app/lockWhile';
import { openScreen } from '../../../app/openScreen';
import { GameData } from '../../../core/GameData';
import type { GameNode } from '../../../engine/node';
import { PbServiceManager } from '../../../service/PbServiceManager';
import type { ReviewMainUI } from './ReviewMainUI';

/** The chests along the column. The name of each is how many tickets must have been spent. */
export class Chests {
  /** `opened` hears that a chest was tapped, and that it may be empty now. */
  constructor(
    private readonly ui: ReviewMainUI,
    private readonly opened: () => void,
  ) {
    for (const chest of this.all) chest.on('click', () => this.claim(chest), ui);
  }

  private get all() {
    return [this.ui.reward300, this.ui.reward600, this.ui.reward1000];
  }

  private get record() {
    return GameData.userInfoModule.extend?.RaffleData;
  }

  private readonly isReady = ({ name }: GameNode) => {
    const { TotalNum = 0, RecStatus = {} } = this.record ?? {};
    return TotalNum >= Number(name) && RecStatus[name] !== 1;
  };

  /** The first chest that can be opened. */
  get waiting() {
    return this.all.find(this.isReady);
  }

  /** A chest that can be opened shines. */
  show() {
    for (const chest of this.all) {
      const isReady = this.isReady(chest);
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
    this.opened();
    if (prize?.Data) openScreen('RewardDialog', prize.Data);
  }
}

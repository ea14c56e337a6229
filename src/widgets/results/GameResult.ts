import { hasStamina } from '../../app/hasStamina';
import { openScreen } from '../../app/openScreen';
import { Tool } from '../../app/Tool';
import { GameData } from '../../core/GameData';
import type { WordGameResultModule } from '../../core/records/wordGame';
import { DEEP_SEA } from '../../core/rules/islandProgress';
import { type WordMode, wordModes } from '../../core/rules/wordMode';
import type { RewardItem } from '../rewards/rewardCells';
import { lineUp } from './lineUp';
import { NewResultDialogUI } from './NewResultDialogUI';
import {
  celebrateLevelUp,
  type GamePrize,
  layGround,
  showExperience,
  showOutcome,
  showRewards,
} from './summary';
import type { Choice } from './unitResult';

/** A button: what it says, and what it does. */
export type Way = [text: string, go: () => void];

/** Ends a game with what it brought and up to three ways on. It raises "close" once, with what the player chose. */
export abstract class GameResult extends NewResultDialogUI {
  constructor(island?: number) {
    super();
    this.popupEffect = null;
    this.closeEffect = null;
    layGround(this, island);
    celebrateLevelUp(this);
  }

  /** The way out, what else there is, and the way on, which stands out. */
  protected offer(ways: { left?: Way; middle?: Way; right: Way }) {
    for (const side of ['left', 'middle', 'right'] as const) {
      const way = ways[side];
      this[`${side}Btn`].visible = !!way;
      if (!way) continue;
      const [text, go] = way;
      this[`${side}Label`].text = text;
      this[`${side}Btn`].on('click', go, this);
    }
    lineUp(this.leftBtn, this.middleBtn, this.rightBtn);
  }

  protected showPrize(prize: GamePrize, more?: RewardItem[]) {
    const { Coin, Diamond, Raffle, Props } = prize;
    showExperience(this, prize.Exp || prize.AddExp);
    // Stones come with every study: alone they are no prize to show.
    showRewards(this, Coin || Diamond || Raffle || Props?.length ? prize : {}, more);
  }

  protected showLoss(comfort?: string) {
    this.win.visible = false;
    showOutcome(this, 'def', comfort);
  }

  /** An easier exercise, to do better next time. Word books don't have it. */
  protected practise(mode: WordMode, island: number) {
    if (island >= DEEP_SEA) Tool.tip(`当前关卡暂不支持${wordModes[mode].name}`);
    else if (hasStamina()) this.choose(mode);
  }

  /** A player who leaves gets what the parents have promised for this level. */
  protected quitGame() {
    const { ParentReward } = GameData;
    this.close();
    if (!ParentReward) return;
    GameData.ParentReward = undefined;
    openScreen('MarketAwardDialog', ParentReward);
  }

  protected choose(choice?: Choice) {
    if (this.isClose) return;
    Tool.closeGuide();
    this.emit('close', choice);
    super.close();
  }

  override close() {
    this.choose();
  }
}

/** What the server has told of a whole level, as a prize. */
export const prizeOf = ({ coin, diamond, stone, addExp, props }: WordGameResultModule): GamePrize => ({
  Coin: coin,
  Diamond: diamond,
  Stone: stone,
  AddExp: addExp,
  Props: props.map(({ propId, change }) => ({ PropID: propId, Change: change })),
});

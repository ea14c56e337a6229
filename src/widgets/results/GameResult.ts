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

/** One of the three buttons, what it says, and what it does. Where it stands follows from the order, not from its name. */
export type Way = [button: 'left' | 'middle' | 'right', text: string, go: () => void];

/** Ends a game with what it brought and up to three ways on. It raises "close" once, with what the player chose. */
export abstract class GameResult extends NewResultDialogUI {
  constructor(island?: number) {
    super();
    this.popupEffect = null;
    this.closeEffect = null;
    layGround(this, island);
    celebrateLevelUp(this);
  }

  /** From the way out to the way on, which stands out: so they stand side by side, whatever their names say. */
  protected offer(...ways: Way[]) {
    for (const [name, , go] of ways) this[`${name}Btn`].on('click', go, this);
    lineUp(...ways.map(([name, text]) => [this[`${name}Btn`], this[`${name}Label`], text] as const));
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

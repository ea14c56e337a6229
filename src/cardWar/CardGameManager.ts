import type { CardPlayer } from '../core/cardRecords';
import { GameData } from '../core/GameData';
import type { CardGame } from '../net/protocol/cardGame';

const MOST_ENERGY = 10;

/** How a card war stands, as its player knows it. */
export class CardGameManager {
  readonly GameId: number;
  readonly self: CardPlayer;
  readonly other: CardPlayer;
  /** The own hand, in the order in which it is shown. */
  handCards: number[];
  Round: number;
  /** Energy that is left in this round, and that it began with. */
  Cost = 0;
  TotalCost = 0;

  constructor({ GameId, Round, Players }: CardGame) {
    const own = GameData.accountInfoModule.accountId;
    this.GameId = GameId;
    this.Round = Round;
    this.self = Players.find(({ AccountId }) => AccountId === own) as CardPlayer;
    this.other = Players.find(({ AccountId }) => AccountId !== own) as CardPlayer;
    this.handCards = [...(this.self.HandCards ?? [])];
    this.renewEnergy();
  }

  beginRound() {
    this.Round++;
    this.renewEnergy();
  }

  private renewEnergy() {
    this.Cost = this.TotalCost = Math.min(this.Round, MOST_ENERGY);
  }
}

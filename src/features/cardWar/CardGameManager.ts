import type { CardPlayer } from '../../core/cardRecords';
import { GameDataController } from '../../core/controller/GameDataController';
import { GameData } from '../../core/GameData';
import { amongThese, energyOf } from '../../core/rules/cardWar';
import type { CardGame, Standing } from '../../net/protocol/cardWar';

/** One of the two players. */
export type Who = 'self' | 'other';

export const costOf = (card: number) => GameDataController.getCardMsgById(card)?.Cost ?? 0;

/** How a card war stands, as its player knows it. */
export class CardGameManager {
  readonly GameId: number;
  /** The player comes back to a running war. */
  readonly goesOn: boolean;
  readonly self: CardPlayer;
  readonly other: CardPlayer;
  /** The own hand, in the order in which it is shown. */
  handCards: number[];
  /** Cards that are left in the own deck. */
  deck: number;
  Round: number;
  /** Energy that is left in this round, and that it began with. */
  Cost = 0;
  TotalCost = 0;

  constructor({ GameId, Round, Process, Players }: CardGame) {
    const own = GameData.accountInfoModule.accountId;
    this.GameId = GameId;
    this.goesOn = Process > 0;
    this.Round = Round;
    this.self = { ...(Players.find(({ AccountId }) => AccountId === own) as CardPlayer) };
    this.other = { ...(Players.find(({ AccountId }) => AccountId !== own) as CardPlayer) };
    this.handCards = [...(this.self.HandCards ?? [])];
    this.deck = Math.max((this.self.CardList ?? []).length - this.handCards.length, 0);
    this.renewEnergy();
  }

  whoIs(accountId: number): Who {
    return accountId === this.self.AccountId ? 'self' : 'other';
  }

  beginRound(standing?: Standing) {
    this.Round = standing?.Round ?? this.Round + 1;
    this.renewEnergy();
    this.Cost = standing?.Cost ?? this.Cost;
  }

  play(cards: readonly number[]) {
    this.lose(cards);
    this.Cost -= cards.reduce((sum, card) => sum + costOf(card), 0);
  }

  /** Takes these cards out of the hand, each as often as it is named. */
  lose(cards: readonly number[]) {
    const isLost = amongThese(cards);
    this.handCards = this.handCards.filter((card) => !isLost(card));
  }

  /** The server has the last word on the hand: a play that came too late was none. */
  hold(told: readonly number[] = this.handCards) {
    const isKnown = amongThese(this.handCards);
    const drawn = told.filter((card) => !isKnown(card));
    this.handCards = [...this.handCards.filter(amongThese(told)), ...drawn];
  }

  /** How much blood the last words have cost each player. Nobody has less than nothing. */
  takeBloods(left: Record<string, number>): Record<Who, number> {
    const lostBy = (player: CardPlayer) => {
      const blood = left[player.AccountId] ?? player.Blood;
      const lost = player.Blood - blood;
      player.Blood = Math.max(blood, 0);
      return lost;
    };
    return { self: lostBy(this.self), other: lostBy(this.other) };
  }

  private renewEnergy() {
    this.Cost = this.TotalCost = energyOf(this.Round);
  }
}

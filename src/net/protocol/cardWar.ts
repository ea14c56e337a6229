import type { CardMatch } from '../../core/cardRecords';
import type { Reward } from '../../core/reward';
import type { LightWord, Meant } from '../../core/wordRecords';
import { answerEvent, grantedData, int, list, oneOf, op, push, quiet, read, reply } from './schema';

export interface CardGame extends CardMatch {
  /** 0 against the computer, 1 against a player. */
  GameType: number;
  Round: number;
  LastTime: number;
  /** 0 before the deal, 1 for a war that goes on already. */
  Process: number;
}

export interface CardWord extends Meant {
  Word: string;
}

export interface CardRankRow {
  Rid: number;
  AccountId: number;
  RealName: string;
  Num: number;
  HeadPortrait: string;
  ModelId: number;
  AvatarBox: number | string;
}

/** The blood that each player has left, by account id. */
type Bloods = Record<string, number>;

/** News of a war are counted: a player who comes back after a lost line is told again what they may have heard. */
interface Counted {
  Step?: number;
}

/** The player's hand after the event, as the server knows it. */
interface Hand extends Counted {
  HandCards?: number[];
}

/** `AddNum` names the cards that are drawn or taken. */
export interface MagicCard {
  EffectId: number;
  SendAccountId: number;
  AddNum: number | string;
}

export interface Standing {
  Round: number;
  Cost: number;
}

export interface CardGameEnd {
  LastBloods: Bloods;
  /** 1: won. */
  PassFlag: number;
  /** The loser has given up or gone away. */
  HasLeft?: boolean;
  /** `Score` is the change of the player's score. */
  Awards: Reward & { Score: number | string };
  /** 0 keeps the rank, 1 raises it, anything else lowers it. */
  Upgrade: number;
  /** The player's score after the war. */
  CardGameScore?: number;
  CardGameLevel?: number;
}

export const cardWar = {
  /** "0" plays against the computer, "1" against a player. */
  CardMatch: read('CardGame.Match', { GameType: oneOf('0', '1') }),
  OutMatch: op('CardGame.OutMatch', { GameType: int }),
  cardGameMatchSuccess: push('CardGame.MatchSuccess', grantedData<{ Game: CardMatch | CardGame }>()),
  StartSyn: op('CardGame.StartSyn', { GameId: int }, answerEvent()),
  cardGameStart: push('CardGame.Start', grantedData<{ Game: CardGame }>()),

  /** Throws two of the dealt cards away. */
  ChooseCardsSyn: op('CardGame.ChooseCardsSyn', { GameId: int, CardNos: list(int) }),
  cardGameChooseCards: push('CardGame.ChooseCards', grantedData<Hand>()),
  /** Plays cards; none passes the turn. */
  OutCardsSyn: op('CardGame.OutCardsSyn', { GameId: int, CardNos: list(int) }),
  cardGameOut: push(
    'CardGame.Out',
    grantedData<Counted & { CardNos: number[]; Words: { Words: CardWord[]; GameMode: number } }>(),
  ),
  /** What the opponent's words cost: 0, or minus the number of wrong answers. */
  BloodSyn: op('CardGame.BloodSyn', { GameId: int, BloodChange: int }, reply<{ Data: unknown }>()),
  cardGameNextRound: push(
    'CardGame.NextRound',
    grantedData<
      Hand & {
        LastBloods: Bloods;
        Cards: number[];
        LastCardNum: number;
        StartAccountId: number;
        /** For a player who comes back in the middle: the round, and the energy that is left in it. */
        Standing?: Standing;
      }
    >(),
  ),

  cardGameMagic: push('CardGame.Magic', grantedData<Counted & { StartAccountId: number }>()),
  /** The effect of the card comes as an event. */
  OutMagicCards: op('CardGame.OutMagicCards', { GameId: int, CardNo: int }),
  /** Ends the own magic turn. */
  OutMagicCardSyn: op('CardGame.OutMagicCardSyn', { GameId: int }),
  cardGameMagicOut: push('CardGame.MagicOut', grantedData<Counted & { MagicCards: MagicCard[] }>()),

  cardGameEnd: push('CardGame.End', grantedData<Counted & CardGameEnd>()),
  CardGameOutGame: op('CardGame.OutGame', { GameId: int }, quiet()),

  cardShow: read('CardGame.CardShow', {}, grantedData<number[]>()),
  CardWord: read('CardGame.CardWordCompress', { CardNo: int }, reply<{ Data: LightWord[] }>()),
  getCardGameRank: read(
    'Report.CardGameRank',
    {},
    reply<{ Data: { MyRank: CardRankRow; RankList: CardRankRow[] } }>(),
  ),
};

/*
 * Describes the messages of a card game between two sides, from the match to the rank list. The
 * client sends the `op` entries, and the server tells by `push` entries what happened, so many
 * requests name no answer type and their outcome has to be listened for separately. Requests made
 * within a game carry its `GameId`, while matching goes by `GameType` alone.
 */
import type { CardMatch } from '../../core/cardRecords';
import type { Reward } from '../../core/reward';
import { answerEvent, grantedAnswer, grantedData, int, list, oneOf, op, push, reply } from './schema';

/**
 * The full state comes with `CardGame_Start`; `CardGame_MatchSuccess` is typed as the plain
 * `CardMatch`, so the fields added here can't be relied on before the start.
 */
export interface CardGame extends CardMatch {
  /** 0 against the computer, 1 against a player. */
  GameType: number;
  Round: number;
  LastTime: number;
  Process: number;
}

/**
 * Comes as a bare list from `CardGame_CardWord`, but in `CardGame_Out` it is nested as
 * `Words.Words`, beside the one `GameMode` that goes with the whole list.
 */
export interface CardWord {
  Word: string;
  Cn: string;
  Symbol?: string;
}

/**
 * One shape for the player's own row, `MyRank`, and for the rows of `RankList`.
 */
export interface CardRankRow {
  Rid: number;
  AccountId: number;
  RealName: string;
  Num: number;
  HeadPortrait: string;
  ModelId: number;
  AvatarBox: number | string;
}

/** Who is left with how much blood, by account id. */
type Bloods = Record<string, number>;

/**
 * `CardGame_Match` takes `GameType` as the text '0' or '1' but `CardGame_OutMatch` takes an
 * integer, so the value has to be converted between the two.
 */
export const cardGame = {
  CardGame_Match: op('CardGame.Match', { GameType: oneOf('0', '1') }),
  CardGame_OutMatch: op('CardGame.OutMatch', { GameType: int }),
  CardGame_MatchSuccess: push('CardGame.MatchSuccess', grantedData<{ Game: CardMatch }>()),
  CardGame_StartSyn: op('CardGame.StartSyn', { GameId: int }, answerEvent()),
  CardGame_Start: push('CardGame.Start', grantedData<{ Game: CardGame }>()),

  CardGame_ChooseCardsSyn: op('CardGame.ChooseCardsSyn', { GameId: int, CardNos: list(int) }),
  CardGame_ChooseCards: push('CardGame.ChooseCards', grantedAnswer()),
  CardGame_OutCardsSyn: op('CardGame.OutCardsSyn', { GameId: int, CardNos: list(int) }),
  CardGame_Out: push(
    'CardGame.Out',
    grantedData<{ CardNos: number[]; Words: { Words: CardWord[]; GameMode: number } }>(),
  ),
  CardGame_BloodSyn: op('CardGame.BloodSyn', { GameId: int, BloodChange: int }, reply<{ Data: unknown }>()),
  CardGame_NextRound: push(
    'CardGame.NextRound',
    grantedData<{ LastBloods: Bloods; Cards: number[]; LastCardNum: number; StartAccountId: number }>(),
  ),

  CardGame_Magic: push('CardGame.Magic', grantedData<{ StartAccountId: number }>()),
  CardGame_OutMagicCards: op('CardGame.OutMagicCards', { GameId: int, CardNo: int }),
  CardGame_OutMagicCardSyn: op('CardGame.OutMagicCardSyn', { GameId: int }),
  CardGame_MagicOut: push(
    'CardGame.MagicOut',
    grantedData<{ MagicCards: { EffectId: number; SendAccountId: number; AddNum: number }[] }>(),
  ),

  /** `PassFlag` 1: won. `Upgrade`: 0 keeps the rank, 1 raises it, anything else lowers it. */
  CardGame_End: push(
    'CardGame.End',
    grantedData<{ LastBloods: Bloods; PassFlag: number; Awards: Reward; Upgrade: number }>(),
  ),
  CardGame_OutGame: op('CardGame.OutGame', { GameId: int }),

  CardGame_CardShow: op('CardGame.CardShow', {}, grantedData<number[]>()),
  CardGame_CardWord: op('CardGame.CardWordCompress', { CardNo: int }, reply<{ Data: CardWord[] }>()),
  Report_CardGameRank: op(
    'Report.CardGameRank',
    {},
    reply<{ Data: { MyRank: CardRankRow; RankList: CardRankRow[] } }>(),
  ),
};

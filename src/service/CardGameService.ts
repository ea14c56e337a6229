import { GameData } from '../core/GameData';
import { cardWar as rules } from '../core/rules/cardWar';
import { assign } from '../engine/assign';
import { cardWar } from '../net/protocol/cardWar';
import { service } from './service';

/** The card war. The opponent, and the player's score and rank, stand in the game's data. */
export class CardGameService extends service(cardWar, {
  cardGameMatchSuccess({ Data }) {
    GameData.matchData = Data.Game;
  },
  cardGameEnd({ Data: { Awards, Upgrade, CardGameScore, CardGameLevel } }) {
    const { matchData, userInfoModule } = GameData;
    const { extend } = userInfoModule;
    assign(GameData, { matchData: undefined, warId: 0 });
    if (!extend) return;
    // The login after a lost line may have counted the score already.
    if (CardGameScore !== undefined) return assign(extend, { CardGameScore, CardGameLevel });
    // A player who has lost the line may be told again, and it counts once.
    if (!matchData) return;
    extend.CardGameScore = (extend.CardGameScore ?? 0) + (Number(Awards.Score) || 0);
    extend.CardGameLevel = rules.limitedDan(extend.CardGameLevel + (Upgrade === 1 ? 1 : Upgrade && -1));
  },
}) {}

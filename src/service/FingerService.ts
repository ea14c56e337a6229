/*
 * Takes in the answers of the typing training. Starting and counting use the same `startGame` and
 * `countAnswer` as the levels in `GameService`, while a result passes through `keepResult` as
 * `TYPING` before the bus hears of it.
 */
import { GameData } from '../core/GameData';
import { ModuleFactory } from '../core/ModuleFactory';
import { MessageManager } from '../net/MessageManager';
import { typing } from '../net/protocol/typing';
import { keepResult, TYPING } from './levelResult';
import { countAnswer, startGame } from './runningGame';
import { service } from './service';

/** Typing training: practice with single keys, and battles with words. */
export class FingerService extends service(typing, {
  fingerPrizeListRequest({ Data }) {
    GameData.GamePrizeListDataModule = ModuleFactory.getGamePrizeListDataModule(Data);
  },
  fingerStartRequest: startGame,
  fingerSubmitRequest: countAnswer,
  fingerResult(reply) {
    // Comes before the messages, so listeners run after the result was handled. When it returns
    // nothing, none of the three is sent.
    const result = keepResult(reply, TYPING);
    if (!result) return;
    if (result.equipment) MessageManager.sendMessage('EQUIP_UPATE_MSG');
    MessageManager.sendMessage('FINGER_RESULT_NOTIFY_MSG');
    MessageManager.sendMessage('GAME_REPORT_RESPONSE_MSG', reply.PassHistory);
  },
}) {}

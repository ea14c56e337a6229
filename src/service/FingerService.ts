import { GameData } from '../core/GameData';
import { ModuleFactory } from '../core/ModuleFactory';
import { MessageEvent } from '../net/MessageEvent';
import { MessageManager } from '../net/MessageManager';
import type { Request } from '../net/protocol';
import { keepResult, TYPING } from './levelResult';
import { countAnswer, REPEATED, startGame } from './runningGame';
import { type Failed, Service, tipRefusal } from './Service';

const raise = (event: string, payload?: unknown) => MessageManager.sendMessage(event, payload);

/** Typing training: practice with single keys, and battles with words. */
export class FingerService extends Service {
  constructor() {
    super('FingerService');
    this.raiseData('Finger_PassSumTime');
    this.raise('Finger_RecAwards');
    this.answer('Finger_PrizeList', (reply) => {
      GameData.GamePrizeListDataModule = ModuleFactory.getGamePrizeListDataModule(reply.Data);
      raise(MessageEvent.FINGER_PRIZELIST_RESPONSE_MSG, reply);
    });
    this.answer('Finger_Start', (reply) => {
      startGame(reply);
      raise(MessageEvent.FINGER_START_RESPONSE_MSG);
    });
    this.answer('Finger_Submit', (reply) => {
      if (reply.Code === REPEATED) return;
      if (countAnswer(reply)) raise(MessageEvent.FINGER_SUBMIT_RESPONSE_MSG, reply.Result);
      else tipRefusal(reply);
    });
    this.answer('Finger_Result', (reply) => {
      const result = keepResult(reply, TYPING);
      if (!result) return;
      if (result.equipment) raise(MessageEvent.EQUIP_UPATE_MSG);
      raise(MessageEvent.FINGER_RESULT_NOTIFY_MSG);
      raise(MessageEvent.GAME_REPORT_RESPONSE_MSG, reply.PassHistory);
    });
    this.answer('Finger_ResultUp', (reply) => raise(MessageEvent.FINGER_RESULTUP_RESPONSE_MSG, reply));
  }

  fingerPrizeListRequest(gameMode: number, failed?: Failed) {
    this.call('Finger_PrizeList', { GameMode: String(gameMode) }, undefined, failed);
  }

  passSumTime(Difficulty: number | string, failed?: Failed) {
    this.call('Finger_PassSumTime', { Difficulty }, undefined, failed);
  }

  fingerStartRequest(gameMode: number, BigId: number, SmallId: number, Difficulty: number, failed?: Failed) {
    const fields = { GameMode: String(gameMode), BigId, SmallId, Difficulty };
    this.call('Finger_Start', fields, undefined, failed);
  }

  fingerSubmitRequest(Word: string, failed?: Failed) {
    this.call('Finger_Submit', { Word }, undefined, failed);
  }

  fingerResultUpRequest(result: Request<'Finger_ResultUp'>, failed?: Failed) {
    this.call('Finger_ResultUp', result, undefined, failed);
  }

  recAwards(failed?: Failed) {
    this.call('Finger_RecAwards', {}, undefined, failed);
  }
}

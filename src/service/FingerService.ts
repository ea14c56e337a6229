import { GameData } from '../core/GameData';
import { ModuleFactory } from '../core/ModuleFactory';
import { MessageEvent } from '../net/MessageEvent';
import type { Request } from '../net/protocol';
import { finger } from '../net/protocol/finger';
import { keepResult, TYPING } from './levelResult';
import { countAnswer, REPEATED, startGame } from './runningGame';
import { type Failed, REFUSED, raise, refuse, Service } from './Service';

/** Typing training: practice with single keys, and battles with words. */
export class FingerService extends Service<typeof finger> {
  constructor() {
    super('FingerService', finger);
    this.answer('Finger_PrizeList', (reply) => {
      GameData.GamePrizeListDataModule = ModuleFactory.getGamePrizeListDataModule(reply.Data);
      raise(MessageEvent.FINGER_PRIZELIST_RESPONSE_MSG, reply);
    });
    this.answer('Finger_Start', (reply) => {
      startGame(reply);
      raise(MessageEvent.FINGER_START_RESPONSE_MSG);
    });
    this.answer('Finger_Submit', (reply) => {
      if (reply.Code === REPEATED) return REFUSED;
      if (!countAnswer(reply)) return refuse(reply);
      raise(MessageEvent.FINGER_SUBMIT_RESPONSE_MSG, reply.Result);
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
    this.request('Finger_PrizeList', { GameMode: String(gameMode) }, failed);
  }

  passSumTime(Difficulty: number | string, failed?: Failed) {
    this.request('Finger_PassSumTime', { Difficulty }, failed);
  }

  fingerStartRequest(gameMode: number, BigId: number, SmallId: number, Difficulty: number, failed?: Failed) {
    const fields = { GameMode: String(gameMode), BigId, SmallId, Difficulty };
    this.request('Finger_Start', fields, failed);
  }

  fingerSubmitRequest(Word: string, failed?: Failed) {
    this.request('Finger_Submit', { Word }, failed);
  }

  fingerResultUpRequest(result: Request<'Finger_ResultUp'>, failed?: Failed) {
    this.request('Finger_ResultUp', result, failed);
  }

  recAwards(failed?: Failed) {
    this.request('Finger_RecAwards', {}, failed);
  }
}

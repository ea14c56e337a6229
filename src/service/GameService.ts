/*
 * Follows a level from start to result and passes on what the server says about it. `levelEnds`
 * and `levelEnded` frame the end: the first runs before the end request is sent, the second when
 * the result arrives or the end is refused. `gameResult` then keeps the outcome, updates progress
 * and sends its messages, in that order. `meaningEnd` and `gameErrorNum` stand outside this frame.
 */
import { GameData } from '../core/GameData';
import { ModuleFactory } from '../core/ModuleFactory';
import { progress } from '../core/progress';
import { GRANTED } from '../net/answers';
import { MessageManager } from '../net/MessageManager';
import { battles } from '../net/protocol/battles';
import { levelRanking } from '../net/protocol/levelRanking';
import { news } from '../net/protocol/news';
import { reading } from '../net/protocol/reading';
import { review } from '../net/protocol/review';
import { studyCalendar } from '../net/protocol/studyCalendar';
import { typingReport } from '../net/protocol/typingReport';
import { wordLists } from '../net/protocol/wordLists';
import { levelEnded, levelEnds } from './endingLevel';
import { keepResult, LEVEL } from './levelResult';
import { countAnswer, startGame } from './runningGame';
import { service } from './service';

/** Levels that the server leads word by word; review and error book; study calendar, notices and statistics. */
export class GameService extends service(
  {
    ...battles,
    ...reading,
    ...review,
    ...wordLists,
    ...levelRanking,
    ...studyCalendar,
    ...news,
    ...typingReport,
  },
  {
    startRequest: startGame,
    submitRequest: countAnswer,
    // A granted end leaves the level open, because `gameResult` closes it. After a refusal it's
    // closed here.
    endRequest({ Code }) {
      if (Code !== GRANTED) levelEnded();
    },
    gameResult(reply) {
      // Called before anything can return early, so the level is closed even when `keepResult`
      // yields nothing. The level it returns is also the payload of the result message.
      const level = levelEnded();
      const { PassHistory, Prize } = reply;
      const result = keepResult(reply, LEVEL, level);
      if (!result) return;
      GameData.ParentReward = Prize?.ParentReward;
      if (result.equipment) MessageManager.sendMessage('EQUIP_UPATE_MSG');
      // Progress hears of the pass before the messages below go out, so their listeners run after
      // it.
      progress.told(PassHistory);
      MessageManager.sendMessage('GAME_RESULT_NOTIFY_MSG', level);
      MessageManager.sendMessage('GAME_REPORT_RESPONSE_MSG', PassHistory);
    },
    meaningEnd({ PassHistory }) {
      progress.told(PassHistory);
      MessageManager.sendMessage('GAME_REPORT_RESPONSE_MSG', PassHistory);
    },
    gameErrorNum({ Data }) {
      GameData.gameErrorNumModule = ModuleFactory.getGameErrorNum(Data);
      MessageManager.sendMessage('GAME_ERROR_NUM_RESPONSE_MSG');
    },
  },
) {
  constructor() {
    super();
    // Called later without a `this`, so it has to work from `owner` alone.
    const { endRequest } = this;
    this.endRequest = (owner) => {
      // Must precede the request, since its refusal or the result calls `levelEnded`.
      levelEnds();
      return endRequest(owner);
    };
  }
}

import { onSentenceAsked } from '../core/controller/exampleSentence';
import { achievements } from '../net/protocol/achievements';
import { dubbing } from '../net/protocol/dubbing';
import { friends } from '../net/protocol/friends';
import { grammar } from '../net/protocol/grammar';
import { mail } from '../net/protocol/mail';
import { phonics } from '../net/protocol/phonics';
import { video } from '../net/protocol/video';
import { vocabulary } from '../net/protocol/vocabulary';
import { worldBoss } from '../net/protocol/worldBoss';
import { setShell } from '../net/shell';
import { accountService } from './accountService';
import { activityService } from './activityService';
import { cardGameService } from './cardGameService';
import { courseGameService } from './courseGameService';
import { fingerService } from './fingerService';
import { gameService } from './gameService';
import { houseService } from './houseService';
import { mywordService } from './mywordService';
import { petService } from './petService';
import { propService } from './propService';
import { service } from './service';
import { taskService } from './taskService';
import { wordGameService } from './wordGameService';
import { wordService } from './wordService';

/**
 * All that can be asked of the game server, area by area; `src/net/protocol/` describes each operation in one line.
 * An area whose answers change the game's data has a file of its own beside this one.
 */
export const PbServiceManager = {
  accountService,
  petService,
  gameService,
  taskService,
  propService,
  wordService,
  videoService: service(video),
  achievementService: service(achievements),
  entranceExamService: service(vocabulary),
  grammarTrainService: service(grammar),
  fingerService,
  pronounceService: service(dubbing),
  phonicsKidsService: service(phonics),
  friendService: service({ ...friends, ...mail }),
  houseService,
  worldBossService: service(worldBoss),
  cardGameService,
  activityService,
  mywordService,
  courseGameService,
  wordGameService,
};

setShell({ greet: accountService.greet });
onSentenceAsked(async (Word, Cn, done) => {
  const answer = await mywordService.WordCnNearSentence(mywordService, { Word, Cn });
  done(answer?.Data);
});

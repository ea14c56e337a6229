/*
 * Creates one instance of each service as the module loads, and connects two of them to code that
 * reaches them through hooks. Services built on `Service` register their listeners in the
 * constructor, so loading this module is also what makes them hear the server. The hooks are set
 * last, when the instances they use exist.
 */
import { onSentenceAsked } from '../core/controller/exampleSentence';
import { setShell } from '../net/shell';
import { AccountService } from './AccountService';
import { AchievementService } from './AchievementService';
import { ActivityService } from './ActivityService';
import { CardGameService } from './CardGameService';
import { CourseGameService } from './CourseGameService';
import { FingerService } from './FingerService';
import { GameService } from './GameService';
import { HouseService } from './HouseService';
import { MyWordService } from './MyWordService';
import { PetService } from './PetService';
import { PropService } from './PropService';
import {
  BossGameService,
  EntranceExamService,
  FriendService,
  GrammarTrainService,
  PhonicsKidsService,
  PkGameService,
  PronounceService,
  SentenceService,
  SpellGameService,
  SynchroStudyService,
  SyntaxService,
  VideoService,
  WordMountainService,
  WorldBossService,
} from './plainServices';
import { TaskService } from './TaskService';
import { WordGameService } from './WordGameService';
import { WordService } from './WordService';

/**
 * All that can be asked of the game server; `src/net/protocol/` describes each operation in one line. A service whose
 * answers change the game's data has a file of its own beside this one.
 */
export const PbServiceManager = {
  accountService: new AccountService(),
  petService: new PetService(),
  gameService: new GameService(),
  taskService: new TaskService(),
  propService: new PropService(),
  bossGameService: new BossGameService(),
  syntaxService: new SyntaxService(),
  wordService: new WordService(),
  videoService: new VideoService(),
  achievementService: new AchievementService(),
  sentenceService: new SentenceService(),
  pkGameService: new PkGameService(),
  spellGameService: new SpellGameService(),
  entranceExamService: new EntranceExamService(),
  grammarTrainService: new GrammarTrainService(),
  fingerService: new FingerService(),
  wordMountainService: new WordMountainService(),
  pronounceService: new PronounceService(),
  syncStudyService: new SynchroStudyService(),
  phonicsKidsService: new PhonicsKidsService(),
  friendService: new FriendService(),
  houseService: new HouseService(),
  worldBossService: new WorldBossService(),
  cardGameService: new CardGameService(),
  activityService: new ActivityService(),
  mywordService: new MyWordService(),
  courseGameService: new CourseGameService(),
  wordGameService: new WordGameService(),
};

/**
 * Taken from the object above, so the hooks share their instances, and with them any waiting
 * calls, with every other user of `PbServiceManager`.
 */
const { accountService, mywordService } = PbServiceManager;
// The arrow function calls `greet` on its service and looks it up at each call. Handing over the
// bare method would lose its `this`.
setShell({ greet: (token) => accountService.greet(token) });
// Example sentences are asked for with a callback, while the service returns a promise; this
// function joins the two.
onSentenceAsked(async (Word, Cn, done) => {
  // The first argument is the owner of the request. No screen stands behind this one, so the
  // service names itself, as `MyWordService` does when it reloads its collection.
  const answer = await mywordService.WordCnNearSentence(mywordService, { Word, Cn });
  // Runs with undefined when the request resolves to nothing, so whoever asked still hears back.
  done(answer?.Data);
});

import { onSentenceAsked } from '../core/rules/exampleSentence';
import { setShell } from '../net/shell';
import { AccountService } from './AccountService';
import { AchievementService } from './AchievementService';
import { ActivityService } from './ActivityService';
import { CardGameService } from './CardGameService';
import { CourseGameService } from './CourseGameService';
import { EntranceExamService } from './EntranceExamService';
import { FingerService } from './FingerService';
import { FriendService } from './FriendService';
import { GameService } from './GameService';
import { GrammarTrainService } from './GrammarTrainService';
import { HouseService } from './HouseService';
import { MyWordService } from './MyWordService';
import { PetService } from './PetService';
import { PhonicsKidsService } from './PhonicsKidsService';
import { PronounceService } from './PronounceService';
import { PropService } from './PropService';
import { SilentService } from './SilentService';
import { TaskService } from './TaskService';
import { VideoService } from './VideoService';
import { WordGameService } from './WordGameService';
import { WordService } from './WordService';
import { WorldBossService } from './WorldBossService';

/**
 * Every service, made once. They listen to the server in this order.
 *
 * What an operation brings comes to its `done`, or, where it has none, to everybody as the event of its key:
 * `MessageManager.addMessage('Game_Words', this.name, (words) => ..., this)`. `failed` runs when nothing will come.
 */
export const PbServiceManager = {
  accountService: new AccountService(),
  petService: new PetService(),
  gameService: new GameService(),
  taskService: new TaskService(),
  propService: new PropService(),
  bossGameService: new SilentService('BossGameService'),
  syntaxService: new SilentService('SyntaxService'),
  wordService: new WordService(),
  videoService: new VideoService(),
  achievementService: new AchievementService(),
  sentenceService: new SilentService('SentenceService'),
  pkGameService: new SilentService('PkGameService'),
  spellGameService: new SilentService('SpellGameService'),
  entranceExamService: new EntranceExamService(),
  grammarTrainService: new GrammarTrainService(),
  fingerService: new FingerService(),
  wordMountainService: new SilentService('WordMountainService'),
  pronounceService: new PronounceService(),
  syncStudyService: new SilentService('SynchroStudyService'),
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

setShell({ greet: (memberToken) => PbServiceManager.accountService.accountInitRequest(memberToken) });
onSentenceAsked((word, meaning, done) =>
  PbServiceManager.mywordService.WordCnNearSentence(word, meaning, ({ Data }) => done(Data)),
);

import type { Dialog } from '../../engine/screen';
import type { CardMatch } from '../cardRecords';
import type { AccountInfoModule, UserInfoModule } from '../records/account';
import type { PetModule } from '../records/pet';
import type { PropDataModule, PropModule } from '../records/prop';
import type { LevelPrize } from '../reward';
import type {
  Achievements,
  Activity,
  Bubble,
  DressUp,
  Extend,
  GrowthTasks,
  Space,
  Stamina,
  WeekTasks,
} from '../serverRecords';
import type { BookCatalogueRecord } from '../textbookRecords';

/** The player and what belongs to them. */
export class Player {
  userInfoModule!: UserInfoModule;
  accountInfoModule!: AccountInfoModule;
  /** The first one is with the player: `getPetModule`. */
  petModuleList?: PetModule[];
  propModuleList!: PropModule[];
  /** The shop, as a list and by type of prop. */
  propDataList?: PropDataModule[];
  propDataMap?: Record<string, PropDataModule[]>;

  DressUp!: DressUp;
  MySpace!: Space;
  StealInfo?: Bubble[];

  StaminaRecovery!: Stamina;
  /** How often stamina was bought today. */
  BuyStaminaNum!: number;
  ExtendData!: Extend;
  ZoneId!: number;
  /** 1 is the family edition, any other the student edition. */
  portType?: number;
  /** 1 once a parent reads the weekly study report. */
  ParentId?: number;

  PassedNum = 0;
  TotalPassedNum = 0;
  /** In minutes. */
  StudyTime?: number;
  CurrentlyWorldBoss?: number;
  WordNums?: Record<string, number>;
  collectWord: { Word: string }[] = [];
  /** All word books that there are. They don't change while the game runs. */
  allBooksData?: BookCatalogueRecord[];

  /** Modules with news. */
  redDots: number[] = [];
  actData?: Activity[];
  newbieGiftData?: Activity;
  newbieTask?: GrowthTasks;
  newbieComplete = true;
  weekTask?: WeekTasks;
  achievements?: Achievements;
  /** Medals of the phonics games that were claimed. */
  RecMedalIdList: { MedalId: number }[] = [];
  freindMsgDot = 0;
  /** How many online rewards were collected, up to 3. */
  OnlineAwardState = 0;

  /** Whom the player fights in the card war, as soon as somebody was found. */
  matchData?: CardMatch;
  /** The card war that goes on: who has loaded the page anew can go back to it, or give it up. 0: none. */
  warId = 0;

  /** -1 hatched, 0 an egg, 1 about to hatch. */
  eggState = -1;
  addCeData?: { AddCe: number; CurrentCe: number };
  levelUp?: number;
  /** Waits for the end of a battle. */
  lvUpDialog?: Dialog;
  /** A present of the parents for the level just passed. */
  ParentReward?: LevelPrize['ParentReward'];
}

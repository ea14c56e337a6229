import type { Reward } from '../../core/reward';
import type {
  Activity,
  Bubble,
  DressUp,
  Face,
  GrowthTask,
  GrowthTasks,
  Prop,
  Raffle,
  Space,
  Stamina,
  User,
  UserInfo,
  WeekTasks,
} from '../../core/serverRecords';
import {
  answerEvent,
  dataEvent,
  fleeting,
  grantedData,
  handled,
  int,
  op,
  optional,
  push,
  quiet,
  read,
  reply,
  spend,
  text,
  textOrInt,
} from './schema';

/** All that the hub needs at once, given after each opening of the connection. */
export interface Login {
  User: User;
  Props: Prop[];
  DressUp: DressUp;
  MySpace: Space;
  StaminaRecovery: Stamina;
  BuyStaminaNum: number;
  WeekTask: WeekTasks;
  NewbieTask: GrowthTasks;
  Acts: Activity[];
  /** Modules with news. */
  RedDots: number[];
  OnlineAwardState: number;
  MyFriendRedDot: number;
  ServerTime: string | number;
  StealInfo: Bubble[];
  /** Opens the encrypted frames that follow. */
  Key: string;
  /** The furthest level: "island,level". */
  PassHistory?: string;
}

export interface Profile {
  UserInfo: UserInfo;
  RankNum: number;
  StudyWord: number;
  PassedNum: number;
  TotalPassedNum: number;
  /** In minutes. */
  StudyTime: number;
  CurrentlyWorldBoss: number;
  WordNums: Record<string, number>;
  WeekDayTimeReport: { Day: string; TotalTime: number }[];
  StudyUpFinger: number;
  StudyUpSymbol: number;
  StudyUpCourse: number;
  TotalSpeechNum: number;
  ContinuousLogin: number;
}

export interface RankRow extends Face {
  Rid: number;
  AccountId: number;
  Level: number;
  Num: number;
  Ce: number;
}

export interface Ranking {
  MyRank: RankRow;
  RankList: RankRow[];
}

export interface LevelUp {
  CurrentLevel: number;
  CurrentExp: number;
  AddExp: number;
  UpFlag: number;
  AddStamina?: number;
  Awards?: { Coin?: number; Diamond?: number; Props?: { PropId: number; Change: number }[] };
}

export interface MoneyChange {
  TotalCoin: number;
  ChangeCoin: number;
  TotalDiamond: number;
  ChangeDiamond: number;
  /** Soul stones. */
  TotalStone?: number;
}

export const account = {
  /** Greets the server after each opening of the connection; the transport asks for it. */
  accountInitRequest: fleeting(
    'Account.Init',
    { MemberToken: text, Version: optional(text) },
    quiet<{ Data: Login }>(),
  ),
  /** The first choice of a role. */
  accountRoleRequest: op(
    'Account.Role',
    { RoleId: int },
    reply<{ Data: { RoleId: number; DressUp: DressUp } }>(),
  ),
  accountChangeRoleRequest: spend(
    'Account.ChangeRole',
    { AccountId: int, RoleId: int },
    reply<{ Data: { DressUp: DressUp } }>(),
  ),
  /** The search for friends sends what the player typed. */
  accountInfo: read('Account.Info', { AccountId: optional(textOrInt) }, quiet<Profile>()),
  accountIdInfo: push('AccountId.Info', quiet<Profile>()),

  moneyChange: push('Money.Change', quiet<{ Data: MoneyChange }>()),
  /** Either experience, or combat power alone. */
  accountAddExp: push('Account.AddExp', dataEvent<Partial<LevelUp> & { Ce?: number }>()),
  accountAddCe: push('Account.AddCe', quiet<{ Data: { AddCe: number; CurrentCe: number } }>()),
  accountStaminaChange: push('Account.StaminaChange', dataEvent<{ CurrentStamina: number }>()),
  accountMainTaskUpdate: push('Account.MainTaskUpdate', dataEvent<GrowthTask>()),
  /** The family edition's time of this week is used up. */
  accountFull: push('Account.Full', answerEvent(), 'ACCOUNT_FULL_NOTIFY_MSG'),
  /** The teacher has ended the class. */
  accountManageClose: push('Account.ManageClose', answerEvent(), 'SOCKET_TEACHERCLOSE_MSG'),
  accountWechatFocus: push('Account.WechatFocus', answerEvent()),
  boardPass: push('Board.Pass'),
  /** The error book is full. */
  errorWordMax: push('ErrorWord.Max', answerEvent(), 'ERROR_WORD_MAX_NOTIFY_MSG'),

  accountNewbieTask: read('Account.NewbieTask', {}, quiet<{ NewbieTask?: GrowthTasks | null }>()),
  newbieTaskReward: op('Account.NewbieReward', { TaskId: int }, reply<{ Awards: Reward }>()),
  /** Asks for the next reward of the time online. */
  onlineAwardGet: read('OnlineAward.Get', {}, reply<{ Data: Reward }>()),
  /** Claims what the time online has earned. `OnlineAwardState` counts today's gifts. */
  onlineAwardRec: op('OnlineAward.Rec', {}, reply<{ Data: Reward; OnlineAwardState?: number }>()),
  /** Claims the reward of the eye-care break. */
  LockedAwards: op('Account.LockedAwards', {}, reply<{ Data: Reward }>()),
  RecVideoAward: op('Account.RecVideoAward', { AwardId: text }, reply<{ Data: Reward }>()),

  /** Refreshes tickets and milestones of the prize draw. */
  RaffleInfo: read('Account.RaffleInfo', {}, dataEvent<Raffle>()),
  /** Draws with so many tickets; a refused draw brings no prizes. */
  Raffle: spend('Account.Raffle', { RaffleNum: int }, handled<{ RaffleNum: number; Data: Reward }>()),
  /** Opens the chest of a milestone. */
  RecRaffleNumAward: op('Account.RecRaffleNumAward', { RaffleNum: int }, reply<{ Data: Reward }>()),

  wordNumRank: read('Report.WordNumRank', {}, reply<{ Data: Ranking }>()),
  ceRank: read('Report.CeRank', {}, reply<{ Data: Ranking }>()),
  gameNumRank: read('Report.GameNumRank', {}, reply<{ Data: Ranking }>()),

  /** Renames the player. `EditRealNameNum` counts this month's names. */
  accountEidt: spend(
    'Account.EditRealName',
    { RealName: text },
    grantedData<{ RealName: string }, { EditRealNameNum?: number }>(),
  ),
  /** Changes the password. */
  accountEditRequest: op('Account.ResetPwd', { LoginPwd: text }),
  AccountDel: fleeting('Account.Del', { AccountName: text, LoginPwd: text, Mobile: text, Remark: text }),
  /** Sends a wish or feedback. */
  accountProposalRequest: op('Account.Proposal', { Content: text }),
  /** Saves the worn medals: ids joined by commas. */
  UpdateMedalSet: op('Account.UpdateMedalSet', { MedalSet: text }, reply<{ Data: string }>()),
  upgradeRoleLevel: spend('Account.UpgradeRoleLevel', {}, reply<{ Data: { RoleLevel: number } }>()),
  /** Reports a step of the newbie guide. */
  accountStepRequest: op('Account.Step', { Step: int }, quiet()),
  /** The next login begins with the story. */
  GuideReset: op('Account.GuideReset', {}),

  /** How long a word took to spell, in milliseconds. */
  spellTimeUpRequest: fleeting(
    'Monite.SpellTimeUp',
    {
      AccountId: int,
      BigId: textOrInt,
      Word: text,
      TotalTime: int,
      WordTime: int,
      LetterTime: int,
    },
    quiet(),
  ),
  /** A player's hint that a word's picture, voice or meaning is wrong. */
  moniteBugUpRequest: op(
    'Monite.BugUp',
    {
      AccountId: int,
      ModuleName: text,
      Info: text,
      WordCn: text,
      WordEn: text,
      Pic: text,
      Sound: text,
      Remarks: text,
    },
    reply(),
  ),
  /** The serial number that the speech engine has on this device. */
  moniteChivoxSNUp: fleeting(
    'Monite.ChivoxSNUp',
    { AccountId: int, DeviceId: text, ChivoxSN: text },
    quiet(),
  ),
};

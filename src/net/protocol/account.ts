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
  grantedData,
  int,
  op,
  optional,
  push,
  reply,
  text,
  textOrInt,
  unused,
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

export const account = {
  Account_Init: op('Account.Init', { MemberToken: text, Version: optional(text) }, reply<{ Data: Login }>()),
  Account_Role: op('Account.Role', { RoleId: int }, reply<{ Data: { RoleId: number; DressUp: DressUp } }>()),
  Account_ChangeRole: op(
    'Account.ChangeRole',
    { AccountId: int, RoleId: int },
    reply<{ Data: { DressUp: DressUp } }>(),
  ),
  /** The search for friends sends what the player typed. */
  Account_Info: op('Account.Info', { AccountId: optional(textOrInt) }, reply<Profile>()),
  AccountId_Info: push('AccountId.Info', reply<Profile>()),

  Money_Change: push(
    'Money.Change',
    reply<{ Data: { TotalCoin: number; ChangeCoin: number; TotalDiamond: number; ChangeDiamond: number } }>(),
  ),
  /** Either experience, or combat power alone. */
  Account_AddExp: push('Account.AddExp', reply<{ Data: Partial<LevelUp> & { Ce?: number } }>()),
  Account_AddCe: push('Account.AddCe', reply<{ Data: { AddCe: number; CurrentCe: number } }>()),
  Account_StaminaChange: push('Account.StaminaChange', reply<{ Data: { CurrentStamina: number } }>()),
  Account_MainTaskUpdate: push('Account.MainTaskUpdate', reply<{ Data: GrowthTask }>()),
  Account_Full: push('Account.Full'),
  Account_ManageClose: push('Account.ManageClose'),
  Account_WechatFocus: push('Account.WechatFocus', answerEvent()),
  Board_Pass: push('Board.Pass'),
  ErrorWord_Max: push('ErrorWord.Max'),

  Account_NewbieTask: op('Account.NewbieTask', {}, reply<{ NewbieTask: GrowthTasks }>()),
  Account_NewbieTaskReward: op('Account.NewbieReward', { TaskId: int }, reply<{ Awards: Reward }>()),
  OnlineAward_Get: op('OnlineAward.Get', {}, dataEvent<Reward>()),
  OnlineAward_Rec: op('OnlineAward.Rec', {}, reply<{ Data: Reward }>()),
  Account_RewardList: op('Account.RewardList', {}, dataEvent()),
  Account_LockedAwards: op('Account.LockedAwards', {}, reply<{ Data: Reward }>()),
  Account_RecVideoAward: op('Account.RecVideoAward', { AwardId: text }, reply<{ Data: Reward }>()),
  Account_AddCoin: op('Account.AddCoin', { Coin: int }),

  Account_RaffleInfo: op('Account.RaffleInfo', {}, dataEvent<Raffle>()),
  Account_Raffle: op('Account.Raffle', { RaffleNum: int }, reply<{ RaffleNum: number; Data: Reward }>()),
  Account_RecRaffleNumAward: op('Account.RecRaffleNumAward', { RaffleNum: int }, grantedData<Reward>()),

  Report_WordNumRank: op('Report.WordNumRank', {}, dataEvent<Ranking>()),
  Report_CeRank: op('Report.CeRank', {}, dataEvent<Ranking>()),
  Report_GameNumRank: op('Report.GameNumRank', {}, dataEvent<Ranking>()),

  Account_EditRealName: op('Account.EditRealName', { RealName: text }, dataEvent()),
  Account_ResetPwd: op('Account.ResetPwd', { LoginPwd: text }),
  Account_EditAccountPwd: op('Account.EditAccountPwd', { AccountName: text, LoginPwd: text }),
  Account_Del: op('Account.Del', { AccountName: text, LoginPwd: text, Mobile: text, Remark: text }),
  Account_Proposal: op('Account.Proposal', { Content: text }, answerEvent()),
  Account_UpdateMedalSet: op('Account.UpdateMedalSet', { MedalSet: text }, answerEvent<{ Data: string }>()),
  Account_UpgradeRoleLevel: op(
    'Account.UpgradeRoleLevel',
    {},
    answerEvent<{ Data: { RoleLevel: number } }>(),
  ),
  Account_Step: op('Account.Step', { Step: int }),
  Account_GuideReset: op('Account.GuideReset', {}, answerEvent()),

  SpellTime_Up: op('Monite.SpellTimeUp', {
    AccountId: int,
    BigId: textOrInt,
    Word: text,
    TotalTime: int,
    WordTime: int,
    LetterTime: int,
  }),
  Monite_BugUp: op('Monite.BugUp', {
    AccountId: int,
    ModuleName: text,
    Info: text,
    WordCn: text,
    WordEn: text,
    Pic: text,
    Sound: text,
    Remarks: text,
  }),
  Monite_ChivoxSNUp: op('Monite.ChivoxSNUp', { AccountId: int, DeviceId: text, ChivoxSN: text }),

  Monite_Up: unused('Monite.Up'),
  Account_Heart: unused('Account.Heart'),
  Account_Task: unused('Account.Task'),
  Account_StudyWord: unused('Account.StudyWord'),
  DayTime_Reset: unused('DayTime.Reset'),
  DayTime_GetWeekDayTime: unused('DayTime.GetWeekDayTime'),
  Interface_SysParams: unused('Interface.SysParams'),
};

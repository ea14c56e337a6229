import type {
  Activity,
  Bubble,
  DressUp,
  GrowthTasks,
  Prop,
  Space,
  Stamina,
  User,
  WeekTasks,
} from '../../core/serverRecords';
import {
  answerEvent,
  dataEvent,
  elsewhere,
  fleeting,
  grantedAnswer,
  int,
  newsEvent,
  op,
  optional,
  push,
  quiet,
  quietEvent,
  read,
  spend,
  text,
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
  /** The card war that goes on, also without the player; 0: none. */
  WarId?: number;
  ServerTime: string | number;
  StealInfo: Bubble[];
  /** The key that opens the encrypted frames after this. */
  Key: string;
  /** The furthest level: "island,level". */
  PassHistory?: string;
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

/** Login, role, and changes that come without being asked. */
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
    grantedAnswer<{ Data: { RoleId: number; DressUp: DressUp } }>(),
    'ACCOUNT_ROLE_RESPONSE_MSG',
  ),
  accountChangeRoleRequest: spend(
    'Account.ChangeRole',
    { AccountId: int, RoleId: int },
    grantedAnswer<{ Data: { DressUp: DressUp } }>(),
    'ACCOUNT_CHANGE_ROLE_RESPONSE_MSG',
  ),
  /** Changes the password. */
  accountEditRequest: op('Account.ResetPwd', { LoginPwd: text }),
  /** Gives a guest's account a name and a password. */
  EditAccountPwd: elsewhere(op('Account.EditAccountPwd', { AccountName: text, LoginPwd: text })),
  /** Reports a step of the newbie guide. */
  accountStepRequest: op('Account.Step', { Step: int }, quietEvent(), 'ACCOUNT_STEP_RESPONSE_MSG'),

  moneyChange: push('Money.Change', quiet<{ Data: MoneyChange }>()),
  /** Either experience, or combat power alone. */
  accountAddExp: push('Account.AddExp', dataEvent<Partial<LevelUp> & { Ce?: number }>()),
  accountAddCe: push('Account.AddCe', quiet<{ Data: { AddCe: number; CurrentCe: number } }>()),
  accountStaminaChange: push('Account.StaminaChange', dataEvent<{ CurrentStamina: number }>()),
  /** The family edition's time of this week is used up. */
  accountFull: push('Account.Full', answerEvent(), 'ACCOUNT_FULL_NOTIFY_MSG'),
  /** The teacher has ended the class. */
  accountManageClose: push('Account.ManageClose', answerEvent(), 'SOCKET_TEACHERCLOSE_MSG'),
  accountWechatFocus: push('Account.WechatFocus', answerEvent()),
  boardPass: push('Board.Pass', newsEvent(), 'BOARD_PASS_NOTIFY_MSG'),
  /** The error book is full. */
  errorWordMax: push('ErrorWord.Max', answerEvent(), 'ERROR_WORD_MAX_NOTIFY_MSG'),

  HeartBeat: elsewhere(fleeting('Account.Heart', {}, quiet())),
  accountRewardList: elsewhere(read('Account.RewardList', {}, dataEvent())),
  addCoin: elsewhere(op('Account.AddCoin', { Coin: int })),
  accountTaskRequest: elsewhere(
    read('Account.Task', {}, newsEvent<{ Task: unknown }>(), 'ACCOUNT_TASK_RESPONSE_MSG'),
  ),
  accountStudyWord: elsewhere(read('Account.StudyWord', {}, newsEvent(), 'ACCOUNT_STUDY_WORD_RESPONSE_MSG')),
  /** Limits of the time at play, day by day. */
  dayTimeResetRequest: elsewhere(
    op('DayTime.Reset', { Day: int }, newsEvent(), 'DAYTIME_RESET_RESPONSE_MSG'),
  ),
  dayTimeGetWeekDayTimeRequest: elsewhere(
    read(
      'DayTime.GetWeekDayTime',
      {},
      newsEvent<{ Data: unknown; ResetFlag: number }>(),
      'DAYTIME_GETWEEKDAYTIME_RESPONSE_MSG',
    ),
  ),
  interFaceSysParamsRequest: elsewhere(
    read('Interface.SysParams', { paramkey: text }, newsEvent(), 'INTERFACE_SYSPARAMS_RESPONSE_MSG'),
  ),
};

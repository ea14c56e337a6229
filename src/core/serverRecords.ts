import type { PropGain, Reward } from './reward';
import type { GrowthState } from './rules/growthState';
import type { Goal } from './rules/weekGoals';

/** Records of a player as the server writes them. */

/** What a player wears: slot name to dress prop, 0 for an empty slot. */
export type DressUp = Record<string, number>;

/** A prop and how many of it: what an upgrade costs or a recipe takes. */
export interface PropCount {
  PropId: number;
  Num: number;
}

export interface Pet {
  PetId: number;
  PetModelId: number;
  PetLevel: number;
  Equipment1?: string;
  Equipment2?: string;
  Equipment3?: string;
  Equipment4?: string;
  Equipment5?: string;
  Equipment6?: string;
  CreateTime: string | number;
  Closeness?: number;
  Friendliness?: number;
  /** What the next stage asks for. */
  UpNeedProp?: {
    Coin: number;
    Diamond: number;
    Level: number;
    NeedCloseness: number;
    NeedProps: PropCount[];
    RoleLevel: number;
    Stone: number;
  };
}

/** One entry of the bag. */
export interface Prop {
  PropID: number;
  Total: number;
  Change?: number;
  PropName?: string;
  PropType?: number;
  ModuleId?: number;
  Level?: number | string;
}

/** Tickets for the prize draw of the review plan, and how far it got. */
export interface Raffle {
  RaffleNum: number;
  /** `RecStatus` holds the milestones "300", "600" and "1000": 1 once the chest was claimed. */
  RaffleData: { TotalNum: number; RecStatus: Record<string, number> };
}

/** What belongs to an account beside its money. */
export interface Extend extends Raffle {
  Stone: number;
  /** Ids of the worn medals, joined by commas. */
  MedalSet: string;
  /** Dan and points of the card war. */
  CardGameLevel: number;
  CardGameScore?: number;
  /** How often the player was renamed this month. */
  EditRealNameNum?: number;
  /** Ids of the story films whose award was claimed, joined by commas. */
  RecAwardIds?: string;
}

/** The player as the login tells of them. */
export interface User {
  AccountId: number;
  AccountName: string;
  RealName: string;
  AccountGender: number;
  CurrSchool: string;
  AccountPhone: string | number;
  GuardianPhone: string | number;
  IdCard: string;
  /** 0 until the player has chosen a role. */
  RoleId: number;
  Coin: number;
  Diamond: number;
  CreateTime: string;
  Step: number;
  ModelId: number;
  ZoneId: number;
  Extend: Extend;
  Pets: Pet[];
}

/** How a player shows up in lists and on cards. */
export interface Face {
  RealName: string;
  /** Empty: the picture of the role. */
  HeadPortrait: string;
  ModelId: number;
  AvatarBox: number | string;
}

/** What everybody may know of a player. */
export interface PublicInfo extends Face {
  AccountId: number;
  RoleId: number;
  BigId: string;
  SmallId: string;
  Level: number;
  Exp: number;
  Ce: number;
  RoleLevel: number;
  WingId: number;
  DressUp: DressUp;
  Extend: Pick<Extend, 'MedalSet'>;
}

/** The own profile. */
export interface UserInfo extends PublicInfo, Omit<User, 'Pets' | 'ZoneId'> {
  Extend: Extend;
  /** 1 once a parent reads the weekly study report. */
  ParentId: number;
}

export interface Stamina {
  Stamina: number;
  StaminaLimit: number;
  /** When the next point comes: a date as a text, or milliseconds once the hub has counted on. */
  RecoveryTime: string | number;
}

/** A task of the week. */
export interface WeekTask {
  Id: Goal;
  Curr: number;
  Total: number;
  Finish: 0 | 1;
  Take: 0 | 1;
  LiveNum: number;
  Coin: number;
  Diamond: number;
  Exp: number;
  Props: PropGain[];
}

/** A chest that opens at some activity of the week. */
export interface WeekBox {
  Id: number;
  NeedLiveNum: number;
  Take: 0 | 1;
  Awards: Reward;
}

export interface WeekTasks {
  Tasks: Record<string, WeekTask>;
  Boxs: Record<string, WeekBox>;
  LiveNum: number;
  Progress: number;
}

export interface Achievements {
  Level: number;
  MedalList: { MedalConfId: number }[];
  /** Where each chain of achievements stands; `Status` 1 can be claimed. */
  RecStatusList: { CurrentAchConfId: number; Status: 0 | 1 | 2; NextIds: string }[];
  Statistics: { AchType: number; AchEndNum: number; AchTotalNum: number }[];
}

export interface GrowthTask {
  Id: number;
  Title: string;
  Cond: string;
  Status: GrowthState;
  Awards: Reward;
  ModuleId: number;
}

export interface GrowthTasks {
  Tasks: GrowthTask[];
}

export interface Activity {
  Id: number;
  ActName: string;
  /** One for each day. `RecFlag` is 0 before its award can be claimed, 1 then, and 2 after it was. */
  ActDetails: { DetailId: number; RecFlag: 0 | 1 | 2; Awards: Reward }[];
}

/** House, diamond tree, mine and magic pet of a player. */
export interface Space {
  /** The level of the house. */
  HouseId: number;
  /** The prop whose picture the house has, where that isn't the picture of its level. */
  HousePicture?: number;
  /** `TotalWaterNum` and `TotalRecNum` count towards the next level. */
  Tree: { Level: number; Exp: number; TotalWaterNum: number };
  /** `RecNum` counts the minings of this week; `AllowedRecTime` is when the running one ends. */
  Mine?: { Level: number; AllowedRecTime?: string; RecNum: number; TotalRecNum?: number };
  MoChong?: { MoChongId?: number; StartTime?: string };
}

/** A diamond bubble on a tree, and who took from it. */
export interface Bubble {
  AccountId: number;
  Day: string;
  LastDiamond: number;
  StealFriendIds: number[];
}

/** A house with everything that can be seen in it. */
export interface House {
  MySpace: Space;
  UserInfo: Omit<PublicInfo, 'BigId' | 'SmallId' | 'DressUp' | 'Extend'> & {
    Pets: Pet[];
    Extend?: PublicInfo['Extend'];
  };
  DressUp: DressUp;
  StealInfo: Bubble[];
  /** What the magic pet has brought home. */
  MoChongAwards?: Reward;
}

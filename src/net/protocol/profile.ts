import type { PublicInfo, UserInfo } from '../../core/serverRecords';
import { grantedData, op, optional, push, quiet, read, reply, spend, text, textOrInt } from './schema';

export interface Profile {
  UserInfo: UserInfo | PublicInfo;
  RankNum: number;
  StudyWord: number;
  PassedNum: number;
  TotalPassedNum: number;
  /** In minutes. Only friends are told how long somebody studies, and how many days in a row. */
  StudyTime?: number;
  CurrentlyWorldBoss: number;
  WordNums: Record<string, number>;
  WeekDayTimeReport: { Day: string; TotalTime: number }[];
  StudyUpFinger: number;
  StudyUpSymbol: number;
  StudyUpCourse: number;
  TotalSpeechNum: number;
  ContinuousLogin?: number;
}

/** What everybody may know of a player. */
export const profile = {
  /** The search for friends sends what the player typed. */
  accountInfo: read('Account.Info', { AccountId: optional(textOrInt) }, quiet<Profile>()),
  accountIdInfo: push('AccountId.Info', quiet<Profile>()),

  /** Renames the player. `EditRealNameNum` counts this month's names. */
  accountEidt: spend(
    'Account.EditRealName',
    { RealName: text },
    grantedData<{ RealName: string }, { EditRealNameNum?: number }>(),
  ),
  /** Saves the worn medals: ids joined by commas. */
  UpdateMedalSet: op('Account.UpdateMedalSet', { MedalSet: text }, reply<{ Data: string }>()),
  upgradeRoleLevel: spend('Account.UpgradeRoleLevel', {}, reply<{ Data: { RoleLevel: number } }>()),
};

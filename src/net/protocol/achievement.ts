/*
 * Describes two achievement requests, one that fetches the standing and one that claims a reward
 * by `AchConfId`, and marks four Achieve paths as unused.
 */
import type { Reward } from '../../core/reward';
import { dataEvent, int, op, unused } from './schema';

export interface Achievements {
  Level: number;
  MedalList: { MedalConfId: number }[];
  /** Where each chain of achievements stands; `Status` 1 can be claimed. */
  RecStatusList: { CurrentAchConfId: number; Status: 0 | 1 | 2; NextIds: string }[];
  Statistics: { AchType: number; AchEndNum: number; AchTotalNum: number }[];
}

/**
 * The explicit type arguments fix what listeners receive; nothing here checks an answer against
 * them.
 */
export const achievement = {
  Ach_Info: op('Ach.Info', {}, dataEvent<Achievements>()),
  Ach_RecAwards: op('Ach.RecAwards', { AchConfId: int }, dataEvent<Reward>()),
  Achieve_Info: unused('Achieve.Info'),
  Achieve_RecAwards: unused('Achieve.RecAwards'),
  Achieve_Change: unused('Achieve.Change'),
  Achieve_Mission: unused('Achieve.Mission'),
};

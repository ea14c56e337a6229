import type { Reward } from '../../core/reward';
import { dataEvent, int, op, read, reply } from './schema';

export interface Achievements {
  Level: number;
  MedalList: { MedalConfId: number }[];
  /** Where each chain of achievements stands; `Status` 1 can be claimed. */
  RecStatusList: { CurrentAchConfId: number; Status: 0 | 1 | 2; NextIds: string }[];
  Statistics: { AchType: number; AchEndNum: number; AchTotalNum: number }[];
}

export const achievements = {
  achInfo: read('Ach.Info', {}, dataEvent<Achievements>()),
  achRecAwards: op('Ach.RecAwards', { AchConfId: int }, reply<{ Data: Reward }>()),
};

/*
 * Reads the achievements without sending any field, and claims the reward of one by its integer
 * `AchConfId`.
 */
import type { Reward } from '../../core/reward';
import type { Achievements } from '../../core/serverRecords';
import { dataEvent, int, op, read, reply } from './schema';

export const achievements = {
  achInfo: read('Ach.Info', {}, dataEvent<Achievements>()),
  achRecAwards: op('Ach.RecAwards', { AchConfId: int }, reply<{ Data: Reward }>()),
};

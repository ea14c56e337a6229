import type { Reward } from '../../core/reward';
import { op, reply, text } from './schema';

/** Gifts for looking at the story again. */
export const story = {
  RecVideoAward: op('Account.RecVideoAward', { AwardId: text }, reply<{ Data: Reward }>()),
};

import type { Reward } from '../../core/reward';
import { op, reply } from './schema';

/** What a child gets for resting the eyes. */
export const eyeBreak = {
  /** Claims the reward of the eye-care break. */
  LockedAwards: op('Account.LockedAwards', {}, reply<{ Data: Reward }>()),
};

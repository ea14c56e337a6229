import type { Reward } from '../../core/reward';
import { op, read, reply } from './schema';

/** Gifts for the time that is played. */
export const onlineAward = {
  /** Asks for the next reward of the time online. */
  onlineAwardGet: read('OnlineAward.Get', {}, reply<{ Data: Reward }>()),
  /** Claims what the time online has earned. `OnlineAwardState` counts today's gifts. */
  onlineAwardRec: op('OnlineAward.Rec', {}, reply<{ Data: Reward; OnlineAwardState?: number }>()),
};

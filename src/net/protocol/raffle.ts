import type { Reward } from '../../core/reward';
import type { Raffle } from '../../core/serverRecords';
import { dataEvent, handled, int, op, read, reply, spend } from './schema';

/** The prize draw of the review plan. */
export const raffle = {
  /** Refreshes tickets and milestones of the prize draw. */
  RaffleInfo: read('Account.RaffleInfo', {}, dataEvent<Raffle>()),
  /** Draws with so many tickets; a refused draw brings no prizes. */
  Raffle: spend('Account.Raffle', { RaffleNum: int }, handled<{ RaffleNum: number; Data: Reward }>()),
  /** Opens the chest of a milestone. */
  RecRaffleNumAward: op('Account.RecRaffleNumAward', { RaffleNum: int }, reply<{ Data: Reward }>()),
};

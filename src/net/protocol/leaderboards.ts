/*
 * Three rank lists that need no request fields; each is asked anew when the connection is lost
 * before the answer, and only the asker hears its `Ranking`.
 */
import type { Face } from '../../core/serverRecords';
import { read, reply } from './schema';

export interface RankRow extends Face {
  Rid: number;
  AccountId: number;
  Level: number;
  Num: number;
  Ce: number;
}

export interface Ranking {
  MyRank: RankRow;
  RankList: RankRow[];
}

/** How players stand among each other. */
export const leaderboards = {
  wordNumRank: read('Report.WordNumRank', {}, reply<{ Data: Ranking }>()),
  ceRank: read('Report.CeRank', {}, reply<{ Data: Ranking }>()),
  gameNumRank: read('Report.GameNumRank', {}, reply<{ Data: Ranking }>()),
};

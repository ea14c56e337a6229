import type { Ranking } from '../../core/gameRecords';
import { int, named, oneOf, optional, read, reply } from './schema';

const level = { BigId: int, SmallId: int };

/** The best players of a level. */
export const levelRanking = {
  /** The fastest ("1") or the keenest ("2") players of a level. */
  gameRank: named(
    'Game_Rank',
    read(
      'WordGame.RecordRank',
      { RankType: oneOf('1', '2'), ...level, MicroId: optional(int) },
      reply<{ Data: Ranking }>(),
    ),
  ),
};

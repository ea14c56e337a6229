import type { LightWord } from '../../core/wordRecords';
import { grantedAnswer, int, op, read, reply } from './schema';

/** The island being learnt, and its words. */
export const currentIsland = {
  SetCurrentBigId: op('WordGame.SetCurrentBigId', { BigId: int }, grantedAnswer()),
  /** The island being learnt. */
  GetCurrentBigId: read(
    'WordGame.GetCurrentInfo',
    {},
    reply<{ Data?: { BigId: number; Study: number; Total: number } }>(),
  ),
  GetBigWords: read(
    'WordGame.GetBigWordsCompress',
    { BigId: int },
    reply<{ Data: (LightWord & { SmallId: number; MicroId: number })[] }>(),
  ),
};

import type { Reward } from '../../core/reward';
import type { PropCount } from '../../core/serverRecords';
import { int, read, reply, spend } from './schema';

export interface Recipe {
  PropId: number;
  PropName: string;
  Level: number | string;
  Num: number;
}

export interface Decomposable {
  PropId: number;
  PropName: string;
  PropNum: number;
  Level: number | string;
  ResolveInfo: { ResolveProp?: PropCount; Stone?: number; Diamond?: number; Coin?: number };
}

/** Making things of fragments, and taking them apart. */
export const craft = {
  /** The products of each fragment. */
  SynDdecShow: read('SynDec.SynthesisShow', {}, reply<{ Data: Record<string, Recipe[]> }>()),
  Synthesis: spend('SynDec.Synthesis', { PropId: int, Num: int }, reply<{ Data: Reward }>()),
  /** What can be taken apart. */
  DecompositionShow: read('SynDec.DecompositionShow', {}, reply<{ Data: Decomposable[] }>()),
  Decomposition: spend('SynDec.Decomposition', { PropId: int, Num: int }, reply<{ Data: Reward }>()),
};

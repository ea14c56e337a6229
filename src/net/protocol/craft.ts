/*
 * Pairs each of two reading requests, which show what can be made or taken apart, with a spending
 * one that does it for a `PropId` and a `Num`. The names say `SynDdec` but the paths `SynDec`, so
 * neither can be derived from the other.
 */
import type { Reward } from '../../core/reward';
import type { PropCount } from '../../core/serverRecords';
import { int, named, read, reply, spend } from './schema';

export interface Recipe {
  PropId: number;
  PropName: string;
  /**
   * Comes as a number or as text: convert it before comparing, since 3 === "3" is false.
   */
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
  SynDdecShow: named(
    'SynDdec_Show',
    read('SynDec.SynthesisShow', {}, reply<{ Data: Record<string, Recipe[]> }>()),
  ),
  Synthesis: named(
    'SynDdec_Synthesis',
    spend('SynDec.Synthesis', { PropId: int, Num: int }, reply<{ Data: Reward }>()),
  ),
  /** What can be taken apart. */
  DecompositionShow: named(
    'SynDdec_DecompositionShow',
    read('SynDec.DecompositionShow', {}, reply<{ Data: Decomposable[] }>()),
  ),
  Decomposition: named(
    'SynDdec_Decomposition',
    spend('SynDec.Decomposition', { PropId: int, Num: int }, reply<{ Data: Reward }>()),
  ),
};

import type { Slip } from '../slips';
import { tryOutEntries, tryOutSlips } from '.';
import { exerciseSlips } from './exerciseSlips';
import { lookThrough } from './lookThrough';

/** All that is wrong with the lessons. */
export const wordSlips = (): Slip[] => [
  ...tryOutSlips,
  ...exerciseSlips(tryOutEntries),
  ...lookThrough().slips,
];

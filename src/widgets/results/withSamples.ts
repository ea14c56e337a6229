import type { Reward } from '../../core/reward';
import { isTestAccount } from '../../core/testAccount';
import { shuffle } from '../../engine/random';

const PROPS = [
  ...[20, 22, 30, 31, 110, 111, 112, 201, 202, 203, 204, 205, 206, 207],
  ...[2001, 2002, 2003, 2004, 2005],
];

/** Props are rare: where none was won, test accounts see two, to look at how they are shown. */
export function withSamples<Prize extends Reward>(prize: Prize): Prize {
  if (prize.Props?.length || !isTestAccount()) return prize;
  const drawn = shuffle(PROPS).slice(0, 2);
  return { ...prize, Props: drawn.map((PropID) => ({ PropID, Change: 1 })) };
}

import { expToRise } from '../tables/levelConfig';

/** What the experience bar shows: the level, and how much of the way to the next one is done. A gain may just have lifted the player. */
export function wayToNextLevel(level: number, exp: number) {
  const need = expToRise(level);
  return exp < need
    ? { level, share: exp / need }
    : { level: level + 1, share: (exp - need) / expToRise(level + 1) };
}

import type { Film } from '../Film';

/** A little film whose English sentences players say themselves. None of them comes twice in it. */
export interface Scene extends Film {
  title: string;
}

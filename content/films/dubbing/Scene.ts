import type { Film } from '../Film';

/** A little film whose English sentences players say themselves. No sentence comes twice in it. */
export interface Scene extends Film {
  title: string;
}

import { randomInt } from '../../engine/random';
import { SoundUtil } from '../../sound/SoundUtil';

const LAST = 5;

/** One of six lines that invite to a review, for children who read little yet. Words have to wait. */
export const encourage = () =>
  SoundUtil.playLocalSound(`sound/aside/review/review_${randomInt(0, LAST)}.wav`);

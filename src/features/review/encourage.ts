import { randomInt } from '../../engine/random';
import { SoundUtil } from '../../sound/SoundUtil';

const LAST = 5;

/** One of six sayings about reviewing, for children who read little yet. */
export const encourage = () =>
  SoundUtil.playLocalSound(`sound/aside/review/review_${randomInt(0, LAST)}.wav`);

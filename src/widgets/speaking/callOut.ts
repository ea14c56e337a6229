import { assign } from '../../engine/assign';
import type { Image } from '../../engine/image';
import { clock } from '../../engine/time/clock';
import { tween } from '../../engine/time/tween';
import { SoundUtil } from '../../sound/SoundUtil';

const GROWING = 1000;

/** The player sees and hears whether a word was read well. What belongs to the picture ends with its timers. */
export function callOut(picture: Image, isPassed: boolean, ended: () => void) {
  SoundUtil.playLocalSound(`sound/${isPassed ? 'WellDone' : 'TryAgain'}.wav`);
  picture.skin = `img/pronounce/${isPassed ? 'well-done' : 'try-again'}.png`;
  assign(picture, { visible: true, scale: 0 });
  tween(picture, { scaleX: 1, scaleY: 1 }, GROWING, { ease: 'backOut' });
  clock.after(GROWING, ended, picture);
}

import { assign } from '../../../engine/assign';
import { clock } from '../../../engine/time/clock';
import { tween } from '../../../engine/time/tween';
import { say } from '../../../sound/say';
import { burst } from '../../../widgets/playing/burst';
import type { RaceGameUI } from './RaceGameUI';

/** All three stars are won. */
export function celebrate(view: RaceGameUI) {
  const { cheerBox, star1, star2, star3 } = view;
  say('sound/aside/games/allStars.wav', view);
  assign(cheerBox, { visible: true, scale: 0 });
  const hide = () => tween(cheerBox, { scaleX: 0, scaleY: 0 }, 300, { delay: 2000 });
  tween(cheerBox, { scaleX: 1, scaleY: 1 }, 500, { ease: 'backOut', done: hide });
  for (const [i, from] of [cheerBox, star1, star2, star3, cheerBox].entries())
    clock.after(300 * i, () => burst(view, from, 260), view);
}

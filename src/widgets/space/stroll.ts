import type { GameNode } from '../../engine/node';
import { clock } from '../../engine/time/clock';
import { tween } from '../../engine/time/tween';
import type { SkeletonBox } from '../../figures/SkeletonBox';

/** A resident who takes a few steps now and then: its place, and its figure of the moment, if that can walk. */
export interface Walker {
  place: GameNode;
  figure: () => SkeletonBox | undefined;
  /** `home`: back where it stood at first, until the next walk. */
  clips: { stand: string; walk: string; home?: string };
  /** Where the walker goes in turn, from where it stands at first. */
  stops: readonly number[];
  /** Milliseconds from one walk to the next. */
  rest: number;
}

const MS_A_STEP = 16;

/** All figures look to the right; on the way to the left they are mirrored. */
export function stroll({ place, figure, clips, stops, rest }: Walker) {
  const home = place.x;
  let walks = 0;
  const go = () => {
    const walker = figure();
    if (!walker) return;
    const x = home + stops[walks++ % stops.length];
    const way = x - place.x;
    place.scaleX = way < 0 ? -1 : 1;
    walker.changeAni(clips.walk);
    const done = () => {
      const isHome = x === home;
      // Letters that rise from a book can be read.
      if (isHome) place.scaleX = 1;
      figure()?.changeAni((isHome && clips.home) || clips.stand);
    };
    tween(place, { x }, Math.abs(way) * MS_A_STEP, { done });
  };
  clock.every(rest, go, place);
}

import { parachutistClips } from '../../../src/core/tables/playerFigures';
import type { SkeletonAnimation } from '../../../src/engine/formats';
import type { Figure } from '../figure';
import { beats, sway } from '../motion';
import { player } from '../roles/roles';
import { parachute } from './parachute';

/** No shadow lies under a figure that hangs in the air. */
const inTheAir = {
  blink: { alpha: [[0, 0]] },
  shadow: { alpha: [[0, 0]] },
} satisfies SkeletonAnimation['slots'];

/** Holds on to the ropes, and legs dangle. */
const hangs: SkeletonAnimation = {
  duration: 2400,
  bones: {
    root: { y: sway(2400, 8), rotation: sway(2400, 3, { late: 0.2 }) },
    // Stretched, so that the hands reach the ropes beside any hair.
    armL: { rotation: sway(2400, 1, { around: 104 }), scaleY: [[0, 1.4]] },
    armR: { rotation: sway(2400, 1, { around: -104 }), scaleY: [[0, 1.4]] },
    legL: { rotation: sway(2400, 12, { around: 6, late: 0.3 }) },
    legR: { rotation: sway(2400, 12, { around: -6, late: 0.4 }) },
    head: { rotation: sway(2400, 3, { late: 0.3 }) },
    back: { rotation: sway(2400, 5, { late: 0.4 }) },
  },
  slots: inTheAir,
};

/** Arms and legs go everywhere; round and round is up to the game. */
const tumbles: SkeletonAnimation = {
  duration: 1200,
  bones: {
    armL: { rotation: sway(1200, 50, { around: 90, times: 4 }) },
    armR: { rotation: sway(1200, 50, { around: -90, times: 4, late: 0.3 }) },
    legL: { rotation: sway(1200, 40, { around: 20, times: 4, late: 0.2 }) },
    legR: { rotation: sway(1200, 40, { around: -20, times: 4, late: 0.5 }) },
    head: { rotation: sway(1200, 12, { times: 3 }) },
    back: { rotation: sway(1200, 24, { times: 3 }) },
  },
  slots: { ...inTheAir, face: { part: [[0, 'gaoguai']] } },
};

const cheers: SkeletonAnimation = {
  duration: 1000,
  bones: {
    root: beats([0, 160, 340, 520, 700, 1000], {
      y: [0, -26, 0, -22, 0, 0],
      scaleY: [1, 1.06, 0.97, 1.05, 0.98, 1],
    }),
    armL: { rotation: sway(1000, 24, { around: 126, times: 3 }) },
    armR: { rotation: sway(1000, -24, { around: -126, times: 3 }) },
    legL: { rotation: sway(1000, 24, { around: 20, times: 2 }) },
    legR: { rotation: sway(1000, -24, { around: -20, times: 2 }) },
    head: { rotation: sway(1000, 8, { times: 2 }) },
    back: { rotation: sway(1000, 16, { times: 2 }) },
  },
  slots: { ...inTheAir, face: { part: [[0, 'kaixin']] } },
};

/** The player under a parachute; shown at 0.42, and 150 high then. */
export function parachutist(role: string): Figure {
  const clips = parachutistClips(Number(role));
  const moves = { [clips.idle]: hangs, [clips.falls]: tumbles, [clips.cheers]: cheers };
  const { parts, bones, places, ...figure } = player(Number(role), moves, 1.5);
  return {
    ...figure,
    parts: { ...parts, parachute },
    bones: [...bones, { name: 'parachute', parent: 'root' }],
    // The ropes take both hands.
    places: [{ name: 'parachute' }, ...places.filter(({ bone }) => bone !== 'held')],
  };
}

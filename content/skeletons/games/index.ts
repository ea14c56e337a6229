import { picAt } from '../drawings';
import type { Figure } from '../figure';
import { beats, sway } from '../motion';
import { cleaner, dragon } from './animals';
import {
  breathing,
  climbs,
  each,
  flies,
  gunner,
  jumps,
  LASTS,
  ride,
  runner,
  speeds,
  stands,
  USUAL,
} from './players';
import { rocket } from './rocket';
import { rope, whale } from './whale';

/** Who plays along in the small games, by path. */
export const miniGames = (): Record<string, Figure> => ({
  ...each({ 101: 1, 102: 3, 103: 2 }, (role, number) => [`spine/renwu_00${number}`, runner(role)]),
  'spine/smallgame/jumpgrid/jingyu': whale,
  'spine/smallgame/jumpgrid/shengzhi': rope,
  ...each({ 101: 2, 102: 1, 103: 3 }, (role, number) => [
    `spine/smallgame/airship/Bike${number}`,
    rocket(role),
  ]),
  'spine/smallgame/zoo/cleaner': cleaner,
  ...each({ 101: 3, 102: 2, 103: 1 }, (role, number) => [
    `spine/smallgame/biggun/rw0${number}`,
    gunner(role),
  ]),
  ...each(USUAL, (role, number) => [
    `spine/smallgame/fishing/ren0${number}`,
    ride({
      role,
      shownAt: 0.32,
      front: { part: picAt('fishing-pole', 110, 34, -34, { flip: true }), at: [26, -44] },
      clips: { idle: { lasts: LASTS, moves: { kid: breathing, front: { rotation: sway(LASTS, 5) } } } },
    }),
  ]),
  ...each(USUAL, (role, number) => [
    `spine/smallgame/racegame/ren0${number}`,
    ride({
      role,
      shownAt: 0.3,
      clips: {
        Idle: { lasts: 800, moves: { kid: { y: sway(800, 2, { times: 4 }), rotation: sway(800, 1.5) } } },
        Speed: { ...speeds, lasts: 1200 },
      },
    }),
  ]),
  ...each(USUAL, (role, number) => [
    `spine/smallgame/parachute/ren0${number}`,
    ride({
      role,
      shownAt: 0.3,
      high: 110,
      behind: { part: picAt('parachute', 220, 0, -120) },
      clips: {
        [number === 1 ? 'idol' : 'idoi']: flies,
        [number === 1 ? 'luo2' : 'luo']: {
          lasts: 1200,
          moves: Object.fromEntries(
            ['kid', 'behind'].map((piece) => [
              piece,
              beats([0, 200, 500, 800, 1200], { y: [0, 40, 90, 40, 0], rotation: [0, 16, -14, 8, 0] }),
            ]),
          ),
        },
      },
    }),
  ]),
  'spine/smallgame/dragonEgg/nan': ride({ role: '101', shownAt: 0.18, clips: { daiji: stands, 1: climbs } }),
  'spine/smallgame/dragonEgg/nvhai': ride({
    role: '102',
    shownAt: 0.18,
    clips: { daiji: stands, jump: jumps },
  }),
  'spine/smallgame/dragonEgg/xiaohai': ride({
    role: '103',
    shownAt: 0.18,
    clips: { daiji: stands, jump: jumps },
  }),
  'spine/smallgame/dragonEgg/guaiA10e': dragon('dragon', 300, 'std', 2400),
  'spine/smallgame/dragonEgg/guaiD2a': dragon('sauropod', 110, 'walk', 700),
});

import { parachutistClips } from '../../../src/core/tables/playerFigures';
import { picAt } from '../drawings';
import type { Figure } from '../figure';
import { beats, sway } from '../motion';
import { cleaner, dragon } from './animals';
import { angler, climbs, flies, gunner, jumps, players, ride, runner, speeds, stands } from './players';
import { rocket } from './rocket';
import { rope, whale } from './whale';

/** Who plays along in the small games, by path. */
export const miniGames = (): Record<string, Figure> => ({
  ...players('runner', runner),
  'spine/smallgame/jumpgrid/jingyu': whale,
  'spine/smallgame/jumpgrid/shengzhi': rope,
  ...players('rocket', rocket),
  'spine/smallgame/zoo/cleaner': cleaner,
  ...players('gunner', gunner),
  ...players('angler', angler),
  ...players('driver', (role) =>
    ride({
      role,
      shownAt: 0.3,
      clips: {
        Idle: { lasts: 800, moves: { kid: { y: sway(800, 2, { times: 4 }), rotation: sway(800, 1.5) } } },
        Speed: { ...speeds, lasts: 1200 },
      },
    }),
  ),
  ...players('parachutist', (role) =>
    ride({
      role,
      shownAt: 0.3,
      high: 110,
      behind: { part: picAt('parachute', 220, 0, -120) },
      clips: {
        [parachutistClips(Number(role)).idle]: flies,
        [parachutistClips(Number(role)).falls]: {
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
  ),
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

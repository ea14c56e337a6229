import type { Figure } from '../figure';
import { sway } from '../motion';
import { cleaner, dragon } from './animals';
import { parachutist } from './parachutist';
import { angler, climbs, gunner, jumps, players, ride, runner, speeds, stands } from './players';
import { rocket } from './rocket';
import { rope, whale } from './whale';

/** Figures that play along in the small games, by path. */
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
  ...players('parachutist', parachutist),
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
  'spine/smallgame/dragonEgg/guaiD2a': dragon('dragon', 110, 'walk', 700),
});

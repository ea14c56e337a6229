/*
 * Lays out the big gun's screen and holds the places that its moving parts share with the game
 * code. Monsters walk in `field`, which comes before the wall and gun in `shellSp`. The shell and
 * its explosion stay outside `shellSp`, because the gun places them in the coordinates of the
 * whole screen.
 */
import { node } from '../../../engine/layout/description';
import { pillButton } from '../../../kit/buttons';
import { backdrop, box, MIDDLE, picture } from '../../../kit/panels';
import { gameLayout, hearts, taskSign } from '../frame/gameLayout';

export const FOLDER = 'img/smallgmae/biggungame';

/**
 * The sign drops in from above and comes to rest at this y, so the layout and the tween must share
 * it.
 */
export const SIGN = { x: 650, y: 650 };
/** Where the gun turns. */
export const PIVOT = { x: 168, y: 338 };

/**
 * `place` names both the variable and the .ani file. The animation stays hidden until it is
 * played, and lets taps through.
 */
const effect = <const V extends string>(place: V, x: number, y: number, scale: number) =>
  node('Animation', {
    var: place,
    source: `smallgame/biggungame/${place}.ani`,
    x,
    y,
    scaleX: scale,
    scaleY: scale,
    ...MIDDLE,
    visible: false,
    mouseEnabled: false,
  });

export class BigGunGameUI extends gameLayout(
  hearts(),
  backdrop(`${FOLDER}/bg.jpg`),
  picture(`${FOLDER}/gate.png`, { x: 1034, y: 12 }),
  node('Animation', {
    var: 'doorAni',
    source: 'smallgame/biggungame/doorAni.ani',
    x: 1194,
    y: 306,
    ...MIDDLE,
    scaleX: 1.1,
    scaleY: 1.1,
    alpha: 0.6,
    autoPlay: true,
  }),
  box({ var: 'field' }),
  box(
    { var: 'shellSp' },
    picture(`${FOLDER}/wall.png`, { x: 230, y: 60 }),
    box(
      { var: 'biggun', ...PIVOT },
      picture(`${FOLDER}/biggun.png`, { x: -38, y: -50 }),
      effect('smokeAni', 206, 0, 1),
    ),
    picture(`${FOLDER}/carriage.png`, { x: 96, y: 334 }),
    picture(`${FOLDER}/handle.png`, { var: 'handle', x: 140, y: 344, pivotX: 15, pivotY: 4 }),
  ),
  box({ var: 'roleBox', x: 74, y: 504 }),
  effect('attackAni', 300, 330, 2),
  picture(`${FOLDER}/shell.png`, { var: 'shellImg', ...MIDDLE, visible: false }),
  effect('boomAni', 0, 0, 1.8),
  taskSign(FOLDER, SIGN, 30),
  pillButton({ var: 'reSoundBtn', text: '重听一遍', tone: 'blue', x: 1010, y: 650 }),
) {}

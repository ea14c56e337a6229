import { node } from '../../../engine/layout/description';
import { button } from '../../../kit/buttons';
import { BACKDROP, box, MIDDLE, picture } from '../../../kit/panels';
import { FONT } from '../../../kit/style';
import { label, title } from '../../../kit/text';
import { gameLayout, hearts, taskSign } from '../frame/gameLayout';
import type { PassingLayer } from '../frame/PassingWorld';
import { skies } from '../frame/skies';
import { dashboard } from './dashboard';
import { FOLDER } from './pictures';

/** From the horizon to the player. */
export const LAYERS: PassingLayer[] = [
  { skin: `${FOLDER}/hills.png`, width: 1300, y: 170, pace: 0.12 },
  { skin: `${FOLDER}/roadside.png`, width: 1700, y: 196, pace: 0.5 },
  { skin: `${FOLDER}/terrain-surface-desert2.png`, width: 960, y: 339, pace: 1 },
  { skin: `${FOLDER}/front.png`, width: 2300, y: 520, pace: 1.5 },
];

export class RaceGameUI extends gameLayout(
  hearts(),
  skies(FOLDER),
  box({ var: 'floorSp' }),
  node('Rect', { var: 'dusk', ...BACKDROP, fillColor: '#14165a', alpha: 0 }),
  picture(`${FOLDER}/shadow.png`, { var: 'carShadow', x: -460, y: 546, ...MIDDLE }),
  box({ var: 'carBox' }),
  picture('img/common/star.png', { var: 'roadStar', width: 130, height: 130, ...MIDDLE, visible: false }),
  picture(`${FOLDER}/racemode_distance.png`, { var: 'fuelImg', anchorY: 0.5, visible: false }),
  box(
    { var: 'wordBubble', width: 200, height: 130, pivotY: 65, visible: false },
    picture(`${FOLDER}/bubble.png`, { var: 'bubbleImg' }),
    label({
      var: 'wordTxt',
      x: 100,
      y: 66,
      size: 46,
      font: FONT.word,
      bold: true,
      color: '#23405c',
      ...MIDDLE,
    }),
  ),
  box(
    { var: 'titleSp', x: 630, y: 88 },
    taskSign(FOLDER, { x: 0, y: 0 }, 30),
    button(`${FOLDER}/horn.png`, { var: 'reSoundBtn', x: 304, width: 76, height: 76, playSound: false }),
  ),
  box(
    { var: 'cheerBox', x: 870, y: 240, visible: false },
    title({ text: '三颗星星，全拿到啦！', size: 72, color: '#ffe14d', edge: '#b04a00' }),
  ),
  dashboard(),
  button(`${FOLDER}/jump.png`, { var: 'jumpBtn', x: 120, y: 600, width: 140, height: 140 }),
  button(`${FOLDER}/boost.png`, {
    var: 'speedBtn',
    x: 1180,
    y: 600,
    width: 140,
    height: 140,
    // At the right the stage may end, and the hand with it.
    handFrom: 'left',
  }),
) {}

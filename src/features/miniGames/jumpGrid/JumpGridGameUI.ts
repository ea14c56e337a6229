/*
 * Lays out the screen that `JumpGridGame` plays on. `gridBox` and `roleBox` start empty and get
 * the cells and the figure from the game, which also gives the guest its picture in each stage.
 */
import { node } from '../../../engine/layout/description';
import { pillButton } from '../../../kit/buttons';
import { backdrop, box, MIDDLE, picture } from '../../../kit/panels';
import { gameLayout, taskSign } from '../frame/gameLayout';
import { END, START } from './board';

/**
 * Shared with the game, which builds the paths of the stage pictures from it, such as `bg2.jpg` in
 * stage 2.
 */
export const FOLDER = 'img/smallgmae/jumpgrid';

/**
 * The first box is the `more` of `gameLayout`; being empty, it leaves the place beside the help
 * button free.
 */
export class JumpGridGameUI extends gameLayout(
  box({}),
  backdrop(`${FOLDER}/bg1.jpg`),
  picture('', { var: 'guestImg', ...MIDDLE }),
  picture(`${FOLDER}/start.png`, { var: 'startGrid', ...START, ...MIDDLE }),
  picture(`${FOLDER}/end.png`, { var: 'endGrid', ...END, ...MIDDLE }),
  box({ var: 'gridBox' }),
  box(
    { var: 'endStar', x: END.x, y: END.y - 14, width: 96, height: 96, ...MIDDLE, mouseEnabled: true },
    picture('img/common/star.png', { width: 96, height: 96 }),
  ),
  picture(`${FOLDER}/mine.png`, { var: 'mineImg', anchorX: 0.5, anchorY: 1, visible: false }),
  box({ var: 'roleBox', ...START }),
  node('Animation', { var: 'effectAni', scaleX: 1.5, scaleY: 1.5, ...MIDDLE, visible: false }),
  taskSign(FOLDER, { x: 650, y: 626 }, 32),
  pillButton({ var: 'reSoundBtn', text: '重听一遍', tone: 'blue', x: 240, y: 626 }),
  node('Rect', {
    var: 'interimMask',
    x: 650,
    y: 350,
    width: 1300,
    height: 700,
    ...MIDDLE,
    fillColor: '#0a2540',
    alpha: 0,
    visible: false,
    mouseEnabled: true,
  }),
) {}

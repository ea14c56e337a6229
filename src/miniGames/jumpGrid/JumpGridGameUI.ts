/*
 * Lays out the board game: start and end, an empty box for the cells, the player, the sign with
 * the task and the button to hear it again. The places of start and end come from the board, and
 * the player begins at the same START as its picture.
 */
import { node } from '../../engine/layout/description';
import { layout } from '../../engine/layout/layout';
import { pillButton } from '../../kit/buttons';
import { backdrop, box, MIDDLE, picture, SCREEN } from '../../kit/panels';
import { title } from '../../kit/text';
import { gameBar, winStar } from '../frame/gameBar';
import { END, START } from './board';

export const FOLDER = 'img/smallgmae/jumpgrid';

/**
 * interimMask comes last, so it lies over everything. Centred at 650, 350 and 1300 by 700 in size,
 * it covers the design area exactly, and once visible it also keeps taps from what is below.
 * guestImg gets its picture later.
 */
export class JumpGridGameUI extends layout({
  ...box(
    SCREEN,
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
    box(
      { var: 'targetSp', x: 650, y: 626 },
      picture(`${FOLDER}/sign.png`, MIDDLE),
      title({ var: 'targetTxt', size: 32, edge: '#7a4a1d' }),
    ),
    pillButton({ var: 'reSoundBtn', text: '重听一遍', tone: 'blue', x: 240, y: 626 }),
    gameBar(box({})),
    winStar(),
    node('Rect', {
      ...{ var: 'interimMask', x: 650, y: 350, width: 1300, height: 700, ...MIDDLE },
      ...{ fillColor: '#0a2540', alpha: 0, visible: false, mouseEnabled: true },
    }),
  ),
  type: 'Dialog',
}) {}

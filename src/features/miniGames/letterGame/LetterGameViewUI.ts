/*
 * Lays out the screen of the letter board, with the start button, the box of the runner and a bar
 * for the time. The named parts become members of the view, which the view and its rules show,
 * hide and move. The time, the switches and the runner begin hidden.
 */
import { button, switchButton } from '../../../kit/buttons';
import { backdrop, box, MIDDLE, picture } from '../../../kit/panels';
import { progressBar } from '../../../kit/progressBar';
import { gameLayout, plate } from '../frame/gameLayout';

export const FOLDER = 'img/smallgmae/lettergame';

/** How long the time bar is, and the star at its end. */
export const BAR = 150;
/**
 * Assigned again before each stage with a limit, because losing the star leaves it at y 180,
 * turned by 200 and at alpha 0.
 */
export const STAR = { x: 236, y: 30, rotation: 0, alpha: 1 };

/** The bar runs down, and then the star of the stage falls. */
const timeLeft = () =>
  box(
    { var: 'timeBox', x: -380, y: 12, visible: false },
    plate(266),
    picture(`${FOLDER}/hourglass.png`, { x: 32, y: 30, ...MIDDLE }),
    progressBar({ maskVar: 'timeMask', x: 58, y: 16, width: BAR, fill: '#ffb02e' }),
    picture('img/common/star.png', { var: 'timeStar', ...STAR, width: 44, height: 44, ...MIDDLE }),
  );

export class LetterGameViewUI extends gameLayout(
  timeLeft(),
  backdrop(`${FOLDER}/bg.jpg`),
  box({ var: 'board' }, picture(`${FOLDER}/board.png`, { x: 263, y: 74 })),
  box({ var: 'boxes' }),
  button(`${FOLDER}/BtnGo.png`, { var: 'startBtn', x: 650, y: 557 }),
  box(
    { var: 'changeBox', visible: false },
    switchButton({ var: 'uplowBtn', textVar: 'uplowTxt', text: '大写字母', x: 130, y: 136 }),
    switchButton({ var: 'soundTypeBtn', textVar: 'soundTypeTxt', text: '字母名字', x: 130, y: 216 }),
  ),
  box({ var: 'roleBox', scaleX: -1, visible: false }),
) {}

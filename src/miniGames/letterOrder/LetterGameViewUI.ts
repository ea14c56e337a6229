/*
 * Lays out the letter-order game by handing its parts to gameLayout. Parts given a var are reached
 * by that name from the class that extends it, and changeBox with its two pills starts hidden.
 */
import { button, pillButton } from '../../kit/buttons';
import { backdrop, box, picture } from '../../kit/panels';
import { gameLayout } from '../frame/gameLayout';

export const FOLDER = 'img/smallgmae/lettergame';

/**
 * scaleX of -1 mirrors whatever is put into roleBox.
 */
export class LetterGameViewUI extends gameLayout(
  box({}),
  backdrop(`${FOLDER}/bg.jpg`),
  box({ var: 'board' }, picture(`${FOLDER}/board.png`, { x: 263, y: 74 })),
  box({ var: 'boxes' }),
  button(`${FOLDER}/BtnGo.png`, { var: 'startBtn', x: 650, y: 557 }),
  box(
    { var: 'changeBox', visible: false },
    pillButton({ var: 'uplowBtn', textVar: 'uplowTxt', text: '大写字母', tone: 'blue', x: 130, y: 136 }),
    pillButton({
      var: 'soundTypeBtn',
      textVar: 'soundTypeTxt',
      text: '字母名字',
      tone: 'blue',
      x: 130,
      y: 216,
    }),
  ),
  box({ var: 'roleBox', scaleX: -1, visible: false }),
) {}

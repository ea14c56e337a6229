/*
 * Describes the letter row, the keyboard and the side buttons as layout parts, without behaviour.
 * The var names are the contract: LetterCells, LetterRow, KeyHint and Magnifier reach the nodes by
 * them, and take their types from these functions. showKey and backKey share one spot, and
 * LetterCells.showKeys() shows one of them at a time.
 */
import { CELL } from '../../../core/rules/spelling/letterCells';
import { list } from '../../../engine/layout/description';
import { button } from '../../../kit/buttons';
import { box, picture } from '../../../kit/panels';
import { COLOR, FONT } from '../../../kit/style';
import { label, title } from '../../../kit/text';
import { fullScreenKey } from '../../../widgets/typing/fullScreenKey';
import { keyBox } from '../../../widgets/typing/keyBox';

/**
 * With both anchors at 0.5, x and y name the middle of a part, so letters of different width stay
 * centred in the cell.
 */
const MIDDLE = { x: CELL.width / 2, y: 42, anchorX: 0.5, anchorY: 0.5 };
/**
 * Shared by realTxt and charTxt, so a typed letter stands exactly where the gray one does.
 */
const LETTER = { ...MIDDLE, font: FONT.word, bold: true, size: 50 };

/**
 * LetterRow.lay() fills each cell: bg is hidden for fixed characters, grayImg appears for shown
 * letters, and insertImg marks the cursor.
 */
const letterCell = () =>
  box(
    { ...CELL, handFrom: 'above' },
    picture('img/wordAdvanture/letterFrame.png', { var: 'bg' }),
    box(
      { var: 'grayImg' },
      picture('img/wordAdvanture/grayFrame.png'),
      label({ ...LETTER, var: 'realTxt', color: '#7b8da3' }),
    ),
    label({ ...LETTER, var: 'charTxt', color: COLOR.dark }),
    picture('img/wordAdvanture/frame_focus.png', { var: 'insertImg', ...MIDDLE, y: 44 }),
  );

/** The word, letter by letter. */
export const letterRow = () => list({ var: 'charList', repeatY: 1 }, letterCell());

/** The keyboard on the screen, hidden until it is asked for. */
export const keyDrawer = () => keyBox('signs');

/** Buttons at the right edge of the stage: the magnifier, and the way to the keyboard. */
export const sideBox = () =>
  box(
    { var: 'sideBox' },
    fullScreenKey(-52, 452),
    button(
      'img/wordGame/道具框.png',
      { var: 'propBtn101', x: -52, y: 544 },
      picture('', { var: 'prop101Img', x: 40, y: 38, width: 56, height: 56, anchorX: 0.5, anchorY: 0.5 }),
      title({ var: 'prop101Txt', text: 'x0', x: 58, y: 70, size: 26, edge: '#175bb0' }),
    ),
    button('img/wordAdvanture/show.png', { var: 'showKey', x: -52, y: 642, handFrom: 'left' }),
    button('img/wordAdvanture/hide.png', { var: 'backKey', x: -52, y: 642, visible: false }),
  );

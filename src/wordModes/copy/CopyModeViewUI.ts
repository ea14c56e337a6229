import { node } from '../../engine/layout/description';
import { layout } from '../../engine/layout/layout';
import { button } from '../../kit/buttons';
import { box, picture, SCREEN } from '../../kit/panels';
import { COLOR, FONT } from '../../kit/style';
import { label } from '../../kit/text';
import { keyBox, letterBox } from '../typing/keyBox';

/** Long meanings are written smaller, in up to three lines. */
export const MEANING = { size: 44, longest: 5, small: 28 };
/** The sounds of a word never push the horn into the picture. */
export const SYMBOL = { size: 30, width: 150 };

/** Beside the picture there is room for two lines, below it for one, and then the word stands lower. */
export const PLACES = {
  besidePicture: {
    cnTxt: { x: 478, y: 236, anchorX: 0.5, align: 'center' },
    soundBox: { x: 478, y: 306, anchorX: 0.5 },
    wordSplit: { x: 378, y: 340, scale: 1 },
    wordBox: { y: 0 },
  },
  belowPicture: {
    cnTxt: { x: 610, y: 400, anchorX: 1, align: 'right' },
    soundBox: { x: 634, y: 397, anchorX: 0 },
    wordSplit: { x: 351, y: 262, scale: 0.63 },
    wordBox: { y: 48 },
  },
};

const WORD = { font: 'consola', size: 64, bold: true, stroke: 2, strokeColor: '#000000' };
const VIEW = { x: 376, y: 374, width: 548, height: 84 };

/** A word to copy, its meaning, and a keyboard to type it on. */
export class CopyModeViewUI extends layout({
  ...box(
    SCREEN,
    box({ var: 'plBg' }),
    box(
      { var: 'mainUI' },
      label({ var: 'cnTxt', width: 236, wordWrap: true, bold: true, anchorY: 0.5 }),
      node(
        'HBox',
        { var: 'soundBox', space: 20, centers: true, anchorX: 0.5, anchorY: 0.5 },
        label({ var: 'phonicTxt', font: FONT.word, size: SYMBOL.size, color: COLOR.soft }),
        button('img/wordGame/horn.png', { var: 'soundBtn' }),
      ),
      picture('', { var: 'wordSplit', width: 200, height: 32 }),
      box(
        { var: 'wordBox' },
        node(
          'Panel',
          { var: 'wordScrollView', hScrollBarSkin: 'img/common/vscroll.png', ...VIEW },
          box(
            { var: 'wordRow' },
            label({ ...WORD, var: 'wordTxtBox', color: '#c9c3bd' }),
            label({ ...WORD, var: 'putWordTxtBox', color: '#cc5959' }),
          ),
        ),
        label({
          ...{ ...WORD, var: 'newLetterTxt', color: '#cc5959', mouseEnabled: false },
          ...{ y: VIEW.y + VIEW.height / 2, anchorX: 0.5, anchorY: 0.5 },
        }),
      ),
      letterBox(),
      keyBox(),
      button('img/wordGame/img_key_switch1.png', { var: 'switchBtn', x: 950, y: 650 }),
    ),
    box({ var: 'aniBox', x: 212, y: 296, scaleX: 0.85, scaleY: 0.85 }),
  ),
  type: 'Dialog',
}) {}

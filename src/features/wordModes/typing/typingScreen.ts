/*
 * Describes the layout that the typing modes share, with the word's row as a separate part that a
 * mode passes in as a child. In that row the grey word comes first, extra rows next and the typed
 * letters last, so that they lie over the others. The `var` names are the fields by which classes
 * such as WordRow and Keyboards reach the parts.
 */
import { type Description, node } from '../../../engine/layout/description';
import { button } from '../../../kit/buttons';
import { box, MIDDLE, SCREEN } from '../../../kit/panels';
import { COLOR, FONT } from '../../../kit/style';
import { label } from '../../../kit/text';
import { letterBox } from '../../../widgets/typing/keyBox';

/**
 * WordRow takes its sizes from here and doubles them: at full share the font is 128 and the stroke
 * 4.
 */
export const WORD = { font: FONT.letters, size: 64, bold: true, stroke: 2, strokeColor: '#000000' };
/**
 * The jumping letter and the sounds are placed from this box: its centre is x 650, y 416, and the
 * sounds stand at y 470.
 */
const VIEW = { x: 376, y: 374, width: 548, height: 84 };

/**
 * The `const` type parameter keeps the name a literal, so the layout's type can tell the rows
 * apart.
 */
const row = <const V extends string>(name: V, color: string) => label({ ...WORD, var: name, color });

/** The row in which a word appears, and its sounds. Of `rows`, the first one lies lowest. */
export const wordBox = <const Rows extends readonly Description[]>(typed: string, ...rows: Rows) =>
  box(
    { var: 'wordBox' },
    node(
      'Panel',
      { var: 'wordScrollView', hScrollBarSkin: 'img/common/vscroll.png', ...VIEW },
      box({ var: 'wordRow' }, row('wordTxtBox', '#c9c3bd'), ...rows, row('putWordTxtBox', typed)),
    ),
    label({
      ...WORD,
      var: 'newLetterTxt',
      color: typed,
      mouseEnabled: false,
      y: VIEW.y + VIEW.height / 2,
      ...MIDDLE,
    }),
    label({
      var: 'phonicTxt',
      font: FONT.word,
      size: 28,
      color: COLOR.soft,
      x: VIEW.x + VIEW.width / 2,
      y: VIEW.y + VIEW.height + 12,
      ...MIDDLE,
    }),
  );

export const cursorRow = () => row('cursorTxtBox', COLOR.wrong);

/** A word's meaning and sounds on the book, its letters or a keyboard below, and what a mode adds. */
export const typingScreen = <const C extends readonly Description[]>(...child: C) => ({
  ...box(
    SCREEN,
    box({ var: 'plBg' }),
    box(
      { var: 'mainUI' },
      label({ var: 'cnTxt', ...MIDDLE, wordWrap: true, bold: true, align: 'center', valign: 'middle' }),
      button('img/wordGame/horn.png', { var: 'soundBtn' }),
      letterBox(),
      ...child,
      button('img/wordGame/img_key_switch1.png', { var: 'switchBtn', x: 950, y: 650 }),
    ),
    box({ var: 'aniBox', x: 212, y: 296, scaleX: 0.85, scaleY: 0.85 }),
  ),
  type: 'Dialog',
});

import { list } from '../../engine/layout/description';
import { box, picture } from '../../kit/panels';
import { COLOR, FONT } from '../../kit/style';
import { label } from '../../kit/text';

const ROWS = ['qwertyuiop', 'asdfghjkl', 'zxcvbnm'];
const PITCH = { x: 71, y: 70 };
const CAP = { width: 66, height: 66 };
const TRAY = { width: 738, height: 228 };

/** A key is as large as its share of the keyboard, so that a finger never falls between two. */
const key = (letter: string, column: number, row: number) =>
  box(
    {
      name: letter,
      x: TRAY.width / 2 + (column - (ROWS[row].length - 1) / 2) * PITCH.x,
      y: 45 + row * PITCH.y,
      ...{ width: PITCH.x, height: PITCH.y, anchorX: 0.5, anchorY: 0.5, mouseEnabled: true },
    },
    box(
      {},
      picture('img/wordGame/img_key.png', { x: 2.5, y: 2, sizeGrid: '22,22,26,22', ...CAP }),
      label({
        ...{ text: letter, font: FONT.word, bold: true, size: 38, color: COLOR.dark },
        ...{ x: PITCH.x / 2, y: 30, anchorX: 0.5, anchorY: 0.5 },
      }),
    ),
  );

/** The keyboard on the screen, wider than the book on which it lies. Each key bears the name of its letter. */
export const keyBox = () =>
  box(
    { var: 'keyBox', x: 650 - TRAY.width / 2, y: 466 },
    picture('img/wordGame/img_key_tray.png', { sizeGrid: '40,40,46,40', ...TRAY }),
    box(
      { var: 'keys' },
      ...ROWS.flatMap((letters, row) => [...letters].map((letter, i) => key(letter, i, row))),
    ),
  );

const CELL = { width: 84, height: 70 };

const letterCell = () =>
  box(
    { ...CELL, anchorX: 0.5, anchorY: 0.5 },
    picture('img/wordGame/img_key.png', { sizeGrid: '22,22,26,22', ...CELL }),
    picture('img/wordGame/img_key_wrong.png', {
      var: 'bg2',
      sizeGrid: '22,22,26,22',
      ...CELL,
      visible: false,
    }),
    label({
      ...{ var: 'charTxt', font: FONT.word, bold: true, size: 42 },
      ...{ x: CELL.width / 2, y: 31, anchorX: 0.5, anchorY: 0.5 },
    }),
  );

/** The letters of one word in place of the whole keyboard. */
export const letterBox = () =>
  box(
    { var: 'letterBox', x: 650, y: 571 },
    list({ var: 'wordKeyList', spaceX: 8, spaceY: 6 }, letterCell()),
    label({ var: 'wordsIdxTxt', size: 26, color: COLOR.soft, anchorX: 0.5 }),
  );

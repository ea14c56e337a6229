import { list, node } from '../../../engine/layout/description';
import { layout } from '../../../engine/layout/layout';
import { button } from '../../../kit/buttons';
import { withName } from '../../../kit/entry';
import { box, MIDDLE, picture, SCREEN } from '../../../kit/panels';
import { COLOR, FONT } from '../../../kit/style';
import { label, styledText, title } from '../../../kit/text';

/** The tile of a piece, and how wide its text may be. */
export const TILE = { width: 190, height: 74, text: 170 };

/** The word is red while it is being built, and green as soon as it is right: also when the game has put it right. */
export const COMPOSE = { line: 480, built: '#ce5a5a', right: '#66b543' };

/** A piece that was picked, as the word that it becomes part of. */
export const PIECE = {
  font: FONT.letters,
  fontSize: 104,
  bold: true,
  color: COMPOSE.built,
  ...MIDDLE,
  mouseEnabled: false,
};

/** The line is as wide as the book, below the way of the power stones: the stones' texts may not hide the word. */
const LINE = { x: 376, y: 438, width: 548, height: 58 };
const TRAY = { x: 330, y: 505, width: 640, height: 188 };

/** The tick belongs to the word, the cross to the pieces. */
export const MARK = {
  right: { x: LINE.x + LINE.width, y: LINE.y + LINE.height / 2 },
  wrong: { x: TRAY.x + 36, y: TRAY.y + 92 },
};

const tile = () =>
  box(
    { width: TILE.width, height: TILE.height, anchorX: 0.5, anchorY: 0.5 },
    picture('img/wordGame/img_compose_normal.png', {
      var: 'tileImg',
      sizeGrid: '26,26,32,26',
      width: TILE.width,
      height: TILE.height,
    }),
    label({ var: 'chunkTxt', font: FONT.letters, bold: true, size: 36, x: TILE.width / 2, y: 34, ...MIDDLE }),
    box(
      { var: 'numBox', x: TILE.width - 12, y: 12, visible: false },
      node('Circle', { radius: 17, fillColor: '#ff9d1f', lineColor: '#ffffff', lineWidth: 3 }),
      label({ var: 'numTxt', font: FONT.word, bold: true, size: 22, color: COLOR.white, ...MIDDLE }),
    ),
  );

/** A meaning, and the pieces from which its word is put together. */
export class NewComposeViewUI extends layout({
  ...box(
    SCREEN,
    box({ var: 'plBg' }),
    box(
      { var: 'mainUI' },
      label({ var: 'cnTxt', ...MIDDLE, bold: true, align: 'center', valign: 'middle', wordWrap: true }),
      button('img/wordGame/horn.png', { var: 'soundBtn' }),
      node('Rect', { var: 'lineBg', ...LINE, radius: 20, fillColor: '#f6e3bd' }),
      styledText({ var: 'sentenceTxt', font: FONT.word, bold: true, wordWrap: false }),
      label({ var: 'sentenceCnTxt', size: 27, color: COLOR.soft, x: 650, y: 413, ...MIDDLE }),
      picture('img/wordGame/img_key_tray.png', { ...TRAY, sizeGrid: '40,40,46,40' }),
      button(
        'img/wordGame/img_reset.png',
        { var: 'resetBtn', x: 858, y: TRAY.y + 76, hitArea: withName(64, 26) },
        title({ text: '重新选择', x: 32, y: 78, size: 25 }),
      ),
      // Above the button: a hand that leads to a piece lies on both.
      list(
        {
          var: 'tileList',
          x: 400,
          y: TRAY.y + 14,
          repeatX: 2,
          repeatY: 2,
          spaceX: 14,
          spaceY: 8,
        },
        tile(),
      ),
      box(
        { var: 'pieceBox', x: 650, y: LINE.y + LINE.height / 2 },
        node('Label', { ...PIECE, var: 'wordTxt', scaleX: 0.5, scaleY: 0.5 }),
      ),
      picture('', { var: 'resultImg', ...MIDDLE }),
    ),
    box({ var: 'aniBox', x: 212, y: 296, scaleX: 0.85, scaleY: 0.85 }),
  ),
  type: 'Dialog',
}) {}

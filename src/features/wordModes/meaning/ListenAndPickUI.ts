import { list, node } from '../../../engine/layout/description';
import { layout } from '../../../engine/layout/layout';
import { button } from '../../../kit/buttons';
import { box, MIDDLE, picture, SCREEN } from '../../../kit/panels';
import { COLOR, FONT } from '../../../kit/style';
import { label, styledText } from '../../../kit/text';

const ROW = { width: 576, height: 96 };
/** The text keeps clear of the mark at the end. */
const OPTION = { x: 36, y: 6, width: 446, height: 78 };

const row = () =>
  box(
    { ...ROW, anchorX: 0.5, anchorY: 0.5 },
    picture('img/wordGame/img_option_normal.png', { var: 'optionImg', sizeGrid: '34,34,40,34', ...ROW }),
    label({ var: 'optionTxt', bold: true, valign: 'middle', wordWrap: true, ...OPTION }),
    picture('', { var: 'symbolIcon', x: 526, y: 44, anchorX: 0.5, anchorY: 0.5, width: 56, height: 56 }),
  );

/** A word, and below it three meanings to pick from. */
export class ListenAndPickUI extends layout({
  ...box(
    SCREEN,
    box({ var: 'plBg' }),
    box(
      { var: 'mainSp' },
      label({ var: 'wordTxt', font: FONT.word, bold: true, size: 84, x: 650, y: 216, ...MIDDLE }),
      node(
        'HBox',
        { x: 650, y: 290, space: 20, centers: true, ...MIDDLE },
        label({ var: 'symbolTxt', font: FONT.word, size: 32, color: COLOR.soft }),
        button('img/wordGame/horn.png', { var: 'soundBtn', width: 56, height: 56 }),
      ),
      list({ var: 'answerList', x: 650 - ROW.width / 2, y: 330, repeatX: 1, repeatY: 3, spaceY: 8 }, row()),
      box(
        { var: 'sentenceBox', x: 650, visible: false, mouseEnabled: false },
        picture('img/wordAdvanture/bubble.png', {
          sizeGrid: '28,28,28,28',
          x: -ROW.width / 2,
          y: -52,
          width: ROW.width,
          height: 104,
        }),
        styledText({ var: 'sentenceTxt', width: ROW.width - 32, fontSize: 34, leading: 4, align: 'center' }),
      ),
      picture('', { var: 'hitImg', x: 900, y: 130, anchorX: 0.5, anchorY: 0.5, scaleX: 0.25, scaleY: 0.25 }),
      box({ var: 'guideFinger', visible: false, handAt: { x: 0, scale: 1.45 } }),
    ),
    box({ var: 'aniBox', x: 212, y: 296, scaleX: 0.85, scaleY: 0.85 }),
  ),
  type: 'Dialog',
}) {}

import { list } from '../../../engine/layout/description';
import { layout } from '../../../engine/layout/layout';
import { button } from '../../../kit/buttons';
import { box, picture, SCREEN } from '../../../kit/panels';
import { COLOR, FONT } from '../../../kit/style';
import { label, styledText } from '../../../kit/text';

const ROW = { width: 560, height: 76 };
/** The text keeps clear of the mark at the end. */
const OPTION = { x: 32, y: 8, width: 440, height: 56 };

const row = () =>
  box(
    { ...ROW, anchorX: 0.5, anchorY: 0.5 },
    picture('img/wordGame/img_option_normal.png', {
      var: 'optionImg',
      sizeGrid: '34,34,40,34',
      ...ROW,
    }),
    label({ var: 'optionTxt', size: 32, bold: true, valign: 'middle', ...OPTION }),
    picture('', { var: 'symbolIcon', x: 516, y: 36, anchorX: 0.5, anchorY: 0.5, width: 48, height: 48 }),
  );

/** A word, and below it three meanings to pick from. */
export class ListenAndPickUI extends layout({
  ...box(
    SCREEN,
    box({ var: 'plBg' }),
    box(
      { var: 'mainSp' },
      label({
        var: 'wordTxt',
        font: FONT.word,
        bold: true,
        size: 84,
        x: 650,
        y: 226,
        anchorX: 0.5,
        anchorY: 0.5,
      }),
      label({
        var: 'symbolTxt',
        font: FONT.word,
        size: 32,
        color: COLOR.soft,
        x: 650,
        y: 294,
        anchorX: 0.5,
        anchorY: 0.5,
      }),
      button('img/wordGame/horn.png', { var: 'soundBtn', x: 398, y: 290 }),
      list({ var: 'answerList', x: 370, y: 336, repeatX: 1, repeatY: 3, spaceY: 6 }, row()),
      box(
        // Below the rows: the power stone flies up from the middle, and would hide the sentence there.
        { var: 'sentenceBox', x: 650, y: 638, visible: false, mouseEnabled: false },
        picture('img/wordAdvanture/bubble.png', {
          ...{ sizeGrid: '28,28,28,28', x: -380, y: -55, width: 760, height: 110 },
        }),
        styledText({ var: 'sentenceTxt', width: 720, fontSize: 34, leading: 4, align: 'center' }),
      ),
      picture('', { var: 'hitImg', x: 880, y: 196, anchorX: 0.5, anchorY: 0.5, scaleX: 0.25, scaleY: 0.25 }),
      box({ var: 'guideFinger', scaleX: 1.6, scaleY: 1.6, visible: false }),
    ),
    box({ var: 'aniBox', x: 212, y: 296, scaleX: 0.85, scaleY: 0.85 }),
  ),
  type: 'Dialog',
}) {}

import { list } from '../../../engine/layout/description';
import { layout } from '../../../engine/layout/layout';
import { pillButton } from '../../../kit/buttons';
import { box, dialogPanel, SCROLLS } from '../../../kit/panels';
import { FONT } from '../../../kit/style';
import { label } from '../../../kit/text';

const WIDTH = 880;
const CELL = { width: 264, height: 58 };

export class WordListDialogUI extends layout(
  dialogPanel(
    { title: '词汇列表', titleVar: 'nameTxt', width: WIDTH, height: 580 },
    list(
      {
        ...{ var: 'wordList', x: 42, y: 78, width: 806, height: 380 },
        ...{ repeatX: 3, spaceY: 4, ...SCROLLS },
      },
      box(CELL, label({ var: 'wordTxt', x: 20, y: 29, anchorY: 0.5, size: 27, bold: true, font: FONT.word })),
    ),
    pillButton({ var: 'reviewBtn', text: '词意复习', x: WIDTH / 2 - 150, y: 516, width: 250 }),
    pillButton({
      var: 'spellReviewBtn',
      text: '拼写复习',
      tone: 'green',
      x: WIDTH / 2 + 150,
      y: 516,
      width: 250,
    }),
  ),
) {}

/*
 * Lays out a dialog with one scrolling column of rows, each a medal picture beside a line of text.
 */
import { list } from '../../engine/layout/description';
import { layout } from '../../engine/layout/layout';
import { box, dialogPanel, MIDDLE, picture, SCROLLS } from '../../kit/panels';
import { label } from '../../kit/text';

/**
 * The dialog is 92 wider, 46 on each side. Six rows with gaps of 6 take 6 × 74 + 5 × 6 = 474,
 * exactly the list's height.
 */
const ROW = { width: 560, height: 74 };

export class RiskVipShowUI extends layout(
  dialogPanel(
    { title: '已有特权', width: ROW.width + 92, height: 602, foot: 28 },
    list(
      {
        var: 'previlegeList',
        x: 46,
        y: 84,
        width: ROW.width,
        height: 474,
        repeatX: 1,
        spaceY: 6,
        ...SCROLLS,
      },
      box(
        ROW,
        picture('img/dialog/list_bg.png', { sizeGrid: '30,30,30,30', ...ROW }),
        picture('', { var: 'medalImg', x: 54, y: 37, ...MIDDLE, width: 68, height: 68 }),
        label({ var: 'vipTxt', x: 108, y: 37, anchorY: 0.5, size: 25, bold: true }),
      ),
    ),
  ),
) {}

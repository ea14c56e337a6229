/*
 * Lays out the purchase dialog: the article at the top, then the counter, the cost and the line
 * for what is lacking, and the two buttons below. MarketBuyDialog fills and listens to the parts
 * that have a var. The counter, the help button and the tips begin hidden, and the dialog decides
 * when they show. The tips come last among the children, so they are drawn over the rest.
 */
import { layout } from '../../engine/layout/layout';
import { button, pillButton } from '../../kit/buttons';
import { box, dialogPanel, MIDDLE, picture } from '../../kit/panels';
import { COLOR } from '../../kit/style';
import { label, title } from '../../kit/text';
import { costRow } from './costRow';

/**
 * The cost row, the lack line, the help button and the tips are placed from this width. The two
 * large buttons are not: 196 and 444 are 124 to each side of the middle at 320, and need moving by
 * hand if the width changes.
 */
const WIDTH = 640;

/** Yes and no have the colours of every question. */
export class MarketBuyDialogUI extends layout(
  dialogPanel(
    { title: '购买', width: WIDTH, height: 440 },
    picture('img/common/itemBg1.png', { var: 'itembg', x: 52, y: 84, width: 150, height: 150 }),
    picture('', { var: 'propImg', x: 127, y: 155, width: 116, height: 116, ...MIDDLE }),
    label({ var: 'propNameTxt', x: 226, y: 112, anchorY: 0.5, size: 32, bold: true }),
    label({ var: 'propCountTxt', x: 226, y: 154, anchorY: 0.5, size: 24, color: COLOR.soft }),
    box(
      { var: 'setCountBox', x: 226, y: 206, visible: false },
      button('img/market/less.png', { var: 'reduceBtn', x: 30 }),
      title({ var: 'countTxt', text: '1', x: 110, size: 36 }),
      button('img/market/more.png', { var: 'addBtn', x: 190 }),
    ),
    label({ text: '消耗：', x: 290, y: 268, anchorX: 1, anchorY: 0.5, size: 28, bold: true }),
    costRow(WIDTH / 2 + 40, 268, 32),
    label({ var: 'lackTxt', x: WIDTH / 2, y: 306, ...MIDDLE, size: 22, color: COLOR.soft }),
    pillButton({
      var: 'cancelBtn',
      textVar: 'leftLabel',
      text: '取消',
      tone: 'blue',
      x: 196,
      y: 380,
      width: 220,
      height: 72,
    }),
    pillButton({
      var: 'okBtn',
      textVar: 'rightLabel',
      text: '购买',
      tone: 'green',
      x: 444,
      y: 380,
      width: 220,
      height: 72,
    }),
    button('img/common/问题.png', { var: 'helpBtn', x: WIDTH - 72, y: 108, visible: false }),
    box(
      { var: 'tipsGroup', x: 36, y: 72, visible: false, mouseEnabled: true },
      picture('img/dialog/msgbg.png', { sizeGrid: '34,34,34,34', width: WIDTH - 72, height: 170 }),
      label({ var: 'tipsTxt', x: 30, y: 30, width: WIDTH - 180, size: 25, leading: 8, wordWrap: true }),
      button('img/dialog/closebtn.png', { var: 'closeTips', x: WIDTH - 110, y: 38 }),
    ),
  ),
) {}

/*
 * Lays out the dialog that sells stamina. The goods in offerBox and the clock in clockBox share
 * one place over the pale circle, and AddLiveDialog shows one of the two at a time. It also writes
 * the price, the purchases left and the waiting time, and moves waitTxt under COLUMN when the
 * offer is gone.
 */
import { node } from '../../engine/layout/description';
import { layout } from '../../engine/layout/layout';
import { button, pillButton } from '../../kit/buttons';
import { box, dialogPanel, MIDDLE, picture } from '../../kit/panels';
import { FONT } from '../../kit/style';
import { label, styledText, title } from '../../kit/text';

/** The pet stands at the left of all that is told. */
export const COLUMN = 386;

/**
 * Both hands reach 4 past the centre, so they join in a square of 8 by 8 there: one runs from y
 * -36 to 4, the other from x -4 to 26.
 */
const hand = { fillColor: '#17599f', radius: 4 };

/** A clock in place of the goods, while nothing but time brings stamina. */
const clock = box(
  { var: 'clockBox', x: COLUMN, y: 144 },
  node('Circle', { radius: 54, fillColor: '#ffffff', lineColor: '#2f92f2', lineWidth: 10 }),
  node('Rect', { x: -4, y: -36, width: 8, height: 40, ...hand }),
  node('Rect', { x: -4, y: -4, width: 30, height: 8, ...hand }),
);

/**
 * The buttons stand 124 to each side of the middle, 300 of 600.
 */
export class AddLiveDialogUI extends layout(
  dialogPanel(
    { title: '体力购买', width: 600, height: 505, closes: false },
    button('img/common/问题.png', { var: 'infoBtn', x: 512, y: 102, width: 60, height: 60 }),
    node('Circle', { x: COLUMN, y: 144, radius: 64, fillColor: '#ffe7b8' }),
    clock,
    box(
      { var: 'offerBox' },
      picture('img/common/alive.png', { x: COLUMN, y: 138, width: 110, height: 110, ...MIDDLE }),
      title({ text: '30', x: COLUMN + 48, y: 190, size: 42 }),
      label({
        var: 'priceTxt',
        text: '消耗：10',
        x: COLUMN - 20,
        y: 290,
        size: 30,
        font: FONT.title,
        ...MIDDLE,
      }),
      picture('img/common/金币.png', { x: COLUMN + 72, y: 290, width: 44, height: 44, ...MIDDLE }),
    ),
    box({ var: 'petBox', x: 142, y: 318 }),
    styledText({ var: 'leftTxt', x: COLUMN, y: 242, fontSize: 26, ...MIDDLE }),
    label({ var: 'waitTxt', x: 300, y: 352, ...MIDDLE, size: 29, leading: 4, align: 'center', bold: true }),
    pillButton({ var: 'exitBtn', textVar: 'exitTxt', text: '退出', tone: 'blue', x: 176, y: 442 }),
    pillButton({ var: 'buyBtn', text: '购买', tone: 'green', x: 424, y: 442 }),
  ),
) {}

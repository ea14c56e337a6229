/*
 * Lays out the dialog that GetWayDialog fills: the prop's picture, name and count on top, and
 * below them a list with one row per way. The var names are how that class reaches the parts.
 */
import { list } from '../../engine/layout/description';
import { layout } from '../../engine/layout/layout';
import { pillButton } from '../../kit/buttons';
import { box, dialogPanel, MIDDLE, picture } from '../../kit/panels';
import { COLOR, FONT } from '../../kit/style';
import { label } from '../../kit/text';

/**
 * Shared by the row and its background, so that both keep one size.
 */
const ROW = { width: 560, height: 84 };

/**
 * The text ends at 22 + 376 = 398, which leaves the right side to the button.
 */
const way = () =>
  box(
    ROW,
    picture('img/common/itembg.png', { sizeGrid: '20,20,20,20', ...ROW }),
    label({
      var: 'desTxt',
      x: 22,
      y: 6,
      width: 376,
      height: 72,
      size: 24,
      valign: 'middle',
      wordWrap: true,
      leading: 4,
    }),
    pillButton({ var: 'goBtn', text: '前往', tone: 'blue', x: 480, y: 42, width: 136, height: 62, size: 28 }),
  );

/** Where a prop is to be had. */
export class GetWayDialogUI extends layout(
  dialogPanel(
    { title: '获取途径', width: 660, height: 460, foot: 24 },
    picture('img/common/itemBg1.png', { var: 'itemBg', x: 50, y: 86, width: 120, height: 120 }),
    picture('', { var: 'propIcon', x: 110, y: 142, ...MIDDLE, width: 84, height: 84 }),
    label({ var: 'nameTxt', text: '物品名称', x: 196, y: 104, size: 36, font: FONT.title }),
    label({ var: 'numTxt', text: '拥有：', x: 196, y: 160, size: 26, color: COLOR.soft }),
    list({ var: 'wayList', x: 50, y: 228, repeatX: 1, spaceY: 12 }, way()),
  ),
) {}

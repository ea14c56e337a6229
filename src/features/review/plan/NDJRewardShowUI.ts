/*
 * Lays out the prize preview: a shaded screen with a titled panel, and in it a list of cells, five
 * to a row. `NDJRewardShow` fills each cell through the names given in `prize`.
 */
import { list } from '../../../engine/layout/description';
import { layout } from '../../../engine/layout/layout';
import { box, MIDDLE, picture, SCREEN, shade, titledPanel } from '../../../kit/panels';
import { label, title } from '../../../kit/text';

/**
 * Five cells and four gaps of 14 take 716, which leaves 62 at either side of the panel's 840.
 */
const CELL = { width: 132, height: 160 };
/**
 * The square frame fills the top 120 of the cell's 160; the name is centred in the 40 below.
 */
const FRAME = 120;

const prize = () =>
  box(
    { ...CELL, mouseEnabled: true },
    picture('img/common/itemBg1.png', {
      var: 'bg',
      x: CELL.width / 2,
      y: FRAME / 2,
      ...MIDDLE,
      width: FRAME,
      height: FRAME,
    }),
    picture('', { var: 'icon', x: CELL.width / 2, y: FRAME / 2, ...MIDDLE, width: 86, height: 86 }),
    label({ var: 'nameTxt', x: CELL.width / 2, y: 140, ...MIDDLE, size: 24, bold: true }),
  );

export class NDJRewardShowUI extends layout(
  box(
    SCREEN,
    shade('#0a2540', 0.8),
    titledPanel(
      { title: '奖励预览', titleVar: 'titleTxt', width: 840, height: 470, foot: 28, closes: false },
      list({ var: 'rewardList', x: 62, y: 82, repeatX: 5, spaceX: 14, spaceY: 14 }, prize()),
    ),
    title({ text: '点击任意空白处退出', x: 650, y: 644, size: 26, edge: '#0a2540' }),
  ),
) {}

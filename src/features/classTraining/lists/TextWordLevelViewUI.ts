/*
 * Lays out a lower dialog with two rows of units, a title that can be changed, and no mode for
 * meanings.
 */
import { layout } from '../../../engine/layout/layout';
import { dialogPanel } from '../../../kit/panels';
import { chooseBox, GRID_WIDTH, setGrid } from './listParts';

const SIZE = { width: GRID_WIDTH + 96, height: 450 };

export class TextWordLevelViewUI extends layout(
  dialogPanel(
    { title: '教材单词', titleVar: 'titleTxt', ...SIZE, foot: 30 },
    setGrid('unitList', 48, 80, 2),
    chooseBox(SIZE, false),
  ),
) {}

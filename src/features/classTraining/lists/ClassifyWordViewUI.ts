/*
 * Lays out a dialog with a scrolling grid of three rows of sets and a hidden box with three
 * training modes.
 */
import { layout } from '../../../engine/layout/layout';
import { dialogPanel } from '../../../kit/panels';
import { chooseBox, GRID_WIDTH, setGrid } from './listParts';

const SIZE = { width: GRID_WIDTH + 96, height: 624 };

export class ClassifyWordViewUI extends layout(
  dialogPanel(
    { title: '分类单词', ...SIZE, foot: 30 },
    setGrid('typewordList', 48, 80, 3),
    chooseBox(SIZE, true),
  ),
) {}

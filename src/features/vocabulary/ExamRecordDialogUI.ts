/*
 * Lays out the dialog of past results: a titled panel around a list of cards in one column. The
 * names given by var are what ExamRecordDialog fills in, so renaming one here means changing it
 * there.
 */
import { list } from '../../engine/layout/description';
import { layout } from '../../engine/layout/layout';
import { box, dialogPanel, picture, SCROLLS } from '../../kit/panels';
import { COLOR, FONT } from '../../kit/style';
import { label } from '../../kit/text';

/**
 * The card is 12 lower than the 197 of its cell, which leaves the gap between two records.
 */
const CARD = { width: 720, height: 185 };

/**
 * Texts on the right are anchored by their right edge at 692, which is 28 from the card's edge,
 * like those on the left.
 */
const record = box(
  { width: CARD.width, height: 197 },
  picture('img/common/comlistBg.png', { sizeGrid: '24,24,24,24', ...CARD }),
  label({ var: 'timeTxt', x: 28, y: 34, anchorY: 0.5, size: 23, color: COLOR.soft }),
  label({ var: 'diffTxt', x: 692, y: 34, anchorX: 1, anchorY: 0.5, size: 23, bold: true }),
  label({ var: 'totalWordTxt', x: 28, y: 82, anchorY: 0.5, size: 26 }),
  label({ var: 'rightTxt', x: 360, y: 82, anchorX: 0.5, anchorY: 0.5, size: 26, color: '#3fab0c' }),
  label({ var: 'wrongTxt', x: 692, y: 82, anchorX: 1, anchorY: 0.5, size: 26, color: '#cc0a06' }),
  label({ text: '预估词汇量：', x: 28, y: 140, anchorY: 0.5, size: 30, bold: true }),
  label({ var: 'estimateTxt', x: 210, y: 138, anchorY: 0.5, size: 46, font: FONT.title, color: '#e5641a' }),
);

export class ExamRecordDialogUI extends layout(
  dialogPanel(
    { title: '历史成绩', titleVar: 'titleTxt', width: 820, height: 560, foot: 24 },
    list({ var: 'recordList', x: 50, y: 74, width: 732, height: 448, repeatX: 1, ...SCROLLS }, record),
  ),
) {}

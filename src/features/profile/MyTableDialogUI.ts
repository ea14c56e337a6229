/*
 * Lays out a two-row table of grades and required words, with a sentence, a place for the pet and
 * a chart below it. Table and chart both take LEFT and COLUMN, so each chart column stands under
 * its grade.
 */
import { list, node } from '../../engine/layout/description';
import { layout } from '../../engine/layout/layout';
import { box, dialogPanel, MIDDLE } from '../../kit/panels';
import { FONT } from '../../kit/style';
import { label } from '../../kit/text';
import { schoolChart } from '../../widgets/schoolChart';

/**
 * Seven names, matching the 7 in TABLE.width and in repeatX; another grade needs all three
 * changed.
 */
const GRADES = ['三', '四', '五', '六', '小升初', '中考', '高考'];

const COLUMN = 116;
/**
 * 160 for the row headings plus 7 × 116 gives 972. The dialog adds 112 to that, which leaves 56 on
 * either side.
 */
const TABLE = { x: 56, y: 84, width: 160 + 7 * COLUMN, height: 96 };
/** Where the columns begin, and the foot of the chart. */
const LEFT = TABLE.x + 160;
const FOOT = 512;
/** From one required number to the next. */
export const STEP = 40;

/**
 * Here y counts from the top of the table: 24 and 72 are the middles of its two 48 high rows.
 */
const heading = (text: string, y: number) =>
  label({ text, x: TABLE.x + 80, y: TABLE.y + y, ...MIDDLE, size: 27, font: FONT.title });

export class MyTableDialogUI extends layout(
  dialogPanel(
    { title: '我的表格', width: TABLE.width + 112, height: 620, foot: 20 },
    node('Rect', { ...TABLE, radius: 22, fillColor: '#e2f8d0' }),
    node('Rect', { x: TABLE.x, y: TABLE.y + 47, width: TABLE.width, height: 2, fillColor: '#fffaf0' }),
    heading('年级', 24),
    heading('词汇量', 72),
    ...GRADES.map((text, at) =>
      label({ text, x: LEFT + (at + 0.5) * COLUMN, y: TABLE.y + 24, ...MIDDLE, size: 24, bold: true }),
    ),
    list(
      { var: 'vocabularyList', x: LEFT, y: TABLE.y + 48, repeatX: 7 },
      box(
        { width: COLUMN, height: 48 },
        label({ var: 'vocabularyNum', x: COLUMN / 2, y: 24, ...MIDDLE, size: 24 }),
      ),
    ),
    label({
      var: 'toldTxt',
      x: LEFT + 4,
      y: 207,
      anchorY: 0.5,
      size: 28,
      font: FONT.title,
      color: '#e5641a',
    }),
    box({ var: 'petBox', x: 108, y: 586 }),
    schoolChart({ x: LEFT, foot: FOOT, column: COLUMN, step: STEP, legendAt: 574 }),
  ),
) {}

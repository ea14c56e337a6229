import { list, node } from '../../engine/layout/description';
import { layout } from '../../engine/layout/layout';
import { box, dialogPanel, MIDDLE } from '../../kit/panels';
import { COLOR, FONT } from '../../kit/style';
import { label, title } from '../../kit/text';

const GRADES = ['三', '四', '五', '六', '小升初', '中考', '高考'];

const COLUMN = 116;
const TABLE = { x: 56, y: 84, width: 160 + 7 * COLUMN, height: 96 };
/** Where the columns begin, and the foot of the chart. */
const LEFT = TABLE.x + 160;
const FOOT = 512;
/** From one required number to the next. */
export const STEP = 40;

const BAR = { width: 38, y: FOOT - 216, anchorY: 1 };
const GREEN = '#7bcf4f';
const ORANGE = '#ff9a1f';

const heading = (text: string, y: number) =>
  label({ text, x: TABLE.x + 80, y: TABLE.y + y, ...MIDDLE, size: 27, font: FONT.title });

const legend = (text: string, fillColor: string, x: number) =>
  box(
    { x, y: 574 },
    node('Rect', { y: -11, width: 34, height: 22, radius: 8, fillColor }),
    label({ text, x: 44, anchorY: 0.5, size: 22, color: COLOR.soft }),
  );

/** The chart lies 216 below the top of its columns, so that the number above the highest bar has room. */
const column = () =>
  box(
    { width: COLUMN, height: 256 },
    node('Rect', { var: 'quantityTxt', ...BAR, x: 18, radius: 10, fillColor: GREEN }),
    node('Rect', { var: 'currentTxt', ...BAR, x: 60, radius: 10, fillColor: ORANGE }),
    title({ var: 'numTxt', x: 84, size: 22 }),
    label({ var: 'nameTxt', x: COLUMN / 2, y: BAR.y + 20, ...MIDDLE, size: 22, bold: true }),
  );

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
    label({ var: 'toldTxt', x: LEFT + 4, y: 204, anchorY: 0.5, size: 25, font: FONT.title }),
    ...[0, 1, 2, 3, 4, 5, 6, 7].map((row) =>
      node('Rect', {
        ...{ x: LEFT, y: FOOT - row * STEP, width: 7 * COLUMN, height: 2 },
        fillColor: row ? '#f2dcb2' : '#d9a457',
      }),
    ),
    list(
      { var: 'numList', x: TABLE.x, y: FOOT - 7.5 * STEP, repeatX: 1 },
      box(
        { width: 146, height: STEP },
        label({ var: 'numTxt', x: 146, y: STEP / 2, anchorX: 1, anchorY: 0.5, size: 21, color: COLOR.soft }),
      ),
    ),
    label({ text: '0', x: TABLE.x + 146, y: FOOT, anchorX: 1, anchorY: 0.5, size: 21, color: COLOR.soft }),
    list({ var: 'gradeList', x: LEFT, y: 216, repeatX: 7 }, column()),
    legend('小学词汇量要求', GREEN, LEFT + 150),
    legend('当前词汇量', ORANGE, LEFT + 430),
  ),
) {}

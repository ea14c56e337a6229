import { list, node } from '../../engine/layout/description';
import { layout } from '../../engine/layout/layout';
import { pillButton } from '../../kit/buttons';
import { BELOW_BAR, backdrop, box, column, MIDDLE, picture, SCREEN } from '../../kit/panels';
import { progressBar } from '../../kit/progressBar';
import { COLOR, FONT } from '../../kit/style';
import { label, title } from '../../kit/text';
import { wayBack } from '../../kit/topBar';

/** The bars stand so much taller than their table says, to fill the page. */
export const TALL = 1.5;

/** How long the bar is when the next aim is reached. */
export const AIM = 320;

const LEFT = { x: 24, width: 420 };
const RIGHT = { x: 460, width: 816 };
const TOP = BELOW_BAR.y;
const COLUMN = 88;
const CHART = { x: 112, foot: 496 };

const bar = <const V extends string>(name: V, x: number, skin: string) =>
  picture(skin, { var: name, x, anchorY: 1, width: 36, height: 0, sizeGrid: '18,16,10,16' });

/** A stage of school: the words that it asks for, and beside them those that the player knows. */
const stageColumn = box(
  { width: COLUMN, height: 68 },
  bar('quantityTxt', 6, 'img/entrance/barGreen.png'),
  bar('currentTxt', 46, 'img/entrance/barOrange.png'),
  box(
    { var: 'gapBox', x: 4 },
    ...[0, 10].map((y) => node('Line', { y, toX: 42, toY: -12, lineColor: '#ffe7b8', lineWidth: 5 })),
  ),
  picture('', { var: 'markImg', x: 25, width: 40, height: 40, ...MIDDLE }),
  title({ var: 'numTxt', x: 70, y: -16, size: 22 }),
  label({ var: 'nameTxt', x: COLUMN / 2, y: 20, ...MIDDLE, size: 21, bold: true }),
  label({ var: 'needTxt', x: COLUMN / 2, y: 48, ...MIDDLE, size: 20, color: COLOR.soft }),
);

const legend = (text: string, fillColor: string, x: number) => [
  node('Rect', { x, y: 24, width: 26, height: 26, radius: 6, fillColor }),
  label({ text, x: x + 36, y: 37, anchorY: 0.5, size: 22 }),
];

const axisMark = box(
  { width: 80, height: 36 },
  label({ var: 'markTxt', x: 78, y: 18, anchorX: 1, anchorY: 0.5, size: 20, color: COLOR.soft }),
);

/** How many words the player knows, and what that is worth at school. */
export class VocabularyTestResultUI extends layout(
  box(
    SCREEN,
    backdrop('img/entrance/bg.png'),
    column(LEFT),
    column(RIGHT),
    box(
      { x: LEFT.x, y: TOP },
      label({
        ...{ text: '亲爱的词屿同学，你的词汇量大约是', x: LEFT.width / 2, y: 28, width: 270, anchorX: 0.5 },
        ...{ size: 28, bold: true, align: 'center', wordWrap: true, leading: 6 },
      }),
      label({
        ...{ var: 'wordCountTxt', x: 142, y: 192, ...MIDDLE },
        ...{ size: 96, font: FONT.title, color: '#e5641a' },
      }),
      box({ var: 'petBox', x: 326, y: 274 }),
      label({
        ...{ var: 'aimTxt', x: LEFT.width / 2, y: 324, ...MIDDLE },
        ...{ size: 26, font: FONT.title, color: '#3f901f', align: 'center', leading: 8 },
      }),
      progressBar({ maskVar: 'aimMask', x: (LEFT.width - AIM) / 2, y: 378, width: AIM, fill: '#ff9a1f' }),
      label({
        ...{ var: 'resultTxt', x: LEFT.width / 2, y: 414, width: 382, height: 78 },
        ...{ anchorX: 0.5, size: 22, color: COLOR.soft, align: 'center', valign: 'middle', wordWrap: true },
      }),
      pillButton({ var: 'doneBtn', text: '完成', x: LEFT.width / 2, y: 526, width: 240 }),
    ),
    box(
      { x: RIGHT.x, y: TOP },
      ...legend('小学词汇量要求', '#7bcf4f', 150),
      ...legend('当前词汇量', '#ff9a1f', 480),
      list(
        { var: 'numList', x: 20, y: CHART.foot - 18 - 255 * TALL, repeatX: 1, spaceY: 36 * (TALL - 1) },
        axisMark,
      ),
      label({ text: '0', x: 98, y: CHART.foot, anchorX: 1, anchorY: 0.5, size: 20, color: COLOR.soft }),
      node('Rect', { x: CHART.x, y: CHART.foot, width: 7 * COLUMN + 56, height: 4, fillColor: '#c57d33' }),
      list({ var: 'gradeList', x: CHART.x + 12, y: CHART.foot + 4, repeatY: 1, spaceX: 6 }, stageColumn),
    ),
    box({ var: 'topsp' }, wayBack('词汇测试', 'titleTxt', 300)),
  ),
) {}

import { courseNames } from '../../core/tables/courseNames';
import { layout } from '../../engine/layout/layout';
import { pillButton } from '../../kit/buttons';
import { BELOW_BAR, backdrop, box, column, MIDDLE, SCREEN } from '../../kit/panels';
import { progressBar } from '../../kit/progressBar';
import { FONT } from '../../kit/style';
import { label } from '../../kit/text';
import { wayBack } from '../../kit/topBar';
import { LEARN_ON } from '../../kit/wording';
import { schoolChart } from '../../widgets/schoolChart';

/** From line to line of the chart. */
export const STEP = 54;

/** How long the bar is when the next aim is reached. */
export const AIM = 320;

const LEFT = { x: 24, width: 420 };
const RIGHT = { x: 460, width: 816 };
const TOP = BELOW_BAR.y;

/** The number, the next aim, and how far it is. */
const estimate = box(
  { x: LEFT.x, y: TOP },
  label({
    text: '亲爱的词屿同学，你的词汇量大约是',
    x: LEFT.width / 2,
    y: 28,
    width: 270,
    anchorX: 0.5,
    size: 28,
    bold: true,
    align: 'center',
    wordWrap: true,
    leading: 6,
  }),
  label({ var: 'wordCountTxt', x: 142, y: 192, ...MIDDLE, size: 96, font: FONT.title, color: '#e5641a' }),
  box({ var: 'petBox', x: 328, y: 278 }),
  label({
    var: 'aimTxt',
    x: LEFT.width / 2,
    y: 324,
    ...MIDDLE,
    size: 26,
    font: FONT.title,
    color: '#3f901f',
    align: 'center',
    leading: 8,
  }),
  progressBar({ maskVar: 'aimMask', x: (LEFT.width - AIM) / 2, y: 378, width: AIM, fill: '#ff9a1f' }),
  label({
    var: 'resultTxt',
    x: LEFT.width / 2,
    y: 414,
    width: 382,
    height: 78,
    anchorX: 0.5,
    size: 22,
    align: 'center',
    valign: 'middle',
    wordWrap: true,
  }),
  pillButton({ var: 'doneBtn', text: LEARN_ON, x: LEFT.width / 2, y: 526, width: 240 }),
);

/** How many words the player knows, and what that is worth at school. */
export class VocabularyTestResultUI extends layout(
  box(
    SCREEN,
    backdrop('img/entrance/bg.png'),
    column(LEFT),
    column(RIGHT),
    estimate,
    box({ x: RIGHT.x, y: TOP }, schoolChart({ x: 112, foot: 498, column: 95, step: STEP, legendAt: 42 })),
    box({ var: 'topsp' }, wayBack(courseNames.test, 'titleTxt', 300)),
  ),
) {}

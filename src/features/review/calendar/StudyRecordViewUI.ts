import { list } from '../../../engine/layout/description';
import { layout } from '../../../engine/layout/layout';
import { button, pillButton } from '../../../kit/buttons';
import { BELOW_BAR, backdrop, box, column, MIDDLE, picture, SCREEN } from '../../../kit/panels';
import { COLOR, FONT } from '../../../kit/style';
import { label, title } from '../../../kit/text';
import { wayBack } from '../../../kit/topBar';

const TOP = BELOW_BAR.y;
const DAYS = { x: 24, width: 820 };
const INFO = { x: 860, width: 416 };
const CELL = { width: 108, height: 78 };
const GRID_X = (DAYS.width - 7 * CELL.width) / 2;

const star = <const V extends string>(name: V, x: number) =>
  picture('img/newWordGame/星星灰.png', { var: name, x, y: 62, ...MIDDLE, width: 24, height: 24 });

const day = box(
  { ...CELL, mouseEnabled: true },
  picture('img/review/day.png', { var: 'bg', x: CELL.width / 2, y: 27, ...MIDDLE }),
  label({ var: 'dateTxt', x: CELL.width / 2, y: 26, ...MIDDLE, size: 26, bold: true }),
  box({ var: 'starSp' }, star('star1', 30), star('star2', 54), star('star3', 78)),
);

/** The days of a month with their stars at the left, what was done on one of them at the right. */
export class StudyRecordViewUI extends layout(
  box(
    SCREEN,
    backdrop('img/newWordGame/Background.png'),
    column(DAYS),
    column(INFO),
    box(
      { x: DAYS.x, y: TOP },
      title({ var: 'yearTxt', x: DAYS.width / 2, y: 42, size: 38 }),
      ...[...'一二三四五六日'].map((text, i) =>
        label({ text, x: GRID_X + (i + 0.5) * CELL.width, y: 92, ...MIDDLE, size: 24, color: COLOR.soft }),
      ),
      list({ var: 'dateList', x: GRID_X, y: 112, repeatX: 7 }, day),
      button('img/review/before.png', { var: 'preBtn', x: DAYS.width / 2 - 180, y: 42 }),
      button('img/review/after.png', { var: 'nextBtn', x: DAYS.width / 2 + 180, y: 42 }),
    ),
    box(
      { var: 'tips', x: INFO.x, y: TOP },
      picture('img/review/calendar.png', { x: INFO.width / 2, y: 130, ...MIDDLE }),
      title({ var: 'dayTxt', x: INFO.width / 2, y: 242, size: 36 }),
      label({
        ...{ var: 'tipsTxt', x: 40, y: 270, width: INFO.width - 80, height: 150, valign: 'middle' },
        ...{ size: 30, align: 'center', wordWrap: true, leading: 12, color: '#126500', font: FONT.title },
      }),
      pillButton({
        var: 'showWordBtn',
        text: '查看单词',
        x: INFO.width / 2,
        y: 470,
        width: 250,
        visible: false,
      }),
    ),
    box({ var: 'topsp' }, wayBack('学情导览', 'titleTxt', 300)),
  ),
) {}

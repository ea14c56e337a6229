/*
 * Lays out the learning calendar: at the left a month as a grid of seven columns under the
 * weekdays, at the right a panel about one day with the legend of colours. The cell named day is
 * the template that dateList repeats, and its named parts are what StudyRecordView fills in.
 * DEPTHS ties the two together: the view picks a tile's colour from it by the score, from 0 to 3,
 * and the legend shows the same colours without the first, which stands for no stars.
 */
import { list, node } from '../../../engine/layout/description';
import { layout } from '../../../engine/layout/layout';
import { button, pillButton } from '../../../kit/buttons';
import { BELOW_BAR, backdrop, box, column, MIDDLE, picture, SCREEN } from '../../../kit/panels';
import { COLOR, FONT } from '../../../kit/style';
import { label, title } from '../../../kit/text';
import { wayBack } from '../../../kit/topBar';

const TOP = BELOW_BAR.y;
/**
 * Ends at 844, so 16 stay free before the panel at 860.
 */
const DAYS = { x: 24, width: 820 };
const INFO = { x: 860, width: 416 };
/**
 * Six weeks of this height take 6 * 78 = 468, so the grid runs from y 112 to 580 in its box.
 */
const CELL = { width: 108, height: 78 };
/**
 * Centres seven columns: (820 - 756) / 2 = 32. The weekday labels start from it too, so the first
 * has its middle at 32 + 54 = 86, right above its column.
 */
const GRID_X = (DAYS.width - 7 * CELL.width) / 2;

/**
 * An inset of 3 on every side keeps neighbouring tiles 6 apart and leaves room for the frame of
 * the chosen day.
 */
const TILE = { x: 3, y: 3, width: CELL.width - 6, height: CELL.height - 6, radius: 16 };

/** The tile of a day, by its stars: the more was learnt, the deeper the blue. */
export const DEPTHS = ['#fff4dc', '#d3edfd', '#9fd6f7', '#5fb4ec'];

/**
 * Starts grey; the view changes the skin to light it. The type parameter keeps the exact name, so
 * the part can be reached as a typed field such as star1. The defaults suit a cell, while the
 * panel gives its own height and a size of 50.
 */
const star = <const V extends string>(name: V, x: number, y = 57, size = 24) =>
  picture('img/newWordGame/星星灰.png', { var: name, x, y, ...MIDDLE, width: size, height: size });

/**
 * The picture for today lies before the date and has the same middle, so the number stands on it.
 * Words and stars share starSp, which lets the view hide them together on a day without a report.
 * The stars at 30, 54 and 78 are centred on 54, half the cell.
 */
const day = box(
  { ...CELL, mouseEnabled: true },
  node('Rect', { var: 'tile', ...TILE, fillColor: DEPTHS[0], lineWidth: 4 }),
  picture('img/review/today.png', { var: 'bg', x: 27, y: 25, ...MIDDLE, width: 38, height: 38 }),
  label({ var: 'dateTxt', x: 27, y: 25, ...MIDDLE, size: 23, bold: true }),
  box(
    { var: 'starSp' },
    title({ var: 'wordsTxt', x: 73, y: 25, size: 24, edge: '#175bb0' }),
    star('star1', 30),
    star('star2', 54),
    star('star3', 78),
  ),
);

/** What the colours of the days mean. */
const legend = box(
  { x: INFO.width / 2 - 150, y: 520 },
  label({ text: '学得少', x: 0, y: 17, anchorY: 0.5, size: 22, color: COLOR.soft }),
  ...DEPTHS.slice(1).map((fillColor, i) =>
    node('Rect', { x: 78 + 50 * i, width: 44, height: 34, radius: 10, fillColor }),
  ),
  label({ text: '学得多', x: 234, y: 17, anchorY: 0.5, size: 22, color: COLOR.soft }),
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
      picture('img/review/calendar.png', { x: INFO.width / 2, y: 112, ...MIDDLE }),
      title({ var: 'dayTxt', x: INFO.width / 2, y: 218, size: 36 }),
      box(
        { var: 'dayStars', visible: false },
        star('dayStar1', INFO.width / 2 - 54, 268, 50),
        star('dayStar2', INFO.width / 2, 268, 50),
        star('dayStar3', INFO.width / 2 + 54, 268, 50),
      ),
      label({
        var: 'tipsTxt',
        x: 40,
        y: 294,
        width: INFO.width - 80,
        height: 120,
        valign: 'middle',
        size: 30,
        align: 'center',
        wordWrap: true,
        leading: 12,
        color: '#126500',
        font: FONT.title,
      }),
      pillButton({
        var: 'showWordBtn',
        text: '查看单词',
        x: INFO.width / 2,
        y: 456,
        width: 250,
        visible: false,
      }),
      legend,
    ),
    box({ var: 'topsp' }, wayBack('学情导览', 'titleTxt', 300)),
  ),
) {}

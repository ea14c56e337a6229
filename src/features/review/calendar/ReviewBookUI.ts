/*
 * Lays out a table of due words: a heading row with a column for each source, and below it rows
 * that start with a date and hold a book for each source. The content comes through three lists,
 * sourceList for the heading, dateList for the rows and, nested in a row, bookList for its books.
 * The box for an empty calendar and the reminder banner start hidden, so the code that uses this
 * layout has to show them.
 */
import { list, node } from '../../../engine/layout/description';
import { layout } from '../../../engine/layout/layout';
import { BELOW_BAR, backdrop, box, creamPanel, MIDDLE, picture, SCREEN } from '../../../kit/panels';
import { COLOR, FONT } from '../../../kit/style';
import { label, title } from '../../../kit/text';
import { helpCorner, wayBack } from '../../../kit/topBar';

/**
 * The table starts 22 further in and is 1136 wide, which leaves 22 at the right as well.
 */
const PANEL = { x: 60, width: 1180, ...BELOW_BAR };
/**
 * Heading and rows both begin their columns at this x, so a book stands under its source: the
 * first column has its middle at 170 + 138 / 2 = 239.
 */
const DATE = 170;
const COLUMN = 138;
const HEAD = 104;
/**
 * The 7 has to agree with repeatX of both lists: 170 + 7 * 138 = 1136. A row's ground is drawn 80
 * high, which leaves a gap of 8.
 */
const ROW = { width: DATE + 7 * COLUMN, height: 88 };
/**
 * Holds five rows without the gap after the last: 5 * 88 - 8 = 432.
 */
const PAGE = { y: HEAD + 8, width: ROW.width, height: 5 * ROW.height - 8 };

/** A day, and for each source a book with the number of its words. */
const dueRow = box(
  ROW,
  node('Rect', { var: 'ground', ...ROW, height: 80, radius: 24, fillColor: '#fff3d6', lineWidth: 3 }),
  label({ var: 'dateTxt', x: DATE / 2, y: 40, ...MIDDLE, size: 24, bold: true }),
  list(
    { var: 'bookList', x: DATE, y: 2, repeatX: 7 },
    box(
      { width: COLUMN, height: 76, mouseEnabled: true },
      picture('', { var: 'book', x: COLUMN / 2, y: 38, ...MIDDLE }),
      box(
        { var: 'redPoint', x: COLUMN / 2 + 34, y: 18 },
        picture('img/review/badge.png', { ...MIDDLE, width: 44, height: 44 }),
        title({ var: 'errorCountTxt', y: -1, size: 22, edge: '#a8211a' }),
      ),
    ),
  ),
);

/** The days on which words are due, and where they come from. */
export class ReviewBookUI extends layout(
  box(
    SCREEN,
    backdrop('img/newWordGame/Background.png'),
    creamPanel({ ...PANEL }),
    box(
      { x: PANEL.x + 22, y: PANEL.y + 18 },
      node('Rect', { width: ROW.width, height: HEAD, radius: 26, fillColor: '#7cc257' }),
      picture('img/review/calendar.png', { x: DATE / 2, y: HEAD / 2, width: 90, height: 85, ...MIDDLE }),
      list(
        { var: 'sourceList', x: DATE, y: 0, repeatX: 7 },
        box(
          { width: COLUMN, height: HEAD },
          picture('', { var: 'sourceImg', x: COLUMN / 2, y: 38, width: 104, height: 83, ...MIDDLE }),
          title({ var: 'nameTxt', x: COLUMN / 2, y: 86, size: 22, edge: '#2f7d19' }),
        ),
      ),
      node('Rect', { ...PAGE, radius: 26, fillColor: COLOR.page, alpha: 0.6 }),
      list({ var: 'dateList', y: HEAD + 8, repeatX: 1 }, dueRow),
    ),
    box(
      { var: 'noDatesBox', visible: false },
      picture('img/review/reviewTip.png', { x: 650, y: 388, ...MIDDLE }),
      label({ text: '还没有要复习的单词哦~', x: 650, y: 580, ...MIDDLE, size: 34, font: FONT.title }),
    ),
    box({ var: 'topsp' }, wayBack('复习总览', 'titleImg', 300), helpCorner('helpBtn')),
    box(
      { var: 'tips', x: 745, y: 46, visible: false },
      node('Rect', {
        x: -440,
        y: -32,
        width: 880,
        height: 64,
        radius: 32,
        fillColor: COLOR.page,
        lineColor: '#ff9a1f',
        lineWidth: 4,
      }),
      label({
        text: '您今天有复习计划尚未完成，请先完成复习，点击表格中的魔法书进入复习。',
        x: 22,
        ...MIDDLE,
        size: 22,
        bold: true,
      }),
      picture('img/review/owl.png', { x: -430, y: -4, width: 88, height: 88, ...MIDDLE }),
    ),
  ),
) {}
